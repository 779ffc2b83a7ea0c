/// <summary>Placeholder for a button without a function.</summary>
public sealed class ReplayTutorialButton : Component;
