using Raylib_cs;

namespace Engine.Render;

/// <summary>A shader that knows the places of its inputs.</summary>
internal sealed unsafe class ShaderProgram : IDisposable
{
    private readonly Shader _shader;
    private readonly Dictionary<string, int> _places = [];

    /// <param name="vertex">Where the corners come to lie.</param>
    /// <param name="fragment">How the points between them look.</param>
    /// <param name="switches">Names that both ask for with #ifdef. What the quality decides is switched this way: drawing without a card runs both sides of an "if".</param>
    public ShaderProgram(string vertex, string fragment, params ReadOnlySpan<string> switches)
    {
        string head = "#version 330 core\n";
        foreach (string name in switches)
            head += $"#define {name}\n";
        _shader = Raylib.LoadShaderFromMemory(head + vertex, head + fragment);
        // One that does not compile silently becomes the library's own.
        if (_shader.Id == Rlgl.GetShaderIdDefault())
            throw new InvalidOperationException("A shader did not compile; the driver's output says why.");
    }

    public void Dispose() => Raylib.UnloadShader(_shader);

    public void Use() => Rlgl.EnableShader(_shader.Id);

    public void Set(string name, float value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Float, 1);

    public void Set(string name, int value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Int, 1);

    public void Set(string name, Vector2 value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Vec2, 1);

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Color value) => Set(name, new Vector3(value.R, value.G, value.B));

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values)
            Rlgl.SetUniform(Find(name), first, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    /// <param name="name">As in the shader.</param>
    /// <param name="value">For column vectors: one that a <c>Create</c> method made has to be transposed.</param>
    public void Set(string name, in Matrix4x4 value) => Rlgl.SetUniformMatrix(Find(name), value);

    /// <summary>Slot 0 belongs to the library's own drawing.</summary>
    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Set(name, slot);
    }

    private int Find(string name)
    {
        if (!_places.TryGetValue(name, out int place))
            _places[name] = place = Raylib.GetShaderLocation(_shader, name);
        return place;
    }
}
