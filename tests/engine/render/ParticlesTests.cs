using Tests;

namespace Engine.Tests.Render;

public sealed class ParticlesTests
{
    private static readonly Emitter s_smoke = new() { Burst = 5, Rate = 50, Life = 0.5f, Speed = 1 };

    [Fact]
    public void A_stopped_effect_emits_no_particles_and_keeps_existing_ones()
    {
        using var game = new HeadlessGame();
        Particles effect = Add(game, new Particles { Emitters = [s_smoke], IsLooping = true });
        Assert.True(effect is { IsAlive: true, Count: 0 });        // nothing is emitted before the first frame, so that the effect can still be moved

        game.Run(3);
        Assert.True(effect.IsPlaying);
        Assert.InRange(effect.Count, 24, 32);           // 25 by rate, and some bursts

        effect.Stop();
        game.Run(0.4f);
        Assert.True(effect is { IsPlaying: false, IsAlive: true });
        game.Run(0.12f);
        Assert.False(effect.IsAlive);

        effect.Play();
        Assert.Equal(5, effect.Count);
    }

    [Fact]
    public void Effect_uses_game_time_and_destroys_its_object_at_the_end()
    {
        using var game = new HeadlessGame();
        Particles effect = Add(game, new Particles { Emitters = [s_smoke], Duration = 0.1f, DestroysObject = true });

        game.Run(0.2f);
        int count = effect.Count;
        game.Clock.Scale = 0;
        game.Run(5);
        Assert.Equal(count, effect.Count);

        game.Clock.Scale = 1;
        game.Run(0.5f);
        Assert.False(effect.Exists());
    }

    [Fact]
    public void A_fast_object_has_an_even_trail_and_particles_can_emit_particles()
    {
        using var game = new HeadlessGame();
        var wake = new Emitter { Rate = 50, Life = 10 };
        Particles effect = Add(game, new Particles { Emitters = [new Emitter { RatePerUnit = 2, Life = 10, Wake = wake }], IsLooping = true });

        game.RunFrames(1);
        effect.Transform.Position = new Vector3(10, 0, 0);
        game.RunFrames(1);
        var trail = new DrawCheck();
        effect.Draw(trail);
        Assert.Equal(Enumerable.Range(1, 20).Select(i => i * 0.5f), trail.Sprites.Select(center => MathF.Round(center.X, 3)));
        game.RunFrames(1);
        Assert.Equal(40, effect.Count);
    }

    [Fact]
    public void An_effect_on_an_object_that_is_being_destroyed_does_not_start()
    {
        using var game = new HeadlessGame();
        SceneObject unit = game.Scenes.Active.Add("Unit", _ => { });
        unit.Destroy();
        var fire = new Particles { Emitters = [s_smoke] };
        unit.AddChild("Fire", o => o.Add(fire));
        fire.Play();
        Assert.False(fire.IsAlive);
    }

    private static Particles Add(HeadlessGame game, Particles effect)
    {
        game.Scenes.Active.Add("effect", o => o.Add(effect));
        return effect;
    }
}
