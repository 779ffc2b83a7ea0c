public interface ITouchSender
{
    ITouchHandler? CurrentHandler { get; set; }

    /// <summary>Nothing happens unless it is the current one.</summary>
    void Release(ITouchHandler handler);
}
