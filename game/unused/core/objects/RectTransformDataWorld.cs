namespace Orvane.Quellmark;

/// <summary>Position of an area in the world, with its anchors and size.</summary>
public readonly record struct RectTransformDataWorld(Vector2 anchorMin, Vector2 anchorMax, Vector2 pivot, Vector2 sizeDelta, TransformDataWorld tranformData)
{
    public RectTransformDataWorld(Area source) :
        this(source.AnchorMin, source.AnchorMax, source.Pivot, source.SizeDelta, new TransformDataWorld(source.Transform)) { }

    public void PasteTo(Area? target)
    {
        if (!target.Exists())
            return;
        target.Pivot = pivot;
        target.AnchorMin = anchorMin;
        target.AnchorMax = anchorMax;
        target.SizeDelta = sizeDelta;
        tranformData.PasteTo(target.Transform);
    }
}
