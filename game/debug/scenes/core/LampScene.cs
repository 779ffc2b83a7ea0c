/// <summary>A lamp that several owners switch on. It goes out when the last has let go.</summary>
public sealed class LampScene : DeveloperScene
{
    private Lamp _lamp = null!;

    public override IEnumerator<Wait> Steps()
    {
        _lamp.Switch.Activate("guard");
        _lamp.Switch.Activate("cook");
        yield return Wait.Seconds(0.5f);
        _lamp.Switch.TryDeactivate("guard");
        Check(_lamp.IsLit, "The cook still wants light.");
        yield return Wait.Seconds(0.5f);
        _lamp.Switch.TryDeactivate("cook");
        Check(!_lamp.IsLit, "Nobody wants light any more.");

        _lamp.Switch.DisallowActivation("thief");
        _lamp.Switch.Activate("guard");
        Check(!_lamp.IsLit, "The thief forbids light.");
        _lamp.Switch.TryAllowActivation("thief");
        _lamp.Switch.Activate("guard");
        Check(_lamp.IsLit, "The thief has gone.");
    }

    protected override void Build(Scene scene) => scene.Add("Lamp", o => _lamp = o.Add(new Lamp()));
}
