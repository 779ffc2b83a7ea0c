/// <summary>Marks the place of a button without a function.</summary>
public sealed class ReplayTutorialButton : Component;
