/// <summary>Creates the saved base. A click on an empty slot offers all turrets, and a click on the main building all main guns.</summary>
public sealed class TurretManager : SceneSingleton<TurretManager>
{
    private const float DamageIncreasePercent = 100, BuffDuration = 5;

    public required Template turretSlotsPrefab { get; init; }

    /// <summary>Position of the base relative to the upper right corner of the visible ground.</summary>
    public required Vector3 turretsOffsetFromCorner { get; init; }

    // What a click shows, and the parents of the buttons in it.
    public required SceneObject turretsPanel { get; init; }
    public required SceneObject mainGunsPanel { get; init; }
    public required SceneObject turretBtnParent { get; init; }
    public required SceneObject mainGunBtnParent { get; init; }

    /// <summary>Template of a button with an image.</summary>
    public required Template btnPrefab { get; init; }

    /// <summary>Buttons of the main guns. The first can always be used, the others if the preferences allow it.</summary>
    public required Button[] gunButtons { get; init; }

    private readonly ItemTemplateLoader _operations = new();
    private PrefabsProvider _prefabs = null!;
    private ShopWeapon[] _guns = [];
    private IReadOnlyList<TurretSlot> _turretSlots = [];
    private TurretSlot? _clickedSlot;
    private MainBuilding? _mainBuilding;

    private ShopMainWeapon[] MainGuns => _prefabs.MainWeapons;

    [Inject] private void Construct(PrefabsProvider prefabs) => _prefabs = prefabs;

    public IReadOnlyList<TurretSlot> GetTurretSlots() => _turretSlots;

    /// <param name="id">Index of the turret's button. -1: the slot becomes empty.</param>
    public async Task SpawnTurret(int id)
    {
        if (id == -1)
            _clickedSlot!.RemoveTurret();
        else if (await _operations.LoadItem(_guns[id]) is { } turret)
            _clickedSlot!.SetTurret(turret);
        turretsPanel.SetActive(false);
    }

    /// <param name="gunID">Index of the main gun. -1: unchanged.</param>
    /// <param name="upgradeID">Index of the model.</param>
    public async Task SpawnMainGun(int gunID, int upgradeID)
    {
        if (gunID != -1)
            _mainBuilding!.SetGun(await _operations.Load(MainGuns[gunID].ShopData.PrefabsReferences[upgradeID]).Task);
        mainGunsPanel.SetActive(false);
    }

    public void DamageIncrease() => ForEachGun(gun => gun.OnDamageIncrease(DamageIncreasePercent, BuffDuration));

    public void Rampage() => ForEachGun(gun => gun.OnRampage(BuffDuration));

    public void SelectBarrackUnits() => CloseTurretsButton();

    public void CloseTurretsButton() => turretsPanel.SetActive(false);

    public void CloseMainGunsButton() => mainGunsPanel.SetActive(false);

    protected override void OnBecameInstance() => _guns = [.. _prefabs.Weapons.SelectMany(weapon => weapon.Upgrades.Prepend(weapon)).Distinct()];

    protected override void OnFirstFrame()
    {
        SetTurretSlots().Forget(this);
        InitTurretPanel();
        InitMainGunPanel();
        LoadUnlockedGuns();
        StartRoutine(InitTurrets());
    }

    protected override void OnRemoved() => _operations.Release();

    private async Task SetTurretSlots()
    {
        PlayerBase playerBase = await PlayerBase.Create(turretSlotsPrefab, turretsOffsetFromCorner, _operations);
        (_turretSlots, _mainBuilding) = (playerBase.TurretSlots, playerBase.MainBuilding);
    }

    private void InitTurretPanel()
    {
        foreach ((int id, ShopWeapon gun) in _guns.Index())
            AddButton(turretBtnParent, gun.GunSprite!, () => SpawnTurret(id));
    }

    private void InitMainGunPanel()
    {
        foreach ((int id, ShopMainWeapon gun) in MainGuns.Index())
        {
            foreach ((int model, Picture icon) in gun.ShopData.Icons.Index())
                AddButton(mainGunBtnParent, icon, () => SpawnMainGun(id, model));
        }
    }

    private void LoadUnlockedGuns()
    {
        Preferences preferences = Game.Current.Preferences;
        if (gunButtons.Length > 0)
            preferences.SetInt("0Gun", 1);
        for (int i = 0; i < gunButtons.Length; i++)
            gunButtons[i].IsInteractable = preferences.GetInt($"{i}Gun") == 1;
    }

    private IEnumerator<Wait> InitTurrets()
    {
        yield return Wait.Until(() => TurretSlot.Instances.Count > 0);
        foreach (TurretSlot slot in TurretSlot.Instances)
            slot.Pressed += OfferTurrets;
        yield return Wait.Until(() => MainBuilding.Instance.Exists());
        MainBuilding.Instance!.Clicked += _ => mainGunsPanel.SetActive(true);
    }

    private void OfferTurrets(TurretSlot slot)
    {
        if (slot.Occupied())
            return;
        _clickedSlot = slot;
        turretsPanel.SetActive(true);
    }

    private void AddButton(SceneObject parent, Picture picture, Func<Task> action)
    {
        SceneObject button = btnPrefab.Instantiate(parent);
        button.GetInChildren<Image>(withInactive: true)!.Picture = picture;
        button.Get<Button>()!.Clicked += () => action().Forget(this);
    }

    private void ForEachGun(Action<Gun> action) => _turretSlots.Select(slot => slot.GunInSlot()).OfType<Gun>().ForEach(action);
}
