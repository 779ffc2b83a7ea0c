/// <summary>Labels above the zones of a planet.</summary>
public static class ZoneLabels
{
    private const float Height = 62;

    private static readonly BoxStyle s_enemy = new(Color.Rgb(0x7A1F22, 0.95f), Color.Rgb(0x4E1116, 0.97f), 18)
    {
        BorderColor = Color.Rgb(0xFFB08A, 0.95f), BorderWidth = 3, ShadowColor = Color.Rgb(0x02060E, 0.6f), ShadowBlur = 14, ShadowDrop = 4,
    };

    private static readonly BoxStyle s_locked = s_enemy with { Top = Color.Rgb(0x3A2330, 0.95f), Bottom = Color.Rgb(0x24161F, 0.97f), BorderColor = Color.Rgb(0xFF3E02, 0.55f) };

    private static readonly BoxStyle s_full = Theme.Plate with
    {
        Radius = 18, BorderColor = ResourceColors.Gold, BorderWidth = 3, ShadowColor = Color.Rgb(0xFFB62E, 0.55f), ShadowBlur = 16, ShadowDrop = 0, IsGlow = true,
    };

    private static readonly TextStyle s_text = Theme.Number with { Size = 34 };

    /// <summary>Builds the label on an object. It always faces the player, above the object's position.</summary>
    public static MapZoneUI Build(SceneObject o)
    {
        o.Sized(320, 160);
        o.Add(new Canvas { IsInWorld = true });
        SceneObject content = o.Group("Content");
        Stack enemy = Plate(content, s_enemy), gold = Plate(content, s_full);
        Image hive = enemy.Picture(Icons.Hive, Color.Rgb(0xFFE3D2)).Sized(46), boss = enemy.Picture(Icons.Boss, Color.Rgb(0xFFE3D2)).Sized(46);
        gold.Picture(Icons.Gold).Sized(38);
        Label wave = enemy.Label("", s_text);
        return o.Add(new MapZoneUI
        {
            Content = content,
            WaveLabel = wave,
            LockedStyle = s_locked,
            LockSign = enemy.Picture(Icons.Lock, Color.Rgb(0xE8A090)).Sized(26).Object,
            GoldLabel = gold.Label("", s_text with { Color = ResourceColors.Gold }),
            InitialPanel = enemy.Object,
            CompletedPanel = gold.Object,
            IconBase = hive.Object,
            IconBoss = boss.Object,
            GizmoZoneId = content.Label("", Theme.Strong, Side.Middle).Wide(Side.Bottom, 20, 30),
        });
    }

    private static Stack Plate(SceneObject content, BoxStyle style)
    {
        Stack plate = content.Plate(8, style).Fitted().At(Side.Middle, 0, (Height / 2) + 8, 0, Height);
        plate.Object.Get<Image>()!.CatchesPointer = true;
        return plate;
    }
}
