/// <summary>What the player allows the outside services to do. Everything is allowed until it is refused.</summary>
public sealed class Status_Scene
{
    public const string CloudAutoLoginPrefsKey = "CloudAutoLoginPrefsKey";

    private readonly Consent _analytics = new("visiblToggleAnalytics"), _ads = new("visiblToggleAds"), _mediationAds = new("visiblToggleMediationAds");
    private readonly Consent _partner1 = new("visiblTogglePartner1"), _partner2 = new("visiblTogglePartner2"), _partner3 = new("visiblTogglePartner3");

    static Status_Scene() => Statics.ResetWith(() => Inst = new Status_Scene());

    public static Status_Scene Inst { get; private set; } = new();

    public bool AutoLoginToCloud => true;

    public void SetAcces_AnalyticsGDPR(bool isAllowed) => _analytics.Store(isAllowed);

    /// <summary>Stores the consent to personalised advertising.</summary>
    public void SetAcces_GDPR(bool isAllowed) => _ads.Store(isAllowed);

    public void SetAcces_MediationAds(bool isAllowed) => _mediationAds.Store(isAllowed);

    public void SetAcces_Partner1(bool isAllowed) => _partner1.Store(isAllowed);

    public void SetAcces_Partner2(bool isAllowed) => _partner2.Store(isAllowed);

    public void SetAcces_Partner3(bool isAllowed) => _partner3.Store(isAllowed);

    public bool GetAcces_AnalyticsGDPR() => _analytics.IsAllowed;

    public bool GetAcces_GDPR() => _ads.IsAllowed;

    public bool GetAcces_GDPR_MediationAds() => _mediationAds.IsAllowed;

    public bool GetAccesPartner1() => _partner1.IsAllowed;

    public bool GetAccesPartner2() => _partner2.IsAllowed;

    public bool GetAccesPartner3() => _partner3.IsAllowed;

    /// <summary>Reads all answers from the preferences.</summary>
    public void Inspection_dataToglesGDPR()
    {
        foreach (Consent consent in (ReadOnlySpan<Consent>)[_analytics, _ads, _mediationAds, _partner1, _partner2, _partner3])
            consent.Load();
    }

    /// <param name="key">Key of the preferences. They hold 1 for a refusal.</param>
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
