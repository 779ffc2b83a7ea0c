/// <summary>Templates of squads with their two behaviours.</summary>
public static class Squads
{
    /// <summary>Squad that attacks the nearest enemy.</summary>
    public static Template Advancing => Template.Of("squad/advancing", o =>
    {
        o.Add(new AlliesGroup());
        o.Add(new AlliesGroupStormTroopers());
    });

    /// <summary>Squad that follows other squads.</summary>
    public static Template Following => Template.Of("squad/following", o =>
    {
        o.Add(new AlliesGroup());
        o.Add(new AlliesGroupSupporters { FollowDistance = 5 });
    });
}
