/// <summary>Its object falls to pieces as soon as it is there.</summary>
public sealed class CrackOnStart : Component
{
    protected override void OnFirstFrame() => FragmentPool.Instance!.Crack(Object);
}
