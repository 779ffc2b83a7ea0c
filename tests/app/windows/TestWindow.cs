namespace Tests.App.Windows;

public sealed class TestWindow : DuskmereWindowBase
{
    public required Button Button { get; init; }
}
