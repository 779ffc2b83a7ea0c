/// <summary>The Plasma Gun. It glows while it is aimed, and puts all of that into the first enemy on its line.</summary>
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
