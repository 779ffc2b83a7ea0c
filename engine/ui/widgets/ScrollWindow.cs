namespace Engine.UI;

/// <summary>Clips everything below its object, with a soft edge where there is more content.</summary>
internal sealed class ScrollWindow : Graphic
{
    private const float SoftEnd = 28;

    private ScrollView? _scroll;

    protected internal override void Draw(Painter painter, Rect area) { }

    internal override void ChangeInherited(ref InheritedValues inherited)
    {
        _scroll ??= Object.GetInParents<ScrollView>()!;
        Pose pose = Area.Locate();
        Vector2 min = pose.ToScreen(Area.Rect.Min), max = pose.ToScreen(Area.Rect.Max), soft = pose.Scale * SoftEnd;
        float offset = _scroll.Offset, furthest = _scroll.Furthest;
        inherited.Fade = furthest <= 0 ? 0 : _scroll.IsVertical ? -SoftEnd : SoftEnd;
        // Without more content, the soft edge lies outside of the visible part.
        if (_scroll.IsVertical)
        {
            max.Y += offset < 1 ? soft.Y : 0;
            min.Y -= offset > furthest - 1 ? soft.Y : 0;
        }
        else
        {
            min.X -= offset < 1 ? soft.X : 0;
            max.X += offset > furthest - 1 ? soft.X : 0;
        }
        Rect outer = inherited.Window;
        inherited.Window = Rect.FromCorners(Vector2.Max(min, outer.Min), Vector2.Min(max, outer.Max));
    }
}
