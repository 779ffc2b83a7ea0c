/// <summary>Drives the animator's parameters for walking and attacking. Base class of nearly all enemies; some carry a shield.</summary>
public abstract class WalkingEnemy : Enemy
{
    public Shield? shield { get; set; }

    /// <summary>Shield health in percent of the enemy's maximum health.</summary>
    public int shieldHealthPercent { get; init; } = 30;

    /// <summary>True until the enemy is dead, even if the shield is broken.</summary>
    public bool shieldON { get; private set; } = true;

    /// <summary>Index of this enemy's walk animation, from 1. Chosen at random.</summary>
    public int runVariant { get; private set; } = 1;

    /// <summary>Animator parameter that is true while walking.</summary>
    protected virtual string WalkingBool => "walk";

    /// <summary>Names of the walk animation's variants.</summary>
    protected virtual string[] Walks => [WalkingBool];

    protected virtual string AttackTrigger => "attack";

    /// <summary>Animator parameter for the attack variant. Null if there is only one attack.</summary>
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
            variant = ChooseVariant();
            ani?.SetInt(VariantParameter, variant);
        }
        ani?.SetTrigger(AttackTrigger);
        return variant;
    }

    protected virtual int ChooseVariant() => Game.Current.Random.Range(0, attackAnimations.Length);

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
