namespace Orvane.Duskmere.Tutorial;

/// <content>Locks everything except the one control that the hand points at.</content>
public abstract partial class DuskmereTutorialBase
{
    /// <summary>Seconds of game time between the hand and the dimming.</summary>
    private const float CutoutDelay = 0.4f;

    private readonly List<Control> _selectables = [];
    private readonly List<IClickableSlot> _slots = [];

    /// <summary>Points at a button and waits for a click on it, while all other controls are locked.</summary>
    /// <param name="buttonTarget">Key of the button.</param>
    /// <param name="buttonPointerPositionTarget">Key of the position to point at. Null: the button itself.</param>
    /// <param name="removeAllListeners">Removes the handlers of <see cref="Button.Clicked"/>, so that the click does nothing else.</param>
    /// <param name="token">Ends the wait without an exception.</param>
    protected async Task PointOnButtonAndWaitForClick(string buttonTarget, string? buttonPointerPositionTarget, bool removeAllListeners, CancellationToken token)
    {
        Button? button = await WaitUntilTutorialTargetFound<Button>(buttonTarget, token);
        TutorialTarget? pointingPosition = buttonPointerPositionTarget is null ? null : await WaitUntilTutorialTargetFound(buttonPointerPositionTarget, token);
        if (button is not null)
            await PointOnButtonAndWaitForClick(button, pointingPosition?.Object, removeAllListeners, token);
    }

    /// <inheritdoc cref="PointOnButtonAndWaitForClick(string, string, bool, CancellationToken)"/>
    protected async Task PointOnButtonAndWaitForClick(Button button, SceneObject? pointingPosition, bool removeAllListeners, CancellationToken token)
    {
        pointingPosition ??= button.Object;
        DisableInteractionsForAll();
        PointObject(pointingPosition);
        await WaitForSeconds(CutoutDelay);
        if (pointingPosition.Exists())          // the scene may have gone meanwhile
            CutoutObject(pointingPosition);
        if (removeAllListeners)
            button.RemoveListeners();
        await WaitForButtonPressed(button, token);
        RestoreInteractionsForAll();
        HideCutout();
        HidePointer();
    }

    /// <summary>Locks all controls of the scene, open windows included.</summary>
    protected void DisableInteractionsForAll()
    {
        foreach (Control control in TransformExtensions.FindInterfacesOfType<Control>())
        {
            control.IsInteractable = false;
            _selectables.Add(control);
        }
    }

    /// <summary>Unlocks the controls, also those that were off before they were locked.</summary>
    protected void RestoreInteractionsForAll()
    {
        foreach (Control control in _selectables.Where(control => control.Exists()))
            control.IsInteractable = true;
        _selectables.Clear();
    }

    /// <summary>Locks everything in the world of the scene that can be clicked.</summary>
    /// <returns>Number of slots.</returns>
    protected int LockSlots()
    {
        IClickableSlot[] slots = [.. TransformExtensions.FindInterfacesOfType<IClickableSlot>()];
        foreach (IClickableSlot slot in slots)
            slot.IsEnabled = false;
        _slots.AddRange(slots);
        return slots.Length;
    }

    protected void UnlockSlots()
    {
        foreach (IClickableSlot slot in _slots)
            slot.IsEnabled = true;
        _slots.Clear();
    }
}
