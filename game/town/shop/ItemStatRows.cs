/// <summary>Rows with the stats of an item. Reuses the rows of the previous item if it has the same kinds of stats.</summary>
/// <param name="holder">Parent of the rows.</param>
public sealed class ItemStatRows(SceneObject holder)
{
    private readonly List<(StatType Type, StatDisplay Row)> _rows = [];
    private StatDisplay? _damagePerSecond;

    /// <param name="stats">Stats of one level, in display order.</param>
    /// <param name="color">Colour of the values.</param>
    /// <param name="showsGain">True: shows the gain of the next level.</param>
    public void Show(IReadOnlyDictionary<StatType, Stat> stats, Color color, bool showsGain)
    {
        if (!stats.Keys.SequenceEqual(_rows.Select(row => row.Type)))
            Rebuild(stats.Keys);
        foreach ((StatType type, StatDisplay row) in _rows)
        {
            Stat stat = stats[type];
            row.SetStringValue(stat.DisplayValue);
            if (type == StatType.Cooldown && !stat.DisplayValue.Contains('%', StringComparison.Ordinal))       // a laboratory shows a percentage
                row.AddStatAbbreviation(" s", withBonus: false);
            row.SetTextColor(color);
            if (showsGain && stat.NextStatGrowDisplayValue is { } gain)
                row.SetBonusStringValue(stat.NextStatGrow > 0 && !gain.Contains('+', StringComparison.Ordinal) ? gain.Insert(gain.IndexOf('>', StringComparison.Ordinal) + 1, "+") : gain);       // behind the colour tag
            else
                row.HideBonus();
        }
    }

    /// <summary>Shows the damage per second in a row below the stats.</summary>
    /// <param name="now">0: hides the row.</param>
    /// <param name="next">Value at the next level. Equal to <paramref name="now"/>: no gain is shown.</param>
    public void ShowDamagePerSecond(float now, float next)
    {
        _damagePerSecond ??= holder.StatRow(Icons.Damage, ItemText.DamagePerSecond);
        _damagePerSecond.Object.SetActive(now > 0);
        _damagePerSecond.SetValues(MathF.Round(now), MathF.Round(next));
    }

    private void Rebuild(IEnumerable<StatType> types)
    {
        holder.RemoveAllChildren();
        _damagePerSecond = null;
        _rows.Clear();
        _rows.AddRange(types.Select(type => (type, AssetManager.Instance.GetStatPanel(type).Instantiate(holder).Get<StatDisplay>()!)));
    }
}
