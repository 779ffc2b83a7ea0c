/// <summary>A skill or troop: picture, price, key; a dark sweep and the seconds while it cools down, grey when it is too dear.</summary>
public sealed class SampleAction : Component
{
    private const float FootHeight = 36, CoolingTime = 12;

    private static readonly TextStyle s_cost = Theme.Strong with { Size = 25, ShadowColor = Color.Black.Fade(0.9f), ShadowBlur = 2, ShadowDrop = 1 };
    private static readonly TextStyle s_count = Theme.Title with { Size = 50, ShadowColor = Color.Black.Fade(0.8f), ShadowBlur = 4, ShadowDrop = 2 };
    private static readonly BoxStyle s_foot = new(Color.Rgb(0x0A1424, 0.88f), Color.Rgb(0x0A1424, 0.88f), 13);
    private static readonly BoxStyle s_sweep = new(Color.Rgb(0x050B16, 0.72f), Color.Rgb(0x050B16, 0.72f), 13);
    private static readonly BoxStyle s_greyCard = Theme.ActionCard with { Top = Color.Rgb(0x2A384F), Bottom = Color.Rgb(0x141D2C), BorderColor = Color.Rgb(0x7E96B8, 0.4f) };

    private float _left;

    public required Image Sweep { get; init; }
    public required Label Seconds { get; init; }

    public static Button AddTo(Stack row, Icon currency, int price, bool isAffordable, float cooldown)
    {
        Button card = row.Group("Action").Sized(112).Add(new Button { Card = isAffordable && cooldown <= 0 ? Theme.ActionCard : s_greyCard });
        SceneObject art = card.Group("Art").Fill(3, 3, 3, FootHeight + 3);
        Image picture = art.Picture(price % 2 == 0 ? s_cannon : s_mortar);
        if (!isAffordable)
            (picture.Color, picture.Style) = (Color.Rgb(0x98A1B3), new PictureStyle { Grey = 0.85f });
        Image sweep = art.Panel(s_sweep);
        sweep.FillFrom = FillFrom.Top;
        Label seconds = art.Label("", s_count, Side.Middle);

        card.Panel(s_foot).Wide(Side.Bottom, 3, FootHeight, 3, 3)
            .Label($"<sprite=0>{price}", isAffordable ? s_cost : s_cost with { Color = Theme.Danger }, Side.Middle).Pictures = [currency];
        card.Object.Add(new SampleAction { Sweep = sweep, Seconds = seconds, _left = cooldown });
        return card;
    }

    protected override void OnUpdate()
    {
        _left = MathF.Max(0, _left - Clock.Delta);
        Sweep.Fill = _left / CoolingTime;
        if (_left > 0)
            Seconds.Set((long)MathF.Ceiling(_left));
        else
            Seconds.Set("");
    }

    private static readonly ModelPicture s_cannon = new("Cannon", Template.Of("sample/cannon", o => Turrets.Cannons[1].AddTo(o)));
    private static readonly ModelPicture s_mortar = new("Mortar", Template.Of("sample/mortar", o => Turrets.Mortars[0].AddTo(o)));
}
