namespace Engine.Render;

/// <summary>A particle. Values that all particles of a kind share are in the <see cref="Emitter"/>.</summary>
internal struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Size, EndSize, Angle, Spin;
    public float WakeDue;           // fraction of the next particle to emit
    public int Source;
}
