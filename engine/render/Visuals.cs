namespace Engine.Render;

/// <summary>All visible components.</summary>
public sealed class Visuals
{
    private const int MaxStains = 256;

    /// <summary>Objects farther than this from a temporary ground belong to the covered scene.</summary>
    private const float CoveredDistance = 500;

    private readonly List<Visual> _shown = [];

    internal Visuals() => Blend = new CameraBlend(this);

    public PictureSettings Settings { get; } = new();

    // Of several, the one that was shown last is used.
    public Camera? Camera => Cameras is [.., var last] ? last : null;
    public Light? Light => Lights is [.., var last] ? last : null;
    public Ground? Ground => Grounds is [.., var last] ? last : null;
    public StarrySky? Sky => Skies is [.., var last] && !IsSceneCovered ? last : null;
    public HomeGround? HomeGround => HomeGrounds is [.., var last] && !IsSceneCovered ? last : null;

    public float GroundHeight => Ground?.Transform.Position.Y ?? 0;

    internal List<OutOfFocus> Blurs { get; } = [];

    /// <summary>Strength of the scene's blur, from 0 to 1.</summary>
    internal float Softness
    {
        get
        {
            if (IsSceneCovered)
                return 0;
            float softness = 0;
            foreach (OutOfFocus blur in Blurs)
                softness = MathF.Max(softness, blur.Softness);
            return softness;
        }
    }

    /// <summary>True while a temporary ground replaces that of the scene.</summary>
    public bool IsSceneCovered => Ground is { IsTemporary: true };

    internal List<Camera> Cameras { get; } = [];
    internal List<VirtualCamera> VirtualCameras { get; } = [];
    internal CameraBlend Blend { get; }
    internal List<Light> Lights { get; } = [];
    internal List<Ground> Grounds { get; } = [];
    internal List<StarrySky> Skies { get; } = [];
    internal List<Globe> Globes { get; } = [];
    internal List<HomeGround> HomeGrounds { get; } = [];

    internal EffectLights EffectLights { get; } = new();

    /// <summary>Stains that are not painted yet.</summary>
    internal List<Sprite> Stains { get; } = [];

    /// <summary>Random numbers for effects only. They depend on the frame rate, so they must not affect the game's own numbers.</summary>
    internal RandomNumbers Random { get; } = new(1);

    /// <summary>Adds a stain on the ground below a position.</summary>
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
            if (IsCovered(_shown[i]))
                continue;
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

    private bool IsCovered(Visual visual) => IsSceneCovered && Vector3.Distance(visual.Transform.Position, Ground!.Transform.Position) > CoveredDistance;
}
