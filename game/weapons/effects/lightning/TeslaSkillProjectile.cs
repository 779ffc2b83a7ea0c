/// <summary>Large ball lightning, the skill of all Tesla coils. Explodes on any hit, including shields.</summary>
public sealed class TeslaSkillProjectile : ShockShot
{
    protected override float Radius => 2;

    protected override void Strike(SceneObject struck, IDamageable_Health target) => Burst();
}
