/// <summary>Battle button that spends mana or energy on an item and then cools down.</summary>
public abstract class EquippedSkillButtonBase : Component
{
    public required ActionCard Card { get; init; }

    /// <summary>Plays when the item can be used again after a cast.</summary>
    public AudioEvent? ReadySfx { get; init; }

    private Action<EquippedSkillButtonBase>? _clicked;
    private double timeTillNextCast;
    private float skillCooldown, skillManaCost, _runningCooldown;
    private float? _shownPrice;
    private bool onCooldown, flatManaCost, _wasCast;
    private string _currentNotification = "";

    public event Action<EquippedSkillButtonBase>? Clicked;

    /// <summary>Item of the button. Null until one is assigned.</summary>
    public ShopItem? ShopItemData { get; private set; }

    public int SkillID => ShopItemData?.Id ?? -1;

    /// <summary>Active while the item's skill is being aimed.</summary>
    public ActivationStack CastingIndicator { get; } = new();

    public ActivationStack InteractionsDisabler { get; } = new();

    /// <summary>Active while the skill of the last cast is still running.</summary>
    public ActivationStack InteractionsDisablerWhileSkillActive { get; } = new();

    /// <summary>Resource that the item costs.</summary>
    protected abstract ResourceManager.Stat Stat { get; }

    protected abstract string ActiveSkillMesage { get; }
    protected abstract string OnCooldownMessage { get; }
    protected abstract string NotEnoughResourceMessage { get; }

    /// <summary>Multiplies the cooldown at its start.</summary>
    protected abstract ExtraValuesCollection CooldownScaler { get; }

    /// <summary>Multiplies the price. It may change during the battle.</summary>
    protected virtual float PriceFactor => 1;

    private float Price => skillManaCost * PriceFactor;

    public void Init(ShopItem item, Action<EquippedSkillButtonBase> clicked)
    {
        (ShopItemData, _clicked) = (item, clicked);
        skillCooldown = BattleRules.Cooldown(GetCooldown(item));
        (skillManaCost, flatManaCost) = GetResourcePrice(item);
        Card.Icon.Picture = item.ItemByCurrentLevel(item.ShopData.Icons);
        ShowPrice();
    }

    public void SetOnCooldown()
    {
        onCooldown = _wasCast = true;
        _runningCooldown = skillCooldown * CooldownScaler.Multiplier;
        timeTillNextCast = Clock.Now + _runningCooldown;
    }

    /// <param name="value01">Filled share of the bar, from 0 to 1.</param>
    /// <param name="color">Colour of the bar.</param>
    public void UpdateProgress(float value01, Color color)
    {
        Card.ProgressBar.Object.SetActive(true);
        (Card.ProgressBar.Fill, Card.ProgressBar.Color) = (value01, color);
    }

    public void HideProgress() => Card.ProgressBar.Object.SetActive(false);

    /// <summary>Handles a click. If the button cannot be used, shows the reason.</summary>
    public void Click()
    {
        if (InteractionsDisablerWhileSkillActive.IsActive)
        {
            Notify(ActiveSkillMesage);
        }
        else if (InteractionsDisabler.IsActive)
        {
            Notify(_currentNotification);
        }
        else
        {
            Game.Current.Log.Raise(nameof(Clicked), Clicked, this);
            _clicked?.Invoke(this);
        }
    }

    /// <returns>Cooldown in seconds.</returns>
    protected abstract float GetCooldown(ShopItem item);

    /// <returns>The price, and whether it is absolute. Otherwise it is a percentage of the maximum.</returns>
    protected abstract (float Price, bool IsFlat) GetResourcePrice(ShopItem item);

    protected override void OnCreated()
    {
        Card.Button.Clicked += Click;
        InteractionsDisabler.StateChanged += ShowState;
        InteractionsDisablerWhileSkillActive.StateChanged += ShowState;
        CastingIndicator.StateChanged += ShowState;
    }

    protected override void OnUpdate()
    {
        if (ShopItemData is null)
            return;
        ShowPrice();
        if (onCooldown)
            CoolDown();
        else if (Stat.HaveEnoughValue(Price, percent: !flatManaCost))
            Enable();
        else
            Disable(NotEnoughResourceMessage);
    }

    private static void Notify(string text)
    {
        if (text.Length > 0)
            NotificationPanel.Instance?.ShowNotification(text, Color.White);
    }

    private void ShowPrice()
    {
        float price = Stat.GetValue(Price, percent: !flatManaCost);
        if (price == _shownPrice)
            return;
        _shownPrice = price;
        Card.ShowPrice(price);
    }

    private void CoolDown()
    {
        float left = (float)(timeTillNextCast - Clock.Now);
        onCooldown = left >= 0;
        Card.ShowCooldown(MathF.Max(0, left), _runningCooldown);
        if (onCooldown)
            Disable(OnCooldownMessage);
    }

    private void Enable()
    {
        _currentNotification = "";
        Card.ShowAffordable(true);
        InteractionsDisabler.TryDeactivate(InstanceId);
        if (_wasCast)
            ReadySfx?.Play();
        _wasCast = false;
    }

    private void Disable(string reason)
    {
        _currentNotification = reason;
        Card.ShowAffordable(onCooldown);
        InteractionsDisabler.Activate(InstanceId);
    }

    private void ShowState(bool _) =>
        Card.ShowState(!InteractionsDisabler.IsActive && !InteractionsDisablerWhileSkillActive.IsActive, CastingIndicator.IsActive, InteractionsDisablerWhileSkillActive.IsActive);
}
