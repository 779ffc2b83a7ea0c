namespace UIWindowManager;

/// <summary>Queue settings of a window.</summary>
public sealed class WindowData(string resourcePath, int priority = 0)
{
    public enum OtherWindowsInteractions { None, AllowOthersShowOverlayed }

    /// <summary>Address of the window's template.</summary>
    public string ResourcePath { get; } = resourcePath;

    /// <summary>Windows with lower values open first.</summary>
    public int Priority { get; set; } = priority;

    public OtherWindowsInteractions OtherWindowsInteraction { get; set; }

    /// <summary>True: while this window is the topmost one, others may open without waiting.</summary>
    public bool AllowOthersShowOverlayed => OtherWindowsInteraction == OtherWindowsInteractions.AllowOthersShowOverlayed;

    public WindowTag[] Tags { get; set; } = [];

    public bool HasTag(WindowTag[] anyOf) => Tags.Any(anyOf.Contains);

    public WindowData MakeCopy() => new(ResourcePath, Priority) { OtherWindowsInteraction = OtherWindowsInteraction, Tags = [.. Tags] };

    public static class PredefinedPriorities
    {
        public const int ShowByUserRequest = int.MinValue;
        public const int ShowBeforeDefault = -10_000;
        public const int Default = 0;
        public const int ShowAfterDefault = 10_000;

        /// <summary>Opens first, despite its name. The windows' values depend on it.</summary>
        public const int ShowLast = ShowByUserRequest;
    }
}
