/// <summary>The two ways in which a squad moves.</summary>
public static class Squads
{
    /// <summary>Advances on the nearest enemy.</summary>
    public static Template Advancing => Template.Of("squad/advancing", o =>
    {
        o.Add(new AlliesGroup());
        o.Add(new AlliesGroupStormTroopers());
    });

    /// <summary>Follows the other squads.</summary>
    public static Template Following => Template.Of("squad/following", o =>
    {
        o.Add(new AlliesGroup());
        o.Add(new AlliesGroupSupporters { FollowDistance = 7 });
    });
}
