/// <summary>Continuous beam that its owner moves. Damages every target on its line, each at most five times per second.</summary>
public sealed class PiercingDurationbeam : GrowingBeam
{
    private const float Radius = 1;
    private const float Pause = 0.2f;           // seconds between two hits on the same target
    private const float EndFadeTime = 0.4f;

    private readonly Dictionary<Collider, SceneObject> _hitSpots = [];
    private readonly Stack<SceneObject> _spareSpots = [];
    private readonly Dictionary<IDamageable_Health, double> _nextHits = [];

    /// <summary>Seconds after which the beam ends if its owner does not end it earlier.</summary>
    public float duration { get; private set; } = 5;

    public void SetStats(float damage, float duration) => (this.damage, this.duration) = (damage, duration);

    /// <summary>Moves the beam without changing its length, and damages targets on it.</summary>
    public void UpdatePos(Vector3 start, Vector3 direction)
    {
        Span(start, start + (direction * distance));
        UpdateLaserHits(startPos, endPos);
    }

    /// <summary>Returns the targets between two points, up to the size of the buffer.</summary>
    public ReadOnlySpan<CastHit> GetHits(Vector3 from, Vector3 to, Span<CastHit> room) => PhysicsCastUtils.BeamCastAll(from, to, Radius, interactions, room);

    /// <summary>Ends the beam: removes the hit effects and fades it out.</summary>
    public void FadeOut()
    {
        StopRoutines();
        RemoveSpotsExcept([]);
        FadeAndDestroy(Afterglow);
    }

    protected override IEnumerator<Wait> Shine()
    {
        yield return Wait.Seconds(duration);
        FadeAndDestroy(EndFadeTime);
    }

    private void UpdateLaserHits(Vector3 from, Vector3 to)
    {
        PhysicsCastUtils.Hits room = default;
        ReadOnlySpan<CastHit> hits = GetHits(from, to, room);
        RemoveSpotsExcept(hits);
        foreach (CastHit hit in hits)
        {
            ShowSpot(hit);
            if (TargetOf(hit) is not { } target || !Clock.HasReached(_nextHits.GetValueOrDefault(target)))
                continue;
            _nextHits[target] = Clock.Now + Pause;
            target.TakeDamage(new DamageArgs(damage, hit.Point));
        }
    }

    private void ShowSpot(in CastHit hit)
    {
        if (!_hitSpots.TryGetValue(hit.Collider!, out SceneObject? spot))
            _hitSpots[hit.Collider!] = spot = _spareSpots.Count > 0 ? _spareSpots.Pop() : hitVFX.Instantiate(Object);
        spot.Transform.Position = hit.Point.WithY(startPos.Y);
        spot.SetActive(true);
    }

    private void RemoveSpotsExcept(ReadOnlySpan<CastHit> hits)
    {
        foreach ((Collider collider, SceneObject spot) in _hitSpots)
        {
            if (IsAmong(collider, hits))
                continue;
            spot.SetActive(false);
            _spareSpots.Push(spot);
            _hitSpots.Remove(collider);
        }
    }

    private static bool IsAmong(Collider collider, ReadOnlySpan<CastHit> hits)
    {
        foreach (CastHit hit in hits)
        {
            if (hit.Collider == collider)
                return true;
        }
        return false;
    }
}
