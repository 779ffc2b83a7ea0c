public interface IHealable
{
    event Action<HealedEventArgs>? Healed;

    void Heal(float healthAmount, object? healer);
}
