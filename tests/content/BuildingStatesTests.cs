namespace Tests.Content;

public class BuildingStatesTests
{
    public static TheoryData<string> Ids =>
        [TownLayout.Rock.Id, .. BuildingItems.Rows().SelectMany(building => building.ShopData.PrefabsReferences).Select(template => template.Id)];

    /// <summary>The slot waits for these events: "landed" removes the previous building, "raised" places the next one.</summary>
    [Theory]
    [MemberData(nameof(Ids))]
    public void Landing_and_sinking_call_the_slot_at_the_right_time(string id)
    {
        using var field = new Battle.Field();
        HeadlessGame game = field.Game;
        Animator animator = AllTemplates.ById[id][0].Instantiate().GetInChildren<Animator>()!;
        var events = new List<string>();
        animator.EventFired += events.Add;

        game.Run(0.3f);
        Assert.Empty(events);

        animator.Play("Spawn");
        animator.Advance(0.59f);
        Assert.Empty(events);
        animator.Advance(0.02f);
        Assert.Equal(["particles-on", "landed"], events);
        animator.Advance(0.3f);
        Assert.Equal("Standing", animator.State.Name);

        animator.Play("Despawn");
        animator.Advance(0.59f);
        Assert.Equal(["particles-on", "landed", "particles-on"], events);
        animator.Advance(0.02f);
        Assert.Equal("raised", events[^1]);
    }
}
