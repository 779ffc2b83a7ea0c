/// <summary>Makes the attacks of a kind out of its resting pose.</summary>
/// <remarks>
/// Wind-up and strike must be different OUTLINES from above: arms up or wide, then the whole body thrown forward. The way
/// to the strike gathers speed, the way back is slow: that is all it takes to look strong.
/// </remarks>
public sealed class Strikes
{
    /// <summary>When a shot leaves. A blow hits at <see cref="Blow"/>.</summary>
    public const float Shot = 0.60f;

    public const float Blow = 0.45f;

    public Strikes(Movement idle) => idle(Rest, 0, 0.5f);

    public Pose Rest { get; } = new();

    /// <param name="name">Of the clip.</param>
    /// <param name="windUp">Changes the resting pose.</param>
    /// <param name="strike">The pose in which it hits.</param>
    /// <param name="hit">When it does, from 0 to 1.</param>
    /// <param name="follow">Changes the strike: what it swings on to.</param>
    public Attack Make(string name, Action<Pose> windUp, Action<Pose> strike, float hit = Blow, Action<Pose>? follow = null)
    {
        Pose front = Rest.With(strike);
        return Through(name, 1, hit,
            (0, 0, Rest),
            (hit * 0.62f, 0, Rest.With(windUp)),
            (hit, 2.2f, front),
            (hit + (1 - hit) * 0.28f, 0.6f, follow is null ? front : front.With(follow)),
            (1, 0, Rest));
    }

    public static Attack Through(string name, float length, float hit, params (float At, float Ease, Pose Pose)[] keys) =>
        new(new AnimationClip(name, length, new PoseTrack(keys).Apply), hit);
}
