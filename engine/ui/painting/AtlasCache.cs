namespace Engine.UI;

/// <summary>Regions in the atlas by key. They are discarded when the atlas is emptied.</summary>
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
        ForgetOld();                    // the atlas was full and has been emptied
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
