/// <summary>Makes Escape click the last visible control below its object that displays this key, which belongs to the innermost open panel.</summary>
/// <remarks>Mark such controls with <c>WithKey(Key.Escape, isDisplayOnly: true)</c>.</remarks>
public sealed class EscapeKey : Component
{
    protected override void OnUpdate()
    {
        if (Game.Current.Keyboard.IsPressed(Key.Escape))
            Object.AllInChildren<Shortcut>().LastOrDefault(shortcut => shortcut is { Key: Key.Escape, IsDisplayOnly: true })?.Press();
    }
}
