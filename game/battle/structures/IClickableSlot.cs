public interface IClickableSlot
{
    /// <summary>While off, presses do nothing.</summary>
    bool IsEnabled { get; set; }
}
