namespace Engine.UI;

/// <summary>What is below it is seen through it only. Ends behind which there is more are soft.</summary>
internal sealed class ScrollWindow : Graphic
{
    private const float SoftEnd = 28;

    private ScrollView? _scroll;

    protected internal override void Draw(Painter painter, Rect area) { }

    internal override void Surround(ref Surroundings surroundings)
    {
        _scroll ??= Object.GetInParents<ScrollView>()!;
        Pose pose = Area.Locate();
        Vector2 min = pose.ToScreen(Area.Rect.Min), max = pose.ToScreen(Area.Rect.Max), soft = pose.Scale * SoftEnd;
        float offset = _scroll.Offset, furthest = _scroll.Furthest;
        surroundings.Fade = furthest <= 0 ? 0 : _scroll.IsVertical ? -SoftEnd : SoftEnd;
        // Where there is no more, the soft end lies outside.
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
        Rect outer = surroundings.Window;
        surroundings.Window = Rect.FromCorners(Vector2.Max(min, outer.Min), Vector2.Min(max, outer.Max));
    }
}
