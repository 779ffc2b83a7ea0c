namespace Tests.Unused;

public sealed class StateBehaviourTests
{
    [Fact]
    public void Animator_parameters_are_random_after_the_start_or_end_of_a_state()
    {
        using var game = new HeadlessGame();
        var machine = new StateMachine(["start", "end", "RandomValue"], State("idle"), State("attack"));
        Animator animator = null!;
        game.Scenes.Active.Add("animated", o => animator = o.Add(new Animator { Machine = machine }));
        animator.Attach("attack", new StateBeh_RandomizeInt { Moment = StateBeh_RandomizeInt.When.OnEnter, FieldName = "start", IntRange = new((3, 4)) });
        animator.Attach("attack", new StateBeh_RandomizeInt { Moment = StateBeh_RandomizeInt.When.OnExit, FieldName = "end", IntRange = new((7, 8)) });
        animator.Attach("attack", new GenerateRandomAnimatorValue { Min = 5, Max = 6, FirstValue = 20, UseFirstValue = true });
        Assert.Equal((0, 0, 0), (animator.GetInt("start"), animator.GetInt("end"), animator.GetFloat("RandomValue")));

        animator.Play("attack");
        Assert.InRange(animator.GetInt("start"), 3, 4);
        Assert.Equal((0, 20), (animator.GetInt("end"), animator.GetFloat("RandomValue")));

        animator.Play("idle");
        Assert.InRange(animator.GetInt("end"), 7, 8);
        animator.Play("attack");
        Assert.InRange(animator.GetFloat("RandomValue"), 5, 7);
    }

    private static AnimationState State(string name) => new(new AnimationClip(name, 1, (_, _, _) => { })) { IsLoop = true };
}
