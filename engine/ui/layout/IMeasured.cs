namespace Engine.UI;

/// <summary>A component that knows how much room its content needs.</summary>
internal interface IMeasured
{
    bool IsEnabled { get; }

    Vector2 Measure();
}
