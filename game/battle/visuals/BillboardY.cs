/// <summary>Turns with the camera, but stays upright.</summary>
public sealed class BillboardY : Billboard
{
    protected override Vector3 Along(Vector3 sight) => sight.WithY(0);
}
