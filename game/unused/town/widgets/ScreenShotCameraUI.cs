/// <summary>Shows a picture that was just taken, with a flash and a check mark, and closes itself.</summary>
public sealed class ScreenShotCameraUI : Component
{
    private const int BlinkFrames = 3;
    private const float ShrinkTime = 0.45f, MoveTime = 0.5f, ShowTime = 2;

    /// <summary>Whole panel.</summary>
    public required SceneObject Window { get; init; }

    /// <summary>Picture with its frame.</summary>
    public required SceneObject Holder { get; init; }

    public required Image Image { get; init; }

    /// <summary>Image of the flash.</summary>
    public required SceneObject BlinkImage { get; init; }

    public required SceneObject CheckMarkImage { get; init; }
    public required Label SaveText { get; init; }

    /// <summary>Sound of the panel. Currently not played.</summary>
    public AudioEvent? CameraShutterSound { get; init; }

    /// <summary>Does nothing. Exists so that a test button can be bound to it.</summary>
    public static void ScreenShotTest() { }

    public void ShowAnimation(Picture texture2D)
    {
        Window.SetActive(true);
        CheckMarkImage.SetActive(false);
        SaveText.Object.SetActive(false);
        Holder.Transform.LocalScale = Vector3.One;
        Holder.Transform.LocalRotation = Quaternion.Identity;
        Blink();
        Image.Picture = texture2D;
        Animate();
    }

    public void Blink() => StartRoutine(ShowFlash());

    public void Animate()
    {
        float angle = Game.Current.Random.Range(0f, 1f) > 0.5f ? -10 : 10;
        Holder.TweenScale(0.5f, ShrinkTime).Eased(Ease.InBack);
        Holder.TweenLocalRotation(Rotations.FromAngles(0, 0, angle), MoveTime).Eased(Ease.InSine).Then(() =>
        {
            CheckMarkImage.SetActive(true);
            SaveText.Object.SetActive(true);
            Game.Current.Tweens.Call(this, ShowTime, CloseAll);
        });
    }

    public void CloseAll() => Holder.TweenScale(0, MoveTime).Eased(Ease.InBack).Then(() =>
    {
        foreach (SceneObject part in (ReadOnlySpan<SceneObject>)[Window, CheckMarkImage, SaveText.Object, BlinkImage])
            part.SetActive(false);
    });

    private IEnumerator<Wait> ShowFlash()
    {
        BlinkImage.SetActive(true);
        for (int i = 0; i < BlinkFrames; i++)
            yield return Wait.NextFrame;
        BlinkImage.SetActive(false);
    }
}
