/*
 * Holds the completed flag of one tutorial; TutorialCache creates several under different keys and
 * can set them together.
 */
namespace Orvane.Duskmere.Storages;

public class SimpleTutorialScenarioCache : ObservablePropertiesContainer
{
    public SimpleTutorialScenarioCache(string key, string debugKey) : base(key, debugKey) => Add<bool>("C", nameof(IsCompleted));

    public IObservableProperty<bool> IsCompleted => Get<bool>("C");
}
