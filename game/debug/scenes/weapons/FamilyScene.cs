/// <summary>The three forms of one family of turrets, one below the other, each before a crowd that stands still. They can be tapped.</summary>
public abstract class FamilyScene : DeveloperScene
{
    private const float LaneWidth = 26;

    public override IEnumerable<View> Views =>
    [
        new View("shot", ShotTime),
        new View("aim", 0.6f, () => WhenReady(ShowMarker)),
        Skill("skill", SkillTime),
    ];

    /// <summary>The turret's id in the catalogue.</summary>
    protected abstract int Family { get; }

    /// <summary>From a turret to the first of its crowd.</summary>
    protected virtual float Distance => 36;

    /// <summary>Seconds after the start at which the first shots look best.</summary>
    protected virtual float ShotTime => 0.3f;

    /// <summary>The same for the skills.</summary>
    protected virtual float SkillTime => 0.6f;

    /// <summary>Base, left, right. They look along -x.</summary>
    protected Gun[] Guns { get; private set; } = [];

    /// <summary>Those before each of them, the nearest first. They outlast any fire.</summary>
    protected Enemy[][] Crowds { get; private set; } = [];

    /// <summary>The middle of a crowd.</summary>
    protected Vector3 AimOf(int form) => Battlefield.At(Guns[form].Position.X - Distance - 6, Guns[form].Position.Z);

    /// <summary>All three have cast their skills so many seconds ago.</summary>
    protected View Skill(string name, float seconds) => new(name, seconds, () => WhenReady(TurretRange.Cast));

    /// <summary>All of a kind that are in the scene now.</summary>
    protected static T[] All<T>() where T : Component => [.. TransformExtensions.FindInterfacesOfType<T>()];

    /// <summary>No turret fires by itself any more, and the crowds are as good as new.</summary>
    protected void CeaseFire()
    {
        foreach (Gun gun in Guns)
            gun.AutoFire(false);
        foreach (Enemy enemy in Crowds.SelectMany(crowd => crowd))
            enemy.Stats.SetHealth(enemy.Stats.MaxHealth);
    }

    /// <summary>How often those straight before a turret have taken this damage, the nearest first: "1 0 0 0".</summary>
    protected void CheckHits(int form, float damage, string expected, string rule)
    {
        string hits = string.Join(" ", Crowds[form].Where(enemy => enemy.Position.Z == Guns[form].Position.Z).Select(enemy => MathF.Round(enemy.Lost() / damage)));
        Check(hits == expected, $"{rule}: the hits are {hits}, not {expected}.");
    }

    protected override void Build(Scene scene)
    {
        TurretRange.Build(scene);
        scene.Add("Lanes", o => o.Add(new FirstFrameCall(SetUp)));
    }

    private void SetUp()
    {
        Guns = [.. TurretRange.FormsOf(Family).Select((form, lane) => TurretRange.AddTurret(form, Battlefield.At(40, (1 - lane) * LaneWidth)))];
        Crowds = [.. Guns.Select(gun => TurretRange.AddCrowd(Battlefield.At(gun.Position.X - Distance, gun.Position.Z), rows: 4, abreast: 3))];
    }

    protected void WhenReady(Action<Gun, Vector3> act)
    {
        AbilityManager.Instance!.StartRoutine(Run());

        IEnumerator<Wait> Run()
        {
            foreach (Gun gun in Guns)
                gun.AutoFire(false);
            yield return Wait.Until(() => Guns.All(gun => gun.SkillReady()));
            for (int form = 0; form < Guns.Length; form++)
                act(Guns[form], AimOf(form));
        }
    }

    /// <summary>Past the slot, which would let only one be aimed at a time.</summary>
    private static void ShowMarker(Gun gun, Vector3 point)
    {
        gun.StartRoutine(gun.OnClickSkill());
        if (gun.skillActive)
            gun.TargetChanged(point);
    }
}
