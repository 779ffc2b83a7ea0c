namespace Orvane.Core.Tutorial;

/// <content>The hand and the dimming that lead the player. Both disappear when the scenario ends.</content>
public abstract partial class TutorialScenarioBase
{
    private TutorialPointer? _pointer;

    /// <summary>Lets the hand follow an object.</summary>
    /// <param name="target">The object, or one of its components.</param>
    /// <param name="visibilityPredcate">The hand is hidden while this returns false for the object.</param>
    protected void PointObject(EngineObject target, Func<SceneObject, bool>? visibilityPredcate = null)
    {
        // The hand goes with its scene.
        if (!_pointer.Exists())
            _pointer = _disposer.LoadAndReleaseOnDispose<Template>("Tutorial/TutorialHand").Result!.Instantiate().Get<TutorialPointer>()!;
        _pointer.Point(target.Object, visibilityPredcate: visibilityPredcate);
    }

    protected void HidePointer()
    {
        if (_pointer.Exists())
            _pointer.Hide();
    }

    /// <summary>Dims everything around an object. Does nothing in a scene without a <see cref="UICutoutImage"/>.</summary>
    /// <param name="target">The object, or one of its components.</param>
    /// <param name="size">Diameter of the hole as a share of the screen's width, for an object without a size on the screen.</param>
    protected void CutoutObject(EngineObject target, float? size = null) => UICutoutImage.Instance?.Show(target.Object, CutoutShape.Circular, size);

    protected void HideCutout() => UICutoutImage.Instance?.FadeOut();
}
