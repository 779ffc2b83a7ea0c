/// <summary>The Scatter Gun. Its skill fires two fans.</summary>
public sealed class Shotgun2 : Shotgun1
{
    public Shotgun2() => coneLength = 30;

    protected override int Passes => 2;
}
