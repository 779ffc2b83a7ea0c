using Engine.Platform;
using Engine.Render;
using Raylib_cs;

namespace Engine.UI;

/// <summary>Draws the interface with one shader, one texture and one draw call.</summary>
public sealed unsafe class InterfaceScreen
{
    private const int Float = 0x1406, Byte = 0x1401;
    private const int Corners = 6;

    private readonly Shader _shader = Raylib.LoadShaderFromMemory(InterfaceShader.Vertex, InterfaceShader.Fragment);
    private readonly int _viewAt, _atlasAt;
    private readonly Renderer _renderer;
    private readonly Atlas _atlas = new();
    private readonly Painter _painter;
    private uint _array, _buffer;
    private int _capacity;

    internal InterfaceScreen(Renderer renderer)
    {
        _renderer = renderer;
        _viewAt = Raylib.GetShaderLocation(_shader, "view");
        _atlasAt = Raylib.GetShaderLocation(_shader, "atlas");
        _painter = new Painter(_atlas);
        MakeBuffer(1024);
    }

    private int Records => _painter.Records.Length;

    internal void Show(Canvases canvases, GameWindow window)
    {
        Paint(canvases, window);
        _renderer.Resume();             // pictures of models are drawn with the same renderer
        if (Records == 0)
            return;
        Upload();
        Draw(new Vector2(window.Width, window.Height));
    }

    private void Paint(Canvases canvases, GameWindow window)
    {
        canvases.Collect();
        // Repeats if the atlas was emptied meanwhile, because earlier records have lost their pictures.
        for (int tries = 0; tries < 4; tries++)
        {
            int generation = _atlas.Generation;
            _painter.Begin(window.Height);
            canvases.Draw(_painter);
            if (generation == _atlas.Generation)
                return;
            if (tries > 0)
                _atlas.Enlarge();
        }
    }

    private void MakeBuffer(int capacity)
    {
        if (_capacity > 0)
        {
            Rlgl.UnloadVertexArray(_array);
            Rlgl.UnloadVertexBuffer(_buffer);
        }
        _capacity = capacity;
        _array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_array);
        _buffer = Rlgl.LoadVertexBuffer(null, capacity * sizeof(Record), true);
        for (uint i = 0; i < 9; i++)
        {
            bool isColor = i >= 5;
            int offset = isColor ? 80 + (((int)i - 5) * 4) : (int)i * 16;
            Rlgl.SetVertexAttribute(i, 4, isColor ? Byte : Float, isColor, sizeof(Record), offset);
            Rlgl.EnableVertexAttribute(i);
            Rlgl.SetVertexAttributeDivisor(i, 1);           // one record per box, not per corner
        }
        Rlgl.DisableVertexArray();
    }

    private void Upload()
    {
        ReadOnlySpan<Record> records = _painter.Records;
        if (records.Length > _capacity)
            MakeBuffer(records.Length * 2);
        Gl.Renew(_buffer, _capacity * sizeof(Record));
        fixed (Record* first = records)
            Rlgl.UpdateVertexBuffer(_buffer, first, records.Length * sizeof(Record), 0);
    }

    private void Draw(Vector2 view)
    {
        Rlgl.DrawRenderBatchActive();                       // draws what the library has still buffered
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();                      // y points down here, which reverses the winding order
        Rlgl.EnableShader(_shader.Id);
        Rlgl.SetUniform(_viewAt, &view, (int)ShaderUniformDataType.Vec2, 1);
        int slot = 0;
        Rlgl.SetUniform(_atlasAt, &slot, (int)ShaderUniformDataType.Int, 1);
        Rlgl.ActiveTextureSlot(0);
        Rlgl.EnableTexture(_atlas.Texture.Id);
        Rlgl.EnableVertexArray(_array);
        Rlgl.DrawVertexArrayInstanced(0, Corners, Records);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
