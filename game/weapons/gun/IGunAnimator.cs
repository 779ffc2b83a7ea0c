/// <summary>Animates the model of a gun.</summary>
public interface IGunAnimator
{
    /// <summary>Glow of a charged weapon, from 0 to 1.</summary>
    float Charge { get; set; }

    /// <summary>Brightness of the ring on the base: 0 while the skill cools down, 1 when it is ready.</summary>
    float ReadyLight { get; set; }

    /// <summary>Plays the recoil of a barrel, and shows it empty for <paramref name="reload"/> seconds.</summary>
    void Fire(int muzzle = 0, float reload = 0.5f);

    /// <summary>Shows a barrel as loaded.</summary>
    void Load(int muzzle);

    /// <summary>Pulls the barrels back and shakes the model before a strong shot.</summary>
    void WindUp(float seconds);
}
