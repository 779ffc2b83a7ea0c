/// <summary>Shows how much every hit took.</summary>
public sealed class MainCanvas : Component
{
    static MainCanvas() => Statics.ResetWith(() => Instance = null);

    public static MainCanvas? Instance { get; private set; }

    public void DisplayDamage(Vector3 position, float damage, bool isCritical) { }

    protected override void OnCreated() => Instance = this;
}
