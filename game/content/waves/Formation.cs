/// <summary>Start positions of the members of an enemy group.</summary>
public static class Formation
{
    private const float Width = 18, Space = 1.5f, RowSpace = 2, GoldenStep = 0.618f;
    private const int MaxPerRow = 5;

    /// <summary>Greatest sideways distance between the start of a member and the centre of its group.</summary>
    public const float HalfWidth = Width / 2;

    /// <summary>Creates a formation in rows of up to five. The largest enemies are in front, the first one of each row is in its centre or next to it, and they do not overlap.</summary>
    public static Template Of(string name, (EnemyData Enemy, int Amount)[] enemies) => Template.Of($"group/{name}", o =>
    {
        Enemy[] members = [.. enemies.SelectMany(entry => Enumerable.Range(0, entry.Amount).Select(_ => entry.Enemy.PrefabReference.Prefab.Instantiate(o).Get<Enemy>()!))
            .OrderByDescending(enemy => enemy.Radius)];
        float z = 0;
        for (int first = 0; first < members.Length;)
        {
            float radius = members[first].Radius, gap = (2 * radius) + Space, depth = (2 * radius) + RowSpace;
            int places = Math.Clamp((int)(Width / gap) + 1, 1, MaxPerRow), inRow = Math.Min(members.Length - first, places);
            for (int file = 0; file < inRow; file++)
            {
                int aside = (file + 1) / 2 * (file % 2 == 0 ? -1 : 1);
                float behind = file * GoldenStep % 1;          // avoids straight rows
                members[first + file].Transform.LocalPosition = new Vector3((aside - (places % 2 == 0 ? 0.5f : 0)) * gap, 0, z - (behind * depth));
            }
            z -= depth;
            first += inRow;
        }
        o.Add(new EnemyGroupTag { Enemies = members });
    });
}
