/// <summary>Makes an enemy out of a creature and the numbers of its kind.</summary>
public static class EnemyKit
{
    private const float MinHeight = 4.5f;         // of the body that is shot at: bullets come in at this height, too
    private const float DustySpeed = 10;            // who is faster raises dust, and so does who is heavy
    private const float TypicalHeight = 5.5f, TypicalFootprint = 1.5f;          // effects are made for them

    /// <param name="o">The object that becomes the enemy.</param>
    /// <param name="creature">How it looks and moves.</param>
    /// <param name="enemy">What it does.</param>
    /// <param name="radius">Of the body that is shot at.</param>
    /// <param name="health">In wave 0, and how much more in each wave. So with damage and gold.</param>
    /// <param name="damage">Of each hit.</param>
    /// <param name="gold">For its death.</param>
    /// <param name="speed">Of the slowest and of the fastest.</param>
    /// <param name="range">Of its attack. It differs a little, or a crowd would stand on one spot.</param>
    /// <param name="power">How strong it is beside others.</param>
    /// <param name="size">Left out: it is one of the many.</param>
    public static void AddEnemy(this SceneObject o, Creature creature, Enemy enemy, float radius,
        (float Base, float Growth) health, (float Base, float Growth) damage, (float Base, float Growth) gold,
        (float Least, float Most) speed, float range, float power, EnemySize? size = null)
    {
        size ??= EnemySize.Common;
        (float shorter, float longer) = enemy is RangedEnemy ? (2, 2) : (0.5f, 1);
        o.Layer = Layers.Enemy;
        o.Tag = "Enemy";
        o.Transform.IsInterpolated = true;
        RigModel model = creature.AddTo(o, o.InstanceId);
        o.Add(new AppearanceVariants { Variants = creature.Variants });
        enemy.mesh = model;
        enemy.ani = o.Get<Animator>();
        o.Add(new UnitStats
        {
            baseHealth = health.Base, healthGrowth = health.Growth,
            baseDamage = damage.Base, damageGrowth = damage.Growth,
            baseReward = gold.Base, rewardGrowth = gold.Growth,
            minMoveSpeed = speed.Least, maxMoveSpeed = speed.Most, animationSpeedCoefficient = creature.Pace,
            minAttackRange = range - shorter, maxAttackRange = range + longer,
            power = power, isBoss = size == EnemySize.Boss,
            healthBarOffset = new Vector3(0, creature.Height + 1, 0),
            doNotShowDamagePopUps = enemy is ExplosiveEnemy,            // it dies by its own hand, of infinite damage
        });
        o.Add(new Damageable_Cold { StartHealth = size.Warmth });

        // Its round lower end is in the ground: at its feet it is as wide as anywhere.
        float height = MathF.Max(creature.Height, MinHeight);
        enemy.thisCol = o.Add(new CapsuleCollider { Radius = radius, Height = height + radius, Center = new Vector3(0, (height - radius) / 2, 0) });
        o.Add(new ExplicitStuckProjectileY { YReference = o.AddChild("Trunk", trunk => trunk.Transform.LocalPosition = creature.Trunk.Center).Transform });
        enemy.attackAnimations = [.. creature.Attacks.Select(attack => attack.Clip)];
        enemy.animationDamagePercents = [.. creature.Attacks.Select(attack => attack.Hit * 100)];
        enemy.burnParticle = AddEffect(o, Fires.Burning, creature);
        enemy.poisonParticle = AddEffect(o, Wounds.Poison, creature);
        enemy.PoisonedAppearance = UnitAppearances.Poisoned;
        o.FindDepthFirst("VFX_Burning_Unit")!.Transform.LocalScale = new Vector3(EffectScale(creature));
        AddDeath(o, enemy, creature, size);
        if (enemy is RangedEnemy shooter)
            shooter.shootPoint = o.FindDepthFirst("shootPoint")!;
        o.Add(enemy);
        float lightness = 1 / MathF.Sqrt(size.Weight);          // a boss is under fire for long: it must not flicker
        o.Add(new Flinch { Model = model, Give = 0.3f * lightness, Flash = UnitAppearances.Struck(0.55f * lightness), Blood = Wounds.Puddle });
        if (speed.Most > DustySpeed || size.Weight > EnemySize.Crab.Weight)
            Wounds.Dust.Instantiate(o).Transform.LocalScale = new Vector3(creature.Footprint / TypicalFootprint);
    }

    /// <summary>Lets it hold a part of its body before it.</summary>
    /// <param name="o">The enemy.</param>
    /// <param name="center">The middle of the shield, seen from the enemy.</param>
    /// <param name="size">It has to reach down to the ground.</param>
    /// <param name="make">Gets the parts of the body, and the pieces that shall fall in their place.</param>
    public static void AddShield(this SceneObject o, Vector3 center, Vector3 size, Func<SceneObject[], SceneObject[], Shield> make)
    {
        SceneObject place = o.FindDepthFirst("Shield")!;
        place.Layer = Layers.Shield;
        place.Add(new BoxCollider { Center = center, Size = size });
        SceneObject[] pieces = [.. o.Children.ToArray().Where(child => child.Name.StartsWith("piece", StringComparison.Ordinal))];
        foreach (SceneObject piece in pieces)
            piece.Get<MeshModel>()!.Appearance = UnitAppearances.Dead;          // they stay, and nobody should shoot at them
        o.Get<WalkingEnemy>()!.shield = place.Add(make([.. place.Children.ToArray()], pieces));
    }

    private static void AddDeath(SceneObject o, Enemy enemy, Creature creature, EnemySize size)
    {
        enemy.destroyTime = size.LyingTime;
        enemy.deadColorMat = UnitAppearances.Dead;
        enemy.deathSounds = Cry(creature.Body, size);
        if (o.FindDepthFirst("Ragdoll") is not { } ragdoll)
            return;                     // it bursts
        Body body = ragdoll.Get<Body>()!;
        body.Mass = size.Weight;
        body.IsKinematic = true;
        enemy.armature = [ragdoll];
        enemy.rbsToActivate = [body];
        enemy.colsToActivate = [body.Collider];
        enemy.middleSpine = body;
    }

    private static AudioEvent Cry(BodyPlan body, EnemySize size) => body switch
    {
        BodyPlan.Raptor => CreatureSounds.Raptor,
        BodyPlan.Crab => CreatureSounds.Crab,
        BodyPlan.Insect => CreatureSounds.Insect,
        BodyPlan.Worm => size == EnemySize.Boss ? CreatureSounds.WormBoss : CreatureSounds.Worm,
        BodyPlan.Squid => size == EnemySize.Boss ? CreatureSounds.SquidBoss : CreatureSounds.Squid,
        _ => size == EnemySize.Boss ? CreatureSounds.BipedBoss : size == EnemySize.Giant ? CreatureSounds.BipedGiant : CreatureSounds.Biped,
    };

    /// <summary>Over its body, which would hide it otherwise. It is switched off until it is needed.</summary>
    private static Particles AddEffect(SceneObject o, Template effect, Creature creature)
    {
        SceneObject place = effect.Instantiate(o);
        place.SetActive(false);
        place.Transform.LocalPosition = new Vector3(0, creature.Height * 0.6f, 0);
        place.Transform.LocalScale = new Vector3(EffectScale(creature));
        return place.Get<Particles>()!;
    }

    private static float EffectScale(Creature creature) => MathF.Max(creature.Height / TypicalHeight, creature.Footprint / TypicalFootprint);
}
