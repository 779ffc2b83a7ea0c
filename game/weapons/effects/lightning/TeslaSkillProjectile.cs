/// <summary>The great ball that is the skill of every coil. It bursts at whatever it strikes, a shield too.</summary>
public sealed class TeslaSkillProjectile : ShockShot
{
    protected override float Radius => 2;

    protected override void Strike(SceneObject struck, IDamageable_Health target) => Burst();
}
