/// <summary>Plays a battle with the pointer, which it holds on the ground below the visible enemy that is closest to the base.</summary>
/// <remarks>Without such an enemy, it shoots at the enemy base, if there is one.</remarks>
public sealed class Gunner : Component
{
    private const float Near = 60;
    private const float SquadInterval = 3;

    private ILoadingScreen _loadingScreen = null!;
    private bool _isHolding;
    private double _nextSquad;
    private int _squads;

    /// <summary>Whether it also fields squads: one every three seconds, in turn, if there is enough energy.</summary>
    public bool FieldsSquads { get; set; }

    private static Pointers Pointers => Game.Current.Pointers;

    /// <summary>Survives scene changes. While disabled, it releases the pointer.</summary>
    public static Gunner Add() => Game.Current.Scenes.Persistent.Add("Gunner", o => o.Add(new Gunner())).Get<Gunner>()!;

    [Inject] private void Construct(ILoadingScreen loadingScreen) => _loadingScreen = loadingScreen;

    protected override void OnUpdate()
    {
        if (!_loadingScreen.IsFullHided || FindTarget() is not { } target)
        {
            LetGo();
            return;
        }
        if (FieldsSquads)
            FieldSquad();
        if (_isHolding && AbilityManager.Instance is { skillGun: not null })
        {
            LetGo();            // Fires the ability.
            return;
        }
        // The press must not hit a button. Afterwards the pointer can be moved anywhere.
        Pointers.Move(Camera.Main!.ToScreen(_isHolding ? target : ScreenManager.Instance!.MidCenter()));
        if (!_isHolding)
            Pointers.Press();
        _isHolding = true;
    }

    protected override void OnHidden() => LetGo();

    private static Vector3? FindTarget()
    {
        if (!MainBuilding.Instance.Exists() || !EnemyManager.Instance.Exists() || PauseStack.IsGamePaused)
            return null;
        return EnemyManager.Instance.ClosestEnemy(MainBuilding.Instance.Position, EnemyBase.Instances.Count > 0 ? Near : float.MaxValue)?.Position
            ?? (EnemyBase.Instances.Count > 0 ? EnemyBase.Instances[0].Position : null);
    }

    private void FieldSquad()
    {
        if (!Clock.HasReached(_nextSquad) || TroopsSlotsUI.Instance is not { Slots: var slots } || slots[_squads % slots.Count] is not { ShopItemData: not null, InteractionsDisabler.IsActive: false } slot)
            return;
        _nextSquad = Clock.Now + SquadInterval;
        _squads++;
        slot.Click();
    }

    private void LetGo()
    {
        if (_isHolding)
            Pointers.Release();
        _isHolding = false;
    }
}
