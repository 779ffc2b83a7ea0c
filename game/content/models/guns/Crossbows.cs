using static ArmourKit;
using static TurretKit;

public static partial class Turrets
{
    /// <summary>Crossbows, T-shaped from above.</summary>
    public static IReadOnlyList<GunModel> Crossbows => field ??= [MakeCrossbow(1), MakeCrossbow(2), MakeCrossbow(3)];

    private static GunModel MakeCrossbow(int form)
    {
        Paint wood = Paint.Hex(0xB0703A, 0.25f);
        float front = form == 2 ? 3.0f : 2.2f;
        int rails = form == 3 ? 3 : 1;
        float width = form switch { 1 => 3.7f, 2 => 3.5f, _ => 4.3f }, swept = form switch { 1 => 1.0f, 2 => 1.9f, _ => 0.15f };
        Shape head = Hard(White, b =>
        {
            b.Fill = White;
            b.Box(new(0, 0.45f, -0.6f), new(form == 3 ? 3.0f : 1.5f, 0.9f, 2.2f), 0.2f, new(0.8f, 0.8f));
            b.Fill = Blue;
            b.Box(new(0, 0.5f, -1.75f), new(1.1f, 0.7f, 0.7f), 0.14f);
            for (int i = 0; i < rails; i++)
            {
                float x = rails == 1 ? 0 : (i - 1) * 0.8f;
                b.Fill = Wood;
                b.Box(x, 0.62f, 0.4f, rails == 1 ? 0.7f : 0.56f, 0.4f, front + 2.2f, 0.08f);
                b.Fill = WoodDark;
                b.Box(x, 0.84f, 0.5f, 0.2f, 0.08f, front + 1.8f, 0.02f);
            }
            void Bow(float z, float span, float sweep, float thick)
            {
                b.Mirrored(() => b.Loft([new(0.1f, 0.6f, z, 0.42f * thick, 0.30f, White),
                    new(span * 0.42f, 0.6f, z + 0.12f, 0.40f * thick, 0.28f, Wood),
                    new(span * 0.8f, 0.6f, z - sweep * 0.45f, 0.30f * thick, 0.22f, Wood),
                    new(span, 0.6f, z - sweep, 0.16f * thick, 0.14f, White)], 6, Vector3.UnitZ, Vector3.UnitY));
                b.Fill = White;
                b.Mirrored(() => b.Box(new(span * 0.44f, 0.62f, z + 0.1f), new(0.34f, 0.72f, 0.98f * thick), 0.08f));
            }
            Bow(front - 0.1f, width, swept, form == 3 ? 1.35f : 1);
            if (form == 2)
            {
                // a second, smaller bow behind, barbs on both
                Bow(front - 2.2f, 2.7f, 1.2f, 0.9f);
                b.Fill = Steel;
                b.Mirrored(() =>
                {
                    for (int i = 0; i < 3; i++)
                        b.Spike(new(1.3f + i * 0.75f, 0.6f, front + 0.1f - i * 0.42f), new(1.75f + i * 0.85f, 0.7f, front + 1.15f - i * 0.5f), 0.2f,
                            White, 4);
                });
            }
            if (form == 3)
            {
                // heavy limbs with weights, a lens under the rails for the charged beam
                b.Fill = Gunmetal;
                b.Mirrored(() => b.Lathe(8, new(4.2f, 0.35f, front - 0.2f), new(0.52f, 0), new(0.52f, 0.5f), new(0, 0.55f)));
                b.Fill = Cyan;
                b.Mirrored(() => b.Lathe(8, new(4.2f, 0.35f, front - 0.2f), new(0.28f, 0.5f), new(0.28f, 0.6f), new(0, 0.6f)));
            }
        });
        GunModel gun = Turret(wood, Color.Rgb(0xFFF4DC), form, head);
        Shape Line(float span, float from, float to) => Hard(Cyan,
            b => b.Mirrored(() => b.Rod(new(span, 0, from), new(0, 0.12f, to), 0.06f, 0.06f, 4)));
        int line = gun.Add("string", Line(width - 0.06f, front - 0.1f - swept, form == 3 ? front - 1.6f : -0.4f), GunModel.Head, new(0, 0.72f, 0),
            null, new() { Recoil = -0.9f });
        if (form == 3)
            gun.Mark("beam", GunModel.Head, 0, Bore, front + 1.4f);
        for (int i = 0; i < rails; i++)
        {
            float x = i == 0 ? 0 : i == 1 ? -0.8f : 0.8f;           // the middle one first, because the beam starts there
            int load = gun.Add("bolt" + i, Shots.Bolt, GunModel.Head, new(x, Bore + 0.06f, front - 0.6f), null,
                new() { IsLoad = true, Muzzle = i });
            gun.Muzzle(load, 0, -0.06f, 1.6f);
        }
        return gun;
    }
}
