/// <summary>Builds troops from a creature and a weapon.</summary>
public static class TroopKit
{
    private const float BodyHeight = 4.5f;                 // height of the collider
    private const float MaxTurn = 60;              // max rotation of the upper body to each side, in degrees

    private static readonly Brush s_outline = new()
    {
        Shape = SpriteShape.Ring, Layer = SpriteLayer.Ground, Additive = 0.6f, Bright = Color.Rgb(0xC8F8FF), Dark = Color.Rgb(0x30A8FF), Intensity = 2,
    };

    /// <param name="o">Object that becomes the troop.</param>
    /// <param name="creature">Model and animations.</param>
    /// <param name="radius">Radius of the collider. It also sets the distance between troops.</param>
    /// <param name="hip">Height at which the upper body rotates.</param>
    /// <param name="troop">Troop component to initialise.</param>
    /// <param name="weapon">Weapon component to initialise. Its muzzles are set by the caller.</param>
    /// <returns>Upper body, which carries the muzzles.</returns>
    public static SceneObject AddTroop(this SceneObject o, Creature creature, float radius, float hip, Ally troop, AnimationBasedBarrelWeapon weapon)
    {
        o.Layer = Layers.Ally;
        RigModel model = creature.AddTo(o);
        SceneObject body = o.AddChild("Body");
        body.Transform.LocalPosition = new Vector3(0, hip, 0);

        troop.mesh = model;
        troop.ani = weapon.Animator = o.Get<Animator>()!;
        troop.TargetFinder = weapon.TargetFinder = o.Add(new AlliesTroopsTargetFinder());
        troop.Health = o.Add(new Damageable_Health { StartHealth = 50 });
        troop.thisCol = o.Add(new CapsuleCollider { Radius = radius, Height = BodyHeight + radius, Center = new Vector3(0, (BodyHeight - radius) / 2, 0) });
        troop.armature = o.FindDepthFirst("Ragdoll");
        troop.middleSpine = troop.armature!.Get<Body>();
        troop.deadColorMat = UnitAppearances.Dead;
        troop.DeathSound = BattleSounds.HitShield with { Pitch = (0.55f, 0.65f) };
        troop.Outline = o.AddChild("Outline").Add(new Mark { Brush = s_outline, Size = new Vector2(radius + 0.9f), Facing = MarkFacing.Ground });
        (troop.AnimationMoveSpeed, troop.Radius) = (creature.Pace, radius);
        o.Add(new HealthPresenterWithHealthBar
        {
            Health = troop.Health, HealthBarPointOffset = new Vector3(0, creature.Height + 1, 0), Color = Color.Rgb(0x46E05A), AutoHideWhenFull = 1, AutoHideWhenDamaged = 2.5f,
        });

        weapon.Body = body.Transform;
        weapon.AngleLimits = new AnglesRange(new OptionalField<AngleRange>(new(2 * MaxTurn, 0)), default);
        troop.Weapons = [o.Add(weapon)];        // at the feet, where the troop measures its own distance to a target
        o.Add(troop);
        return body;
    }

    /// <summary>Adds a muzzle to the upper body.</summary>
    public static SceneObject AddMuzzle(this SceneObject body, Vector3 position) => body.AddChild("muzzle", o => o.Transform.LocalPosition = position);

    /// <summary>Rotates parts of the troop's model like the given objects.</summary>
    public static void TurnParts(this SceneObject o, params (Transform Source, int Part)[] parts) =>
        o.Get<RigModel>()!.Poser = o.Add(new TurnedParts { Animator = o.Get<Animator>()!, Parts = parts });
}
