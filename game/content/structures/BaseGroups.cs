/// <summary>The player's side of a battlefield: main building, places for turrets and for extensions. Its back is to the corner.</summary>
public static class BaseGroups
{
    private static readonly Vector3[] s_slots = [new(-14.5f, 0, -3.9f), new(-9, 0, -12), new(0, 0, -15), new(9, 0, -12), new(14.5f, 0, -3.9f)];
    private static readonly Vector3[] s_extensions = [new(-9, 0, 3), new(0, 0, 9), new(9, 0, 3)];

    public static Template Battle => Template.Of("base/battle", o =>
    {
        o.AddChild("Main building", MainBuildings.Build);
        for (int i = 0; i < s_slots.Length; i++)
        {
            o.AddChild($"Turret slot {i}", slot => BuildSlot(slot));
            o.Children[^1].Transform.LocalPosition = s_slots[i];
        }
        for (int i = 0; i < s_extensions.Length; i++)
            o.AddChild($"Extension {i}").Transform.LocalPosition = s_extensions[i];
    });

    public static Template Slot => Template.Of("base/turret-slot", BuildSlot);

    private static void BuildSlot(SceneObject o)
    {
        o.Add(new BoxCollider { Size = new Vector3(6), Center = new Vector3(0, 3, 0), IsTrigger = true });
        o.Add(new TurretSlot
        {
            selectedParticle = SlotEffects.Selected.Instantiate(o).Get<SlotRing>()!,
            repairParticle = SlotEffects.Repair.Instantiate(o).Get<Particles>()!,
            rampageParticle = SlotEffects.Rampage.Instantiate(o).Get<Particles>()!,
            damageIncreaseParticle = SlotEffects.DamageIncrease.Instantiate(o).Get<Particles>()!,
            cdEffect = SlotEffects.Cooldown.Instantiate(o).Get<CooldownEffect>()!,
            turretDestroyed = BattleSounds.TurretDestroyed,
        });
    }
}
