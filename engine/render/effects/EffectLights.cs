namespace Engine.Render;

/// <summary>The short lights of explosions and shots.</summary>
internal sealed class EffectLights
{
    /// <summary>Max light. Light is packed as its square root.</summary>
    private const float Brightest = 4;

    private readonly Lamp[] _lamps = new Lamp[48];
    private int _count;

    private struct Lamp
    {
        public Flash Flash;
        public Vector3 Position, Color;
        public float Radius, Share;
        public double Begin;
    }

    public void Add(Flash flash, Vector3 position, float scale, double now)
    {
        Dim(now);
        if (_count == _lamps.Length)
            return;
        var color = new Vector3(flash.Color.R, flash.Color.G, flash.Color.B);
        _lamps[_count++] = new Lamp { Flash = flash, Position = position, Color = color * color * flash.Strength, Radius = flash.Radius * scale, Share = 1, Begin = now };
    }

    public void Clear()
    {
        Array.Clear(_lamps);
        _count = 0;
    }

    /// <summary>Dims the lights, and removes those that have ended.</summary>
    public void Dim(double now)
    {
        int kept = 0;
        for (int i = 0; i < _count; i++)
        {
            _lamps[i].Share = 1 - ((float)(now - _lamps[i].Begin) / _lamps[i].Flash.Life);
            if (_lamps[i].Share > 0)
                _lamps[kept++] = _lamps[i];
        }
        _count = kept;
    }

    /// <summary>Returns the light of all effects at a position, packed for the GPU.</summary>
    public uint LightAt(Vector3 position)
    {
        Vector3 sum = default;
        for (int i = 0; i < _count; i++)
        {
            ref readonly Lamp lamp = ref _lamps[i];
            float distance = Vector3.DistanceSquared(lamp.Position, position);
            if (distance >= lamp.Radius * lamp.Radius)
                continue;
            float near = 1 - (MathF.Sqrt(distance) / lamp.Radius);
            sum += lamp.Color * (near * near * lamp.Share);
        }
        if (sum == default)
            return 0;
        sum = Vector3.SquareRoot(sum / Brightest);
        return new Color(sum.X, sum.Y, sum.Z, 0).Pack();
    }

    /// <summary>Draws the lights on the ground.</summary>
    public void Draw(IDrawList list, float groundHeight)
    {
        for (int i = 0; i < _count; i++)
        {
            ref readonly Lamp lamp = ref _lamps[i];
            uint color = lamp.Flash.Color.Fade(0.5f + (0.3f * lamp.Share)).Pack();
            list.Add(SpriteLayer.Ground, new Sprite
            {
                Center = lamp.Position with { Y = groundHeight + 0.05f },
                Shape = SpriteShape.Glow,
                AxisX = Vector3.UnitX * lamp.Radius,
                AxisY = Vector3.UnitZ * lamp.Radius,
                Additive = 1,
                Intensity = lamp.Flash.Strength * 0.55f * lamp.Share,
                Bright = color,
                Dark = color,
            });
        }
    }
}
