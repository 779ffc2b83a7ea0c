using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Poison guns: tanks half full of bubbling green liquid.</summary>
    public static IReadOnlyList<GunModel> PoisonGuns => field ??= [MakePoisonGun(1), MakePoisonGun(2), MakePoisonGun(3)];

    private static GunModel MakePoisonGun(int form)
    {
        Paint acid = Paint.Hex(0x7CCC24, 0.4f, 0.22f);
        Paint steel = Paint.Hex(0x4E5866, 0.4f), glass = Paint.Hex(0xBFE6C8, 1), liquid = Paint.Hex(0x6CCC1C, 0.6f, 0.5f);
        Shape head = Hard(White, b =>
        {
            b.Fill = steel;
            b.Box(new(0, 0.45f, 0.1f), new(2.5f, 0.95f, 2.9f), 0.24f, new(0.8f, 0.8f));
            b.Fill = White;
            b.Mirrored(() => b.Box(new(1.25f, 0.5f, 0.3f), new(0.4f, 0.75f, 1.8f), 0.12f, new(0.8f, 0.8f)));
            // The drums lie, because upright ones would look like the flamethrower. Glass window on top, steel lids at the ends.
            void Drum(Vector3 at, Vector3 d, float half, float r)
            {
                Vector3 side = Vector3.Cross(d, Vector3.UnitY);
                Ring R(float x, float size, Paint p) => new(at + d * x, size, size, p);
                b.Crease(70);
                b.Loft([R(-half - 0.25f, r * 0.7f, steel), R(-half - 0.1f, r * 1.1f, steel), R(-half + 0.2f, r * 1.1f, steel),
                    R(-half + 0.2f, r, liquid), R(half - 0.2f, r, liquid), R(half - 0.2f, r * 1.1f, steel), R(half + 0.1f, r * 1.1f, steel),
                    R(half + 0.25f, r * 0.7f, steel)], 12, side, Vector3.UnitY);
                b.Crease(42);
                Vector3 along = new(MathF.Abs(d.X), 0, MathF.Abs(d.Z)), across = new(along.Z, 0, along.X);
                b.Fill = glass;
                b.Box(at + new Vector3(0, r * 0.82f, 0), along * (half * 1.5f) + across * (r * 0.85f) + new Vector3(0, r * 0.42f, 0), 0.1f);
                b.Fill = steel;
                b.Box(at, along * 0.3f + across * (r * 2.16f) + new Vector3(0, r * 2.16f, 0), 0.1f);
            }
            if (form == 1)
                Drum(new(0, 1.55f, -0.75f), Vector3.UnitX, 1.25f, 0.95f);
            else if (form == 2)
                b.Mirrored(() => Drum(new(1.05f, 1.35f, -0.7f), Vector3.UnitZ, 1.6f, 0.78f));
            else
                Drum(new(0, 1.5f, -0.6f), Vector3.UnitX, 1.5f, 1.05f);
        });
        GunModel gun = Turret(acid, Color.Rgb(0xA0F030), form, head);
        foreach (float x in (ReadOnlySpan<float>)(form == 2 ? [-1.05f, 1.05f] : [0]))
            gun.Mark("bubbles", GunModel.Head, x, form == 2 ? 2.05f : 2.42f, -0.7f);
        Shape nozzle = Hard(steel, b =>
        {
            if (form < 3)
            {
                float reach = form == 1 ? 2.3f : 3.5f;
                b.Loft([new(0, -0.2f, -0.5f, 0.42f, 0.42f, steel), new(0, 0.75f, reach * 0.2f, 0.36f, 0.34f, steel),
                    new(0, 1.0f, reach * 0.5f, 0.33f, 0.30f, steel), new(0, 0.7f, reach * 0.78f, 0.34f, 0.32f, steel),
                    new(0, 0.3f, reach * 0.9f, 0.74f, 0.70f, acid), new(0, 0.0f, reach + 0.15f, 0.80f, 0.74f, acid),
                    new(0, -0.2f, reach + 0.55f, 0.42f, 0.40f, Dark)], 9, Vector3.UnitX, Vector3.UnitY);
                if (form == 2)
                {
                    b.Fill = acid;
                    b.Hoop(0, 0.98f, reach * 0.42f, 0.5f, 0.3f, 9);
                }
            }
            else
            {
                b.Rod(new(0, 0, -0.3f), new(0, 0, 1.3f), 0.38f, 0.34f, 8);
                b.Fill = steel;
                b.Box(0, 0, 1.5f, 4.4f, 0.6f, 0.6f, 0.14f);
                for (int i = -2; i <= 2; i++)
                {
                    b.Fill = acid;
                    b.Tube(i * 0.95f, 0, 1.7f, 0.75f, 0.22f, 0.34f, 0.2f, 8, liquid, 0.2f);
                }
            }
        });
        if (form < 3)
        {
            // curved neck with a drooping bulb
            float reach = form == 1 ? 2.3f : 3.5f;
            int part = gun.Add("nozzle", nozzle, GunModel.Head, new(0, Bore, 1.0f), null, new() { Recoil = 0.4f });
            gun.Muzzle(part, 0, 0, reach + 0.7f);
            gun.Mark("drip", part, 0, -0.5f, reach + 0.4f);
        }
        else
        {
            int rake = gun.Add("nozzle", nozzle, GunModel.Head, new(0, Bore - 0.1f, 1.2f), null, new() { Recoil = 0.2f });
            gun.Muzzle(rake, 0, 0.1f, 2.5f);
            gun.Mark("drip", rake, 0.95f, -0.35f, 2.3f);
        }
        return gun;
    }
}
