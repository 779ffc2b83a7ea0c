/// <summary>Image that covers a scene and fades out when the scene starts.</summary>
public sealed class TermsAndConditions : Component
{
    /// <summary>Change of the opacity per frame.</summary>
    private const float Step = 0.1f;

    private Image _image = null!;

    static TermsAndConditions() => Statics.ResetWith(() => outpanel = false);

    /// <summary>True: the image fades in. Reset at the end.</summary>
    public static bool outpanel { get; set; }

    protected override void OnFirstFrame()
    {
        _image = Object.Get<Image>()!;
        StartRoutine(FadeOut());
    }

    protected override void OnUpdate()
    {
        if (!outpanel)
            return;
        Transform.LocalScale = new Vector3(1, 1, 0);
        outpanel = !ChangeAlpha(Step, end: 1);
    }

    private IEnumerator<Wait> FadeOut()
    {
        _image.Color = _image.Color with { A = 1 };
        while (!ChangeAlpha(-Step, end: 0))
            yield return Wait.NextFrame;
        Transform.LocalScale = Vector3.Zero;
    }

    /// <summary>Returns true when the opacity has reached its target.</summary>
    private bool ChangeAlpha(float change, float end)
    {
        float alpha = Math.Clamp(_image.Color.A + change, 0, 1);
        _image.Color = _image.Color with { A = alpha };
        return alpha == end;
    }
}
