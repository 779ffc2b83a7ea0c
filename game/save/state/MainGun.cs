/*
 * An item whose default level is 1, in place of the one from BaseItem.
 */
namespace Orvane.Duskmere.Storages;

public sealed class MainGun(string key) : BaseItem(key, key)
{
    protected override int DefaultLevel => 1;
}
