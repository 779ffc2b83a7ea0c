using Orvane.Duskmere;

/// <summary>
/// Badge that shows that the player can spend money here. Once he has hidden it, it stays hidden until after his next battle. One that gets a
/// new id in each scene, such as that of a turret, returns with the next scene. Hidden during tutorials.
/// </summary>
public abstract class ShopIndicatorBase : Component
{
    /// <summary>Ids of the badges that the player has hidden.</summary>
    private static readonly HashSet<string> s_hided = [];
    private static bool s_isInitialized;

    static ShopIndicatorBase() => Statics.ResetWith(() =>
    {
        s_hided.Clear();
        s_isInitialized = false;
    });

    /// <summary>Id of the badge. Badges with the same id are hidden together. A badge with an empty id is never shown.</summary>
    public string _guid { get; set; } = NewGuid();

    /// <summary>Button that hides the badge.</summary>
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

    /// <summary>Object that hides the badge when it is selected.</summary>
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

    /// <summary>Assigns a new id. Needed for instances of a template.</summary>
    public void UpdateGuid() => _guid = NewGuid();

    protected abstract bool ShouldShow();

    protected override void OnCreated()
    {
        ProgressManager.CoinsCountChanged += UpdateVisibility;
        ProgressManager.CrystalsCountChanged += UpdateVisibility;
        ITutorialRunner tutorials = TutorialRunnerSingletonAdapter.Instance;
        tutorials.Changed += UpdateVisibility;
        UntilRemoved(() => tutorials.Changed -= UpdateVisibility);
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
        if (args.FromScene == SceneNames.Battle)
            s_hided.Clear();
    }
}
