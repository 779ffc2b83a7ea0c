/// <summary>Component at the root of a building's template.</summary>
public class BuildingView : Component
{
    private const float FadeTime = 0.3f;

    /// <summary>Played when the building has been built.</summary>
    public Particles? buildParticle { get; init; }

    /// <summary>Played when the building has been upgraded.</summary>
    public Particles? levelUpParticle { get; init; }

    /// <summary>Played while the building's slot is selected.</summary>
    public AudioEvent? _selectedSfx { get; init; }

    private Voice? _source;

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

    protected override void OnShown()
    {
        MainMenu.OnCameraZoomed += CameraZoomed;
        UntilHidden(() => MainMenu.OnCameraZoomed -= CameraZoomed);
    }

    /// <param name="state">True for a zoom in, false for a zoom back.</param>
    protected virtual void CameraZoomed(bool state) { }
}
