namespace Orvane.Duskmere.Tutorial;

/// <summary>The player's second battle, with the first turret. The player learns to use its ability.</summary>
public sealed class TutorialLevel : TutorialBattle<TutorialLevel>
{
    private const float HintDistance = 40;

    private readonly ItemTemplateLoader _operations = new();
    private Gun? _installedGun;
    private bool _playerHasUsedSkill;

    protected override int Wave => 2;

    protected override string PointerName => "Tutorial/TutorialHand";

    /// <summary>Also true if the turret has been destroyed, because nobody could follow the hint then.</summary>
    protected override bool IsHintFollowed => _playerHasUsedSkill || !_installedGun.Exists();

    protected override float GetStartDelay() => AssetManager.Instance.GetWaveData().delayBeforeFirstGroup;

    protected override async Task SetTurrets(PlayerBase playerBase)
    {
        await playerBase.SetTurrets(_operations);
        _installedGun = playerBase.TurretSlots.LastOrDefault(slot => !slot.IsEmpty)?.gunInSlot;
        foreach (TurretSlot slot in playerBase.TurretSlots)
            slot.Pressed += pressed => _playerHasUsedSkill |= pressed.Occupied();
    }

    /// <summary>Shows the hint in the middle of the wave if no enemy has come close.</summary>
    protected override bool TryShowHint(TutorialPointer pointer)
    {
        float distance = IsWaveHalfOver ? float.PositiveInfinity : HintDistance;
        if (EnemyManager.Instance!.ClosestEnemy(mainBuilding.Position, distance) is null)
            return false;
        pointer.Point(_installedGun!.Object, "Click to activate\nweapon ability");
        return true;
    }

    protected override void Freeze(bool isFrozen)
    {
        base.Freeze(isFrozen);
        EventManager.Instance!.DisableGunsShooting(isFrozen);
    }

    protected override void OnHintFollowed() => StartRoutine(ExplainAim());

    protected override void OnRemoved()
    {
        base.OnRemoved();
        _operations.Release();
    }

    private static IEnumerator<Wait> ExplainAim()
    {
        if (AbilityManager.Instance!.skillGun is null)
            yield break;
        NotificationPanel.Instance!.ShowHint("Hold on the ground to aim, let go to fire");
        yield return Wait.Until(() => AbilityManager.Instance!.skillGun is null);
        NotificationPanel.Instance.HideHint();
    }
}
