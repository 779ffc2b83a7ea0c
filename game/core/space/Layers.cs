/// <summary>Physics layers of <see cref="SceneObject"/>s.</summary>
public static class Layers
{
    public const int Default = 0;
    public const int Ground = 8;
    public const int Enemy = 9;
    public const int Ally = 10;
    public const int Shield = 11;

    /// <summary>Layer of the main building.</summary>
    public const int CommandCenter = 12;

    public const int PlayerBarricades = 13;

    /// <summary>Layer of heads that reach far beyond their enemy's collider. Only the player's aim finds them; shots pass.</summary>
    public const int EnemyHead = 14;

    /// <summary>Layer of dead bodies and debris, which nothing attacks.</summary>
    public const int Wrecked = 18;

    /// <summary>Enemies without their shields.</summary>
    public static LayerMask Enemies => LayerMask.Of(Enemy);

    /// <summary>Layers that the player's projectiles hit.</summary>
    public static LayerMask Hostile => LayerMask.Of(Enemy, Shield);
}
