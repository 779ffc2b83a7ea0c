namespace Tests.Content;

public class TemplateTests
{
    public static TheoryData<string> Ids => [.. AllTemplates.ById.Keys];

    /// <summary>Pools and addresses go by the id: one of two namesakes would be handed out for the other.</summary>
    [Fact]
    public void Template_ids_are_unique() => Assert.Empty(AllTemplates.ById.Where(pair => pair.Value.Count > 1).Select(pair => pair.Key));

    /// <summary>As it is: nobody has armed, aimed or set it up. An error in the log fails the test.</summary>
    [Theory]
    [MemberData(nameof(Ids))]
    public void Every_template_can_be_created_in_an_empty_battle_and_destroyed_without_an_error(string id)
    {
        using var field = new Battle.Field();
        field.Add(Zombies.Walker, x: 6);
        field.AddVictim(x: -6);

        SceneObject copy = AllTemplates.ById[id][0].Instantiate(Battlefield.At(0, 0), Quaternion.Identity);
        Glance.During(field.Game, frames: 50);
        copy.Destroy();
        field.Game.RunFrames(5);
    }
}
