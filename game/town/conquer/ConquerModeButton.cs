using Orvane.Core.Inventory.ObservablePropertiesTree;

/// <summary>Way to the worlds. It appears once the radar tower is bought, and then starts the tutorial of the conquer mode.</summary>
public sealed class ConquerModeButton : Component
{
    private IObservableProperty<bool> _isBought = null!;
    private ITutorialRunner _tutorialRunner = null!;
    private TutorialCollection _tutorialCollection = null!;

    [Inject]
    private void Construct(Inventory inventory, PrefabsProvider prefabs, ITutorialRunner tutorialRunner, TutorialCollection tutorialCollection)
    {
        _isBought = inventory.Buildings[prefabs.Buildings.OfType<ShopRadarTower>().Single().Id].IsBought;
        (_tutorialRunner, _tutorialCollection) = (tutorialRunner, tutorialCollection);
    }

    protected override void OnCreated()
    {
        _isBought.ValueChanged += Apply;
        UntilRemoved(() => _isBought.ValueChanged -= Apply);
        Apply();
    }

    private void Apply(ObservablePropertyChangedEventArgs<bool> args) => Apply();

    private void Apply()
    {
        Object.SetActive(_isBought.Value);
        if (_isBought.Value && !_tutorialRunner.IsAnyTutorialRunning && !_tutorialCollection.ConquerMode.IsCompleted)
            _tutorialRunner.Run(_tutorialCollection.ConquerMode);
    }
}
