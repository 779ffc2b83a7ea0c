using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Raylib_cs;

namespace Engine.Render;

/// <summary>Values for the uniforms of shaders that are perhaps never compiled, because their picture is known from an earlier run.</summary>
internal sealed class UniformValues : IDisposable
{
    private readonly List<(string Name, byte[] Values, int Count, ShaderUniformDataType Type)> _all = [];

    /// <summary>Hash of all names and values.</summary>
    public IncrementalHash Hash { get; } = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public void Set(string name, float value) => Add<float>(name, [value], ShaderUniformDataType.Float);

    public void Set(string name, int value) => Add<int>(name, [value], ShaderUniformDataType.Int);

    public void Set(string name, Vector2 value) => Add<Vector2>(name, [value], ShaderUniformDataType.Vec2);

    public void Set(string name, Vector3 value) => Add<Vector3>(name, [value], ShaderUniformDataType.Vec3);

    public void Set(string name, Color value) => Set(name, new Vector3(value.R, value.G, value.B));

    public void Set(string name, Vector4 value) => Set(name, [value]);

    public void Set(string name, ReadOnlySpan<Vector4> values) => Add(name, values, ShaderUniformDataType.Vec4);

    /// <summary>Sets them all in the shader, which must be in use.</summary>
    public unsafe void Apply(ShaderProgram shader)
    {
        foreach ((string name, byte[] values, int count, ShaderUniformDataType type) in _all)
        {
            fixed (byte* first = values)
                Rlgl.SetUniform(shader.Find(name), first, (int)type, count);
        }
    }

    public void Dispose() => Hash.Dispose();

    private void Add<T>(string name, ReadOnlySpan<T> values, ShaderUniformDataType type) where T : unmanaged
    {
        ReadOnlySpan<byte> bytes = MemoryMarshal.AsBytes(values);
        Hash.AppendData(Encoding.UTF8.GetBytes(name));
        Hash.AppendData(bytes);
        _all.Add((name, bytes.ToArray(), values.Length, type));
    }
}
