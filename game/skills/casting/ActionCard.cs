/// <summary>Visuals of a button that costs mana or energy: picture, price, cooldown and locked state.</summary>
public sealed class ActionCard : Component
{
    public const float Width = 112, Height = 134;

    private const float FootHeight = 36;

    private static readonly TextStyle s_price = Theme.Strong with { Size = 25, ShadowColor = Color.Black.Fade(0.9f), ShadowBlur = 2, ShadowDrop = 1 };
    private static readonly TextStyle s_count = Theme.Title with { Size = 50, Outline = 4, OutlineColor = Color.Rgb(0x050B16) };
    private static readonly BoxStyle s_foot = new(Color.Rgb(0x0A1424, 0.88f), Color.Rgb(0x0A1424, 0.88f), 13);
    private static readonly BoxStyle s_veil = new(Color.Rgb(0x050B16, 0.15f), Color.Rgb(0x050B16, 0.15f), 13);
    private static readonly BoxStyle s_sweep = new(Color.Rgb(0x050B16, 0.3f), Color.Rgb(0x050B16, 0.3f), 13);
    private static readonly BoxStyle s_cancel = new(Color.Rgb(0x071224, 0.78f), Color.Rgb(0x071224, 0.78f), 99) { BorderColor = Theme.Shine, BorderWidth = 3 };
    private static readonly BoxStyle s_off = Theme.ActionCard with { Top = Color.Rgb(0x2A384F), Bottom = Color.Rgb(0x141D2C), BorderColor = Color.Rgb(0x7E96B8, 0.4f) };
    private static readonly BoxStyle s_running = s_off with { BorderColor = Theme.Accent, BorderWidth = 4 };
    private static readonly BoxStyle s_aiming = Theme.ActionCard with { BorderColor = Color.White, BorderWidth = 4, ShadowColor = Theme.Accent, ShadowBlur = 22, ShadowDrop = 0, IsGlow = true };

    public required Button Button { get; init; }
    public required Image Icon { get; init; }
    public required Label Price { get; init; }

    /// <summary>Darkens a card that cannot be used.</summary>
    public required SceneObject Filter { get; init; }

    public required Image CooldownSweep { get; init; }
    public required Label Countdown { get; init; }

    /// <summary>Shown while a click cancels the aim.</summary>
    public required SceneObject CancelMark { get; init; }

    public required Image ProgressBar { get; init; }

    private bool _isRunning;

    /// <param name="row">Parent of the card.</param>
    /// <param name="currency">Icon before the price.</param>
    public static ActionCard AddTo(Stack row, Picture currency)
    {
        Button button = row.Group("Action").Sized(Width, Height).Add(new Button { Card = Theme.ActionCard });
        SceneObject art = button.Group("Art").Fill(3, 3, 3, FootHeight + 3);
        Image icon = art.Add(new Image());
        SceneObject filter = art.Panel(s_veil).Object;
        Image sweep = art.Panel(s_sweep);
        sweep.FillFrom = FillFrom.Top;
        Label countdown = art.Label("", s_count, Side.Middle);
        Image progress = art.Panel(new BoxStyle(Color.White, Color.White, 4)).Wide(Side.Bottom, 4, 8, 8, 8);
        Image cancel = art.Panel(s_cancel).At(Side.Middle, 0, 0, 60, 60);
        cancel.Picture(Icons.Cross).Fill(10, 10, 10, 10);
        Label price = button.Panel(s_foot).Wide(Side.Bottom, 3, FootHeight, 3, 3).Label("", s_price, Side.Middle);
        price.Pictures = [currency];

        var card = new ActionCard
        {
            Button = button, Icon = icon, Price = price, Filter = filter, CooldownSweep = sweep, Countdown = countdown,
            CancelMark = cancel.Object, ProgressBar = progress,
        };
        card.ProgressBar.Object.SetActive(false);
        card.ShowCooldown(0, 1);
        button.Object.Add(card);
        card.ShowState(isUsable: true, isAiming: false);
        return card;
    }

    /// <summary>Shows a price, rounded up: the bar rounds down, so a player who sees as much on it can pay.</summary>
    public void ShowPrice(float price) => Price.Text = $"<sprite=0>{MathF.Ceiling(price - 0.001f)}";

    public void ShowAffordable(bool isAffordable)
    {
        Color color = isAffordable ? Theme.Text : Theme.Danger;
        if (Price.Style.Color != color)
            Price.Style = Price.Style with { Color = color };
    }

    /// <param name="left">Remaining seconds. 0: nothing is shown.</param>
    /// <param name="duration">Seconds of the whole cooldown.</param>
    public void ShowCooldown(float left, float duration)
    {
        CooldownSweep.Fill = left / duration;
        UpdateIconColor();
        if (left > 0)
            Countdown.Set((long)MathF.Ceiling(left));
        else
            Countdown.Set("");
    }

    /// <summary>Shows whether the card can be used, whether it is being aimed, and whether its last skill still has an effect.</summary>
    public void ShowState(bool isUsable, bool isAiming, bool isRunning = false)
    {
        _isRunning = isRunning;
        Filter.SetActive(!isUsable);
        CancelMark.SetActive(isAiming);
        Button.Card = isAiming ? s_aiming : isRunning ? s_running : isUsable ? Theme.ActionCard : s_off;
        UpdateIconColor();
    }

    /// <summary>Shows the icon in grey if the card cannot be used, except while the skill has an effect and during a cooldown.</summary>
    private void UpdateIconColor() => Icon.Style = Filter.IsActive && !_isRunning && CooldownSweep.Fill <= 0 ? new PictureStyle { Grey = 0.85f } : default;
}
