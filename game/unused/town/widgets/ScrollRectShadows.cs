/// <summary>Shows shadows and arrows at the ends of a vertical scroll view while there is more content.</summary>
public sealed class ScrollRectShadows : Component
{
    public required ScrollView scrollRect { get; init; }

    public required Image topShadow { get; init; }
    public required Image botShadow { get; init; }
    public required Image topArrow { get; init; }
    public required Image botArrow { get; init; }

    /// <summary>Share of the scroll range over which a shadow appears.</summary>
    public float shadowThreshold { get; init; } = 0.2f;

    protected override void OnLateUpdate()
    {
        bool hasMore = scrollRect.Furthest > 0;
        float position = scrollRect.NormalizedPosition;         // 1 at the top
        Show(topShadow, topArrow, hasMore ? 1 - position : 0);
        Show(botShadow, botArrow, hasMore ? position : 0);
    }

    private void Show(Image shadow, Image arrow, float distance)
    {
        float alpha = Math.Clamp(distance / shadowThreshold, 0, 1);
        shadow.Color = shadow.Color with { A = alpha };
        arrow.Object.SetActive(alpha > 1 - shadowThreshold);
    }
}
