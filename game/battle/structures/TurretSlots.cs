/// <summary>Knows below which objects of a base its obstacles stand.</summary>
public sealed class TurretSlots(SceneObject mines, SceneObject blocks, SceneObject barricades) : Component
{
    public SceneObject Mines() => mines;

    public SceneObject Blocks() => blocks;

    public SceneObject Barricades() => barricades;
}
