/// <summary>A scene for developing something in isolation. Its steps are an automated test, its views are pictures.</summary>
public abstract class DeveloperScene
{
    public string Name => GetType().Name;

    public SceneTemplate Template => new(Name, Build, Install);

    /// <summary>One picture per view.</summary>
    public virtual IEnumerable<View> Views => [new View()];

    /// <summary>The test. A failed check throws.</summary>
    public virtual IEnumerator<Wait> Steps() { yield break; }

    /// <summary>Binds services for this scene only.</summary>
    protected virtual void Install(Container container) { }

    protected abstract void Build(Scene scene);

    /// <summary>Fails the test with this sentence if the condition is false.</summary>
    protected static void Check(bool isSo, string sentence)
    {
        if (!isSo)
            throw new CheckFailedException(sentence);
    }
}
