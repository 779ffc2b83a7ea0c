/// <summary>Parent objects of a base's obstacles.</summary>
public sealed class TurretSlots(SceneObject mines, SceneObject blocks, SceneObject barricades) : Component
{
    public SceneObject Mines() => mines;

    public SceneObject Blocks() => blocks;

    public SceneObject Barricades() => barricades;
}
