public interface IKillable
{
    event Action<DamageableKilledEventArgs>? Killed;

    bool IsAlive { get; }

    void Kill();
}
