/// <summary>Rotates its object with the camera around the vertical axis only.</summary>
public sealed class BillboardY : Billboard
{
    protected override Vector3 Along(Vector3 sight) => sight.WithY(0);
}
