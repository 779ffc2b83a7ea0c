/// <summary>A scene to build something new in. Its steps are an automated test, its views are pictures.</summary>
public abstract class DeveloperScene
{
    public string Name => GetType().Name;

    public SceneTemplate Template => new(Name, Build, Install);

    /// <summary>What a picture shows, one file for each.</summary>
    public virtual IEnumerable<View> Views => [new View()];

    /// <summary>What it proves, step by step. A check that fails throws.</summary>
    public virtual IEnumerator<Wait> Steps() { yield break; }

    /// <summary>Services of this scene alone.</summary>
    protected virtual void Install(Container container) { }

    protected abstract void Build(Scene scene);

    /// <summary>For <see cref="Steps"/>: what must be so.</summary>
    protected static void Check(bool isSo, string sentence)
    {
        if (!isSo)
            throw new CheckFailedException(sentence);
    }
}
