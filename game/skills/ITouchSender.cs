public interface ITouchSender
{
    ITouchHandler? CurrentHandler { get; set; }

    /// <summary>Clears <see cref="CurrentHandler"/> if it is this handler.</summary>
    void Release(ITouchHandler handler);
}
