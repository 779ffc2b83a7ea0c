// Stand-in until the outside services exist

/// <summary>What is worth knowing about how the game is played. It is noted only; nothing is sent yet.</summary>
public static class AnalyticsEvents
{
    private static void SendEventOnce(string name)
    {
        if (Game.Current.Preferences.GetInt(name) != 0)
            return;
        Game.Current.Preferences.SetInt(name, 1);
        Game.Current.Log.Info(name);
    }

    private static void SendEvent(string name) => Game.Current.Log.Info(name);

    private static void SendEvent(string name, int value) => Game.Current.Log.Info($"{name} {value}");

    public static class Levels
    {
        public static void level_start(int wave) => SendEvent(nameof(level_start), wave);

        public static void level_end(int wave) => SendEvent(nameof(level_end), wave);

        public static void level_up(int wave) => SendEvent(nameof(level_up), wave);
    }

    public static class Settings
    {
        public static void SendSettings() => SendEventOnce(nameof(SendSettings));

        public static void pause_tap() => SendEventOnce(nameof(pause_tap));

        public static void settings_tap() => SendEvent(nameof(settings_tap));

        public static void graphic_quality() => SendEvent(nameof(graphic_quality));
    }

    public static class RateUs
    {
        public static void rate_us_settings() => SendEvent(nameof(rate_us_settings));

        public static void rate_us_info() => SendEvent(nameof(rate_us_info));
    }

    public static class Other
    {
        public static void bonus_reward_collect() => SendEvent(nameof(bonus_reward_collect));
    }

    public static class DailyRewards
    {
        public static void dr_open_ms() => SendEventOnce(nameof(dr_open_ms));

        public static void dr_open_cs() => SendEventOnce(nameof(dr_open_cs));

        public static void dr_next_day_reward() => SendEvent(nameof(dr_next_day_reward));

        public static void RewardClaimed(int day)
        {
            SendEventOnce("dr_1_reward");
            SendEvent("dr_claim_bt");
            LogClaimedRewardForDays(day);
        }

        public static void RewardClaimedByAds(int day)
        {
            SendEventOnce("dr_1_reward_ads");
            SendEvent("dr_claim_x2_bt");
            LogClaimedRewardForDays(day);
        }

        public static void RewardDoubled()
        {
            SendEventOnce("dr_1_reward_double");
            SendEvent("dr_reward_double");
        }

        private static void LogClaimedRewardForDays(int day)
        {
            if (day is 3 or 5 or 7)
                SendEvent($"dr_{day}_reward_received");
        }
    }

    public static class FreeGold
    {
        public static void crystal_shop_bt() => SendEvent(nameof(crystal_shop_bt));

        public static void free_gold_taped() => SendEvent(nameof(free_gold_taped));

        public static void free_gold_double() => SendEvent(nameof(free_gold_double));

        public static void supplies_1_taped() => SendEvent(nameof(supplies_1_taped));

        public static void supplies_1_doubled() => SendEvent(nameof(supplies_1_doubled));
    }

    /// <summary>First times in the shop.</summary>
    public static class Shop
    {
        public static void click_base_1st() => SendEventOnce(nameof(click_base_1st));

        public static void click_base_guns_tab_1st() => SendEventOnce(nameof(click_base_guns_tab_1st));

        public static void upgrade_gun_1st() => SendEventOnce(nameof(upgrade_gun_1st));

        public static void upgrade_gun_to_lvl20() => SendEventOnce(nameof(upgrade_gun_to_lvl20));

        public static void evolve_gun_1st() => SendEventOnce(nameof(evolve_gun_1st));

        public static void upgrade_base_1st() => SendEventOnce(nameof(upgrade_base_1st));

        public static void upgrade_base_gun_1st() => SendEventOnce(nameof(upgrade_base_gun_1st));

        public static void buy_skill_1st() => SendEventOnce(nameof(buy_skill_1st));

        public static void upgrade_skill_1st() => SendEventOnce(nameof(upgrade_skill_1st));

        public static void boost_building_1st() => SendEventOnce(nameof(boost_building_1st));

        public static void upgrade_building_1st() => SendEventOnce(nameof(upgrade_building_1st));
    }
}
