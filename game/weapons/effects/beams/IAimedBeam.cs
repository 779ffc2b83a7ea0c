/// <summary>Beam that is fired from one point towards another and finds its targets itself.</summary>
public interface IAimedBeam
{
    /// <summary>Sets the damage. Call it before <see cref="Init"/>, which may already hit a target.</summary>
    void SetStats(float damage);

    void Init(Vector3 start, Vector3 end);
}
