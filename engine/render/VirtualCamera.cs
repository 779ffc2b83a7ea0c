namespace Engine.Render;

/// <summary>A view for the scene's camera, which blends to the enabled virtual camera that was shown last.</summary>
public sealed class VirtualCamera : Lens
{
    /// <summary>Moves with this target. Null: stays where its object is.</summary>
    public SceneObject? Follow { get; set; }

    /// <summary>Distance to the target.</summary>
    public float Distance { get; init; } = 250;

    /// <summary>Position of the target in the picture, from -1 (left, bottom) to 1 (right, top).</summary>
    public Vector2 TargetPosition { get; init; }

    /// <summary>True while the scene's camera shows exactly this view.</summary>
    public bool IsLeading => Game.Current.Visuals is { VirtualCameras: [.., var last], Blend: { IsDone: true } blend } && last == this && blend.Leading == this;

    internal void MoveToTarget()
    {
        if (!Follow.Exists())
            return;
        Vector2 shift = TargetPosition * new Vector2(HalfWidth, HalfHeight);
        Transform.Position = Follow.Transform.Position - (Transform.Forward * Distance) - (Transform.Right * shift.X) - (Transform.Up * shift.Y);
    }

    protected override void OnShown() => Game.Current.Visuals.VirtualCameras.Add(this);

    protected override void OnHidden() => Game.Current.Visuals.VirtualCameras.Remove(this);
}
