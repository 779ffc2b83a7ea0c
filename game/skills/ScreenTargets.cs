/// <summary>Finds what the player sees at a position of the screen.</summary>
public static class ScreenTargets
{
    public static bool IsEnemyUnderMouse => TryFindEnemy(Game.Current.Pointers.Mouse.Position, out _);

    /// <summary>Finds the enemy or the ground. Enemies come first, because the ground behind an enemy's body is not its position.</summary>
    public static bool TryFindTarget(Vector2 screenPosition, out Vector3 point)
    {
        if (!TryFindGround(screenPosition, out point))
            return false;
        if (TryFindEnemy(screenPosition, out Vector3 enemy))
            point = enemy;
        return true;
    }

    public static bool TryFindGround(Vector2 screenPosition, out Vector3 point)
    {
        bool isFound = TryFind(screenPosition, LayerMask.Of(Layers.Ground), out CastHit hit);
        point = hit.Point;
        return isFound;
    }

    /// <param name="screenPosition">Pixels from the lower left corner.</param>
    /// <param name="position">Position of the enemy, not of its surface.</param>
    public static bool TryFindEnemy(Vector2 screenPosition, out Vector3 position)
    {
        bool isFound = TryFind(screenPosition, LayerMask.Of(Layers.Enemy, Layers.EnemyHead), out CastHit hit);
        position = isFound ? (hit.Collider!.Object.GetInParents<Enemy>()?.Transform ?? hit.Collider.Transform).Position : default;
        return isFound;
    }

    private static bool TryFind(Vector2 screenPosition, LayerMask layers, out CastHit hit)
    {
        hit = default;
        return Camera.Main?.TryWorldCast(screenPosition, layers, out hit) == true;
    }
}
