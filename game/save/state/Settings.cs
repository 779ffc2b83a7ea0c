/*
 * Declares each setting twice: the constructor adds it with key, debug name and default, and a
 * property gets it by the same key. Key and type must agree in both places. If a property is
 * renamed, only the debug name follows, while the key stays and still matches the saves. The tag
 * set first in the constructor covers the whole node.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>The player's settings on this machine. Not exported with the progress.</summary>
public sealed class Settings : ObservablePropertiesContainer
{
    public Settings(string key, string debugKey) : base(key, debugKey)
    {
        this.WithSkipCloudStorageForAllContainerTag();
        Add("1", nameof(healthBars), true);
        Add("2", nameof(damageDealt), false);
        Add("3", nameof(sfx), true);
        Add("4", nameof(music), true);
        // The f suffix sets the type: with a plain 100 this would be an int property and no longer
        // match Get<float>.
        Add("5", nameof(musicVolume), 100f);
        Add("6", nameof(sfxVolume), 100f);
        Add("7", nameof(chosenMainGunSFX), 4);
        Add("8", nameof(chosenMachineGunSFX), 6);
        Add("9", nameof(chosenMap), 0);
        Add("0", nameof(chosenBullet), 4);
        Add("a", nameof(sortByPower), false);
        Add("b", nameof(godMode), false);
        Add("c", nameof(Gizmos_Explosions), false);
        // A key may have several letters; it only has to differ from the others in this node.
        Add("wrg", nameof(Gizmos_WeaponRange), false);
        Add("cmi", nameof(Gizmos_ConquerMapId), false);
        Add("d", nameof(unlockItems), false);
        Add("e", nameof(manaCosts), true);
        Add("m", nameof(energyCost), true);
        // The type argument is needed: left to inference, the property would hold the bare enum.
        // Tap is converted to the wrapper implicitly and saved as the number 0.
        Add<EquitableEnum<ControlsType>>("f", nameof(controlsType), ControlsType.Tap);
        Add<EquitableEnum<ShadowsType>>("g", nameof(shadows), ShadowsType.Quality);
        Add("h", nameof(RenderScale), 1f);
        Add("k", nameof(RenderResolution), 1f);
    }

    /// <summary>
    /// Saves hold these numbers. Members may be renamed or added, but a changed number gives old
    /// saves another meaning, and for a removed one EquitableEnum throws a FormatException.
    /// </summary>
    public enum ControlsType
    {
        Tap = 0,
        Stick = 1,
    }

    /// <summary>
    /// Saved by number like ControlsType: 1 is read back as Performance, while 2 is not defined and
    /// throws.
    /// </summary>
    public enum ShadowsType
    {
        Quality = 0,
        Performance = 1,
    }

    public IObservableProperty<bool> healthBars => Get<bool>("1");
    public IObservableProperty<bool> damageDealt => Get<bool>("2");
    public IObservableProperty<bool> sfx => Get<bool>("3");
    public IObservableProperty<bool> music => Get<bool>("4");

    /// <summary>Volume of the music, from 0 to 100.</summary>
    public IObservableProperty<float> musicVolume => Get<float>("5");

    /// <summary>
    /// Separate from sfx: switching that flag leaves the volume as it is.
    /// </summary>
    public IObservableProperty<float> sfxVolume => Get<float>("6");
    public IObservableProperty<int> chosenMainGunSFX => Get<int>("7");
    public IObservableProperty<int> chosenMachineGunSFX => Get<int>("8");
    public IObservableProperty<int> chosenMap => Get<int>("9");
    public IObservableProperty<int> chosenBullet => Get<int>("0");
    public IObservableProperty<bool> sortByPower => Get<bool>("a");
    public IObservableProperty<bool> godMode => Get<bool>("b");
    public IObservableProperty<bool> Gizmos_Explosions => Get<bool>("c");
    public IObservableProperty<bool> Gizmos_WeaponRange => Get<bool>("wrg");
    public IObservableProperty<bool> Gizmos_ConquerMapId => Get<bool>("cmi");

    /// <summary>True: all items count as unlocked.</summary>
    public IObservableProperty<bool> unlockItems => Get<bool>("d");

    public IObservableProperty<bool> manaCosts => Get<bool>("e");
    public IObservableProperty<bool> energyCost => Get<bool>("m");
    public IObservableProperty<EquitableEnum<ControlsType>> controlsType => Get<EquitableEnum<ControlsType>>("f");
    public IObservableProperty<EquitableEnum<ShadowsType>> shadows => Get<EquitableEnum<ShadowsType>>("g");
    public IObservableProperty<float> RenderScale => Get<float>("h");
    public IObservableProperty<float> RenderResolution => Get<float>("k");
}
