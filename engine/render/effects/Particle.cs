namespace Engine.Render;

/// <summary>One puff, spark or drop. What it has in common with the others stands in its <see cref="Emitter"/>.</summary>
internal struct Particle
{
    public Vector3 Position, Velocity;
    public float Age, Life, Size, EndSize, Angle, Spin;
    public float WakeDue;           // how much of the next one that it leaves behind has come together
    public int Source;
}
