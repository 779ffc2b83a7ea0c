/// <summary>The way of something that is thrown. It is tilted with the line to its target, so it ends there whether that lies high or low.</summary>
public readonly struct Parabola
{
    private readonly Vector3 _from;
    private readonly float _up, _forward, _gravity;

    /// <param name="from">Where it begins.</param>
    /// <param name="to">Where it ends.</param>
    /// <param name="angle">How steeply it begins, in degrees above the line to its end.</param>
    /// <param name="gravity">The stronger, the faster it flies.</param>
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

    /// <summary>Looks at its end.</summary>
    public Quaternion Rotation { get; } = Quaternion.Identity;

    /// <summary>In seconds. 0 when it begins where it ends.</summary>
    public float FlightTime { get; }

    /// <summary>A routine that carries a shot along its arc, from the next frame on. What is seen of it turns with the flight.</summary>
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
