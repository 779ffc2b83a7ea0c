/// <summary>Arrow that follows a target for a limited time.</summary>
public sealed class NotificationArrow : Component
{
    /// <summary>Distance that the arrow moves up and down.</summary>
    public float _moveAmount { get; init; } = 30;

    /// <summary>Part of the arrow that moves up and down.</summary>
    public required Area _content { get; init; }

    private double _killTime;

    public Transform? Target { get; set; }

    /// <param name="lifetime">Seconds from now until the arrow disappears.</param>
    public void SetLifetime(float lifetime) => _killTime = Clock.Now + lifetime;

    protected override void OnCreated() => _content.TweenAnchoredPosition(_content.AnchoredPosition + new Vector2(0, _moveAmount), 1).Yoyo();

    protected override void OnLateUpdate()
    {
        if (Target is { Object.IsActive: true } && !Clock.HasReached(_killTime))
            Transform.Position = Target.Position;
        else
            Object.Destroy();
    }
}
