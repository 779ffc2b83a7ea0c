/// <summary>A place that something can be put into.</summary>
public interface ISlot
{
    event Action<bool>? EmptyChanged;

    bool IsEmpty { get; }
}
