using Raylib_cs;

namespace Engine.Render;

/// <summary>Two triangles that cover the whole target.</summary>
internal sealed unsafe class ScreenQuad : IDisposable
{
    private readonly uint _vertexArray = Rlgl.LoadVertexArray();
    private readonly uint _buffer;

    public ScreenQuad()
    {
        Rlgl.EnableVertexArray(_vertexArray);
        float* corners = stackalloc float[] { -1, -1, 1, -1, 1, 1, -1, -1, 1, 1, -1, 1 };
        _buffer = Rlgl.LoadVertexBuffer(corners, 12 * sizeof(float), false);
        Gl.SetAttribute(0, 2, Gl.Float, 2 * sizeof(float), 0);
        Rlgl.DisableVertexArray();
    }

    public void Draw(int times = 1)
    {
        Rlgl.EnableVertexArray(_vertexArray);
        Rlgl.DrawVertexArrayInstanced(0, 6, times);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_vertexArray);
        Rlgl.UnloadVertexBuffer(_buffer);
    }
}
