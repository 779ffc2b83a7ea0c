/*
 * Keeps the state of each tutorial as a child node. Five of them share the type
 * SimpleTutorialScenarioCache and differ only in key, while BeginGameTutorial has a type of its
 * own. Flags can be set one by one through the properties or together through CompleteAll.
 */
namespace Orvane.Duskmere.Storages;

public sealed class TutorialCache : ObservablePropertiesContainer
{
    public TutorialCache(string key, string debugKey) : base(key, debugKey)
    {
        Add(new BeginGameTutorial("B", nameof(BeginGameTutorial)));
        // Keys must be unique only within their node, so W and S can occur elsewhere in the tree
        // as well.
        Add(new SimpleTutorialScenarioCache("W", nameof(BuyWeaponTutorial)));
        Add(new SimpleTutorialScenarioCache("C", nameof(BuildConvertOperationsCenter)));
        Add(new SimpleTutorialScenarioCache("S", nameof(UseSkill)));
        Add(new SimpleTutorialScenarioCache("P", nameof(WaveProgressWaindow)));
        Add(new SimpleTutorialScenarioCache("N", nameof(ConquerMode)));
    }

    public BeginGameTutorial BeginGameTutorial => GetProperty<BeginGameTutorial>("B");
    public SimpleTutorialScenarioCache BuyWeaponTutorial => GetProperty<SimpleTutorialScenarioCache>("W");
    public SimpleTutorialScenarioCache BuildConvertOperationsCenter => GetProperty<SimpleTutorialScenarioCache>("C");
    public SimpleTutorialScenarioCache UseSkill => GetProperty<SimpleTutorialScenarioCache>("S");
    public SimpleTutorialScenarioCache WaveProgressWaindow => GetProperty<SimpleTutorialScenarioCache>("P");
    public SimpleTutorialScenarioCache ConquerMode => GetProperty<SimpleTutorialScenarioCache>("N");

    /// <summary>Marks all tutorials as completed.</summary>
    public void CompleteAll()
    {
        // Query finds the nodes by type at any depth, so a further tutorial of this type needs no
        // change here. It walks a copy of the children, so a listener may add nodes when a flag
        // changes without breaking the loop.
        foreach (SimpleTutorialScenarioCache tutorial in this.Query<SimpleTutorialScenarioCache>())
            tutorial.IsCompleted.Value = true;
    }
}
