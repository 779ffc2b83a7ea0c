/// <summary>Shows a hand as the mouse cursor over everything in the town that can be clicked, and a bright ring around it. Turret slots have rings of their own.</summary>
public sealed class SlotPointer : Visual
{
    private const float MainBuildingRadius = 8.3f, ExtensionRadius = 4.2f, BuildingRadius = 8.6f;

    /// <summary>Slot or main building under the pointer, or null.</summary>
    public IClickableSlot? Hovered { get; private set; }

    public override void Draw(IDrawList list)
    {
        float radius = Hovered switch { MainBuilding => MainBuildingRadius, BaseExtensionSlot => ExtensionRadius, BuildingSlot => BuildingRadius, _ => 0 };
        if (radius > 0 && Hovered is Component slot && slot.Exists())
            SlotRing.DrawHovered(list, slot.Transform.Position, radius);
    }

    /// <summary>Returns whether a building's panel is already open, so that a click has no effect.</summary>
    private static bool IsSelected(IClickableSlot slot) => slot is BuildingSlot building && building == MainMenu.Instance?.BuildingFlows.selectedBuildingSlot;

    protected override void OnUpdate()
    {
        SceneObject? target = Game.Current.Pointers.Mouse.Target;
        Hovered = target.Exists() && !MainMenu.SkipClick && target.Get<IClickableSlot>() is { IsEnabled: true } slot && !IsSelected(slot) ? slot : null;
        Game.Current.Window.Cursor = Hovered is null ? Cursor.Arrow : Cursor.Hand;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        Game.Current.Window.Cursor = Cursor.Arrow;
    }
}
