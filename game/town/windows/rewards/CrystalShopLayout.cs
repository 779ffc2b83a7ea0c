/// <summary>Builds the crystal shop.</summary>
public static class CrystalShopLayout
{
    private const float CardWidth = 376;

    private static readonly TextStyle s_amount = Theme.Title with { Size = 58 };

    // Name, gold at wave 1, price in crystals, and the number of coins in each tower of the picture.
    private static readonly (string Name, int Gold, int Crystals, int[] Towers)[] s_packs =
        [("A few coins", 200, 10, [3]), ("A handful", 640, 30, [6, 4]), ("A pile", 1800, 80, [6, 10, 5]), ("A treasure", 4800, 200, [8, 13, 16, 10])];

    public static void Build(SceneObject o)
    {
        // Slightly below the centre, so that the money counters stay visible.
        Image panel = o.Window("", 1700, 800).At(Side.Middle, 0, -18, 1700, 800);
        ScrollView scroll = panel.Scroll(gap: 56).Fill(36, 128, 36, 36);
        Stack gifts = scroll.Content.Row(24).Named("Gifts"), gold = scroll.Content.Row(24).Named("Gold");

        Image daily = BuildDailyReward(gifts), supplies = BuildSupplies(gifts), freeGold = BuildFreeGold(gold);
        foreach ((string name, int amount, int price, int[] towers) in s_packs)
            BuildPack(gold, name, amount, price, towers);

        Stack sections = panel.Row().At(Side.TopLeft, 36, 32, 520, 72);
        o.Add(new CrystalShopPanel
        {
            DailyRewardCard = daily.Object.Get<DailyRewardCard>()!,
            suppliesPanel = supplies.Object.Get<SuppliesPanel>()!,
            FreeGoldPanel = freeGold.Object.Get<FreeGoldCard>()!,
            scrollRect = scroll,
            scrollButtons = [BuildSectionButton(sections, "Gifts", gifts), BuildSectionButton(sections, "Gold", gold)],
            crystalHighlights = [BuildHighlight(daily), BuildHighlight(supplies)],
            CrystalHint = panel.Label("Crystals come from daily rewards, supplies,\nthe wave rewards and the Crystal Mine.", Theme.Strong with { Color = ResourceColors.Crystal }, Side.Left).At(Side.TopLeft, 592, 32, 900, 72).Hidden().Object,
            CloseButton = panel.CloseCross(),
        });
        o.AddClickSounds();
    }

    private static Image BuildDailyReward(Stack section)
    {
        Image card = BuildCard(section, "Next daily reward");
        Image icon = card.Picture(Icons.Gold).At(Side.Middle, 0, 66, 150, 150);
        Image free = card.Panel(new BoxStyle(Theme.Growth, Color.Rgb(0x2FB65C), 12)).At(Side.Top, 0, 84, 110, 48);
        free.Label("Free", Theme.Strong with { Color = Color.Rgb(0x06210F) }, Side.Middle);
        Button button = BuildButton(card, "Get it");
        Label getIt = button.Object.GetInChildren<Label>()!;
        (SceneObject wait, Label time) = BuildCountdown(button.Group("Wait"));
        card.Object.Add(new DailyRewardCard
        {
            freePanel = free.Object,
            getItText = getIt.Object,
            dailyRewardTimeLeftPanel = wait,
            dailyRewardTimeLeftText = time,
            AmountText = BuildAmount(card),
            DailyButton = button,
            _nextDailyRewardIcon = icon,
        });
        return card;
    }

    private static Image BuildSupplies(Stack section)
    {
        Image card = BuildCard(section, "Supplies");
        Button button = BuildButton(card, "");
        (SceneObject wait, Label time) = BuildCountdown(BuildPlate(card));
        BuildReason(wait);
        card.Object.Add(new SuppliesPanel
        {
            rewardImage = card.Picture(Icons.Gold).At(Side.Middle, 0, 66, 150, 150),
            rewardAmountText = BuildAmount(card),
            rewardInfoText = card.Label("", Theme.Body, Side.Middle).Wide(Side.Bottom, 238, 30),
            suppliesButton = button,
            suppliesButtonLabel = button.Object.GetInChildren<Label>()!,
            suppliesTimeLeftPanel = wait,
            suppliesTimeLeftText = time,
        });
        return card;
    }

    private static Image BuildFreeGold(Stack section)
    {
        Image card = BuildCard(section, "Free gold");
        card.BuildCoins(3, 5);
        Button watch = BuildButton(card, "<sprite=0> Watch");
        watch.Object.GetInChildren<Label>()!.Pictures = [Icons.Film];
        (SceneObject wait, Label time) = BuildCountdown(BuildPlate(card));
        BuildReason(wait);
        card.Object.Add(new FreeGoldCard { freeGoldButton = watch, freeGoldTimeLeftPanel = wait, freeGoldTimeLeftText = time, _freeGoldLabel = BuildAmount(card) });
        return card;
    }

    private static ScrollButtonParameters BuildSectionButton(Stack row, string text, Stack section)
    {
        Button button = row.Button(text, style: Theme.Number).Sized(grow: 1);
        return button.Object.Add(new ScrollButtonParameters { btn = button, Section = section.Object.Get<Area>()! });
    }

    private static Image BuildCard(Stack section, string title)
    {
        Image card = section.Panel(Theme.Card).Sized(CardWidth).Named(title);
        card.Label(title, Theme.Number, Side.Middle).Wide(Side.Top, 28, 40);
        return card;
    }

    private static void BuildPack(Stack section, string name, int gold, int crystals, int[] towers)
    {
        Image card = BuildCard(section, name);
        card.BuildCoins(towers);
        Button button = BuildButton(card, "");
        Label cost = button.Object.GetInChildren<Label>()!;
        cost.SetCurrency(CurrencyType.Crystal);
        card.Object.Add(new BuyGoldButton { amountText = BuildAmount(card), costText = cost, button = button, goldAmount = gold, crystalsCost = crystals });
    }

    private static Label BuildAmount(Image card) => card.Label("", s_amount with { Color = ResourceColors.Gold }, Side.Middle).Wide(Side.Bottom, 172, 64);

    private static Button BuildButton(Image card, string text) => card.Button(text, style: Theme.Heading).Wide(Side.Bottom, 24, 96, 24, 24);

    private static SceneObject BuildPlate(Image card) => card.Panel(Theme.Inset).Wide(Side.Bottom, 24, 96, 24, 24).Object;

    private static (SceneObject Parent, Label Time) BuildCountdown(SceneObject parent)
    {
        Stack row = parent.Row(14).Fill();
        row.Justify = 0.5f;
        row.Picture(Icons.Clock, Theme.TextSoft).Sized(44, 44);
        return (parent, row.Label("", Theme.Heading with { Color = Theme.TextSoft }));
    }

    /// <summary>Adds a line above a countdown that says what the player waits for.</summary>
    private static void BuildReason(SceneObject countdown) => countdown.Label("Next clip in", Theme.Body, Side.Middle).Wide(Side.Top, -38, 30);

    /// <summary>Adds a picture of towers of lying coins, with one coin that leans against them.</summary>
    /// <param name="card">The card.</param>
    /// <param name="towers">Number of coins in each tower.</param>
    private static void BuildCoins(this Image card, params int[] towers)
    {
        const float Flat = 0.5f, Thickness = 0.11f;
        float size = 176 - (20 * towers.Length), middle = (towers.Length - 1) / 2f;
        SceneObject pile = card.Group("Coins").At(Side.Middle, 0, 66, 10, 10);
        for (int tower = 0; tower < towers.Length; tower++)
        {
            for (int i = 0; i < towers[tower]; i++)
            {
                float x = ((tower - middle) * 0.74f * size) + (3 * MathF.Sin((i * 2.3f) + tower)), y = (i * Thickness * size) - (tower % 2 * 0.16f * size) - 16;
                pile.Picture(Icons.Gold).At(Side.Middle, x, y, size, size).Transform.LocalScale = new Vector3(1, Flat, 1);
            }
        }
        pile.Picture(Icons.Gold).At(Side.Middle, 0.3f * size, -48, 0.8f * size, 0.8f * size);
    }

    private static SceneObject BuildHighlight(Image card)
    {
        Image glow = card.Panel(Theme.Card with
        {
            BorderColor = ResourceColors.Crystal, BorderWidth = 5, ShadowColor = ResourceColors.Crystal.Fade(0.6f), ShadowBlur = 26, IsGlow = true,
        }).Hidden();
        glow.Object.SetSiblingIndex(0);        // behind picture and buttons
        glow.Object.Add(new GlowAnimation { glow = glow, startColor = Color.White.Fade(0.35f), endSize = 1 });
        return glow.Object;
    }
}
