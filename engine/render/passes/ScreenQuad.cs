using Raylib_cs;

namespace Engine.Render;

/// <summary>Two triangles that cover the whole target.</summary>
internal sealed unsafe class ScreenQuad : IDisposable
{
    /// <summary>Width of a tile in pixels.</summary>
    private const int Tile = 512;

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

    /// <summary>
    /// Fills a target piece by piece, for shaders that take long. Windows resets a graphics card that is busy for two seconds, so
    /// this waits for each piece. Drawing without a graphics card would otherwise keep memory for every piece that has not been drawn yet.
    /// </summary>
    public void DrawInTiles(RenderTarget target)
    {
        target.Use();
        Rlgl.EnableScissorTest();
        for (int y = 0; y < target.Height; y += Tile)
        {
            for (int x = 0; x < target.Width; x += Tile)
            {
                Rlgl.Scissor(x, y, Tile, Tile);
                Draw();
                Gl.Finish();
            }
        }
        Rlgl.DisableScissorTest();
    }

    /// <summary>Draws a picture into another target with a filter.</summary>
    /// <param name="filter">Shader that reads the picture.</param>
    /// <param name="from">The picture.</param>
    /// <param name="to">The target.</param>
    /// <param name="step">Direction of the filter, in pixels of the picture.</param>
    /// <param name="threshold">Brightness above which colours are kept, for filters that need it.</param>
    public void Filter(ShaderProgram filter, RenderTarget from, RenderTarget to, Vector2 step, float threshold = 0)
    {
        to.Use();
        filter.Use();
        filter.SetTexture("source", 1, from.Texture);
        filter.Set("texel", step / new Vector2(from.Width, from.Height));
        filter.Set("threshold", threshold);
        Draw();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_vertexArray);
        Rlgl.UnloadVertexBuffer(_buffer);
    }
}
