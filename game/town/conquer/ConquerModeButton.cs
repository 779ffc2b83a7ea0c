/// <summary>Button that opens the worlds. Appears after the purchase of the radar tower, and then starts the conquer mode's tutorial.</summary>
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
