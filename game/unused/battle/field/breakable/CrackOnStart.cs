/// <summary>Breaks its object into fragments in its first frame.</summary>
public sealed class CrackOnStart : Component
{
    protected override void OnFirstFrame() => FragmentPool.Instance!.Crack(Object);
}
