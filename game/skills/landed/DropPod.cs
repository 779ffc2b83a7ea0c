/// <summary>Opens its doors, releases a troop through each, and fades out.</summary>
public sealed class DropPod : Component
{
    private const float MoveSpeed = 5, DestroyDelay = 0.1f;

    /// <summary>Troop for each door.</summary>
    public required Template TroopTemplate { get; init; }

    /// <summary>Doors. Their forward direction is outwards.</summary>
    public required IReadOnlyList<SceneObject> Doors { get; init; }

    /// <summary>Destination of each door's troop.</summary>
    public required IReadOnlyList<SceneObject> TroopsMovePoints { get; init; }

    /// <summary>Start position of each door's troop.</summary>
    public required IReadOnlyList<SceneObject> TroopsSpawnPoints { get; init; }

    /// <summary>Range in seconds for the random durations and delays of the opening.</summary>
    public RangedFloat OpenDoorDuration { get; init; } = (0.2f, 1);

    public Ease OpenDoorEase { get; init; } = Ease.OutBounce;

    /// <summary>Visuals that fade at the end.</summary>
    public required IReadOnlyList<Visual> DropPodRenderers { get; init; }

    private Sequence? _animator;

    public void Open(float troopsHealth, float troopsAttackRadius, float shotDamage)
    {
        _animator?.Kill();
        _animator = Game.Current.Tweens.StartSequence(this);
        for (int i = 0; i < Doors.Count; i++)
        {
            int door = i;
            float delay = OpenDoorDuration.Random * 0.5f;
            Vector3 right = Doors[i].Transform.Right;
            Quaternion open = Rotations.LookRotation(-Vector3.UnitY, Vector3.Cross(-Vector3.UnitY, right));
            _animator.Insert(delay, Doors[i].TweenRotation(open, OpenDoorDuration.Random).Eased(OpenDoorEase));
            _animator.Insert(delay + (OpenDoorDuration.MinValue * 0.5f),
                () => SpawnTroop(TroopsMovePoints[door].Transform.Position, TroopsSpawnPoints[door].Transform.Position, troopsHealth, troopsAttackRadius, shotDamage));
        }
        float fade = OpenDoorDuration.Random;
        _animator.Wait(OpenDoorDuration.Random).Append(Game.Current.Tweens.Start(this, fade, Fade, from: 1, to: 0).Eased(Ease.Linear));
        _animator.Then(() =>
        {
            Object.SetActive(false);
            Object.Destroy(DestroyDelay);
        });
    }

    public void SpawnTroop(Vector3 moveTo, Vector3 spawnPoint, float troopsHealth, float troopsAttackRadius, float shotDamage)
    {
        Ally troop = TroopTemplate.Instantiate(spawnPoint, Quaternion.Identity).Get<Ally>()!;
        troop.TargetPosition = moveTo;
        troop.Health.SetRawMaxHealth(troopsHealth);
        troop.Health.Restore();
        troop.MoveSpeed = MoveSpeed;
        troop.Damage = shotDamage;
        troop.AttackRange = 0;
        troop.StartRoutine(FightOutside(troop, moveTo, troopsAttackRadius));
    }

    /// <summary>Makes a troop walk out first. With enemies in range, it would otherwise stay and fight inside the pod.</summary>
    private static IEnumerator<Wait> FightOutside(Ally troop, Vector3 place, float range)
    {
        while (!troop.DestinationReached(place))
            yield return Wait.NextFrame;
        troop.AttackRange = range;
    }

    private void Fade(float opacity)
    {
        foreach (Visual renderer in DropPodRenderers)
            renderer.Appearance = renderer.Appearance with { Opacity = opacity };
    }
}
