/// <summary>Shows decoration while a building is boosted.</summary>
public sealed class BuildingBoostFx : Component
{
    public required IBoostableBuilding _building { get; init; }
    public IReadOnlyList<SceneObject> _objectsToEnable { get; init; } = [];
    public IReadOnlyList<SceneObject> _objectsToDisable { get; init; } = [];
    public IReadOnlyList<Particles> _particlesToEnable { get; init; } = [];
    public IReadOnlyList<Particles> _particlesToDisable { get; init; } = [];

    public void UpdateFx(IBoostableBuilding building)
    {
        bool isActive = building.IsBoostActive;
        _objectsToEnable.ForEach(shown => shown.SetActive(isActive));
        _objectsToDisable.ForEach(shown => shown.SetActive(!isActive));
        _particlesToEnable.ForEach(effect => Switch(effect, isActive));
        _particlesToDisable.ForEach(effect => Switch(effect, !isActive));
    }

    protected override void OnCreated()
    {
        _building.BoostActivationChanged += UpdateFx;
        UntilRemoved(() => _building.BoostActivationChanged -= UpdateFx);
    }

    protected override void OnShown() => UpdateFx(_building);

    private static void Switch(Particles effect, bool isOn)
    {
        if (!isOn)
            effect.Stop();
        else if (!effect.IsPlaying)
            effect.Play();
    }
}
