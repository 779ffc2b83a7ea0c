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
    }

    /// <summary>First times in the shop.</summary>
    public static class Shop
    {
        public static void click_base_1st() => SendEventOnce(nameof(click_base_1st));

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
