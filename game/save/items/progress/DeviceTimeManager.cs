/// <summary>Everything that takes hours or days goes by the clock of the player's machine.</summary>
/// <remarks>There is no other clock to ask: who sets it forward is served at once.</remarks>
public sealed class DeviceTimeManager : Manager
{
    private DeviceTimeCache _times = null!;

    static DeviceTimeManager() => Statics.ResetWith(() => Instance = null!);

    /// <summary>Absent until the managers have started.</summary>
    public static DeviceTimeManager Instance { get; private set; } = null!;

    /// <summary>Seconds between two rewarded advertisements.</summary>
    public float RewardAdCooldown { get; init; } = 60;

    public DateTime lastDRClaim { get => _times.lastDRClaim.Value; set => _times.lastDRClaim.Value = value; }
    public DateTime nextAdTime { get => _times.nextAdTime.Value; set => _times.nextAdTime.Value = value; }
    public DateTime manaBoostExpiration { get => _times.manaBoostExpiration.Value; set => _times.manaBoostExpiration.Value = value; }
    public DateTime weaponBoostExpiration { get => _times.weaponBoostExpiration.Value; set => _times.weaponBoostExpiration.Value = value; }
    public DateTime skillBoostExpiration { get => _times.skillBoostExpiration.Value; set => _times.skillBoostExpiration.Value = value; }
    public DateTime radiusBoostExpiration { get => _times.radiusBoostExpiration.Value; set => _times.radiusBoostExpiration.Value = value; }

    private static DateTime Now => Game.Current.Clock.LocalDate;

    [Inject]
    private void Construct(PlayerCache playerCache) => _times = playerCache.DeviceTimeCache;

    protected override void InitManager()
    {
        Instance = this;
        Object.SurvivesSceneChanges = true;
    }

    /// <summary>Negative once the date has passed.</summary>
    public static int GetSecondsLeft(DateTime date) => (int)(date - Now).TotalSeconds;

    public bool isReadyForAD() => nextAdTime < Now;

    public void RewardAdWatched() => nextAdTime = Now + TimeSpan.FromSeconds(RewardAdCooldown);

    public int GetSecondsLeftTillAd() => GetSecondsLeft(nextAdTime);

    public int GetSecondsLeftTillManaBoost() => GetSecondsLeft(manaBoostExpiration);

    public int GetSecondsLeftTillWeaponBoost() => GetSecondsLeft(weaponBoostExpiration);

    public int GetSecondsLeftTillSkillBoost() => GetSecondsLeft(skillBoostExpiration);

    public int GetSecondsLeftTillRadiusBoost() => GetSecondsLeft(radiusBoostExpiration);

    public bool IsManaBoostActive() => Now < manaBoostExpiration;

    public bool IsWeaponBoostActive() => Now < weaponBoostExpiration;

    public bool IsSkillBoostActive() => Now < skillBoostExpiration;

    public bool IsRadiusBoostActive() => Now < radiusBoostExpiration;

    // Without a payment or a test, for so many minutes.

    public void ActivateManaBoost(float duration) => manaBoostExpiration = EndOfBoost(duration);

    public void ActivateWeaponBoost(float duration) => weaponBoostExpiration = EndOfBoost(duration);

    public void ActivateSkillBoost(float duration) => skillBoostExpiration = EndOfBoost(duration);

    public void ActivateRadiusBoost(float duration) => radiusBoostExpiration = EndOfBoost(duration);

    /// <summary>To a time of this day.</summary>
    public int GetSecondsLeft(int hours, int minutes, int seconds)
    {
        DateTime now = Now;
        return ((hours - now.Hour) * 3600) + ((minutes - now.Minute) * 60) + seconds - now.Second;
    }

    public int GetSecondsLeftTillNextDay() => GetSecondsLeft(24, 0, 0);

    public void DailyRewardClaimed() => lastDRClaim = Now;

    /// <summary>Whether a new day has begun since the last claim. If so, the day's rewards can be claimed again.</summary>
    /// <remarks>It stays so until a claim brings the date up to date.</remarks>
    public bool IsDailyRewardReset()
    {
        DateTime last = lastDRClaim, now = Now;
        if (last.Year >= now.Year && last.DayOfYear >= now.DayOfYear)
            return false;
        ProgressManager.Instance.ResetDailyReward();
        return true;
    }

    /// <param name="h">Whether to show hours when there are none.</param>
    public string ConvertSecondsToString(int seconds, bool h, bool m, bool s)
    {
        TimeSpan span = TimeSpan.FromSeconds(seconds);
        return (h || span.Hours >= 1 ? $"{span.Hours:00}:" : "") + (m ? $"{span.Minutes:00}:" : "") + (s ? $"{span.Seconds:00}" : "");
    }

    private static DateTime EndOfBoost(float minutes) => IBoostableShopItemDataExtensions.EndOfBoost(TimeSpan.FromMinutes(minutes));
}
