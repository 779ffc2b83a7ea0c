namespace Engine.UI;

/// <summary>A component that can measure its content.</summary>
internal interface IMeasured
{
    bool IsEnabled { get; }

    Vector2 Measure();
}
