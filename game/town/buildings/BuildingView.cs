/// <summary>Component at the root of a building's template.</summary>
public class BuildingView : Component
{
    private const float FadeTime = 0.3f;

    private static readonly Dictionary<Type, BuildingView> s_instances = [];

    /// <summary>Plays when the building has been built.</summary>
    public Particles? buildParticle { get; set; }

    /// <summary>Plays when the building has been upgraded.</summary>
    public Particles? levelUpParticle { get; set; }

    /// <summary>Plays once when the building's slot is selected, and when the building has landed.</summary>
    public AudioEvent? _selectedSfx { get; set; }

    private Voice? _source;

    static BuildingView() => Statics.ResetWith(s_instances.Clear);

    /// <summary>True while the town's camera is close to a building or the base. Labels are hidden then.</summary>
    protected static bool IsCameraZoomed => MainMenu.Instance is { TownCamera.zoomed: true };

    public virtual void BuildingBuilt() => buildParticle?.Play();

    public virtual void BuildingLeveled() => levelUpParticle?.Play();

    public void PlaySelectedSfx()
    {
        _source?.Stop();
        _source = _selectedSfx?.Play();
    }

    public void StopSelectedSfx()
    {
        _source?.TweenVolume(this, 0, FadeTime);
        _source = null;
    }

    /// <summary>Returns the latest view of a kind of building, or null.</summary>
    protected static T? Find<T>() where T : BuildingView => s_instances.GetValueOrDefault(typeof(T)) as T;

    protected override void OnCreated()
    {
        s_instances[GetType()] = this;
        UntilRemoved(() =>
        {
            if (s_instances.GetValueOrDefault(GetType()) == this)
                s_instances.Remove(GetType());
        });
    }

    protected override void OnShown()
    {
        MainMenu.OnCameraZoomed += CameraZoomed;
        UntilHidden(() => MainMenu.OnCameraZoomed -= CameraZoomed);
    }

    /// <param name="state">True for a zoom in, false for a zoom back.</param>
    protected virtual void CameraZoomed(bool state) { }
}
