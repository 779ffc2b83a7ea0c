/// <summary>Formats the texts of rewards.</summary>
public static class RewardTexts
{
    /// <summary>Formats gold in short form, such as 1.23k, and crystals as a whole number.</summary>
    public static string FormatAmount(this ItemReward.RewardType type, int amount) => type switch
    {
        ItemReward.RewardType.Gold => FormattingNumbers.FormatCompactExtended(amount).DisplayValue,
        ItemReward.RewardType.Crystal => $"{amount}",
        _ => throw new NotImplementedException($"There is no text for rewards of the type {type}."),
    };

    /// <summary>Shows the amount of a reward in the colour of its currency.</summary>
    public static void SetReward(this Label label, ItemReward reward)
    {
        label.Text = reward.Type.FormatAmount(reward.CurrentAmount);
        label.Style = label.Style with { Color = reward.Type == ItemReward.RewardType.Gold ? ResourceColors.Gold : ResourceColors.Crystal };
    }

    /// <summary>Shows minutes and seconds, and optionally hours. Does not allocate a string.</summary>
    public static void SetTime(this Label label, int seconds, bool withHours = false)
    {
        Span<char> text = stackalloc char[16];
        TimeSpan time = TimeSpan.FromSeconds(Math.Max(0, seconds));
        int length;
        if (withHours)
            text.TryWrite($"{time.Hours:00}:{time.Minutes:00}:{time.Seconds:00}", out length);
        else
            text.TryWrite($"{time.Minutes:00}:{time.Seconds:00}", out length);
        label.Set(text[..length]);
    }
}
