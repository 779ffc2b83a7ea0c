namespace Orvane.Duskmere.Tutorial;

/// <summary>The tutorials of the game. Each getter returns the same object until its run has ended, and a new one after that.</summary>
public sealed class TutorialCollection
{
    private readonly Dictionary<Func<ITutorialScenario>, ITutorialScenario> _scenarios = [];
    private readonly List<Func<ITutorialScenario>> _creators = [];

    public TutorialCollection(
        Func<ITutorialScenario> beginGameTutorial,
        Func<ITutorialScenario> buyWeapon,
        Func<ITutorialScenario> buildConvertOperationsCenter,
        Func<ITutorialScenario> useSkill,
        Func<ITutorialScenario> waveProgressWaindow,
        Func<ITutorialScenario> conquerMode)
    {
        Add(beginGameTutorial, nameof(beginGameTutorial));
        Add(buyWeapon, nameof(buyWeapon));
        Add(buildConvertOperationsCenter, nameof(buildConvertOperationsCenter));
        Add(useSkill, nameof(useSkill));
        Add(waveProgressWaindow, nameof(waveProgressWaindow));
        Add(conquerMode, nameof(conquerMode));
    }

    public ITutorialScenario BeginGameTutorial => this[0];

    public ITutorialScenario BuyWeaponTutorial => this[1];

    public ITutorialScenario BuildConvertOperationsCenter => this[2];

    public ITutorialScenario UseSkill => this[3];

    public ITutorialScenario WaveProgressWaindow => this[4];

    public ITutorialScenario ConquerMode => this[5];

    public ITutorialScenario this[int index] => GetOrCreateScenario(_creators[index]);

    private void Add(Func<ITutorialScenario> factory, string name)
    {
        ArgumentNullException.ThrowIfNull(factory, name);
        _creators.Add(factory);
    }

    private ITutorialScenario GetOrCreateScenario(Func<ITutorialScenario> factory)
    {
        if (!_scenarios.TryGetValue(factory, out ITutorialScenario? scenario) || !scenario.IsValid)
            _scenarios[factory] = scenario = factory();
        return scenario;
    }
}
