using Raylib_cs;

namespace Engine.Render;

/// <summary>A compiled shader with its uniform locations. It stays on the GPU until <see cref="UnloadAll"/>.</summary>
internal sealed unsafe class ShaderProgram
{
    /// <summary>Linked programs by their text. Linking takes long, and a new window size needs the same shaders again.</summary>
    private static readonly Dictionary<string, (Shader Shader, Dictionary<string, int> Places)> s_linked = [];

    private readonly Shader _shader;
    private readonly Dictionary<string, int> _places = [];

    /// <param name="vertex">Vertex shader.</param>
    /// <param name="fragment">Fragment shader.</param>
    /// <param name="switches">Names for #ifdef in both shaders. Quality options are compiled in, because software drawing executes both branches of an "if".</param>
    public ShaderProgram(string vertex, string fragment, params ReadOnlySpan<string> switches)
    {
        string head = "#version 330 core\n";
        foreach (string name in switches)
            head += $"#define {name}\n";
        string text = head + vertex + fragment;
        if (s_linked.TryGetValue(text, out (Shader Shader, Dictionary<string, int> Places) known))
        {
            (_shader, _places) = known;
            return;
        }
        _shader = Raylib.LoadShaderFromMemory(head + vertex, head + fragment);
        // The library silently replaces a shader that does not compile by its default.
        if (_shader.Id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException("A shader did not compile; the driver's output says why.");
        s_linked.Add(text, (_shader, _places));
    }

    /// <summary>Unloads all programs. Call it before the window closes.</summary>
    public static void UnloadAll()
    {
        foreach ((Shader shader, _) in s_linked.Values)
            Raylib.UnloadShader(shader);
        s_linked.Clear();
    }

    public void Use() => Rlgl.EnableShader(_shader.Id);

    public void Set(string name, float value) => Set(name, [value], ShaderUniformDataType.Float);

    public void Set(string name, int value) => Set(name, [value], ShaderUniformDataType.Int);

    public void Set(string name, Vector2 value) => Set(name, [value], ShaderUniformDataType.Vec2);

    public void Set(string name, Vector3 value) => Set(name, [value], ShaderUniformDataType.Vec3);

    public void Set(string name, Color value) => Set(name, new Vector3(value.R, value.G, value.B));

    public void Set(string name, Vector4 value) => Set(name, [value], ShaderUniformDataType.Vec4);

    public void Set(string name, ReadOnlySpan<Vector4> values) => Set(name, values, ShaderUniformDataType.Vec4);

    /// <param name="name">Name of the uniform.</param>
    /// <param name="value">A matrix for column vectors. One from a <c>Create</c> method has to be transposed.</param>
    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(Find(name), value);

    /// <summary>Binds a texture. Slot 0 is used by the library's own drawing.</summary>
    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Set(name, slot);
    }

    private void Set<T>(string name, ReadOnlySpan<T> values, ShaderUniformDataType type) where T : unmanaged
    {
        fixed (T* first = values)
            Rlgl.SetUniform(Find(name), first, (int)type, values.Length);
    }

    /// <summary>Returns the location of a uniform. -1: the shader does not use it.</summary>
    public int Find(string name)
    {
        if (!_places.TryGetValue(name, out int place))
            _places[name] = place = Raylib.GetShaderLocation(_shader, name);
        return place;
    }
}
