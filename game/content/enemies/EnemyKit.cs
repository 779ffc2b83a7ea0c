/// <summary>Builds enemy templates from a creature model and the enemy's stats.</summary>
public static class EnemyKit
{
    private const float MinHeight = 4.5f;         // of the collider: bullets fly at this height
    private const float DustySpeed = 10;            // faster enemies raise dust, and so do heavy ones
    private const float TypicalHeight = 5.5f, TypicalFootprint = 1.5f;          // size of the enemy that effects are authored for

    /// <summary>Returns the base and the growth of a health or damage that is given for the enemy's first wave.</summary>
    /// <param name="wave">First wave with this enemy.</param>
    /// <param name="value">Value in that wave.</param>
    /// <param name="growth">Growth per wave from then on.</param>
    public static (float Base, float Growth) FromWave(int wave, float value, float growth) => (value - (growth * wave), growth);

    /// <summary>Adds all components of an enemy to an object.</summary>
    /// <param name="o">Object that becomes the enemy.</param>
    /// <param name="creature">Model and animations.</param>
    /// <param name="enemy">Behaviour.</param>
    /// <param name="radius">Radius of the collider.</param>
    /// <param name="health">Health in wave 0, and growth per wave.</param>
    /// <param name="damage">Damage per hit in wave 0, and growth per wave.</param>
    /// <param name="gold">Gold for the kill in wave 0, and growth per wave.</param>
    /// <param name="speed">Each enemy gets a random speed in this range.</param>
    /// <param name="range">Average attack range. It varies, so that a crowd does not stand on one spot.</param>
    /// <param name="power">Strength compared with other enemies, for choosing groups.</param>
    /// <param name="size">Null: <see cref="EnemySize.Common"/>.</param>
    public static void AddEnemy(this SceneObject o, Creature creature, Enemy enemy, float radius,
        (float Base, float Growth) health, (float Base, float Growth) damage, (float Base, float Growth) gold,
        (float Min, float Max) speed, float range, float power, EnemySize? size = null)
    {
        size ??= EnemySize.Common;
        (float shorter, float longer) = enemy is RangedEnemy ? (2, 2) : (0.5f, 1);
        o.Layer = Layers.Enemy;
        o.Tag = "Enemy";
        o.Transform.IsInterpolated = true;
        o.Transform.LocalScale = new Vector3(size.Scale);
        RigModel model = creature.AddTo(o, o.InstanceId);
        o.Add(new AppearanceVariants { Variants = creature.Variants });
        enemy.mesh = model;
        enemy.ani = o.Get<Animator>();
        o.Add(new UnitStats
        {
            baseHealth = health.Base, healthGrowth = health.Growth,
            baseDamage = damage.Base, damageGrowth = damage.Growth,
            baseReward = gold.Base, rewardGrowth = gold.Growth,
            minMoveSpeed = speed.Min, maxMoveSpeed = speed.Max, animationSpeedCoefficient = creature.Pace * size.Scale,
            minAttackRange = range - shorter, maxAttackRange = range + longer,
            power = power, isBoss = size.IsBoss,
            healthBarOffset = new Vector3(0, creature.Height + 1, MathF.Max(0, creature.Footprint - TypicalFootprint)),      // the far side of a wide body is higher in the picture than its head
            doNotShowDamagePopUps = enemy is ExplosiveEnemy,            // it kills itself with infinite damage
        });
        o.Add(new Damageable_Cold { StartHealth = size.ColdResistance });

        // The capsule's lower end is in the ground, so that it has its full radius at ground level.
        float height = MathF.Max(creature.Height, MinHeight);
        enemy.thisCol = o.Add(new CapsuleCollider { Radius = radius, Height = height + radius, Center = new Vector3(0, (height - radius) / 2, 0) });
        o.Add(new ExplicitStuckProjectileY { YReference = o.AddChild("Trunk", trunk => trunk.Transform.LocalPosition = creature.Trunk.Center).Transform });
        enemy.attackAnimations = [.. creature.Attacks.Select(attack => attack.Clip)];
        enemy.animationDamagePercents = [.. creature.Attacks.Select(attack => attack.Hit * 100)];
        float lightness = 1 / MathF.Sqrt(size.Mass);          // weaker for heavy enemies: a boss is hit constantly, and must neither flicker nor lose its colours
        o.Add(new StatusEffects
        {
            burnParticle = AddEffect(o, Fires.Burning, creature, size), poisonParticle = AddEffect(o, UnitEffects.Poison, creature, size),
            PoisonedAppearance = UnitAppearances.Poisoned(0.8f * lightness),
            ShockFactor = size.ShockFactor,
        });
        o.FindDepthFirst("VFX_Burning_Unit")!.Transform.LocalScale = new Vector3(EffectScale(creature));
        AddDeath(o, enemy, creature, size);
        if (enemy is RangedEnemy shooter)
            shooter.shootPoint = o.FindDepthFirst("shootPoint")!;
        o.Add(enemy);
        o.Add(new Flinch { Model = model, LeanPerHeight = 0.3f * lightness, Flash = UnitAppearances.HitFlash(0.55f * lightness), Blood = UnitEffects.Puddle, BloodChance = size == EnemySize.Common ? 0.35f : 1 });
        bool isLarge = size.Mass > EnemySize.Crab.Mass;
        model.Appearance = isLarge ? Appearance.Plain : UnitAppearances.Small;
        if (isLarge)
            o.Add(new EnemySpacing());
        if (isLarge || speed.Max > DustySpeed)
            UnitEffects.Dust.Instantiate(o).Transform.LocalScale = new Vector3(creature.Footprint / TypicalFootprint);
    }

    /// <summary>Adds a shield to an enemy, made from parts of its model.</summary>
    /// <param name="o">Object of the enemy.</param>
    /// <param name="center">Centre of the collider, relative to the enemy.</param>
    /// <param name="size">Size of the collider. It must reach the ground.</param>
    /// <param name="make">Creates the shield from the model's parts and the loose pieces that replace them when it breaks.</param>
    public static void AddShield(this SceneObject o, Vector3 center, Vector3 size, Func<SceneObject[], SceneObject[], Shield> make)
    {
        SceneObject shield = o.FindDepthFirst("Shield")!;
        shield.Layer = Layers.Shield;
        shield.Add(new BoxCollider { Center = center, Size = size });
        SceneObject[] pieces = [.. o.Children.ToArray().Where(child => child.Name.StartsWith("piece", StringComparison.Ordinal))];
        foreach (SceneObject piece in pieces)
        {
            piece.Get<MeshModel>()!.Appearance = UnitAppearances.Dead;          // grey like dead bodies: pieces on the ground are no targets
            piece.Add(new WreckedPart { destroyTime = 12 });
        }
        o.Get<WalkingEnemy>()!.shield = shield.Add(make([.. shield.Children.ToArray()], pieces));
    }

    private static void AddDeath(SceneObject o, Enemy enemy, Creature creature, EnemySize size)
    {
        enemy.destroyTime = size.CorpseTime;
        enemy.deadColorMat = UnitAppearances.Dead;
        enemy.deathSounds = DeathSound(creature.Body, size);
        if (o.FindDepthFirst("Ragdoll") is not { } ragdoll)
            return;                     // it explodes and leaves no body
        Body body = ragdoll.Get<Body>()!;
        body.Mass = size.Mass;
        body.IsKinematic = true;
        o.Add(new Ragdoll { armature = [ragdoll], rbsToActivate = [body], colsToActivate = [body.Collider], middleSpine = body });
    }

    private static AudioEvent DeathSound(BodyPlan body, EnemySize size) => body switch
    {
        BodyPlan.Raptor => CreatureSounds.Raptor,
        BodyPlan.Crab => CreatureSounds.Crab,
        BodyPlan.Insect => CreatureSounds.Insect,
        BodyPlan.Worm => size.IsBoss ? CreatureSounds.WormBoss : CreatureSounds.Worm,
        BodyPlan.Squid => size.IsBoss ? CreatureSounds.SquidBoss : CreatureSounds.Squid,
        _ => size.IsBoss ? CreatureSounds.BipedBoss : size.Mass >= EnemySize.Giant.Mass ? CreatureSounds.BipedGiant : CreatureSounds.Biped,
    };

    /// <summary>Adds an inactive effect at the top of the body. It grows less than the body, so that the shape of a large enemy stays visible.</summary>
    private static Particles AddEffect(SceneObject o, Template effect, Creature creature, EnemySize size)
    {
        SceneObject instance = effect.Instantiate(o);
        instance.SetActive(false);
        instance.Transform.LocalPosition = new Vector3(0, creature.Height * 0.85f, 0);
        instance.Transform.LocalScale = new Vector3(MathF.Sqrt(EffectScale(creature) / size.Scale));
        return instance.Get<Particles>()!;
    }

    private static float EffectScale(Creature creature) => MathF.Max(creature.Height / TypicalHeight, creature.Footprint / TypicalFootprint);
}
