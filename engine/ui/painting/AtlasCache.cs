namespace Engine.UI;

/// <summary>What has its place in the atlas. It is forgotten when the atlas is emptied.</summary>
internal sealed class AtlasCache<TKey, TPlace>(Atlas atlas, Func<TKey, TPlace> make) where TKey : notnull
{
    private readonly Dictionary<TKey, TPlace> _known = [];
    private int _generation;

    public TPlace Get(TKey key)
    {
        ForgetOld();
        if (_known.TryGetValue(key, out TPlace? place))
            return place;
        place = make(key);
        ForgetOld();                    // there was no more room for it: the atlas has been begun anew
        return _known[key] = place;
    }

    private void ForgetOld()
    {
        if (_generation == atlas.Generation)
            return;
        _generation = atlas.Generation;
        _known.Clear();
    }
}
