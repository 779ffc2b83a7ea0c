namespace Tests.Content;

public class TemplateTests
{
    public static TheoryData<string> Ids => [.. AllTemplates.ById.Keys];

    /// <summary>Pools and asset addresses use the id as their key.</summary>
    [Fact]
    public void Template_ids_are_unique() => Assert.Empty(AllTemplates.ById.Where(pair => pair.Value.Count > 1).Select(pair => pair.Key));

    /// <summary>The objects are not configured after their creation. A logged error fails the test.</summary>
    [Theory]
    [MemberData(nameof(Ids))]
    public void Every_template_can_be_created_in_an_empty_battle_and_destroyed_without_an_error(string id)
    {
        using var field = new Battle.Field();
        field.Add(Zombies.Walker, x: 6);
        field.AddVictim(x: -6);

        SceneObject copy = AllTemplates.ById[id][0].Instantiate(Battlefield.At(0, 0), Quaternion.Identity);
        DrawCheck.Run(field.Game, frames: 50);
        copy.Destroy();
        field.Game.RunFrames(5);
    }
}
