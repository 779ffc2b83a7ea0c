/// <summary>Takes damage and counts it.</summary>
public sealed class Dummy : Component
{
    private sealed class Burning(Action<ADot.TickArgs> onDamageTick) : ADot(onDamageTick, DotMultipleActivationType.NewDuration);

    private readonly List<float> _hits = [];

    public Dummy() => Burn = new Burning(Take);

    public ADot Burn { get; }

    public IReadOnlyList<float> Hits => _hits;

    private void Take(ADot.TickArgs hit)
    {
        _hits.Add(hit.damage);
        this.PunchRotation(Vector3.UnitX, 2 * hit.damage, 0.2f);
        Game.Current.Tweens.Start(this, 0.25f, glow => Object.Get<MeshModel>()!.Appearance = Appearance.Covered(Color.Rgb(0xFF7A2E, glow)), from: 0.8f, to: 0);
    }
}
