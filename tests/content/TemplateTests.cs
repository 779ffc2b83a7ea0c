namespace Tests.Content;

public class TemplateTests
{
    public static TheoryData<string> Ids => [.. AllTemplates.ById.Keys];

    /// <summary>Pools and addresses go by the id: one of two namesakes would be handed out for the other.</summary>
    [Fact]
    public void No_id_stands_twice() => Assert.Empty(AllTemplates.ById.Where(pair => pair.Value.Count > 1).Select(pair => pair.Key));

    /// <summary>As it is: nobody has armed, aimed or set it up. An error in the log fails the test.</summary>
    [Theory]
    [MemberData(nameof(Ids))]
    public void Every_template_lives_a_second_in_a_bare_battle_and_goes_without_complaint(string id)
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
