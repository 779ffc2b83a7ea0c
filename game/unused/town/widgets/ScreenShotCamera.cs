/// <summary>Camera that takes pictures of single objects.</summary>
public sealed class ScreenShotCamera : Component
{
    public const int Width = 936, Height = 468;

    private const float EyeHeight = 0.75f, Distance = 100;

    private static Camera? _thisCamera;

    static ScreenShotCamera() => Statics.ResetWith(() => _thisCamera = null);

    /// <summary>Takes a picture of an object on a red background.</summary>
    /// <returns>Null without an object.</returns>
    public static Picture? GetTexture2D(SceneObject? characterHolder)
    {
        if (!characterHolder.Exists())
        {
            Game.Current.Log.Error("Character is null");
            return null;
        }
        _thisCamera!.Transform.Position = new Vector3(characterHolder.Transform.Position.X, EyeHeight, -Distance);
        return new CameraPicture(_thisCamera, characterHolder, (float)Width / Height, Color.Rgb(0xFF0000));
    }

    protected override void OnCreated()
    {
        _thisCamera = Object.Get<Camera>()!;
        _thisCamera.IsEnabled = false;
    }
}
