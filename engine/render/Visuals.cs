namespace Engine.Render;

/// <summary>Everything that can be seen now. Without a window nobody asks for it.</summary>
public sealed class Visuals
{
    private const int MaxStains = 256;

    private readonly List<Visual> _shown = [];

    internal Visuals() => Blend = new CameraBlend(this);

    public PictureSettings Settings { get; } = new();

    public int Count => _shown.Count;

    // Of each, the one that was shown last counts.
    public Camera? Camera => Cameras is [.., var last] ? last : null;
    public Light? Light => Lights is [.., var last] ? last : null;
    public Ground? Ground => Grounds is [.., var last] ? last : null;
    public StarrySky? Sky => Skies is [.., var last] ? last : null;
    public HomeGround? HomeGround => HomeGrounds is [.., var last] ? last : null;

    public float GroundHeight => Ground?.Transform.Position.Y ?? 0;

    internal List<OutOfFocus> Blurs { get; } = [];

    /// <summary>From 0 to 1: how far the scene is out of focus.</summary>
    internal float Softness
    {
        get
        {
            float softness = 0;
            foreach (OutOfFocus blur in Blurs)
                softness = MathF.Max(softness, blur.Softness);
            return softness;
        }
    }

    internal List<Camera> Cameras { get; } = [];
    internal List<VirtualCamera> VirtualCameras { get; } = [];
    internal CameraBlend Blend { get; }
    internal List<Light> Lights { get; } = [];
    internal List<Ground> Grounds { get; } = [];
    internal List<StarrySky> Skies { get; } = [];
    internal List<Globe> Globes { get; } = [];
    internal List<HomeGround> HomeGrounds { get; } = [];

    internal EffectLights EffectLights { get; } = new();

    /// <summary>Those that are not painted yet.</summary>
    internal List<Sprite> Stains { get; } = [];

    /// <summary>For looks alone. Sparks must not change the course of the game's own numbers: how many fly depends on the frame rate.</summary>
    internal RandomNumbers Random { get; } = new(1);

    /// <summary>On the ground below a place.</summary>
    public void AddStain(Stain stain, Vector3 position, float scale = 1)
    {
        if (Stains.Count == MaxStains)
            return;
        float size = stain.Size.Pick(Random) * scale;
        (float sin, float cos) = MathF.SinCos(Random.Range(0, MathF.Tau));
        Stains.Add(new Sprite
        {
            Center = position,
            Shape = stain.Shapes[Random.Range(0, stain.Shapes.Length)],
            AxisX = new Vector3(cos, 0, sin) * size,
            AxisY = new Vector3(-sin, 0, cos) * size,
            Intensity = 1,
            Bright = stain.Bright.Pack(),
            Dark = stain.Dark.Pack(),
        });
    }

    public void Draw(IDrawList list)
    {
        for (int i = 0; i < _shown.Count; i++)
        {
            try
            {
                _shown[i].Draw(list);
            }
            catch (Exception exception)
            {
                Game.Current.Log.Error(_shown[i].Path, exception);
            }
        }
    }

    internal void Add(Visual visual) => _shown.Add(visual);

    internal void Remove(Visual visual) => _shown.Remove(visual);
}
