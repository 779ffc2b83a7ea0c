/// <summary>Arranges models in rows, and writes names on the screen.</summary>
/// <remarks>Lengths are units on the screen, relative to its centre.</remarks>
public sealed class ModelSheet
{
    private static readonly float s_pitchSine = MathF.Sin(55 * MathF.PI / 180);

    private static readonly TextStyle s_label = new(FontWeight.Bold, 21, Theme.Text);

    private readonly SceneObject _labels;
    private readonly float _halfHeight;

    public ModelSheet(Scene scene, float halfHeight)
    {
        Showroom.Furnish(scene, halfHeight);
        _halfHeight = halfHeight;
        _labels = scene.Add("Labels", o => o.Add(new Canvas()));
    }

    /// <summary>Returns the position on the ground at a point of the screen.</summary>
    public static Vector3 At(float x, float y) => new(x, 0, y / s_pitchSine);

    public void Name(string name, float x, float y)
    {
        const float ReferenceHeight = 1080;
        float scale = ReferenceHeight / (2 * _halfHeight);
        _labels.Label(name, s_label, Side.Middle).At(Side.Middle, x * scale, y * scale, 400, 40);
    }

    /// <summary>Divides the width of the screen between the models of each row.</summary>
    /// <param name="rows">Height of each row, and its models.</param>
    /// <param name="show">Receives a model, the centre of its area, and its width.</param>
    public void Arrange<T>((float Y, T[] Members)[] rows, Action<T, float, float, float> show)
    {
        float width = 2 * _halfHeight * 16 / 9 * 0.97f;
        foreach ((float y, T[] members) in rows)
        {
            float room = width / members.Length;
            for (int i = 0; i < members.Length; i++)
                show(members[i], ((i + 0.5f) * room) - (width / 2), y, room);
        }
    }
}
