/// <summary>Trajectory of a thrown object. It is tilted towards the target, so it also reaches higher and lower targets.</summary>
public readonly struct Parabola
{
    private readonly Vector3 _from;
    private readonly float _up, _forward, _gravity;

    /// <param name="from">Start.</param>
    /// <param name="to">End.</param>
    /// <param name="angle">Start angle in degrees above the line to the end.</param>
    /// <param name="gravity">Acceleration. Higher values also make the flight faster.</param>
    public Parabola(Vector3 from, Vector3 to, float angle, float gravity)
    {
        (_from, _gravity) = (from, gravity);
        float distance = Vector3.Distance(from, to);
        if (distance < 1e-5f)
            return;
        Rotation = Rotations.LookRotation(to - from, Vector3.UnitY);
        float radians = float.DegreesToRadians(angle), speed = MathF.Sqrt(distance * gravity / MathF.Sin(2 * radians));
        (_up, _forward) = (speed * MathF.Sin(radians), speed * MathF.Cos(radians));
        FlightTime = distance / _forward;
    }

    /// <summary>Rotation towards the end.</summary>
    public Quaternion Rotation { get; } = Quaternion.Identity;

    /// <summary>Seconds. 0 if start and end are the same.</summary>
    public float FlightTime { get; }

    /// <summary>Routine that moves a projectile along its trajectory, starting in the next frame. The model faces the direction of flight.</summary>
    public static IEnumerator<Wait> Fly(Transform shot, SceneObject? gfx, Vector3 to, float angle, float gravity, Action arrive)
    {
        yield return Wait.NextFrame;
        Clock clock = Game.Current.Clock;
        var way = new Parabola(shot.Position, to, angle, gravity);
        shot.Rotation = way.Rotation;
        for (float time = clock.Delta; time < way.FlightTime; time += clock.Delta)
        {
            Vector3 before = shot.Position;
            shot.Position = way.At(time);
            gfx?.Transform.LookAlong(shot.Position - before);
            yield return Wait.NextFrame;
        }
        if (way.FlightTime > 0)
            shot.Position = to;
        arrive();
    }

    public Vector3 At(float time) =>
        _from + Vector3.Transform(new Vector3(0, (_up - (_gravity * time / 2)) * time, _forward * time), Rotation);
}
