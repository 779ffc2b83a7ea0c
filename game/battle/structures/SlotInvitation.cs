using Engine.Input;

/// <summary>Lights a slot's ring while a click on it would start the turret's skill, and brighter under the pointer.</summary>
public sealed class SlotInvitation : Component
{
    public required TurretSlot Slot { get; init; }

    /// <summary>The mouse is over it, and a click would start the skill.</summary>
    public bool IsPointedAt => Ring is { IsReady: true, IsPointedAt: true };

    private SlotRing Ring => Slot.cdEffect.cdFX;

    protected override void OnLateUpdate()
    {
        PointerEvent mouse = Game.Current.Pointers.Mouse;
        Ring.IsReady = Slot is { IsClickable: true, selectedParticle.IsEnabled: false } && Slot.GunInSlot() is { } gun && gun.Exists() && gun.SkillReady()
            && AbilityManager.Instance is { IsOver: false };
        Ring.IsPointedAt = mouse.Target == Object && !mouse.IsDown;
    }
}
