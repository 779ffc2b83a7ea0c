/*
 * Extends BaseItem by two values, a flag for the free reset and the evolution, whose keys must
 * differ from those that BaseItem uses.
 */
namespace Orvane.Duskmere.Storages;

/// <summary>Turret of the player.</summary>
public sealed class Weapon : BaseItem
{
    public Weapon(string key) : base(key, key)
    {
        Add<bool>("F", "FreeResetUsed");
        Add<EquitableEnum<Evolutions>>("E", "Evolution");
    }

    /// <summary>
    /// Saved by number, so the values must stay. Base is 0 and thus what a default
    /// EquitableEnum&lt;Evolutions&gt; holds.
    /// </summary>
    public enum Evolutions
    {
        Base = 0,
        Left = 1,
        Right = 2,
    }

    public IObservableProperty<bool> FreeResetUsed => Get<bool>("F");
    public IObservableProperty<EquitableEnum<Evolutions>> Evolution => Get<EquitableEnum<Evolutions>>("E");
}
