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
            errors.Require(mine.Resource == mine.ResourceType, item, "must pay what it shows", "the player sees the one fly into the wallet");
        if (item is ShopSkill skill)
        {
            errors.Require(item.ShopData.PrefabsReferences.All(template => template.Sample.Get<IAimed>()?.CastType == skill.CastType), item,
                "must be aimed as its template expects", "the template would get the wrong half of the aim");
        }
        if (item is ShopPassiveSkill)
            errors.Require(item.HasMaxLevel, item, "must have a last level", "its panel shows how far it is");
    }

    private static void CheckValues(ShopItem item, IReadOnlyList<FloatUpgrade> values, CatalogueErrors errors)
    {
        errors.Require(values.DistinctBy(value => value.ParameterName).Count() == values.Count, item, "must not have two values of one name", "only the first would count");
        if (NamesKnownTo(item) is { Count: > 0 } known)
        {
            foreach (FloatUpgrade value in values)
                errors.Require(known.Contains(value.ParameterName), item, $"must not have a value \"{value.ParameterName}\"", "nothing in the battle takes it");
        }

        foreach (FloatUpgrade value in values)
        {
            float first = value.ComputeUpgrade(1).UpgradeValue.Value, last = value.ComputeUpgrade(item.MaxUpgradeLevel ?? 1).UpgradeValue.Value;
            errors.Require(value.UpgradesForValueGrowth is not { IsEnabled: true, Value: < 1 }, item, "must grow every level or less often", "there is nothing between two levels");
            if (s_wholeNumbers.Contains(value.ParameterName))
            {
                errors.Require(float.IsInteger(value.BaseValue) && float.IsInteger(value.ValueGrowthPerUpgrade.Value), item,
                    $"must have whole numbers for \"{value.ParameterName}\"", "what stands behind the point is cut off, and not always where one thinks");
            }
            if (s_healths.Contains(value.ParameterName))
                errors.Require(first > 0, item, $"must have a \"{value.ParameterName}\" above nothing", "it would be dead at once");
            if (s_reductions.Contains(value.ParameterName))
                CheckReduction(item, first, last, errors);
        }
    }

    private static void CheckReduction(ShopItem item, float first, float last, CatalogueErrors errors) => errors.Require(first < 0 && last > -100, item,
        "must lower costs or cool-downs, but never to nothing", "a positive value would make skills dearer or slower");

    /// <summary>Returns the names of all values that the item, its template and its squad read. Empty if it has no template.</summary>
    private static HashSet<string> NamesKnownTo(ShopItem item)
    {
        Template?[] templates = item is ShopTroops troops ? [troops.GroupPrefab, .. item.ShopData.PrefabsReferences] : [.. item.ShopData.PrefabsReferences];
        IEnumerable<IDefaultItemUpgradesProvider> takers = templates.OfType<Template>()
            .SelectMany(template => template.Sample.AllInChildren<IDefaultItemUpgradesProvider>(withInactive: true));
        if (item is IDefaultItemUpgradesProvider own && (item is ShopBarracks || templates.Any(template => template is not null)))
            takers = takers.Append(own);
        return [.. takers.SelectMany(taker => taker.DefaultPropertiesUpgrades.Keys)];
    }
}
