/// <summary>What nearly all kinds have in common: by which words their models are moved.</summary>
public abstract class WalkingEnemy : Enemy
{
    /// <summary>Which of its ways of walking it has, from 1. It keeps it for life.</summary>
    public int runVariant { get; private set; } = 1;

    /// <summary>While this is on, it walks.</summary>
    protected virtual string WalkingBool => "walk";

    /// <summary>The ways of walking that its model knows.</summary>
    protected virtual string[] Walks => [WalkingBool];

    protected virtual string AttackTrigger => "attack";

    /// <summary>Null: it has only one attack.</summary>
    protected virtual string? VariantParameter => "attack_variant";

    protected override void Run(bool rnd)
    {
        ani?.SetBool(WalkingBool, true);
        if (rnd)
            ani?.Play(Walks[runVariant - 1], Game.Current.Random.Value);
    }

    protected override int GetAttackVariant()
    {
        Idle();
        int variant = 0;
        if (VariantParameter is not null)
        {
            variant = Game.Current.Random.Range(0, attackAnimations.Length);
            ani?.SetInt(VariantParameter, variant);
        }
        ani?.SetTrigger(AttackTrigger);
        return variant;
    }

    protected override void Idle() => ani?.SetBool(WalkingBool, false);

    protected override void OnFirstFrame()
    {
        runVariant = Game.Current.Random.Range(1, Walks.Length + 1);
        ani?.SetInt("run_variant", runVariant);
        ani?.SetInt("walk_variant", runVariant);
        base.OnFirstFrame();
    }
}
