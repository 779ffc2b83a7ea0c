/// <summary>What a gun shows of what it does.</summary>
public interface IGunBody
{
    /// <summary>From 0 to 1: how brightly a charged weapon glows.</summary>
    float Charge { get; set; }

    /// <summary>The ring of light on the base: 0 = dark, the skill cools down; 1 = it is ready.</summary>
    float Ready { get; set; }

    /// <summary>Throws a barrel back and leaves its tube empty for some seconds.</summary>
    void Fire(int muzzle = 0, float reload = 0.5f);

    /// <summary>Fills an empty tube now.</summary>
    void Load(int muzzle);

    /// <summary>Draws its barrels back and shudders under the strain, for some seconds.</summary>
    void WindUp(float seconds);
}
