/// <summary>Arranges models in rows, and writes names on the screen.</summary>
/// <remarks>Lengths are units on the screen, relative to its centre.</remarks>
public sealed class ModelSheet
{
    private static readonly float s_pitchSine = MathF.Sin(55 * MathF.PI / 180);

    private static readonly TextStyle s_label = new(FontWeight.Bold, 21, Theme.Text);

    private readonly SceneObject _labels;

    public ModelSheet(Scene scene, float halfHeight)
    {
        Showroom.Furnish(scene, halfHeight);
        HalfHeight = halfHeight;
        _labels = scene.Add("Labels", o => o.Add(new Canvas()));
    }

    public float HalfHeight { get; }

    /// <summary>Returns the position on the ground at a point of the screen.</summary>
    public static Vector3 At(float x, float y) => new(x, 0, y / s_pitchSine);

    public void Name(string name, float x, float y, TextStyle? style = null)
    {
        const float ReferenceHeight = 1080;
        float scale = ReferenceHeight / (2 * HalfHeight);
        _labels.Label(name, style ?? s_label, Side.Middle).At(Side.Middle, x * scale, y * scale, 400, 40);
    }

    /// <summary>Divides the width of the screen between the models of each row.</summary>
    /// <param name="rows">Height of each row, and its models with their shares of the width.</param>
    /// <param name="show">Receives a model, the centre of its area, and its width.</param>
    public void Arrange<T>((float Y, (T Member, float Wide)[] Members)[] rows, Action<T, float, float, float> show)
    {
        float width = 2 * HalfHeight * 16 / 9 * 0.97f;
        foreach ((float y, (T Member, float Wide)[] members) in rows)
        {
            float unit = width / members.Sum(one => one.Wide);
            float x = -width / 2;
            foreach ((T member, float wide) in members)
            {
                show(member, x + (unit * wide / 2), y, unit * wide);
                x += unit * wide;
            }
        }
    }
}
