/// <summary>Highlights a slot's ring while a click would start the turret's skill; brighter under the pointer.</summary>
public sealed class SlotHighlight : Component
{
    public required TurretSlot Slot { get; init; }

    /// <summary>The mouse is over the slot, and a click would start the skill.</summary>
    public bool IsHovered => Ring is { IsReady: true, IsHovered: true };

    /// <summary>True while the player aims the skill of another turret. A click on this one then does nothing.</summary>
    public bool IsBlocked => AbilityManager.Instance is { skillGun: { } aimed } && aimed != Slot.GunInSlot();

    private SlotRing Ring => Slot.cdEffect.cdFX;

    protected override void OnLateUpdate()
    {
        PointerEvent mouse = Game.Current.Pointers.Mouse;
        Ring.IsReady = Slot is { IsClickable: true, selectedParticle.IsEnabled: false } && Slot.GunInSlot() is { } gun && gun.Exists() && gun.SkillReady()
            && AbilityManager.Instance is { IsOver: false };
        Ring.IsHovered = mouse.Target == Object && !mouse.IsDown && !IsBlocked;
    }
}
