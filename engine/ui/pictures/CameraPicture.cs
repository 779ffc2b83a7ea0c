using Engine.Render;

namespace Engine.UI;

/// <summary>The view of a camera on one object at the moment of creation, across the middle of a square.</summary>
public sealed class CameraPicture : Picture, IDrawList
{
    private readonly List<(Mesh Mesh, Matrix4x4 World, Appearance Appearance)> _solids = [];
    private readonly Matrix4x4 _view;
    private readonly float _halfWidth;
    private readonly float _ratio;
    private readonly Color _background;

    /// <param name="camera">May be disabled.</param>
    /// <param name="shown">The only object in the picture.</param>
    /// <param name="ratio">Aspect ratio (width divided by height), at least 1.</param>
    /// <param name="background">Colour behind the object.</param>
    public CameraPicture(Camera camera, SceneObject shown, float ratio, Color background) : base(shown.Name)
    {
        Vector3 distance = shown.Transform.Position - camera.Transform.Position;
        _view = Matrix4x4.CreateTranslation(-camera.Transform.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(camera.Transform.Rotation))
            * Matrix4x4.CreateTranslation(0, 0, -Vector3.Dot(distance, camera.Transform.Forward));
        (_ratio, _halfWidth, _background) = (ratio, camera.HalfHeight * ratio, background);
        (Up, Right) = (camera.Transform.Up, camera.Transform.Right);
        foreach (Visual visual in shown.AllInChildren<Visual>())
            visual.Draw(this);
    }

    public Vector3 Up { get; }
    public Vector3 Right { get; }

    void IDrawList.Add(Mesh mesh, in Matrix4x4 world, in Appearance appearance) => _solids.Add((mesh, world, appearance));

    void IDrawList.Add(SpriteLayer layer, in Sprite sprite) { }

    internal override uint[] Paint(int pixels)
    {
        var studio = new ModelStudio();
        foreach ((Mesh mesh, Matrix4x4 world, Appearance appearance) in _solids)
            studio.Add(mesh, world, appearance);
        uint[] ink = studio.Take(_view, pixels, _halfWidth);
        float half = pixels / _ratio / 2;
        for (int i = 0; i < ink.Length; i++)
        {
            bool isInPicture = MathF.Abs((i / pixels) + 0.5f - (pixels / 2f)) < half;
            ink[i] = isInPicture ? Cover(ink[i], _background) : 0;
        }
        return ink;
    }

    /// <summary>Blends a pixel with premultiplied alpha over an opaque colour.</summary>
    private static uint Cover(uint pixel, Color ground)
    {
        float left = 1 - ((pixel >> 24) / 255f);
        return new Color(Part(0) + (ground.R * left), Part(8) + (ground.G * left), Part(16) + (ground.B * left), 1).Pack();

        float Part(int shift) => (pixel >> shift & 0xFF) / 255f;
    }
}
