/// <summary>What a <see cref="SceneObject"/> counts as when something shoots, steps or looks at it.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int Ground = 8;
    public const int Enemy = 9;
    public const int Ally = 10;
    public const int Shield = 11;

    /// <summary>The main building.</summary>
    public const int CommandCenter = 12;

    public const int PlayerBarricades = 13;

    /// <summary>Corpses and broken pieces. Nothing shoots at them.</summary>
    public const int Wrecked = 18;

    /// <summary>Without their shields.</summary>
    public static LayerMask Enemies => LayerMask.Of(Enemy);

    /// <summary>What the player's shots hit.</summary>
    public static LayerMask Hostile => LayerMask.Of(Enemy, Shield);
}
