namespace Orvane.Core.Tutorial;

/// <summary>Key by which tutorials find this object.</summary>
public sealed class TutorialTarget(string key) : Component
{
    private static readonly List<TutorialTarget> s_targets = [];

    static TutorialTarget() => Statics.ResetWith(s_targets.Clear);

    /// <summary>Enabled targets, in the order in which they were enabled.</summary>
    public static IReadOnlyList<TutorialTarget> Targets => s_targets;

    public string Key => key;

    /// <summary>Returns the first enabled target with a key, or null.</summary>
    public static TutorialTarget? FirstOrDefault(string key) => s_targets.Find(target => target.Key == key);

    /// <summary>Returns the first target with a key on an object or below it, or null. It need not be enabled.</summary>
    public static TutorialTarget? FirstOrDefaultInChildren(SceneObject parent, string key) =>
        parent.AllInChildren<TutorialTarget>(withInactive: true).Find(target => target.Key == key);

    protected override void OnShown() => s_targets.Add(this);

    protected override void OnHidden() => s_targets.Remove(this);
}
