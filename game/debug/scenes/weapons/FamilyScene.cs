/// <summary>The three forms of a turret family, each with a crowd that stands still. A click on a turret uses its skill.</summary>
public abstract class FamilyScene : DeveloperScene
{
    private const float LaneWidth = 26;

    public override IEnumerable<View> Views =>
    [
        new View("shot", ShotTime),
        new View("aim", 0.6f, () => WhenReady(ShowMarker)),
        Skill("skill", SkillTime),
    ];

    /// <summary>Id of the turret in the catalogue.</summary>
    protected abstract int Family { get; }

    /// <summary>Distance from a turret to the first target.</summary>
    protected virtual float Distance => 36;

    /// <summary>Seconds until the picture of the shots.</summary>
    protected virtual float ShotTime => 0.3f;

    /// <summary>Seconds until the picture of the skills.</summary>
    protected virtual float SkillTime => 0.6f;

    /// <summary>The basic form and the left and right evolutions. They face -x.</summary>
    protected Gun[] Guns { get; private set; } = [];

    /// <summary>Targets of each turret, starting with the nearest. They cannot die.</summary>
    protected Enemy[][] Crowds { get; private set; } = [];

    /// <summary>Returns the centre of a crowd.</summary>
    protected Vector3 AimOf(int form) => Battlefield.At(Guns[form].Position.X - Distance - 6, Guns[form].Position.Z);

    /// <summary>Casts all three skills and waits a number of seconds.</summary>
    protected View Skill(string name, float seconds) => new(name, seconds, () => WhenReady(TurretRange.Cast));

    /// <summary>Returns all objects of a type in the scene.</summary>
    protected static T[] All<T>() where T : Component => [.. TransformExtensions.FindInterfacesOfType<T>()];

    /// <summary>Disables automatic fire and heals all targets.</summary>
    protected void CeaseFire()
    {
        foreach (Gun gun in Guns)
            gun.AutoFire(false);
        foreach (Enemy enemy in Crowds.SelectMany(crowd => crowd))
            enemy.Stats.SetHealth(enemy.Stats.MaxHealth);
    }

    /// <summary>Checks how often each target straight ahead of a turret has received this damage, starting with the nearest: "1 0 0 0".</summary>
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

    private void WhenReady(Action<Gun, Vector3> act)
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

    /// <summary>Calls the turret directly, because slots allow only one aimed skill at a time.</summary>
    private static void ShowMarker(Gun gun, Vector3 point)
    {
        gun.StartRoutine(gun.OnClickSkill());
        if (gun.skillActive)
            gun.TargetChanged(point);
    }
}
