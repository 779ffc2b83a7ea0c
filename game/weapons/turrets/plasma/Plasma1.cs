/// <summary>The Plasma Gun, which charges while its skill is aimed. The skill's beam hits the first enemy on its line.</summary>
public sealed class Plasma1 : PlasmaGun
{
    public required Particles[] chargeVFX { get; init; }

    protected override void InternalOnClickSkill()
    {
        Array.ForEach(chargeVFX, effect => effect.Play());
        ani?.Charge = 1;
        base.InternalOnClickSkill();
    }

    protected override void InternalOnSkillCleanUp()
    {
        Array.ForEach(chargeVFX, effect => effect.Stop());
        ani?.Charge = 0;
        base.InternalOnSkillCleanUp();
    }
}
