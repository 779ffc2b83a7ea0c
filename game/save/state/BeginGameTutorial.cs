namespace Orvane.Duskmere.Storages;

public sealed class BeginGameTutorial : SimpleTutorialScenarioCache
{
    public BeginGameTutorial(string key, string debugKey) : base(key, debugKey) => Add<bool>("L", nameof(BaseLanded));

    public IObservableProperty<bool> BaseLanded => Get<bool>("L");
}
