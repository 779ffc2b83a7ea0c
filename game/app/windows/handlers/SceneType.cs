namespace UIWindowManager;

/// <summary>Scene that windows can wait for.</summary>
public abstract class SceneType : IEquatable<SceneType>
{
    public abstract string Name { get; }

    /// <summary>Returns false if either is null, even if both are.</summary>
    public static bool operator ==(SceneType? a, SceneType? b) => a is not null && b is not null && a.Equals(b);

    public static bool operator !=(SceneType? a, SceneType? b) => !(a == b);

    public abstract bool Equals(SceneType? other);

    public override bool Equals(object? obj) => Equals(obj as SceneType);

    public override int GetHashCode() => InternalGetHashCode();

    public bool IsAnyOf(params SceneType?[] scenes) => scenes.Any(scene => scene == this);

    protected abstract int InternalGetHashCode();
}
