/// <summary>Markers on the ground while a skill is aimed: a point or a line, and the corners of the allowed area.</summary>
/// <param name="defaultSpot">Marker for skills without a marker of their own.</param>
public sealed class SkillIndicators(Template defaultSpot)
{
    public const float Height = 11, LineLength = 300;

    private SceneObject? _spot;
    private TargetIndicator? _line;

    /// <summary>Marker of the allowed area. Null if the skill can be cast anywhere.</summary>
    public RectPointer? Area { get; private set; }

    /// <summary>Shows the point marker on the ground under a screen position.</summary>
    public void UpdateSpot(Vector2 screenPosition, CastingSkillArgs args)
    {
        if (!ScreenTargets.TryFindGround(screenPosition, out Vector3 point))
            return;
        Area?.ShowAim(point);
        if (_spot.Exists())
            _spot.Transform.Position = point.WithY(Height);
        else
            _spot = (args.SpotTemplate ?? defaultSpot).Instantiate(point.WithY(Height), Quaternion.Identity);
    }

    /// <summary>Shows the line marker, pointing to the ground under a screen position.</summary>
    public void UpdateLine(Vector2 screenPosition, CastingSkillArgs args)
    {
        if (!ScreenTargets.TryFindGround(screenPosition, out Vector3 point))
            return;
        Vector3 start = args.LinePoint1.WithY(Height);
        Vector3 end = start + ((point.WithY(Height) - start).Normalized() * LineLength);
        if (_line.Exists())
        {
            _line.UpdateIndicator(start, end);
            return;
        }
        _line = PrefabManager.Instance!.TargetIndicator().Instantiate().Get<TargetIndicator>()!;
        _line.Init(start, end, ends: true);
    }

    public void ShowRect(Rect rect)
    {
        Area = AssetManager.Instance.RectPointerPrefab.Instantiate().Get<RectPointer>()!;
        Area.Show(rect);
    }

    /// <summary>Returns the arguments with the position that the player has chosen.</summary>
    public CastingSkillArgs Complete(CastingSkillArgs args)
    {
        if (_spot.Exists())
            args = args with { SpotPosition = _spot.Transform.Position };
        if (_line.Exists())
            args = args with { LinePoint2 = _line.GetEndPos().WithY(args.LinePoint1.Y) };
        return args;
    }

    /// <summary>Removes the point and line markers, but not the area.</summary>
    public void ClearIndicators()
    {
        if (_spot.Exists())
            _spot.Destroy();
        if (_line.Exists())
            _line.Remove();
        (_spot, _line) = (null, null);
    }

    public void Clear()
    {
        ClearIndicators();
        if (Area.Exists())
            Area.DestroyWhenIdle();
        Area = null;
    }
}
