/// <summary>Lightning between two objects that may move.</summary>
public sealed class LightningArc : Visual
{
    /// <summary>
    /// The time multiplied by this and cut to a whole number changes every 0.05 seconds: 1.26 s
    /// gives 25.
    /// </summary>
    private const float FormsPerSecond = 20;

    public required Lightning Lightning { get; init; }

    public float Width { get; init; } = 0.4f;

    public SceneObject? StartObject { get; set; }
    public SceneObject? EndObject { get; set; }

    public override void Draw(IDrawList list)
    {
        // Nothing is drawn while either end is unset or gone.
        if (StartObject.Exists() && EndObject.Exists())
            Lightning.Paint(list, StartObject.Transform.RenderPosition, EndObject.Transform.RenderPosition, Width, (ulong)(Clock.Now * FormsPerSecond));
    }
}
