/// <summary>A lasting beam that its owner drags about. It sizzles on everybody whom it crosses, and hurts each five times a second at most.</summary>
public sealed class PiercingDurationbeam : GrowingBeam
{
    private const float Radius = 1;
    private const float Pause = 0.2f;           // between two hits on the same target
    private const float LastGlow = 0.4f;

    private readonly Dictionary<Collider, SceneObject> _hitSpots = [];
    private readonly Stack<SceneObject> _spareSpots = [];
    private readonly Dictionary<IDamageable_Health, double> _nextHits = [];

    /// <summary>Seconds after which it ends by itself, should its owner not end it.</summary>
    public float duration { get; private set; } = 5;

    public void SetStats(float damage, float duration) => (this.damage, this.duration) = (damage, duration);

    /// <summary>Moves it, as long as it is, and strikes.</summary>
    public void UpdatePos(Vector3 start, Vector3 direction)
    {
        Span(start, start + (direction * distance));
        UpdateLaserHits(startPos, endPos);
    }

    /// <summary>All that it would cross between two points, as far as there is room for them.</summary>
    public ReadOnlySpan<CastHit> GetHits(Vector3 from, Vector3 to, Span<CastHit> room) => PhysicsCastUtils.BeamCastAll(from, to, Radius, interactions, room);

    /// <summary>Its owner lets go of it: nothing sizzles any more, and its light dies away.</summary>
    public void Cease()
    {
        StopRoutines();
        RemoveSpotsExcept([]);
        DieAway(Afterglow);
    }

    protected override IEnumerator<Wait> Shine()
    {
        yield return Wait.Seconds(duration);
        DieAway(LastGlow);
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
