/// <content>What weapons do to it beside hitting: it burns, is poisoned, shocked or frozen.</content>
public abstract partial class Enemy
{
    public bool IsBurning() => false;

    /// <summary>Takes the place of what burns already.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="dps">Damage in each of them.</param>
    public void Burn(float duration, float dps) { }

    /// <summary>It also makes every other hit count twice, and its own half.</summary>
    /// <param name="duration">In seconds.</param>
    /// <param name="dps">Damage in each of them.</param>
    public void Poison(float duration, float dps) { }

    /// <summary>It stands still and flickers for so many seconds.</summary>
    public void Shock(float duration) { }
}
