// Stand-in until the town exists

/// <summary>Sound and picture. Every change acts at once.</summary>
public sealed class SettingsPanel : DuskmereWindowBase
{
    private const float MinScale = 0.5f, ScaleStep = 0.05f;

    public required Stack Sound { get; init; }
    public required Stack Graphics { get; init; }

    public static Template Template => Template.Of("Windows/Window-Settings.prefab", o =>
    {
        Image panel = o.Window("Settings", 1360, 500);
        Stack columns = panel.Row(40).Fill(44, 112, 44, 44);
        o.Add(new SettingsPanel { Sound = columns.Column(6).Sized(grow: 1), Graphics = columns.Column(6).Sized(grow: 1), CloseButton = panel.CloseCross() });
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        SettingsManager settings = SettingsManager.Instance;
        Sound.Caption("Sound");
        Sound.SwitchRow(Icons.Music, "Music", settings.MusicState()).Changed += settings.SetMusicSetting;
        Sound.SliderRow(Icons.Music, "Music volume", settings.GetMusicVolume(), 0, 100, 5).Changed += settings.SetMusicVolume;
        Sound.SwitchRow(Icons.Sound, "Effects", settings.SfxState()).Changed += settings.SetSFXSetting;
        Sound.SliderRow(Icons.Sound, "Effects volume", settings.GetSFXVolume(), 0, 100, 5).Changed += volume =>
        {
            settings.SetSFXVolume(volume);
            AssetManager.Instance.ButtonClickedSFX().Play();        // or nobody would hear what he is choosing
        };

        Graphics.Caption("Graphics");
        Graphics.SwitchRow(Icons.Sun, "Shadows", settings.GetShadowsState()).Changed += settings.SetShadowsSetting;
        Graphics.SliderRow(Icons.Tiles, "Render scale", settings.RenderScale, MinScale, 1, ScaleStep, "0.0#").Changed += scale => settings.RenderScale = scale;
        Graphics.SliderRow(Icons.Screen, "Resolution", settings.RenderResolution, MinScale, 1, ScaleStep, "0.0#").Changed += scale => settings.RenderResolution = scale;
    }
}
