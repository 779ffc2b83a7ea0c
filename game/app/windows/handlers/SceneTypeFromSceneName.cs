namespace UIWindowManager;

public sealed class SceneTypeFromSceneName(string name) : SceneType
{
    /// <summary>Type of the active scene.</summary>
    public static SceneTypeFromSceneName Current => new(Game.Current.Scenes.Active.Name);

    public override string Name { get; } = name;

    public override bool Equals(SceneType? other) => Name == other?.Name;

    protected override int InternalGetHashCode() => StringComparer.Ordinal.GetHashCode(Name);
}
