/// <summary>Creates the waves that do not come from the generator, and rejects rows that no wave can use.</summary>
public static class WaveTable
{
    /// <param name="sources">Where each wave comes from.</param>
    /// <param name="authored">Authored waves.</param>
    /// <param name="groups">Groups of the mixed waves and of the dangerous ones.</param>
    /// <exception cref="InvalidOperationException">A row has no effect. The message says where it belongs.</exception>
    public static Level[] Combine(IReadOnlyList<WaveSource> sources, IReadOnlyList<Level> authored, IReadOnlyList<EnemyGroup> groups)
    {
        string[] errors = [.. authored.Select(wave => ErrorOf(wave, sources)).Concat(groups.Select(group => ErrorOf(group, sources))).OfType<string>()];
        if (errors.Length > 0)
            throw new InvalidOperationException(string.Join('\n', errors));
        return
        [
            .. sources.Where(source => source.Origin != WaveSource.Origins.Mixed).SelectMany(source => Enumerable.Range(source.FromWave, source.ToWave - source.FromWave + 1)
                .Select(wave => source.Origin == WaveSource.Origins.Dangerous
                    ? DangerousWaves.Create(wave, source, groups)
                    : authored.FirstOrDefault(level => level.wave == wave) ?? throw new InvalidOperationException($"Waves.cs says that wave {wave} is authored, but AuthoredWaves.cs does not have it."))),
        ];
    }

    private static string? ErrorOf(Level authored, IReadOnlyList<WaveSource> sources)
    {
        WaveSource? source = sources.FirstOrDefault(source => source.Contains(authored.wave));
        return source?.Origin == WaveSource.Origins.Authored ? null
            : $"AuthoredWaves.cs has wave {authored.wave}, but s_sources in Waves.cs says \"{source?.Origin}\". Write \"Authored({authored.wave})\" there.";
    }

    private static string? ErrorOf(EnemyGroup group, IReadOnlyList<WaveSource> sources)
    {
        WaveSource[] possible = [.. sources.Where(source => group.spawnConstraints.Any(range => range.from <= source.ToWave && source.FromWave <= range.to))];
        if (possible.Any(source => source.Origin == WaveSource.Origins.Mixed || (source.Origin == WaveSource.Origins.Dangerous && DangerousWaves.CanUse(group))))
            return null;
        string place = possible.Any(source => source.Origin == WaveSource.Origins.Authored)
            ? "Those waves are authored: add it to them in AuthoredWaves.cs."
            : "Bombs come to those waves only as a danger: change it in s_sources.";
        return $"No wave uses the row \"{group.GroupPrefabReference.Prefab.Id}\" for waves {group.spawnConstraints[0].from} to {group.spawnConstraints[0].to} in Waves.cs. {place}";
    }
}
