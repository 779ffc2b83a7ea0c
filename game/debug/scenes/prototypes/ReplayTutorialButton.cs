/// <summary>Marks the place of a button that has no function yet.</summary>
public sealed class ReplayTutorialButton : Component;
