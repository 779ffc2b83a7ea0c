using System.Globalization;
using static AnalyticsSender;

/// <summary>Analytics events, grouped by topic. <see cref="AnalyticsSender"/> writes them.</summary>
public static class AnalyticsEvents
{
    public static class Levels
    {
        public static void level_start(int wave) => SendEvent(nameof(level_start), "level_name", $"{wave}");

        public static void level_end(int wave) => SendEvent(nameof(level_end), "level_name", $"{wave}");

        /// <summary>Sent when a wave has been won.</summary>
        public static void level_up(int wave)
        {
            SendEvent(nameof(level_up), "level", wave);
            if (wave is 5 or 10 or 20 or 30 or 40 or 50)
                SendEventOnce($"level_{wave}_complete");
        }
    }

    public static class Monetization
    {
        public static void packs_open(int pack_id) => SendEvent(nameof(packs_open), nameof(pack_id), pack_id);
    }

    /// <summary>Events of the videos that multiply the reward of a battle.</summary>
    public static class AdsInLevel
    {
        public static void double_reward_win_1() => SendEvent(nameof(double_reward_win_1));

        public static void double_reward_lose_1() => SendEvent(nameof(double_reward_lose_1));
    }

    public static class DailyRewards
    {
        /// <summary>Sent when the daily rewards are opened from the town.</summary>
        public static void dr_open_ms() => SendEventOnce(nameof(dr_open_ms));

        /// <summary>Sent when the daily rewards are opened from the crystal shop.</summary>
        public static void dr_open_cs() => SendEventOnce(nameof(dr_open_cs));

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

        public static void LogClaimedRewardForDays(int day)
        {
            if (day is 3 or 5 or 7)
                SendEvent($"dr_{day}_reward_received");
        }

        public static void RewardDoubled()
        {
            SendEventOnce("dr_1_reward_double");
            SendEvent("dr_reward_double");
        }

        public static void dr_next_day_reward() => SendEvent(nameof(dr_next_day_reward));
    }

    public static class FreeGold
    {
        public static void crystal_shop_bt() => SendEvent(nameof(crystal_shop_bt));

        public static void free_gold_taped() => SendEvent(nameof(free_gold_taped));

        public static void free_gold_double() => SendEvent(nameof(free_gold_double));

        public static void supplies_1_taped() => SendEvent(nameof(supplies_1_taped));

        public static void supplies_1_doubled() => SendEvent(nameof(supplies_1_doubled));
    }

    public static class RateUs
    {
        public static void rate_us_lvl(int wave) => SendEvent($"rate_us_lvl_{wave}");

        public static void rate_us_lvl_tap(int wave) => SendEvent($"rate_us_lvl_{wave}_tap");

        public static void rate_us_info() => SendEvent(nameof(rate_us_info));

        public static void rate_us_settings() => SendEvent(nameof(rate_us_settings));
    }

    public static class Settings
    {
        private const string SentKey = "settingsSentKeyAnalytics";

        public static void pause_tap() => SendEvent(nameof(pause_tap));

        public static void settings_tap() => SendEvent(nameof(settings_tap));

        public static void graphic_quality() => SendEvent(nameof(graphic_quality));

        /// <summary>Sends all settings, once per computer.</summary>
        public static void SendSettings()
        {
            if (!IsFirstTime(SentKey))
                return;
            SettingsManager settings = SettingsManager.Instance;
            SendEvent($"music_{OnOff(settings.MusicState())}");
            SendEvent($"sounds_{OnOff(settings.SfxState())}");
            SendEvent("background", "bg_id", settings.GetChosenMapID());
            SendEvent("bullets", "bullet_id", settings.GetChosenBullet());
            SendEvent($"damage_numbers_{OnOff(settings.DamageDealtState())}");
            SendEvent($"enemy_hp_bar_{OnOff(settings.HealthBarsState())}");
            SendEvent(settings.GetJoystickState() ? "virtual_joystick" : "tap_to_shoot");
            SendEvent($"render_scale_{Digits(settings.RenderScale)}");
            SendEvent($"resolution_{Digits(settings.RenderResolution)}");
            SendEvent($"shadows_{OnOff(settings.GetShadowsState())}");
        }

        private static string OnOff(bool state) => state ? "on" : "off";

        /// <summary>Returns the digits of a number, such as 05 for 0.5, because event names must not contain dots.</summary>
        private static string Digits(float scale) => scale.ToString("0.#", CultureInfo.InvariantCulture).Replace(".", "");
    }

    public static class Tutorial
    {
        /// <summary>Events of the first battle.</summary>
        public static class BeginGame
        {
            public static void EnemyKilled(int enemyNumber)
            {
                if (enemyNumber is 1 or 3 or 5 or 10)
                    SendEvent($"tut_kill_enemy_{enemyNumber}");
            }

            public static void LevelWin() => SendEvent("tut_win_lvl_1");

            public static void LevelWinContinueButton() => SendEvent("tut_win_lvl_1_continue");

            public static void LevelLost() => SendEvent("tut_lose_lvl1");

            public static void LevelLostContinueButton() => SendEvent("tut_lose_lvl_1_continue");

            public static void RestartLevelAfterLost() => SendEvent("tut_battle_after_lose_lvl_1");

            public static void PauseButton() => SendEvent("tut_pause_lvl_1");

            public static void ExitFromLevel() => SendEvent("tut_pause_exit_lvl_1");

            public static void RestartLevelAfterExiting() => SendEvent("tut_battle_after_pause_exit_lvl1");
        }

        public static class BuyWeapon
        {
            public static void WeaponSlotSelected() => SendEvent("tut_gun_platform");

            public static void WeaponListItemSelected() => SendEvent("tut_buy_gun");

            public static void WeaponBought() => SendEvent("tut_free_gun");

            public static void LevelStarted() => SendEvent("tut_battle_after_gun");
        }

        public static class BuildConvertOperationsCenterTutorial
        {
            public static void TownButtonClicked() => SendEvent("tut_city_button");

            public static void BuildingSlotSelected() => SendEvent("tut_stone");

            public static void BuildingListItemSelected() => SendEvent("tut_build_button");

            public static void BuildingBought() => SendEvent("tut_free_building");
        }
    }

    /// <summary>Events for the first use of each function of the shop.</summary>
    public static class Shop
    {
        public static void upgrade_gun_1st() => SendEventOnce(nameof(upgrade_gun_1st));

        public static void upgrade_gun_to_lvl20() => SendEventOnce(nameof(upgrade_gun_to_lvl20));

        public static void evolve_gun_1st() => SendEventOnce(nameof(evolve_gun_1st));

        public static void upgrade_building_1st() => SendEventOnce(nameof(upgrade_building_1st));

        public static void boost_building_1st() => SendEventOnce(nameof(boost_building_1st));

        public static void buy_skill_1st() => SendEventOnce(nameof(buy_skill_1st));

        public static void upgrade_skill_1st() => SendEventOnce(nameof(upgrade_skill_1st));

        public static void click_base_1st() => SendEventOnce(nameof(click_base_1st));

        public static void upgrade_base_1st() => SendEventOnce(nameof(upgrade_base_1st));

        public static void click_base_guns_tab_1st() => SendEventOnce(nameof(click_base_guns_tab_1st));

        public static void upgrade_base_gun_1st() => SendEventOnce(nameof(upgrade_base_gun_1st));
    }

    public static class Other
    {
        public static void bonus_reward_collect() => SendEvent(nameof(bonus_reward_collect));
    }
}
