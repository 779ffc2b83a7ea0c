/// <summary>The Blowtorch. It reaches farther, and the roar of its skill settles after the first blast.</summary>
public sealed class FlameThrower2 : FlameThrower1
{
    protected override Voice PlaySkillSound()
    {
        Voice roar = base.PlaySkillSound();
        roar.TweenVolume(this, Volume, FadeTime);
        return roar;
    }
}
