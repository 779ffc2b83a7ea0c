/// <summary>Machine gun that fires through the opening that faces its target.</summary>
public sealed class Bunker : MachineGun1
{
    /// <summary>Openings. Their forward direction is outwards.</summary>
    public IReadOnlyList<SceneObject> ShootPoints { get; set; } = [];

    /// <summary>Moves the head to the opening that faces the target best.</summary>
    public void SwitchShootPoint(Vector3 target)
    {
        SceneObject? best = null;
        float highest = float.NegativeInfinity;
        foreach (SceneObject slit in ShootPoints)
        {
            float score = Vector3.Dot(slit.Transform.Forward, target - Position);
            if (score > highest)
                (best, highest) = (slit, score);
        }
        if (best is null)
            return;
        turret.Transform.Position = best.Transform.Position;
        turret.Transform.LookAlong((target - best.Transform.Position).WithY(0));      // from the opening, the direction to the target is slightly different
    }

    /// <summary>Health and damage are set by the skill.</summary>
    protected override void InitStats() => shootDelay = baseShootDelay;

    protected override IEnumerator<Wait> Burst(Vector3 target, Enemy? enemy)
    {
        SwitchShootPoint(target);
        return base.Burst(target, enemy);
    }
}
