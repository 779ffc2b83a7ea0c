/// <summary>Draws cheap soft shadows. Enabled only while real shadows are off, and kept until the program ends.</summary>
public sealed class FakeShadowDrawer : Visual
{
    public const float FloorLevel = GroundPlane.Height;

    private const float Lift = 0.1f, MinWidth = 2.857143f, RayStart = 10;

    /// <summary>Brush for the shadows of moving objects.</summary>
    public required Brush Blob { get; init; }

    public required Template GunSlotShadowPrefab { get; init; }

    /// <summary>Scale of a shadow, by the distance between the object and its shadow.</summary>
    public required Func<float, float> SizeByHeight { get; init; }

    public required Func<float, float> AlphaByHeight { get; init; }

    private readonly List<ShadowSetting> _shadowCasters = [];
    private readonly List<SceneObject> _staticShadows = [];

    static FakeShadowDrawer() => Statics.ResetWith(() => Instance = null);

    public static FakeShadowDrawer? Instance { get; private set; }

    /// <summary>Number of shadows of both kinds, invisible ones included.</summary>
    public int Count => _shadowCasters.Count + _staticShadows.Count;

    /// <summary>Adds a shadow that follows an object. Its size is measured now, with the current direction of the light.</summary>
    public void RegisterShadowCaster(SceneObject shadowCaster)
    {
        UnregisterShadowCaster(shadowCaster);
        Transform pelvis = FindTracked(shadowCaster, "Pelvis");
        Bounds bounds = shadowCaster.Get<BoxCollider>() is { } box ? new Bounds(box.Center, box.Size / 2).Placed(box.Transform) : shadowCaster.GetLossyBounds();
        Vector3 light = MainLight.Instance?.Transform.Forward ?? -Vector3.UnitY;
        float slant = light.Y < 0 ? light.WithY(0).Length() / -light.Y : 0;
        var size = new Vector2(MathF.Max(bounds.Size.X, MinWidth), bounds.Size.Z + (bounds.Size.Y * slant));
        _shadowCasters.Add(new ShadowSetting(shadowCaster, pelvis, FindTracked(shadowCaster, "Head"), size, bounds.Center - pelvis.Position));
    }

    /// <summary>Adds a shadow below a gun, which does not move.</summary>
    public void RegisterShadowCaster(Gun shadowCaster) => RegisterStaticShadow(GunSlotShadowPrefab.Instantiate(shadowCaster.Object));

    public void UnregisterShadowCaster(SceneObject shadowCaster)
    {
        for (int i = _shadowCasters.Count - 1; i >= 0; i--)
        {
            if (_shadowCasters[i].Caster == shadowCaster)
                _shadowCasters.RemoveAt(i);
        }
    }

    /// <summary>Adds an object that is itself a shadow. It is only shown and hidden.</summary>
    public void RegisterStaticShadow(SceneObject shadow)
    {
        _staticShadows.Add(shadow);
        shadow.SetActive(IsEnabled);
    }

    public void UnregisterStaticShadow(SceneObject shadow) => _staticShadows.Remove(shadow);

    public void RegisterShadow(StaticFakeShadow staticShadow) => RegisterStaticShadow(staticShadow.Object);

    public void UnregisterShadow(StaticFakeShadow staticShadow) => UnregisterStaticShadow(staticShadow.Object);

    public override void Draw(IDrawList list)
    {
        Vector3 light = MainLight.Instance?.Transform.Forward ?? Vector3.Zero;
        Vector3 along = light.WithY(0).Length() > 1e-3f ? light.WithY(0).Normalized() : Vector3.UnitZ, across = new(along.Z, 0, -along.X);
        foreach (ShadowSetting shadow in _shadowCasters)
        {
            Vector3 caster = shadow.Pelvis.RenderPosition, position = (caster + shadow.Head.RenderPosition) / 2, start = caster + shadow.BoundsToPosition - (light * RayStart);
            (Vector2 half, float alpha) = (shadow.MinSize / 2, 1);
            if (light.Y < 0 && start.Y > FloorLevel)
            {
                position = start + (light * ((FloorLevel - start.Y) / light.Y));
                float height = Vector3.Distance(caster, position);
                (half, alpha) = (half * SizeByHeight(height), AlphaByHeight(height));
            }
            Blob.Paint(list, position.WithY(FloorLevel + Lift), across * half.X, along * half.Y, alpha);
        }
    }

    protected override void OnCreated()
    {
        Instance = this;
        Game.Current.Scenes.ActiveChanged += _ => RemoveDestroyed();
    }

    protected override void OnShown()
    {
        base.OnShown();
        UpdateShadowsVisibility();
    }

    protected override void OnLateUpdate() => RemoveDestroyed();

    protected override void OnHidden()
    {
        base.OnHidden();
        UpdateShadowsVisibility();
    }

    private static Transform FindTracked(SceneObject caster, string part) =>
        (caster.FindDepthFirst(part) ?? caster.GetInChildren<Body>(withInactive: true)?.Object ?? caster).Transform;

    private void UpdateShadowsVisibility()
    {
        RemoveDestroyed();
        foreach (SceneObject shadow in _staticShadows)
            shadow.SetActive(IsEnabled);
    }

    private void RemoveDestroyed()
    {
        _shadowCasters.RemoveAll(static shadow => !shadow.Caster.Exists());
        _staticShadows.RemoveAll(static shadow => !shadow.Exists());
    }

    /// <param name="Caster">Object that casts the shadow.</param>
    /// <param name="Pelvis">Part of the object that the shadow follows, also when the object falls.</param>
    /// <param name="Head">If the light does not reach the floor, the shadow is in the middle between both parts.</param>
    /// <param name="MinSize">Size across and along the light's direction.</param>
    /// <param name="BoundsToPosition">Offset from the tracked part to the centre of the object.</param>
    private readonly record struct ShadowSetting(SceneObject Caster, Transform Pelvis, Transform Head, Vector2 MinSize, Vector3 BoundsToPosition);
}
