/// <summary>The shots of all guns, the beams, and the marks of aiming, each on its own lane, with somebody at its end.</summary>
public sealed class ShotsScene : DeveloperScene
{
    private const int Rows = 8, Columns = 3;
    private const float HalfHeight = 34, Wide = 2 * HalfHeight * 16 / 9 / Columns, Way = Wide - 11;

    private static readonly Lane[] s_lanes =
    [
        new("Cannon", Turrets.Cannons[0]) { Muzzle = Muzzles.Cannon, Shot = CannonShots.AddShell, Hit = Blasts.Explosion, Speed = 90 },
        new("Machine gun", Turrets.MachineGuns[0]) { Muzzle = Muzzles.Gun, Shot = BulletShots.AddBullet, Hit = Impacts.Flesh, Speed = 110, Apart = 0.15f },
        new("Shotgun", Turrets.Shotguns[0]) { Muzzle = BulletShots.ShotgunMuzzle, Shot = BulletShots.AddPellet, Hit = Impacts.Flesh, Speed = 100, Count = 8, Fan = 24 },
        new("Crossbow", Turrets.Crossbows[0]) { Muzzle = CrossbowShots.Muzzle, Shot = CrossbowShots.AddBolt, Hit = CrossbowShots.Hit, Speed = 160 },
        new("Flame thrower", Turrets.FlameThrowers[0]) { Breath = FlameShots.Flame(20, 25) },
        new("Mortar", Turrets.Mortars[0]) { Muzzle = MortarShots.Muzzle, Shot = MortarShots.AddBomb, Hit = MortarShots.Blast(8), Speed = 27, Height = 9 },
        new("Ice cannon", Turrets.IceCannons[0]) { Muzzle = IceShots.Muzzle, Shot = IceShots.AddSplinter, Hit = IceShots.SplinterHit, Speed = 100 },
        new("Tesla", Turrets.TeslaCoils[0]) { Muzzle = TeslaShots.Muzzle, Shot = o => TeslaShots.AddBall(o, 1), Hit = TeslaShots.Blast(5), Speed = 50, Charge = 1 },

        new("Rockets", Turrets.RocketLaunchers[0]) { Muzzle = RocketShots.Muzzle, Shot = RocketShots.AddRocket, Hit = Blasts.Explosion, Speed = 45, Height = 5, Apart = 0.3f },
        new("Poison", Turrets.PoisonGuns[0]) { Muzzle = PoisonShots.Muzzle, Shot = PoisonShots.AddDrop, Hit = Blasts.Acid, Pool = PoisonShots.Pool, Speed = 32, Height = 5.5f },
        new("Magma", Turrets.MagmaCannons[0]) { Muzzle = MagmaShots.Muzzle, Shot = MagmaShots.AddLump, Hit = MagmaShots.Blast, Pool = MagmaShots.Pool, Speed = 32, Height = 5.5f },
        new("Plasma", Turrets.PlasmaGuns[0]) { Muzzle = PlasmaShots.Muzzle, Shot = PlasmaShots.AddBolt, Hit = PlasmaShots.Hit, Speed = 120, Apart = 0.35f },
        new("Ice: wave", Turrets.IceCannons[2]) { Muzzle = IceShots.Muzzle, Shot = o => IceShots.AddWave(o, new(6, 3.5f), speed: 50, life: 1), Hit = IceShots.Blast(5), Speed = 50 },
        new("Poison: spray", Turrets.PoisonGuns[2]) { Breath = FlameShots.Poison(21, 14) },
        new("Cannon: hot ball", Turrets.Cannons[1]) { Muzzle = Muzzles.Cannon, Shot = CannonShots.AddHotBall, Hit = Blasts.Explosion, Speed = 70 },
        new("Crossbow: barbed", Turrets.Crossbows[1]) { Muzzle = CrossbowShots.Muzzle, Shot = CrossbowShots.AddBarbedBolt, Hit = CrossbowShots.Hit, Speed = 120, Count = 5, Fan = 14 },

        new("Beam: first enemy", Turrets.PlasmaGuns[0]) { Beam = Beams.AddRam, Cools = true },
        new("Beam: through all", Turrets.PlasmaGuns[1]) { Beam = Beams.AddLance },
        new("Beam: to its target", Turrets.PlasmaGuns[2]) { Beam = Beams.AddThread, Cools = true },
        new("Beam: lasting", Turrets.PlasmaGuns[2]) { Beam = Beams.AddWinding },
        new("Crossbow's beam", Turrets.Crossbows[2]) { Beam = Beams.AddBolt },
        new("Marker: line", Turrets.Cannons[1]) { Marker = o => AddAim(o, false) },
        new("Marker: line to the point", Turrets.Mortars[2]) { Marker = o => AddAim(o, true) },
        new("Marker: cone", Turrets.Shotguns[2]) { Marker = o => AimMarks.Cone.Instantiate(o).Get<ConeIndicator>()!.Init(o.Transform.Position, o.Transform.Position + o.Transform.Forward, Way + 2, 30) },
    ];

    public override IEnumerable<View> Views => [new View("", 3)];

    public override IEnumerator<Wait> Steps()
    {
        yield return Wait.Seconds(4);
        int before = Game.Current.Scenes.Active.Roots.Count;
        yield return Wait.Seconds(4);
        int after = Game.Current.Scenes.Active.Roots.Count;
        Check(after < before * 1.3f, $"Shots, flashes or hits pile up: {before} objects became {after}.");
    }

    protected override void Build(Scene scene)
    {
        var sheet = new ModelSheet(scene, HalfHeight);
        for (int i = 0; i < s_lanes.Length; i++)
        {
            (int column, int row) = (i / Rows, i % Rows);
            float x = ((column - 1) * Wide) + (Wide / 2) - 4.5f, y = (((Rows - 1) / 2f) - row) * (2 * HalfHeight / Rows);
            Build(scene, s_lanes[i], ModelSheet.At(x, y));
            sheet.Name(s_lanes[i].Name, x - (Way / 2), y - 3.2f);
        }
    }

    private static void Build(Scene scene, Lane lane, Vector3 position)
    {
        scene.Add("Victim", o =>
        {
            o.Transform.Position = position - new Vector3(Way, 0, 0);
            o.Transform.LookAlong(Vector3.UnitX);
            Creatures.Walker.AddTo(o);
            o.Add(Marks.Under(1.8f));
        });
        scene.Add("Gun", o =>
        {
            o.Transform.Position = position;
            o.Transform.LookAlong(-Vector3.UnitX);
            o.Add(Marks.Under(4));
            GunBody gun = lane.Gun.AddTo(o);
            SlotRing ring = o.Add(new SlotRing { IsAiming = lane.Marker is not null });
            lane.Marker?.Invoke(o);
            o.Add(new LaneGun { Lane = lane, Gun = gun, Ring = ring, Target = position + new Vector3(-Way, lane.Height > 0 ? 0 : 1.8f, 0) });
        });
    }

    private static void AddAim(SceneObject gun, bool hasEnd)
    {
        // As the aiming line lays them: flat, and their left is forward.
        Quaternion flat = Quaternion.CreateFromYawPitchRoll(-MathF.PI / 2, MathF.PI / 2, -MathF.PI / 2);
        Vector3 from = gun.Transform.Position + new Vector3(0, 0.1f, 0);
        for (float away = 5; away < Way - 2; away += 5)
            AimMarks.Arrow.Instantiate(from - new Vector3(away, 0, 0), flat);
        AimMarks.Fill.Instantiate(from - new Vector3(Way / 2, 0, 0), flat).Transform.LocalScale = new Vector3(Way, 5, 0);
        if (hasEnd)
            AimMarks.Target.Instantiate(from - new Vector3(Way, 0, 0), flat);
    }

    /// <summary>What is to be seen on one lane.</summary>
    internal sealed record Lane(string Name, GunModel Gun)
    {
        public Template? Muzzle { get; init; }
        public Action<SceneObject>? Shot { get; init; }
        public Template? Hit { get; init; }
        public Template? Pool { get; init; }
        public Template? Breath { get; init; }
        public Func<SceneObject, Line>? Beam { get; init; }
        public Action<SceneObject>? Marker { get; init; }

        public float Speed { get; init; }

        /// <summary>How high above the straight line it flies.</summary>
        public float Height { get; init; }

        /// <summary>The part of the flight after which the next one follows.</summary>
        public float Apart { get; init; } = 0.52f;

        public int Count { get; init; } = 1;
        public float Fan { get; init; }
        public float Charge { get; init; }
        public bool Cools { get; init; }
    }
}
