namespace UIWindowManager;

/// <summary>How a window takes its turn on the screen.</summary>
public sealed class WindowData(string resourcePath, int priority = 0)
{
    public enum OtherWindowsInteractions { None, AllowOthersShowOverlayed }

    /// <summary>The address of its template.</summary>
    public string ResourcePath { get; } = resourcePath;

    /// <summary>Lower numbers leave the queue first.</summary>
    public int Priority { get; set; } = priority;

    public OtherWindowsInteractions OtherWindowsInteraction { get; set; }

    /// <summary>While it is the topmost one, others may open without waiting.</summary>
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

        /// <summary>Comes first, whatever its name says: windows are tuned to it.</summary>
        public const int ShowLast = ShowByUserRequest;
    }
}
