/// <summary>A beam that is sent from one point towards another, and finds its victims itself.</summary>
public interface IAimedBeam
{
    /// <summary>To be told first: it may strike at once.</summary>
    void SetStats(float damage);

    void Init(Vector3 start, Vector3 end);
}
