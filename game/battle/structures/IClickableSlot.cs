public interface IClickableSlot
{
    /// <summary>False: clicks are ignored.</summary>
    bool IsEnabled { get; set; }
}
