using Engine.Render.Models;

/// <summary>The base of the staged battlefield: the main building with its gun, five turrets and three extensions.</summary>
public static class FieldBase
{
    private const float Yaw = -130;

    private static readonly Vector3[] s_slots = [new(-12.2f, 0, 8.6f), new(-14.9f, 0, -0.8f), new(-11.4f, 0, -9.6f), new(-3.3f, 0, -14.6f), new(6.4f, 0, -13.6f)];
    private static readonly Vector3[] s_extensions = [new(-3.4f, 0, 8.8f), new(6.9f, 0, 5.8f), new(8.1f, 0, -5)];

    private static readonly ShotKind s_shell = new(Tracer("shell", 0xFF8A3A, 3.5f, 0.5f), Muzzles.Cannon, Blasts.Explosion, 95)
    {
        Arc = 7, ImpactSize = 1.35f, BlastRadius = 6.5f, Damage = 0.3f, Number = 60,
    };

    private static readonly ShotKind s_bullet = new(Tracer("bullet", 0xFFB040, 3.2f, 0.22f), Muzzles.Gun, UnitEffects.Hit, 90) { Number = 16 };
    private static readonly ShotKind s_heavyBullet = new(Tracer("heavy-bullet", 0xFF9A30, 4.6f, 0.36f), Muzzles.Gun, UnitEffects.Hit, 105) { Damage = 0.012f, Number = 40 };
    private static readonly ShotKind s_bolt = new(Tracer("bolt", 0x4AD0FF, 6, 0.26f), Muzzles.Gun, UnitEffects.DeepHit, 70) { Number = 85 };

    /// <summary>The slabs around it.</summary>
    public static Paving PavingAt(Vector3 middle) => new(new Vector2(middle.X, middle.Z), 50, 11,
        [.. s_slots.Select(slot => Round(middle + slot, 4.3f)), .. s_extensions.Select(position => Round(middle + position, 4))]);

    /// <summary>What has a health bar.</summary>
    public static (Vector3 Place, float Width, float Health)[] BarsAt(Vector3 middle) =>
        [(middle + new Vector3(0, 13.2f, 0), 9, 0.82f), (middle + s_slots[2] + new Vector3(0, 5.4f, 0), 4.2f, 0.55f)];

    public static void Build(Scene scene, Vector3 middle)
    {
        scene.Add("Command centre", o =>
        {
            Stand(o, middle, 11, 14);
            AddBody(o, CommandCentres.Stages[2]);
        });
        Rig[] extensions = [BaseModels.Radar, BaseModels.Reactor, BaseModels.Tanks];
        for (int i = 0; i < extensions.Length; i++)
        {
            int place = i;
            scene.Add("Extension", o =>
            {
                Stand(o, middle + s_extensions[place], 4.4f, 6.5f);
                AddBody(o, extensions[place]);
            });
        }

        AddGun(scene, MainGuns.Gatling, middle + Vector3.Transform(new(0, 2, 4.7f), Rotations.FromAngles(0, Yaw, 0)), s_heavyBullet, [(new Rhythm(2.6f, 1.5f, 1.9f, 0.055f), null)], wantsGiant: true);
        AddGun(scene, Turrets.Cannons[0], middle + s_slots[0], s_shell,
        [
            (new Rhythm(3, 1.12f), new(-24, GroundPlane.Height, 7)), (new Rhythm(3, 0.74f), new(-1.5f, GroundPlane.Height, -13.5f)), (new Rhythm(3, 0.035f), new(-6, GroundPlane.Height, 24)),
        ]);
        AddGun(scene, Turrets.MachineGuns[0], middle + s_slots[3], s_bullet, [(new Rhythm(1.4f, 0.7f, 1, 0.07f), null)]);
        AddGun(scene, Turrets.Crossbows[0], middle + s_slots[4], s_bolt, [(new Rhythm(1.3f, 0.2f), null)]);

        GunBody coil = AddTurret(scene, Turrets.TeslaCoils[0], middle + s_slots[1]);
        coil.Muzzle(0).Add(new ChainLightning());
        GunBody thrower = AddTurret(scene, Turrets.FlameThrowers[0], middle + s_slots[2]);
        thrower.Object.Add(new FlameGun { Muzzle = thrower.Muzzle(0), Target = new(12.5f, GroundPlane.Height + 1.5f, 6.8f) });
    }

    private static void AddGun(Scene scene, GunModel model, Vector3 position, ShotKind shot, (Rhythm, Vector3?)[] volleys, bool wantsGiant = false)
    {
        GunBody body = AddTurret(scene, model, position);
        body.Object.Add(new FieldGun { Body = body, Shot = shot, Volleys = volleys, WantsGiant = wantsGiant });
    }

    private static GunBody AddTurret(Scene scene, GunModel model, Vector3 position)
    {
        GunBody? body = null;
        scene.Add("Turret", o =>
        {
            Stand(o, position, 4.4f, 6.5f);
            body = model.AddTo(o);
        });
        return body!;
    }

    private static void Stand(SceneObject o, Vector3 position, float shade, float glow)
    {
        o.Transform.Position = position;
        o.Transform.Rotation = Quaternion.CreateFromYawPitchRoll(Yaw * MathF.PI / 180, 0, 0);
        o.Add(Marks.Under(shade));
        o.Add(Marks.Glow(glow));
    }

    private static void AddBody(SceneObject o, Rig rig) => o.Add(new RigModel { Rig = rig });

    private static Vector3 Round(Vector3 position, float radius) => new(position.X, position.Z, radius);

    private static Template Tracer(string name, uint color, float length, float width) => Template.Of($"field/{name}", o =>
    {
        o.Transform.IsInterpolated = true;
        o.Add(new FieldShot());
        o.Add(new Mark { Brush = new Brush { Shape = SpriteShape.Spark, Bright = Color.Rgb(color, 0.45f), Intensity = 1.6f }, Size = new(length * 0.7f, width * 4.5f), Facing = MarkFacing.Flight });
        o.Add(new Mark { Brush = new Brush { Shape = SpriteShape.Spark, Dark = Color.Rgb(color), Intensity = 5 }, Size = new(length / 2, width), Facing = MarkFacing.Flight });
    });
}
