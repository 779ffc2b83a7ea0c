/// <summary>How a unit looks while something has a hold on it: poisoned, frozen, shocked. When that ends, it looks as before.</summary>
public sealed class MaterialsStack
{
    private readonly ValuesActivationStack<Appearance>[] _materials;

    /// <param name="renderers">All that is seen of the unit, each once.</param>
    public MaterialsStack(params ReadOnlySpan<Visual> renderers)
    {
        _materials = new ValuesActivationStack<Appearance>[renderers.Length];
        for (int i = 0; i < renderers.Length; i++)
        {
            Visual renderer = renderers[i];
            if (renderers[..i].Contains(renderer))
                throw new ArgumentException($"{renderer} is listed twice.", nameof(renderers));
            _materials[i] = new ValuesActivationStack<Appearance>(renderer.Appearance);
            _materials[i].Changed += stack => renderer.Appearance = stack.ActiveValue;
        }
    }

    /// <summary>A higher one covers a lower one.</summary>
    public enum MaterialsStackKey { Hit, Poison, Freeze, Shock, Dead }

    /// <summary>How it looks by itself.</summary>
    public void SetDefault(Appearance material)
    {
        foreach (ValuesActivationStack<Appearance> stack in _materials)
            stack.DefaultValue = material;
    }

    public void SetMaterial(MaterialsStackKey key, Appearance material)
    {
        foreach (ValuesActivationStack<Appearance> stack in _materials)
            stack[(int)key] = material;
    }

    public void RemoveMaterial(MaterialsStackKey key)
    {
        foreach (ValuesActivationStack<Appearance> stack in _materials)
            stack.Remove((int)key);
    }
}
