/// <summary>Explosions on a dying boss, while the music is silent. The last one is the largest, and hides that the body disappears.</summary>
public sealed class BossDeath : Component
{
    private const float Interval = 0.11f, BodySeconds = 0.6f, ShakeSeconds = 1.5f, ShakeStrength = 0.7f, MusicPause = 2.5f, SlowMotion = 0.35f;

    /// <summary>Number of explosions before the last one.</summary>
    public required int Blasts { get; init; }

    public required Template Blast { get; init; }
    public required Template LastBlast { get; init; }
    public required AudioEvent LastSound { get; init; }

    /// <summary>True: all other enemies die too, and the boss dies in slow motion, because the end panel soon covers the field.</summary>
    public bool EndsBattle { get; init; }

    protected override void OnCreated()
    {
        Enemy enemy = Object.Get<Enemy>()!;
        enemy.destroyTime = (Blasts * Interval) + BodySeconds;
        enemy.Killed += _ =>
        {
            if (EndsBattle)
                EndBattle();
            StartRoutine(Explode(enemy.Radius, enemy.thisCol.Height * Transform.Scale.Y / 2));
        };
    }

    private void EndBattle()
    {
        EnemyManager.Instance!.KillAllEnemies();
        PauseStack.Scaler[Object.InstanceId] = SlowMotion;
        UntilRemoved(() => PauseStack.Scaler.Remove(Object.InstanceId));
    }

    private IEnumerator<Wait> Explode(float radius, float halfHeight)
    {
        AudioManager.Instance?.LowerMusic(0, (Blasts * Interval / (EndsBattle ? SlowMotion : 1)) + MusicPause);
        for (int i = 0; i < Blasts; i++)
        {
            Vector3 offset = new Vector3(radius, halfHeight, radius) * Game.Current.Random.InsideUnitSphere();
            Blast.ShowAt(Transform.Position + new Vector3(0, halfHeight, 0) + offset);
            yield return Wait.Seconds(Interval);
        }
        LastBlast.ShowAt(Transform.Position);
        LastSound.PlayAt(Transform.Position);
        Camera.Main?.Object.Get<CameraShake>()?.Shake(ShakeSeconds, ShakeStrength);
    }
}
