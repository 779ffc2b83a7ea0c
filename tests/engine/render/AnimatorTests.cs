namespace Engine.Tests.Render;

public sealed class AnimatorTests
{
    private static readonly StateMachine s_machine = new(
        new AnimationState(Clip("strike", 0.5f, (0.4f, "hit"), (1, "end"))) { When = [Condition.Triggered("attack")] },
        new AnimationState(Clip("walk", 0.4f, (0.25f, "left"), (0.75f, "right"))) { IsLoop = true, SpeedParameter = "speed", When = [Condition.Is("walk")] },
        new AnimationState(Clip("idle", 1)) { IsLoop = true, When = [] },
        new AnimationState(Clip("fall", 0.2f, (0.5f, "ground"))));

    private readonly List<string> _heard = [];

    [Fact]
    public void A_long_frame_skips_no_event()
    {
        using var game = new HeadlessGame();
        Animator animator = Make(game);
        animator.SetFloat("speed", 1);
        animator.SetBool("walk", true);

        animator.Advance(1);
        Assert.Equal(["left", "right", "left", "right", "left"], _heard);

        // The strike takes 0.5 s, then the walk continues for 0.5 s.
        _heard.Clear();
        animator.SetTrigger("attack");
        animator.Advance(1);
        Assert.Equal(["hit", "end", "left", "right", "left"], _heard);
        Assert.Equal("walk", animator.State.Name);
    }

    [Fact]
    public void A_trigger_waits_while_the_speed_is_0()
    {
        using var game = new HeadlessGame();
        Animator animator = Make(game);
        animator.Speed = 0;
        animator.SetTrigger("attack");
        game.Run(1);
        Assert.Equal("idle", animator.State.Name);

        animator.Speed = 1;
        game.RunFrames();
        Assert.Equal("strike", animator.State.Name);
        game.Run(1);
        Assert.Equal(["hit", "end"], _heard);
    }

    [Fact]
    public void Handler_may_start_another_state()
    {
        using var game = new HeadlessGame();
        Animator animator = Make(game);
        animator.EventFired += word =>
        {
            if (word == "hit")
                animator.Play("fall");
            if (word == "ground")
                animator.IsEnabled = false;
        };
        animator.SetTrigger("attack");
        game.Run(2);
        Assert.Equal(["hit", "ground"], _heard);
        Assert.Equal("fall", animator.State.Name);

        // After it is enabled again, the state ends and the animator returns to idle.
        animator.IsEnabled = true;
        game.Run(1);
        Assert.Equal("idle", animator.State.Name);
    }

    [Fact]
    public void Unknown_names_change_nothing()
    {
        using var game = new HeadlessGame();
        Animator animator = Make(game);
        animator.SetBool("fly", true);
        animator.SetTrigger("explode");
        animator.Play("swim");
        animator.CrossFade("swim", 1);
        game.Run(0.1f);
        Assert.False(animator.GetBool("fly"));
        Assert.Equal("idle", animator.State.Name);
    }

    [Fact]
    public void A_socket_follows_the_pose_although_nothing_is_drawn()
    {
        using var game = new HeadlessGame();
        var rig = new Rig();
        var shape = new Shape(0xFFFFFF, 50, _ => Assert.Fail("The model must not be built."));
        rig.Add(shape, -1, 0, 2, 0);
        rig.Add(shape, 0, 0, 1, 0);
        rig.Mark("hand", 1, 0, 0, 1);
        var machine = new StateMachine(new AnimationState(new AnimationClip("rise", 1, (pose, time, _) => pose.Shift[0].Y = time)) { When = [] });

        SceneObject hand = null!;
        game.Scenes.Active.Add("puppet", o =>
        {
            o.Transform.Position = new Vector3(10, 0, 0);
            o.Add(new Animator { Machine = machine });
            hand = o.Add(new RigModel { Rig = rig }).Follow("hand");
        });
        Assert.Equal(new Vector3(10, 3, 1), hand.Transform.Position);
        game.Run(0.5f);
        Assert.Equal(3.5f, hand.Transform.Position.Y, 1e-3f);
    }

    private static AnimationClip Clip(string name, float length, params (float At, string Text)[] events) => new(name, length, (_, _, _) => { }, events);

    private Animator Make(HeadlessGame game)
    {
        Animator animator = null!;
        game.Scenes.Active.Add("animated", o => animator = o.Add(new Animator { Machine = s_machine }));
        animator.EventFired += _heard.Add;
        return animator;
    }
}
