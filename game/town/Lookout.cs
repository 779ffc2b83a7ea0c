/// <summary>Turns slowly from side to side, like a turret that has nothing to shoot at.</summary>
public sealed class Lookout : Component
{
    private const float Degrees = 24, Pace = 0.35f;

    /// <summary>So that no two turn together.</summary>
    public float Phase { get; init; }

    protected override void OnUpdate() => Transform.LocalRotation = Rotations.FromAngles(0, Degrees * MathF.Sin(((float)Clock.Now * Pace) + Phase), 0);
}
