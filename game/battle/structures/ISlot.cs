/// <summary>Slot that can hold an object.</summary>
public interface ISlot
{
    event Action<bool>? EmptyChanged;

    bool IsEmpty { get; }
}
