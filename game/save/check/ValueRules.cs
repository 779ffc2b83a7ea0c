/// <summary>Checks the values that items pass to the battle.</summary>
internal static class ValueRules
{
    private static readonly string[] s_wholeNumbers = ["SquadSize", "CooldownDuration", "RocketsCount", "MaxAmo"];
    private static readonly string[] s_healths = ["Health", "TroopsHealth"];
    private static readonly string[] s_reductions = ["AdditionalSkillManaCost", "AdditionalSkillCooldown"];

    public static void Check(ShopItem item, CatalogueErrors errors)
    {
        if (item is IUpgradeValuesProvider { Upgrades: var values })
            CheckValues(item, values, errors);
        if (item is ShopLaboratory laboratory)
            CheckReduction(item, laboratory.CalculateStat(1, false) * 100, laboratory.CalculateStat(int.MaxValue, true) * 100, errors);
        if (item is ShopBuildingMineBase mine)
            errors.Require(mine.Resource == mine.ResourceType, item, "must pay the currency that it shows", "the player sees that currency fly into the wallet");
        if (item is ShopSkill skill)
        {
            errors.Require(item.ShopData.PrefabsReferences.All(template => template.Sample.Get<IAimed>()?.CastType == skill.CastType), item,
                "must have the cast type of its template", "the template would get a position instead of a line, or the reverse");
        }
        if (item is ShopPassiveSkill)
            errors.Require(item.HasMaxLevel, item, "must have a maximum level", "its panel shows the progress towards it");
    }

    private static void CheckValues(ShopItem item, IReadOnlyList<FloatUpgrade> values, CatalogueErrors errors)
    {
        errors.Require(values.DistinctBy(value => value.ParameterName).Count() == values.Count, item, "must not have two values with the same name", "only the first is used");
        if (NamesKnownTo(item) is { Count: > 0 } known)
        {
            foreach (FloatUpgrade value in values)
                errors.Require(known.Contains(value.ParameterName), item, $"must not have a value \"{value.ParameterName}\"", "no component uses it");
        }

        foreach (FloatUpgrade value in values)
        {
            float first = value.ComputeUpgrade(1).UpgradeValue.Value, last = value.ComputeUpgrade(item.MaxUpgradeLevel ?? 1).UpgradeValue.Value;
            errors.Require(value.UpgradesForValueGrowth is not { IsEnabled: true, Value: < 1 }, item, "must not grow more than once per level", "there are no steps between levels");
            if (s_wholeNumbers.Contains(value.ParameterName))
            {
                errors.Require(float.IsInteger(value.BaseValue) && float.IsInteger(value.ValueGrowthPerUpgrade.Value), item,
                    $"must have whole numbers for \"{value.ParameterName}\"", "fractions are truncated");
            }
            if (s_healths.Contains(value.ParameterName))
                errors.Require(first > 0, item, $"must have a \"{value.ParameterName}\" above 0", "the unit would die immediately");
            if (s_reductions.Contains(value.ParameterName))
                CheckReduction(item, first, last, errors);
        }
    }

    private static void CheckReduction(ShopItem item, float first, float last, CatalogueErrors errors) => errors.Require(first < 0 && last > -100, item,
        "must have a reduction above -100 percent and below 0", "skills would become free or more expensive");

    /// <summary>Returns the names of all values that the item, its template and its squad read. Empty if it has no template.</summary>
    private static HashSet<string> NamesKnownTo(ShopItem item)
    {
        Template?[] templates = item is ShopTroops troops ? [troops.GroupPrefab, .. item.ShopData.PrefabsReferences] : [.. item.ShopData.PrefabsReferences];
        IEnumerable<IDefaultItemUpgradesProvider> components = templates.OfType<Template>()
            .SelectMany(template => template.Sample.AllInChildren<IDefaultItemUpgradesProvider>(withInactive: true));
        if (item is IDefaultItemUpgradesProvider own && (item is ShopBarracks || templates.Any(template => template is not null)))
            components = components.Append(own);
        return [.. components.SelectMany(component => component.DefaultPropertiesUpgrades.Keys)];
    }
}
