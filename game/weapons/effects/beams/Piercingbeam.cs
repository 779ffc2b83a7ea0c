/// <summary>Damages every target on its line while it grows. Then it fades out, or continues to deal damage.</summary>
public sealed class Piercingbeam : GrowingBeam
{
    /// <summary>False: the beam stays until its object is disabled, and can be used again.</summary>
    public bool _autoDesroy { get; init; } = true;

    /// <summary>Radius of the damage around the line.</summary>
    public float beamRadius { get; init; } = 1;

    /// <summary>Distance behind the start in which targets are hit too. A long barrel ends beyond enemies that attack its turret.</summary>
    public float ReachBehindStart { get; init; }

    protected override void OnGrown(Vector3 currentPos, Vector3 prevPos) => DoLaserDamage(currentPos, prevPos == startPos ? prevPos - (dir * ReachBehindStart) : prevPos);

    protected override IEnumerator<Wait> Shine()
    {
        while (!_autoDesroy)
        {
            DoLaserDamage(startPos, endPos);
            yield return Wait.Seconds(1f / steps);
        }
        FadeAndDestroy(Afterglow);
    }

    private void DoLaserDamage(Vector3 from, Vector3 to)
    {
        PhysicsCastUtils.Hits room = default;
        foreach (CastHit hit in PhysicsCastUtils.BeamCastAll(from, to, beamRadius, interactions, room))
        {
            if (TargetOf(hit) is not { } target)
                continue;
            target.TakeDamage(new DamageArgs(damage, hit.Point));
            SpawnImpact(hit.Point);
        }
    }
}
