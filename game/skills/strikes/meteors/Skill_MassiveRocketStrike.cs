/// <summary>Drops many rockets one after another within a circle.</summary>
public sealed class Skill_MassiveRocketStrike : Skill_Meteor
{
    private const int MaxDraws = 100;

    /// <summary>Min distance between two impacts, relative to the distance in an even distribution.</summary>
    private const float Spacing = 0.677f;

    /// <summary>Seconds between two rockets.</summary>
    public float RocketsSpawnRate { get; init; } = 0.2f;

    public int RocketsCount { get; set; }

    public float HitAreaRadius { get; set; }

    protected override bool AutoDeactivate => false;

    protected override IEnumerable<SkillParameter> Parameters =>
    [
        .. base.Parameters,
        new(nameof(RocketsCount), UpgradeMetaType.Custom, value => RocketsCount = (int)value),
        new(nameof(HitAreaRadius), UpgradeMetaType.Custom, value => HitAreaRadius = value),
    ];

    protected override void InternalActivate() => StartRoutine(DropRockets());

    /// <summary>Hides the rocket's own marker, because one marker shows the whole circle.</summary>
    protected override void InitMeteor(Meteor meteor) => meteor.SpawnPointer = false;

    private IEnumerator<Wait> DropRockets()
    {
        Vector3 center = CastingArgs.SpotPosition;
        SceneObject? marker = MeteorPrefab.Sample.Get<Meteor>()!.MarkerPrefab?.Instantiate(center, Quaternion.Identity);

        var points = new List<Vector3>();
        while (points.Count < RocketsCount)
        {
            points.Add(ChoosePoint(center, points));
            yield return Wait.NextFrame;
        }
        foreach (Vector3 point in points)
        {
            CastingArgs = CastingArgs with { SpotPosition = point };
            base.InternalActivate();
            yield return Wait.Seconds(RocketsSpawnRate);
        }

        if (marker.Exists())
            marker.Destroy();
        Deactivate();
    }

    /// <summary>Returns a point with enough distance to the others, or any point if there is no room left.</summary>
    private Vector3 ChoosePoint(Vector3 center, List<Vector3> others)
    {
        float minDistance = Spacing * HitAreaRadius / MathF.Sqrt(RocketsCount);
        Vector3 point = center;
        for (int draw = 0; draw < MaxDraws; draw++)
        {
            point = center + (Game.Current.Random.InsideUnitSphere().WithY(0) * HitAreaRadius);
            if (others.TrueForAll(other => Vector3.Distance(other, point) >= minDistance))
                break;
        }
        return point;
    }
}
