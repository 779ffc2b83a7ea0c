using Orvane.Duskmere;

/// <summary>Badge that tells the player that money can be spent here. Hidden by the player, it stays away until he comes back from a battle.</summary>
public abstract class ShopIndicatorBase : Component
{
    /// <summary>Identities of the badges that the player has hidden.</summary>
    private static readonly HashSet<string> s_hided = [];
    private static bool s_isInitialized;

    static ShopIndicatorBase() => Statics.ResetWith(() =>
    {
        s_hided.Clear();
        s_isInitialized = false;
    });

    /// <summary>Identity of the badge. Badges with the same one are hidden together, and one without is never shown.</summary>
    public string _guid { get; set; } = NewGuid();

    /// <summary>A click on it hides the badge.</summary>
    public Button? HideButton
    {
        get;
        set
        {
            field?.Clicked -= Hide;
            field = value;
            field?.Clicked += Hide;
        }
    }

    /// <summary>Selecting it hides the badge.</summary>
    public IShopIndicatorHideButton? HideCustomButton
    {
        get;
        set
        {
            field?.Hide -= Hide;
            field = value;
            field?.Hide += Hide;
        }
    }

    public void UpdateVisibility() => Object.SetActive(IsVisible());

    public bool IsVisible() => _guid.Length > 0 && !s_hided.Contains(_guid) && ShouldShow() && !TutorialRunnerSingletonAdapter.Instance.IsAnyTutorialRunning;

    public void Hide()
    {
        s_hided.Add(_guid);
        UpdateVisibility();
    }

    /// <summary>Gives a copy of a template an identity of its own.</summary>
    public void UpdateGuid() => _guid = NewGuid();

    protected abstract bool ShouldShow();

    protected override void OnCreated()
    {
        ProgressManager.CoinsCountChanged += UpdateVisibility;
        ProgressManager.CrystalsCountChanged += UpdateVisibility;
        HideButton = Object.GetInParents<Button>();
        HideCustomButton = Object.GetInParents<IShopIndicatorHideButton>();
    }

    protected override void OnShown()
    {
        if (!s_isInitialized)
        {
            s_isInitialized = true;
            SceneLoader.Instance.SceneLoadingRequested += ForgetHidden;
        }
        UpdateVisibility();
    }

    protected override void OnRemoved()
    {
        ProgressManager.CoinsCountChanged -= UpdateVisibility;
        ProgressManager.CrystalsCountChanged -= UpdateVisibility;
        HideButton = null;
        HideCustomButton = null;
    }

    private static string NewGuid() => Guid.NewGuid().ToString();

    private static void ForgetHidden(SceneLoadingArgs args)
    {
        if (args.FromScene == "GameScene")
            s_hided.Clear();
    }
}
