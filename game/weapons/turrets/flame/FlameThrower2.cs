/// <summary>The Blowtorch, with a longer range. The sound of its skill becomes quieter after the start.</summary>
public sealed class FlameThrower2 : FlameThrower1
{
    protected override Voice PlaySkillSound()
    {
        Voice roar = base.PlaySkillSound();
        roar.TweenVolume(this, Volume, FadeTime);
        return roar;
    }
}
