/// <summary>Creates the attacks of a creature from its resting pose.</summary>
/// <remarks>
/// The preparation and the hit must have different outlines from above: first arms up or wide, then the whole body forward.
/// The movement accelerates until the hit and returns slowly, which makes it look strong.
/// </remarks>
public sealed class Strikes
{
    /// <summary>Time of the shot in a ranged attack, as a share of the clip. Melee attacks use <see cref="Blow"/>.</summary>
    public const float Shot = 0.60f;

    public const float Blow = 0.45f;

    public Strikes(Movement idle) => idle(Rest, 0, 0.5f);

    public Pose Rest { get; } = new();

    /// <param name="name">Name of the clip.</param>
    /// <param name="windUp">Changes the resting pose to the preparation.</param>
    /// <param name="strike">Changes the resting pose to the pose of the hit.</param>
    /// <param name="hit">Time of the hit, from 0 to 1.</param>
    /// <param name="follow">Changes the pose of the hit to the end of the movement. Null: no change.</param>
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
