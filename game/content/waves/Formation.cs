/// <summary>How the members of a group stand when they come.</summary>
public static class Formation
{
    private const float Gap = 4.5f, RowGap = 5, GoldenStep = 0.618f;
    private const int Widest = 5;

    /// <summary>In rows of up to five, the first row in front, and the first of each row in its middle.</summary>
    public static Template Of(string name, (EnemyData Enemy, int Amount)[] enemies) => Template.Of($"group/{name}", o =>
    {
        int count = enemies.Sum(entry => entry.Amount), place = 0;
        var members = new List<Enemy>();
        foreach ((EnemyData data, int amount) in enemies)
        {
            for (int i = 0; i < amount; i++)
            {
                SceneObject member = data.PrefabReference.Prefab.Instantiate(o);
                member.Transform.LocalPosition = PlaceOf(place++, count);
                members.Add(member.Get<Enemy>()!);
            }
        }
        o.Add(new EnemyGroupTag { Enemies = members });
    });

    public static float HalfWidth(int count) => (Math.Min(count, Widest) - 1) * Gap / 2;

    private static Vector3 PlaceOf(int place, int count)
    {
        int row = place / Widest, inRow = Math.Min(Widest, count - (row * Widest));
        int inFile = place % Widest, aside = (inFile + 1) / 2 * (inFile % 2 == 0 ? -1 : 1);
        float behind = place * GoldenStep % 1;          // or they would march like soldiers
        return new Vector3((aside - (inRow % 2 == 0 ? 0.5f : 0)) * Gap, 0, -(row + behind) * RowGap);
    }
}
