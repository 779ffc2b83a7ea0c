namespace Orvane.PluginsIntegration;

public enum AchievementId { _00_Unset = 0 }
