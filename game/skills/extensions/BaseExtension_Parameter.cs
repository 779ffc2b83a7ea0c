namespace Orvane.Duskmere.Skills.Base;

/// <summary>Extension that reads one parameter of its item.</summary>
/// <param name="parameter">The parameter's name.</param>
/// <param name="valueType">The parameter's unit.</param>
public abstract class BaseExtension_Parameter(string parameter, UpgradeValueType valueType = UpgradeValueType.Percentage) : BaseExtension_ExtraValues
{
    private const float SecondsPerMinute = 60;

    private float _parameterValue;

    /// <summary>The modifier to write: a factor for percentages, seconds for minutes, otherwise the parameter's value.</summary>
    protected float Modifier => valueType switch
    {
        UpgradeValueType.Percentage => 1 + (_parameterValue / 100),
        UpgradeValueType.Minutes => _parameterValue * SecondsPerMinute,
        _ => _parameterValue,
    };

    protected override Dictionary<string, DefaultItemUpgradeValue> Internal_DefaultPropertiesUpgrades => new() { [parameter] = valueType };

    public override void SetUpUpgrades(IReadOnlyDictionary<string, ComputedItemUpgradeValue> upgrades) =>
        _parameterValue = upgrades.ValueOr(parameter, _parameterValue);
}
