using Raylib_cs;

namespace Engine.Render;

/// <summary>All sprites of a frame in one buffer and one draw call. Colours are premultiplied by alpha, so that light and smoke can share it.</summary>
internal sealed unsafe class SpriteBatch : IDisposable
{
    private readonly Sprite[][] _layers = new Sprite[Enum.GetValues<SpriteLayer>().Length][];
    private readonly int[] _counts;
    private readonly uint _vertexArray, _corners, _order, _buffer;
    private readonly int _capacity;

    /// <param name="capacity">Max sprites per layer. More are dropped.</param>
    public SpriteBatch(int capacity)
    {
        _capacity = capacity;
        _counts = new int[_layers.Length];
        for (int i = 0; i < _layers.Length; i++)
            _layers[i] = new Sprite[capacity];

        _vertexArray = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(_vertexArray);
        float* corners = stackalloc float[] { -1, -1, 1, -1, 1, 1, -1, 1 };
        _corners = Rlgl.LoadVertexBuffer(corners, 8 * sizeof(float), false);
        Gl.SetAttribute(0, 2, Gl.Float, 2 * sizeof(float), 0);
        ushort* order = stackalloc ushort[] { 0, 1, 2, 0, 2, 3 };
        _order = Rlgl.LoadVertexBufferElement(order, 6 * sizeof(ushort), false);
        _buffer = Rlgl.LoadVertexBuffer(null, capacity * _layers.Length * sizeof(Sprite), true);
        for (uint i = 0; i < 3; i++)
            Gl.SetAttribute(1 + i, 4, Gl.Float, sizeof(Sprite), (int)i * 16);
        for (uint i = 0; i < 2; i++)
            Gl.SetAttribute(4 + i, 4, Gl.UnsignedByte, sizeof(Sprite), 48 + ((int)i * 4));
        for (uint i = 1; i <= 5; i++)
            Rlgl.SetVertexAttributeDivisor(i, 1);
        Rlgl.DisableVertexArray();
    }

    public int Count { get; private set; }

    public void Clear()
    {
        Array.Clear(_counts);
        Count = 0;
    }

    public void Add(SpriteLayer layer, in Sprite sprite)
    {
        ref int count = ref _counts[(int)layer];
        if (count == _capacity)
            return;
        _layers[(int)layer][count++] = sprite;
        Count++;
    }

    public void Upload()
    {
        if (Count == 0)
            return;
        Gl.Renew(_buffer, _capacity * _layers.Length * sizeof(Sprite));
        int start = 0;
        for (int i = 0; i < _layers.Length; i++)
        {
            fixed (Sprite* first = _layers[i])
            {
                if (_counts[i] > 0)
                    Rlgl.UpdateVertexBuffer(_buffer, first, _counts[i] * sizeof(Sprite), start * sizeof(Sprite));
            }
            start += _counts[i];
        }
    }

    public void Draw()
    {
        if (Count == 0)
            return;
        Rlgl.EnableVertexArray(_vertexArray);
        Rlgl.DrawVertexArrayElementsInstanced(0, 6, null, Count);
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(_vertexArray);
        Rlgl.UnloadVertexBuffer(_corners);
        Rlgl.UnloadVertexBuffer(_order);
        Rlgl.UnloadVertexBuffer(_buffer);
    }
}
