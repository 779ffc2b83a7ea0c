/// <summary>What nearly all kinds have in common: by which words their models are moved. Some carry a shield.</summary>
public abstract class WalkingEnemy : Enemy
{
    public Shield? shield { get; set; }

    /// <summary>How strong it is beside its carrier.</summary>
    public int shieldHealthPercent { get; init; } = 30;

    /// <summary>Until its carrier is dead, even if it has broken before.</summary>
    public bool shieldON { get; private set; } = true;

    /// <summary>Which of its ways of walking it has, from 1. It keeps it for life.</summary>
    public int runVariant { get; private set; } = 1;

    /// <summary>While this is on, it walks.</summary>
    protected virtual string WalkingBool => "walk";

    /// <summary>The ways of walking that its model knows.</summary>
    protected virtual string[] Walks => [WalkingBool];

    protected virtual string AttackTrigger => "attack";

    /// <summary>Null: it has only one attack.</summary>
    protected virtual string? VariantParameter => "attack_variant";

    public void DropShield()
    {
        if (shield.Exists())
            shield.DestroyShield();
        shieldON = false;
    }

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
            variant = DrawVariant();
            ani?.SetInt(VariantParameter, variant);
        }
        ani?.SetTrigger(AttackTrigger);
        return variant;
    }

    protected virtual int DrawVariant() => Game.Current.Random.Range(0, attackAnimations.Length);

    protected override void Idle() => ani?.SetBool(WalkingBool, false);

    protected override IEnumerator<Wait> RemoveObject(float timeToWait)
    {
        DropShield();
        return base.RemoveObject(timeToWait);
    }

    protected override void OnFirstFrame()
    {
        runVariant = Game.Current.Random.Range(1, Walks.Length + 1);
        ani?.SetInt("run_variant", runVariant);
        ani?.SetInt("walk_variant", runVariant);
        base.OnFirstFrame();
        shield?.InitShield(Stats.MaxHealth * shieldHealthPercent / 100, this);
    }
}
