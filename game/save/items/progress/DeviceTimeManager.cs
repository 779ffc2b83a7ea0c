/// <summary>Calculates everything that takes hours or days, with the clock of the player's device.</summary>
/// <remarks>There is no trusted clock, so changing the device's time has an immediate effect.</remarks>
public sealed class DeviceTimeManager : Manager
{
    private DeviceTimeCache _times = null!;

    static DeviceTimeManager() => Statics.ResetWith(() => Instance = null!);

    /// <summary>Instance of the game. Null until the managers are initialised.</summary>
    public static DeviceTimeManager Instance { get; private set; } = null!;

    /// <summary>Seconds between two rewarded videos.</summary>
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

    /// <summary>Returns the seconds until a date. Negative after it.</summary>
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

    // These start a boost for the given number of minutes, without payment or any other check.

    public void ActivateManaBoost(float duration) => manaBoostExpiration = EndOfBoost(duration);

    public void ActivateWeaponBoost(float duration) => weaponBoostExpiration = EndOfBoost(duration);

    public void ActivateSkillBoost(float duration) => skillBoostExpiration = EndOfBoost(duration);

    public void ActivateRadiusBoost(float duration) => radiusBoostExpiration = EndOfBoost(duration);

    /// <summary>Returns the seconds until a time of the current day.</summary>
    public int GetSecondsLeft(int hours, int minutes, int seconds)
    {
        DateTime now = Now;
        return ((hours - now.Hour) * 3600) + ((minutes - now.Minute) * 60) + seconds - now.Second;
    }

    public int GetSecondsLeftTillNextDay() => GetSecondsLeft(24, 0, 0);

    public void DailyRewardClaimed() => lastDRClaim = Now;

    /// <summary>Returns whether a new day has started since the last claim, so that the daily rewards are available again.</summary>
    /// <remarks>Stays true until the next claim.</remarks>
    public bool IsDailyRewardReset()
    {
        if (lastDRClaim.Date == Now.Date)
            return false;
        ProgressManager.Instance.ResetDailyReward();
        return true;
    }

    /// <param name="h">True: shows the hours even if they are 0.</param>
    public string ConvertSecondsToString(int seconds, bool h, bool m, bool s)
    {
        TimeSpan span = TimeSpan.FromSeconds(seconds);
        return (h || span.Hours >= 1 ? $"{span.Hours:00}:" : "") + (m ? $"{span.Minutes:00}:" : "") + (s ? $"{span.Seconds:00}" : "");
    }

    private static DateTime EndOfBoost(float minutes) => IBoostableShopItemDataExtensions.EndOfBoost(TimeSpan.FromMinutes(minutes));
}
