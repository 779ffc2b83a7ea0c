/// <summary>Makes an enemy out of a creature and the numbers of its kind.</summary>
public static class EnemyKit
{
    private const float LeastHeight = 4.5f;         // of the body that is shot at: bullets may fly above the small ones
    private const float TypicalHeight = 5.5f;

    /// <param name="o">The object that becomes the enemy.</param>
    /// <param name="creature">How it looks and moves.</param>
    /// <param name="enemy">What it does.</param>
    /// <param name="radius">Of the body that is shot at.</param>
    /// <param name="health">And how much more in each wave, like damage and gold.</param>
    /// <param name="damage">Of each blow.</param>
    /// <param name="gold">For its death.</param>
    /// <param name="speed">From the slowest to the fastest of its kind.</param>
    /// <param name="range">Of its attack: from the shortest to the longest.</param>
    /// <param name="power">How strong it is beside others.</param>
    /// <param name="warmth">How much cold it bears before it freezes.</param>
    /// <param name="weight">Of its dead body.</param>
    public static void AddEnemy(this SceneObject o, Creature creature, Enemy enemy, float radius,
        (float Base, float Growth) health, (float Base, float Growth) damage, (float Base, float Growth) gold,
        (float Least, float Most) speed, (float Least, float Most) range, float power, float warmth = 6, float weight = 2)
    {
        float height = MathF.Max(creature.Height, LeastHeight);
        o.Layer = Layers.Enemy;
        o.Tag = "Enemy";
        o.Transform.GlidesBetweenSteps = true;
        RigModel model = creature.AddTo(o, o.InstanceId);
        o.Add(new UnitStats
        {
            baseHealth = health.Base, healthGrowth = health.Growth,
            baseDamage = damage.Base, damageGrowth = damage.Growth,
            baseReward = gold.Base, rewardGrowth = gold.Growth,
            minMoveSpeed = speed.Least, maxMoveSpeed = speed.Most, animationSpeedCoefficient = creature.Pace,
            minAttackRange = range.Least, maxAttackRange = range.Most,
            power = power,
            healthBarOffset = new Vector3(0, creature.Height + 1, 0),
        });
        o.Add(new Damageable_Cold { StartHealth = warmth });

        // Its round lower end is in the ground: at its feet it is as wide as anywhere.
        enemy.thisCol = o.Add(new CapsuleCollider { Radius = radius, Height = height + radius, Center = new Vector3(0, (height - radius) / 2, 0) });
        enemy.ani = o.Get<Animator>();
        enemy.mesh = model;
        enemy.attackAnimations = [.. creature.Attacks.Select(attack => attack.Clip)];
        enemy.animationDamagePercents = [.. creature.Attacks.Select(attack => attack.Hit * 100)];
        enemy.deadColorMat = UnitLooks.Dead;
        enemy.burnParticle = AddEffect(o, Fires.Burning, creature.Height);
        if (o.FindDeep("Ragdoll") is { } ragdoll)
        {
            Body body = ragdoll.Get<Body>()!;
            body.Mass = weight;
            body.IsKinematic = true;
            enemy.armature = [ragdoll];
            enemy.rbsToActivate = [body];
            enemy.colsToActivate = [body.Collider];
            enemy.middleSpine = body;
        }
        o.Add(enemy);
    }

    private static Particles AddEffect(SceneObject o, Template effect, float height)
    {
        SceneObject place = effect.Instantiate(o);
        place.SetActive(false);
        place.Transform.LocalPosition = new Vector3(0, height * 0.5f, 0);
        place.Transform.LocalScale = new Vector3(height / TypicalHeight);
        return place.Get<Particles>()!;
    }
}
