/// <summary>Compares which enemies come in the same third of two waves.</summary>
public static class WaveMix
{
    private const int Thirds = 3;

    /// <summary>Returns the average similarity of each wave with the next one. 0: no kind is in both. 1: the same kinds in the same proportions.</summary>
    public static float[] Similarities(int fromWave, int toWave)
    {
        using var game = new HeadlessGame(BootstrapInstaller.Install);
        game.Scenes.Load(new SceneTemplate("Generator", scene =>
        {
            ManagersStarter.All.Instantiate();
            scene.Add("Screen", o => o.Add(new ScreenManager { Area = new Rect(0, 0, 120, 84) }));
            scene.Add("Generator", o => o.Add(new LevelGenerator()));
        }));
        game.RunFrames(2);
        SpawnBox[] boxes = [.. Enumerable.Range(0, 3).Select(_ => game.Scenes.Active.Add("Box", o => o.Add(new SpawnBox())).Get<SpawnBox>()!)];
        Dictionary<Template, int>[][] waves = [.. Enumerable.Range(fromWave, toWave - fromWave + 1).Select(wave =>
        {
            LevelGenerator.Instance!.Generate(wave, boxes);
            return CountThirds([.. LevelGenerator.Instance.GetLevelGroups().Where(group => group.groupEnemies.Count > 0)]);
        })];
        return [.. waves.Zip(waves.Skip(1), (one, next) => one.Zip(next, Compare).Average())];
    }

    private static Dictionary<Template, int>[] CountThirds(EnemyGroup[] groups) =>
        [.. Enumerable.Range(0, Thirds).Select(third => groups[(third * groups.Length / Thirds)..((third + 1) * groups.Length / Thirds)].SelectMany(group => group.groupEnemies)
            .GroupBy(entry => entry.Enemy.PrefabReference.Prefab).ToDictionary(kind => kind.Key, kind => kind.Sum(entry => entry.amount)))];

    /// <summary>Returns the cosine of the angle between the numbers of each kind.</summary>
    private static float Compare(Dictionary<Template, int> one, Dictionary<Template, int> other) =>
        one.Sum(kind => kind.Value * other.GetValueOrDefault(kind.Key)) / (Length(one) * Length(other));

    private static float Length(Dictionary<Template, int> kinds) => MathF.Sqrt(kinds.Values.Sum(amount => amount * amount));
}
