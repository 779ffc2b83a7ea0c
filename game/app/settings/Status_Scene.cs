/// <summary>The player's consent to each service. True until the player has refused.</summary>
public sealed class Status_Scene
{
    public const string CloudAutoLoginPrefsKey = "CloudAutoLoginPrefsKey";

    // Keys of the preferences
    private const string HasKeyStr_ToggleAnalytics = "visiblToggleAnalytics";
    private const string HasKeyStr_ToggleAds = "visiblToggleAds";
    private const string HasKeyStr_ToggleMediationAds = "visiblToggleMediationAds";
    private const string HasKeyStr_TogglePartner1 = "visiblTogglePartner1";
    private const string HasKeyStr_TogglePartner2 = "visiblTogglePartner2";
    private const string HasKeyStr_TogglePartner3 = "visiblTogglePartner3";

    private readonly Consent Analytics_statusGDPR = new(HasKeyStr_ToggleAnalytics);
    private readonly Consent Ads_statusGDPR = new(HasKeyStr_ToggleAds);
    private readonly Consent MediationAds_statusGDPR = new(HasKeyStr_ToggleMediationAds);
    private readonly Consent Partner1_statusGDPR = new(HasKeyStr_TogglePartner1);
    private readonly Consent Partner2_statusGDPR = new(HasKeyStr_TogglePartner2);
    private readonly Consent Partner3_statusGDPR = new(HasKeyStr_TogglePartner3);

    static Status_Scene() => Statics.ResetWith(() => Inst = new Status_Scene());

    public static Status_Scene Inst { get; private set; } = new();

    public bool AutoLoginToCloud => true;

    public void SetAcces_AnalyticsGDPR(bool isAllowed) => Analytics_statusGDPR.Store(isAllowed);

    /// <summary>Stores the consent to personalised advertising.</summary>
    public void SetAcces_GDPR(bool isAllowed) => Ads_statusGDPR.Store(isAllowed);

    public void SetAcces_MediationAds(bool isAllowed) => MediationAds_statusGDPR.Store(isAllowed);

    public void SetAcces_Partner1(bool isAllowed) => Partner1_statusGDPR.Store(isAllowed);

    public void SetAcces_Partner2(bool isAllowed) => Partner2_statusGDPR.Store(isAllowed);

    public void SetAcces_Partner3(bool isAllowed) => Partner3_statusGDPR.Store(isAllowed);

    public bool GetAcces_AnalyticsGDPR() => Analytics_statusGDPR.IsAllowed;

    public bool GetAcces_GDPR() => Ads_statusGDPR.IsAllowed;

    public bool GetAcces_GDPR_MediationAds() => MediationAds_statusGDPR.IsAllowed;

    public bool GetAccesPartner1() => Partner1_statusGDPR.IsAllowed;

    public bool GetAccesPartner2() => Partner2_statusGDPR.IsAllowed;

    public bool GetAccesPartner3() => Partner3_statusGDPR.IsAllowed;

    public static string Get_HasKeyStr_ToggleAnalytics() => HasKeyStr_ToggleAnalytics;

    public static string Get_HasKeyStr_ToggleAds() => HasKeyStr_ToggleAds;

    public static string Get_HasKeyStr_ToggleMediationAds() => HasKeyStr_ToggleMediationAds;

    public static string Get_HasKeyStr_TogglePartner1() => HasKeyStr_TogglePartner1;

    public static string Get_HasKeyStr_TogglePartner2() => HasKeyStr_TogglePartner2;

    public static string Get_HasKeyStr_TogglePartner3() => HasKeyStr_TogglePartner3;

    /// <summary>Loads all answers from the preferences.</summary>
    public void Inspection_dataToglesGDPR()
    {
        foreach (Consent consent in (ReadOnlySpan<Consent>)[Analytics_statusGDPR, Ads_statusGDPR, MediationAds_statusGDPR, Partner1_statusGDPR, Partner2_statusGDPR, Partner3_statusGDPR])
            consent.Load();
    }

    /// <param name="key">Key in the preferences, where 1 means refused.</param>
    private sealed class Consent(string key)
    {
        public bool IsAllowed { get; private set; } = true;

        public void Load() => IsAllowed = Game.Current.Preferences.GetInt(key) == 0;

        public void Store(bool isAllowed)
        {
            IsAllowed = isAllowed;
            Game.Current.Preferences.SetInt(key, isAllowed ? 0 : 1);
        }
    }
}
