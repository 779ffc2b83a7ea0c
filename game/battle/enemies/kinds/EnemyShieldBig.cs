/// <summary>A giant behind a shield as tall as himself.</summary>
public sealed class EnemyShieldBig : WalkingEnemy
{
    protected override string[] Walks => [shieldON ? "walk_shield" : "walk"];

    /// <summary>He holds nothing before him any more.</summary>
    public void ShieldOFF() => ani?.SetBool("shield_on", false);

    /// <summary>His last clip is the blow with the shield.</summary>
    protected override int GetAttackVariant()
    {
        int variant = base.GetAttackVariant();
        return shieldON ? attackAnimations.Length - 1 : variant;
    }

    protected override int DrawVariant() => Game.Current.Random.Range(0, attackAnimations.Length - 1);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        ani?.SetBool("shield_on", true);
    }
}
