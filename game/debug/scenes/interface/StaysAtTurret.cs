/// <summary>A part of the interface that stays beside one of the scene's turrets. Without them it stays where it is.</summary>
public sealed class StaysAtTurret : Component
{
    private static readonly Vector3 s_beside = new(-5, 0, -3);

    private Transform? _turret;

    public required int Index { get; init; }

    /// <summary>The first is the main gun.</summary>
    protected override void OnFirstFrame() =>
        _turret = Game.Current.Scenes.Active.Roots.Where(root => root.Get<GunBody>() is not null).Skip(1).ElementAtOrDefault(Index)?.Transform;

    protected override void OnLateUpdate()
    {
        if (_turret is not null && Camera.Main is { } camera)
            Transform.Position = new Vector3(camera.ToScreen(_turret.Position + s_beside), 0);
    }
}
