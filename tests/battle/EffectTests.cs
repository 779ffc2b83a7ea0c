namespace Tests.Battle;

public class EffectTests
{
    [Fact]
    public void An_effect_returns_to_its_pool_after_its_last_particle()
    {
        using var game = new HeadlessGame();
        int stops = 0;
        SceneObject effect = ObjectPools.GetOrCreate(Template.Of("smoke", o =>
        {
            var smoke = new Particles { Emitters = [new Emitter { Rate = 50, Life = 1.5f }], IsLooping = true, PlaysWhenShown = false };
            o.Add(smoke);
            o.Add(new AutoReturnPoolableParticles { particles = [smoke] });
        }));
        AutoReturnPoolableParticles self = effect.Get<AutoReturnPoolableParticles>()!;
        self.Play(() => stops++);
        self.AutoReturnWithDelay(2.5f);
        game.Run(2.9f);
        Assert.Equal(0, stops);
        game.Run(1.5f);                                 // emission stopped after 3 s, but the last smoke particles are still visible
        Assert.Equal((true, false), (stops > 0, ObjectPools.IsInPool(effect)));
        game.Run(1);
        Assert.True(ObjectPools.IsInPool(effect));
    }
}
