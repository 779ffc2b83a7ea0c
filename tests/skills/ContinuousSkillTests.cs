namespace Tests.Skills;

public sealed class ContinuousSkillTests : IDisposable
{
    private readonly Battle.Field _field = new();

    public void Dispose() => _field.Dispose();

    [Theory]
    [InlineData(0, 0.5f, 0)]
    [InlineData(2, 0.6f, 4)]        // at 0, 0.6, 1.2 and 1.8 s
    [InlineData(1, 5, 1)]
    public void Continuous_skill_ticks_until_its_end(float duration, float tickRate, int ticks)
    {
        Pulse pulse = Add(duration, tickRate);
        pulse.Activate();
        _field.Run(Math.Max(duration, tickRate) + 1);
        Assert.Equal((ticks, 1, 1, false), (pulse.Ticks, pulse.Starts, pulse.Ends, pulse.Exists()));
    }

    [Fact]
    public void Duration_starts_after_the_arrival()
    {
        Pulse pulse = Add(duration: 1, tickRate: 0.3f);
        pulse.IsArriving = true;
        pulse.Activate();
        _field.Run(3);
        Assert.Equal((0, 0, false), (pulse.Ticks, pulse.Starts, ((IDurationImplementer)pulse).Duration.IsEnabled));

        pulse.IsArriving = false;
        _field.Run(0.5f);
        Assert.InRange(pulse.RemainingLifetime, 0.4f, 0.6f);
        _field.Run(1);
        Assert.False(pulse.Exists());
    }

    private static Pulse Add(float duration, float tickRate) =>
        Template.Of("pulse", o => o.Add(new Pulse { Rate = tickRate, Duration = duration })).Instantiate().Get<Pulse>()!;

    private sealed class Pulse : ContinuousSkill
    {
        public required float Rate { get; init; }

        public int Ticks { get; private set; }
        public int Starts { get; private set; }
        public int Ends { get; private set; }

        public bool IsArriving { set => IsInitializing = value; }

        public override SkillCastType CastType => SkillCastType.Activate;

        protected override float TickRate => Rate;

        public override void Cast(CastingSkillArgs args) { }

        protected override void OnTick(float deltaTime) => Ticks++;

        protected override IEnumerator<Wait> OnWorkStart()
        {
            Starts++;
            yield break;
        }

        protected override IEnumerator<Wait> OnWorkEnd()
        {
            Ends++;
            yield break;
        }
    }
}
