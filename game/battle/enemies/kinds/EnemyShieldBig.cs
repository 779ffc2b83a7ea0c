/// <summary>Giant with a shield of its own height.</summary>
public sealed class EnemyShieldBig : WalkingEnemy
{
    protected override string[] Walks => [shieldON ? "walk_shield" : "walk"];

    /// <summary>Switches to the animations without a shield.</summary>
    public void ShieldOFF() => ani?.SetBool("shield_on", false);

    /// <summary>Returns the last clip, the hit with the shield, even after the shield is broken.</summary>
    protected override int GetAttackVariant()
    {
        int variant = base.GetAttackVariant();
        return shieldON ? attackAnimations.Length - 1 : variant;
    }

    protected override int ChooseVariant() => Game.Current.Random.Range(0, attackAnimations.Length - 1);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ani?.SetBool("shield_on", true);
    }
}
