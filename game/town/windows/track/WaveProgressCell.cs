/*
 * Lays out one cell of the wave reward list as five alternative trees, one per entry style, and
 * hands their elements to the presenters. The group component activates the tree that matches its
 * entry's style and deactivates the others, so presenting an entry needs no rebuilding. Texts
 * start empty, and glows, descriptions and the opening lock start hidden, until the presenters set
 * them from the entry's data. The styles share the small builders for card, bar, badge and marker,
 * which keeps these parts at the same height from cell to cell.
 */
using static Engine.UI.Shapes;

/// <summary>Builds a cell of the track. The bars of all cells form one continuous bar.</summary>
public static class WaveProgressCell
{
    /// <summary>
    /// The window gives this width to its list with a gap of 0, so neighbouring bars touch. A
    /// centred card of 368 leaves 16 free on each side, which makes 32 between two cards.
    /// </summary>
    public const float Width = 400;

    private const float CardWidth = 368, CardHeight = 344, BarTop = 382, BarHeight = 20, BadgeSize = 54, LockSize = 116;

    /// <summary>Same size as in the lists of the town, whose pictures already exist when the window opens. Here they are only scaled.</summary>
    private const float PictureSize = 152, PictureScale = 1.35f;

    /// <summary>
    /// Body and shackle use the same coordinates, so the two pictures fit together when they are
    /// laid over each other at equal size. The keyhole, a circle with a slot, is cut out of the
    /// body.
    /// </summary>
    private static readonly Icon s_lockBody = Icon.Of("Lock body", p => Cut(Box(p, 50, 64, 31, 25, 8), Join(Circle(p, 50, 60, 6.5f), Box(p, 50, 69, 3, 8, 2))));
    /// <summary>
    /// The arch is a half turn that passes through the ring's zero point, so it takes two quarter
    /// arcs. With centre 50 and radius 18 it ends at 32 and 68, where the two straight lines
    /// continue it.
    /// </summary>
    private static readonly Icon s_shackle = Icon.Of("Shackle", p => Join(Ring(p, 50, 34, 18, 5, 0.75f, 1), Ring(p, 50, 34, 18, 5, 0, 0.25f), Line(p, 32, 34, 32, 44, 5), Line(p, 68, 34, 68, 44, 5)));

    private static readonly BoxStyle s_track = new(Color.Rgb(0x050A13), Color.Rgb(0x0C1626), 0);
    private static readonly BoxStyle s_filled = new(Color.Rgb(0x8CF2AB), Color.Rgb(0x3BBF67), 0);
    private static readonly BoxStyle s_badge = new(Color.Rgb(0x2C4468), Color.Rgb(0x17263F), 99) { BorderColor = Color.Rgb(0x9CC2F5, 0.8f), BorderWidth = 3 };
    private static readonly BoxStyle s_marker = new(Theme.Growth, Color.Rgb(0x2FB65C), 12) { ShadowColor = Color.Black.Fade(0.5f), ShadowBlur = 8, ShadowDrop = 3 };
    /// <summary>
    /// Both fill colours are clear, so only the golden blur is visible.
    /// </summary>
    private static readonly BoxStyle s_glow = new(Color.Clear, Color.Clear, 20) { ShadowColor = ResourceColors.Gold.Fade(0.8f), ShadowBlur = 30, IsGlow = true };
    private static readonly BoxStyle s_cover = new(Color.Rgb(0x07101F, 0.5f), Color.Rgb(0x07101F, 0.7f), 16);
    private static readonly BoxStyle s_info = Theme.Panel with { Top = Color.Rgb(0x35507A), Bottom = Color.Rgb(0x263C60), ShadowBlur = 16 };

    private static readonly TextStyle s_amount = Theme.Title with { Size = 46 };
    private static readonly TextStyle s_markerText = Theme.Strong with { Color = Color.Rgb(0x06210F) };

    public static Template Template => Template.Of("track/cell", o =>
    {
        // The order must follow the numbers of the Style enum, because the group picks the
        // presenter by that index: Default 0, First 1, Last 2, Hide 3, Reward 4.
        o.Add(new Window_WaveProgress_ItemPresenterGroup
        {
            _presentersStyles =
            [
                BuildEntry(o.Group("Item")),
                BuildEntry(o.Group("First item"), markerShift: 52),
                BuildLast(o.Group("Last")),
                BuildLater(o.Group("Later")),
                BuildGift(o.Group("Gift")),
            ],
        });
        o.PointingPosition("tutorial-item-pointer-position").At(Side.Top, 84, 74, 200, 200);       // the hand is beside the texts
    });

    /// <param name="o">Parent of the elements.</param>
    /// <param name="markerShift">Offset of the marker's text, which keeps it inside the list in the first cell.</param>
    private static Window_WaveProgress_ItemPresenter BuildEntry(SceneObject o, float markerShift = 0)
    {
        // The order of the children matters: the lock's cover comes after the picture and dims it,
        // while name and type come after the cover and stay readable on a locked entry.
        Button card = BuildCard(o);
        Image picture = card.Group("Picture").At(Side.Top, 0, 48, PictureSize, PictureSize).Add(new Image());
        picture.Transform.LocalScale = new Vector3(PictureScale);
        (SceneObject cover, SceneObject closed, SceneObject opening) = BuildLock(card);
        Label name = card.Label("", Theme.Number, Side.Middle).Wide(Side.Bottom, 56, 40, 14, 14);
        name.SmallestSize = 20;
        Label kind = card.Label("", Theme.Caption, Side.Middle).Wide(Side.Bottom, 22, 30);

        Image filled = BuildBar(o);
        Label wave = BuildBadge(o);
        (SceneObject marker, Label markerText) = BuildMarker(o, markerShift);

        Image info = o.Panel(s_info).At(Side.Top, 0, 18, CardWidth - 12, 132);
        Label text = info.Label("", Theme.Body with { Color = Theme.Text }, Side.Middle).Fill(18, 10, 18, 10);
        text.Wraps = true;
        text.SmallestSize = 18;
        return o.Add(new Window_WaveProgress_ItemPresenter
        {
            _button = card, _icon = picture, _name = name, _type = kind, _index = wave, _progress = filled,
            _currentWaveHolder = marker.Get<Area>()!, _currentWave = markerText,
            _lock = cover, _lockImage = closed, _lockAnimator = opening,
            _info = info.Hidden().Object.Add(new PopUpAnimation()), InfoText = text,
            _clickSfx = TrackSounds.Open, _lockedClickSfx = TrackSounds.Locked, UnlockedSfx = TrackSounds.Unlocked,
        });
    }

    private static Window_WaveProgress_ItemPresenter BuildGift(SceneObject o)
    {
        SceneObject glow = BuildGlow(o);
        Window_WaveProgress_ItemPresenter entry = BuildEntry(o);
        Button card = entry._button;
        // Undoes the enlargement from BuildEntry to make room for the amount. The picture now ends
        // at 26 + 152 = 178, the amount takes 176 to 236, and the name starts at 248.
        entry._icon.At(Side.Top, 0, 26, PictureSize, PictureSize).Transform.LocalScale = Vector3.One;
        Image sign = card.Panel(s_marker with { Radius = 99 }).At(Side.TopRight, 12, 12, 52, 52);
        sign.Picture(Icons.Check).Fill(10, 10, 10, 10);
        o.Add(new Window_WaveProgress_RewardPresenter
        {
            _presenter = entry,
            _selection = glow,
            _collectedIndicator = sign.Hidden().Object,
            _grayscaleGraphics = [entry._icon],
            _rewardLabel = card.Label("", s_amount, Side.Middle).Wide(Side.Top, 176, 60),
            _currencyIconsAssets = [Icons.Gold, Icons.Crystal],
        });
        return entry;
    }

    private static Window_WaveProgress_ItemPresenterLast BuildLast(SceneObject o)
    {
        // Created before the card, so that it lies behind it.
        SceneObject glow = BuildGlow(o);
        Button card = BuildCard(o);
        card.Picture(Icons.Chest).At(Side.Top, 0, 26, 130, 130);
        Label gold = card.Label("", s_amount with { Color = ResourceColors.Gold }, Side.Middle).Wide(Side.Top, 170, 56);
        Label crystals = card.Label("", s_amount with { Color = ResourceColors.Crystal }, Side.Middle).Wide(Side.Top, 230, 56);
        gold.SetCurrency(CurrencyType.Gold);
        crystals.SetCurrency(CurrencyType.Crystal);
        card.Label("every fifth wave", Theme.Caption, Side.Middle).Wide(Side.Bottom, 18, 30);

        Image filled = BuildBar(o);
        SceneObject steps = o.Group("Steps").Wide(Side.Top, BarTop, BarHeight);
        // Four lines divide the bar into five waves. Each is 4 wide and moved left by 2 to centre
        // it on its boundary: 80, 160, 240 and 320. The count has to agree with WavesPerBonus,
        // from which the window calculates the progress.
        for (int step = 1; step < 5; step++)
            steps.Panel(s_track).At(Side.Left, (step * Width / 5) - 2, 0, 4, BarHeight);
        Label next = BuildBadge(o);
        (SceneObject marker, Label markerText) = BuildMarker(o);
        // The presenter finds the reward labels by the number of the currency, so gold must stay
        // first and crystals second. Bar and steps are shown only while the entry is active; the
        // badge is outside both, so the next wave's number remains visible.
        return o.Add(new Window_WaveProgress_ItemPresenterLast
        {
            _button = card, _rewardLabels = [gold, crystals], _selectionIndicator = glow,
            _slider = filled, Bar = filled.Object.Parent!, _unlockedIndicator = steps,
            NextWaveLabel = next, CurrentWaveHolder = marker.Get<Area>()!, CurrentWaveLabel = markerText,
        });
    }

    private static Window_WaveProgress_ItemPresenterDummy BuildLater(SceneObject o)
    {
        Button card = BuildCard(o);
        card.Picture(Icons.Chest).At(Side.Top, 0, 72, 130, 130);
        card.Panel(s_cover);
        // The presenter of this style sets only the wave number, so the bar is emptied here once.
        BuildBar(o).Fill = 0;
        return o.Add(new Window_WaveProgress_ItemPresenterDummy { WaveLabel = BuildBadge(o) });
    }

    /// <summary>Adds the number of an entry's wave to the end of its bar.</summary>
    private static Label BuildBadge(SceneObject o) =>
        o.Panel(s_badge).At(Side.TopRight, 10, BarTop + ((BarHeight - BadgeSize) / 2), BadgeSize, BadgeSize).Label("", Theme.Strong, Side.Middle);

    /// <summary>
    /// The presenter later replaces the horizontal anchor with the entry's progress, so only the
    /// vertical place set here lasts. With 7 waves won between entries at 5 and 9, progress is 0.5
    /// and the marker stands at 200 of 400. The text is 128 wide and reaches 64 to the left of its
    /// centre; a shift of 52 leaves 12.
    /// </summary>
    private static (SceneObject Marker, Label Text) BuildMarker(SceneObject o, float shift = 0)
    {
        SceneObject marker = o.Group("Marker").At(Side.TopLeft, 0, BarTop - 6, 12, BarHeight + 12);
        marker.Panel(s_marker with { Radius = 4 });
        return (marker, marker.Panel(s_marker).At(Side.Top, shift, BarHeight + 16, 128, 44).Label("", s_markerText, Side.Middle));
    }

    private static Button BuildCard(SceneObject o) => o.Group("Card").At(Side.Top, 0, 12, CardWidth, CardHeight).Add(new Button { Card = Theme.Card });

    private static SceneObject BuildGlow(SceneObject o)
    {
        Image glow = o.Panel(s_glow).At(Side.Top, 0, 12, CardWidth, CardHeight).Hidden();
        glow.Object.Add(new GlowAnimation { glow = glow, endSize = 1 });
        return glow.Object;
    }

    private static Image BuildBar(SceneObject o)
    {
        // The fill is inset at top and bottom but not at the sides, so full bars of neighbouring
        // cells join. BuildLast relies on the fill being a direct child of the track.
        Image filled = o.Panel(s_track).Named("Bar").Wide(Side.Top, BarTop, BarHeight).Panel(s_filled).Fill(top: 3, bottom: 3);
        filled.FillFrom = FillFrom.Left;
        return filled;
    }

    private static (SceneObject Cover, SceneObject Closed, SceneObject Opening) BuildLock(Button card)
    {
        SceneObject cover = card.Group("Lock");
        cover.Panel(s_cover);
        Image closed = cover.Picture(Icons.Lock, Theme.Text).At(Side.Top, 0, 68, LockSize, LockSize);
        // Has the place and size of the closed lock, so that swapping them causes no jump. It must
        // start hidden because activating it starts the animation.
        SceneObject opening = cover.Group("Opening").At(Side.Top, 0, 68, LockSize, LockSize).Hidden();
        opening.Add(new LockOpening
        {
            Shackle = opening.Picture(s_shackle, Theme.Text).At(Side.Middle, 0, 0, LockSize, LockSize),
            Body = opening.Picture(s_lockBody, Theme.Text).At(Side.Middle, 0, 0, LockSize, LockSize),
            Cover = cover.Add(new Group()),
        });
        return (cover, closed.Object, opening);
    }
}
