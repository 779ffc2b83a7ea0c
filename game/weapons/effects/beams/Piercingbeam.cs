/// <summary>Hurts everybody whom it crosses while it grows. Then it dies away, or stays and goes on hurting.</summary>
public sealed class Piercingbeam : GrowingBeam
{
    /// <summary>False: it stays until its object is switched off, and can be used again.</summary>
    public bool _autoDesroy { get; init; } = true;

    /// <summary>Half the width of what it hurts.</summary>
    public float beamRadius { get; init; } = 1;

    protected override void OnGrown(Vector3 currentPos, Vector3 prevPos) => DoLaserDamage(currentPos, prevPos);

    protected override IEnumerator<Wait> Shine()
    {
        while (!_autoDesroy)
        {
            DoLaserDamage(startPos, endPos);
            yield return Wait.Seconds(1f / steps);
        }
        DieAway(Afterglow);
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
