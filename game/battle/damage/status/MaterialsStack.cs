/// <summary>Appearance of a unit under status effects such as poison, frost or shock. Restores the default when they end.</summary>
public sealed class MaterialsStack
{
    private readonly ValuesActivationStack<Appearance>[] _materials;

    /// <param name="renderers">All visuals of the unit, without duplicates.</param>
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

    /// <summary>Priority of the appearances. Later values cover earlier ones.</summary>
    public enum MaterialsStackKey { Hit, Poison, Freeze, Shock, Dead }

    /// <summary>Sets the appearance without status effects.</summary>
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
