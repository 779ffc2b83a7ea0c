/// <summary>Tile of one day in the daily rewards window.</summary>
public sealed class DailyRewardElement : Component
{
    private const float ClaimableGrowth = 30;

    public required Label dayText { get; init; }
    public required Label rewardAmountText { get; init; }
    public required Button elementButton { get; init; }
    public required Image rewardImage { get; init; }

    /// <summary>Shown while the reward can be claimed.</summary>
    public required SceneObject claimSign { get; init; }

    /// <summary>Border that is shown while the reward can be claimed.</summary>
    public required SceneObject claimStroke { get; init; }

    /// <summary>Shown after the reward has been claimed.</summary>
    public required SceneObject ClaimedSign { get; init; }

    public required Area contentPanel { get; init; }

    public Color claimedColor { get; init; } = Color.Rgb(0x101B2E);
    public Color unclaimedColor { get; init; } = Color.Rgb(0x2C4468);

    // Used only by TEST().
    public ItemReward testreward { get; set; } = new();
    public int testDay { get; set; }
    public StateType testState { get; set; }
    public bool testClaimed { get; set; }
    public bool testCanClaim { get; set; }

    private Action? _disposer;

    public enum StateType
    {
        Claimed = 0,
        Today = 1,
        Tomorrow = 2,
        NotReached = 3,
    }

    public ItemReward reward { get; private set; } = new();
    public int dayNumber { get; private set; }
    public StateType state { get; private set; }
    public bool claimed { get; private set; }

    /// <summary>True if a click claims the reward.</summary>
    public bool canClaim { get; private set; }

    public static void Build(SceneObject o)
    {
        SceneObject content = o.Group("Content");
        Image glow = content.Panel(new BoxStyle(Color.Clear, Color.Clear, 20) { ShadowColor = ResourceColors.Gold.Fade(0.75f), ShadowBlur = 34, IsGlow = true }).Hidden();
        glow.Object.Add(new GlowAnimation { glow = glow, endSize = 1 });
        Button button = content.Button("", buttonStyle: ButtonStyle.None);
        Image picture = content.Picture(Icons.Gold);
        Image sign = content.Panel(Theme.Primary with { ShadowColor = Color.Black.Fade(0.5f), ShadowBlur = 8, ShadowDrop = 3 }).Wide(Side.Bottom, 16, 56, 20, 20);
        sign.Label("Take", Theme.Number, Side.Middle);
        o.Add(new DailyRewardElement
        {
            dayText = content.Label("", Theme.Strong, Side.Middle).Wide(Side.Top, 14, 40),
            rewardAmountText = content.Label("", Theme.Heading, Side.Middle).Wide(Side.Bottom, 5, 64),
            elementButton = button,
            rewardImage = picture,
            claimSign = sign.Hidden().Object,
            claimStroke = glow.Object,
            ClaimedSign = content.Picture(Icons.Check, Theme.Growth).Fill(70, 70, 70, 86).Hidden().Object,
            contentPanel = content.Get<Area>()!,
        });
    }

    public void InitElement(int dayNumber, StateType state, bool claimed, bool canClaim, ItemReward reward)
    {
        this.dayNumber = dayNumber;
        this.state = state;
        this.claimed = claimed;
        this.canClaim = canClaim;
        this.reward = reward;
        UpdateElement();
    }

    public void TEST() => InitElement(testDay, testState, testClaimed, testCanClaim, testreward);

    public void UpdateElement()
    {
        Color color = claimed ? claimedColor : unclaimedColor;
        elementButton.Card = canClaim ? Theme.ChosenCard : Theme.Card with { Top = color, Bottom = Color.Mix(color, Color.Black, 0.4f) };
        elementButton.IsInteractable = canClaim;
        dayText.Text = state switch
        {
            StateType.Claimed => "Claimed",
            StateType.Today => "Today",
            StateType.Tomorrow => "Tomorrow",
            _ => $"Day {dayNumber}",
        };
        dayText.Style = dayText.Style with { Size = canClaim ? 40 : 30, Color = canClaim ? Theme.Text : Theme.TextSoft };
        rewardImage.Picture = reward.RewardIcon;
        rewardImage.Color = Color.White.Fade(claimed ? 0.35f : 1);
        rewardAmountText.Text = reward.Type.FormatAmount(reward.CurrentAmount);
        Color amountColor = reward.Type == ItemReward.RewardType.Gold ? ResourceColors.Gold : ResourceColors.Crystal;
        rewardAmountText.Style = rewardAmountText.Style with { Size = canClaim ? 50 : 40, Color = amountColor.Fade(claimed ? 0.5f : 1) };
        rewardAmountText.Wide(Side.Bottom, canClaim ? 74 : 5, 64);
        rewardImage.Fill(36, canClaim ? 62 : 58, 36, canClaim ? 136 : 74);

        _disposer?.Invoke();
        if (Object.GetInParents<DailyRewardPanel>() is { } panel)
        {
            elementButton.Clicked += Claim;
            _disposer = () => elementButton.Clicked -= Claim;

            void Claim() => panel.ClaimButton().Forget(panel);
        }

        claimSign.SetActive(canClaim);
        claimStroke.SetActive(canClaim);
        ClaimedSign.SetActive(claimed);
        float inset = canClaim ? -ClaimableGrowth : 0;
        contentPanel.Fill(inset, inset, inset, inset);
    }
}
