/// <summary>Slot near the main building that shows the extension equipped in one of the save's extension slots.</summary>
public sealed class BaseExtensionSlot : Component, IPointerClick, IClickableSlot, ISlot
{
    private const float ExplosionLength = 3, ShakeLength = 0.5f, ShakeStrength = 0.5f;

    private static readonly List<BaseExtensionSlot> s_instances = [];
    private static readonly RangedFloat s_explosionDelay = (0.1f, 0.5f);

    /// <summary>Parent of the equipped extension.</summary>
    public required SceneObject ContentHolder { get; init; }

    /// <summary>Parent of the model that the shop previews.</summary>
    public required SceneObject PreviewHolder { get; init; }

    /// <summary>Shown while the slot holds an extension.</summary>
    public required SceneObject CableFx { get; init; }

    public required Particles SelectionVfx { get; init; }

    /// <summary>Created for each explosion, after the main building is destroyed.</summary>
    public required Template ExplosionVfx { get; init; }

    public AudioEvent? EmptyClick { get; init; }
    public AudioEvent? EquippedClick { get; init; }

    /// <summary>Played by the shop.</summary>
    public Particles? PurchaseVfx { get; init; }

    /// <summary>Played by the shop.</summary>
    public Particles? EquipVfx { get; init; }

    /// <summary>Played by the shop.</summary>
    public Particles? UpgradeVfx { get; init; }

    private readonly ItemTemplateLoader _operations = new();
    private IEquipableContainer<Orvane.Duskmere.Storages.BaseExtension> _slots = null!;
    private PrefabsProvider _catalogue = null!;
    private Action? _unsubscriber;
    private int _lastRebuild;

    static BaseExtensionSlot() => Statics.ResetWith(s_instances.Clear);

    public event Action<BaseExtensionSlot>? Clicked;
    public event Action<bool>? EmptyChanged;

    /// <summary>Enabled slots, in the order in which they were enabled.</summary>
    public static IReadOnlyList<BaseExtensionSlot> Instances => s_instances;

    /// <summary>Index of the save's slot that is shown here.</summary>
    public int SlotIndex { get; private set; }

    public bool IsClickable { get; set; } = true;

    bool IClickableSlot.IsEnabled
    {
        get => IsClickable;
        set => IsClickable = value;
    }

    public bool IsEmpty => ContentHolder.GetInChildren<BaseExtension>(withInactive: true) is null;

    /// <summary>Equipped item, or null.</summary>
    public ShopBaseExtension? Data =>
        _slots.GetEquippedItem(SlotIndex) is { } item ? _catalogue.GetDataOrDefault<ShopBaseExtension>(item.Key) : null;

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            PlaySelection();
        }
    }

    [Inject]
    private void Construct(Orvane.Duskmere.Storages.Inventory inventory, PrefabsProvider catalogue) =>
        (_slots, _catalogue) = (inventory.BaseExtensions.Slots, catalogue);

    /// <summary>Shows the extension in a slot of the save, and follows changes. Call it once the main building exists.</summary>
    public void Initialize(int slotId)
    {
        SlotIndex = slotId;
        Unsubscribe();
        foreach (IObservableProperty<string> slot in _slots.Slots)
        {
            slot.ValueChanged += OnEquippedChanged;
            _unsubscriber += () => slot.ValueChanged -= OnEquippedChanged;
        }
        Rebuild();
        if (MainBuilding.Instance is { } building)
        {
            building.Killed += Explode;
            _unsubscriber += () => building.Killed -= Explode;
        }
    }

    /// <summary>Shows a model instead of the slot's content.</summary>
    public void Preview(Template template)
    {
        PreviewHolder.RemoveAllChildren();
        template.Instantiate(PreviewHolder);
        PreviewHolder.SetActive(true);
        ContentHolder.SetActive(false);
    }

    public void ClearPreview()
    {
        PreviewHolder.RemoveAllChildren();
        PreviewHolder.SetActive(false);
        ContentHolder.SetActive(true);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsClickable)
            return;
        (Data is null ? EmptyClick : EquippedClick)?.Play();
        Clicked?.Invoke(this);
    }

    protected override void OnShown()
    {
        s_instances.Add(this);
        PlaySelection();
    }

    protected override void OnHidden() => s_instances.Remove(this);

    protected override void OnRemoved()
    {
        Unsubscribe();
        _operations.Release();
    }

    private void Unsubscribe()
    {
        _unsubscriber?.Invoke();
        _unsubscriber = null;
    }

    private void PlaySelection()
    {
        if (IsSelected)
            SelectionVfx.Play();
        else
            SelectionVfx.Stop();
    }

    private void OnEquippedChanged(ObservablePropertyChangedEventArgs<string> _) => Rebuild();

    private void Rebuild() => UpdateEquippedPreview().Forget(this);

    /// <summary>Creates the equipped extension. If another rebuild starts meanwhile, that one replaces this one.</summary>
    private async Task UpdateEquippedPreview()
    {
        int rebuild = Clear();
        EmptyChanged?.Invoke(IsEmpty);
        if (Data is not { } data || await _operations.LoadItem(data) is not { } template || rebuild != _lastRebuild || !this.Exists())
            return;
        if (template.Instantiate(ContentHolder).Get<BaseExtension>() is { } extension)
            extension.Data = data;
        CableFx.SetActive(true);
        EmptyChanged?.Invoke(IsEmpty);
    }

    /// <summary>Removes the extension, and cancels a rebuild that is still loading.</summary>
    private int Clear()
    {
        ContentHolder.RemoveAllChildren();
        CableFx.SetActive(false);
        return ++_lastRebuild;
    }

    private void Explode(DamageableKilledEventArgs _)
    {
        if (!Object.IsActive)
            return;
        this.Invoke(s_explosionDelay.Random, () =>
        {
            Transform center = ContentHolder.Transform;
            ObjectPools.WithInit(ExplosionVfx).WithPosition(center.Position + Vector3.UnitY).WithRotation(center.Rotation).WithAutoReturn(ExplosionLength).GetOrCreate();
            Clear();
            Camera.Main?.Object.Get<CameraShake>()?.Shake(ShakeLength, ShakeStrength);
        });
    }
}
