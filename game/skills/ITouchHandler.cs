/// <summary>Gets all that the player does on the battlefield, as long as it is the current one.</summary>
public interface ITouchHandler
{
    /// <summary>It has just become the current one.</summary>
    void Locked(ITouchSender sender) { }

    /// <summary>It is no longer the current one.</summary>
    void Release() { }

    void PointerDown(HandlerArgs args) { }

    void PointerUp(HandlerArgs args) { }

    /// <summary>Comes in every frame while the pointer is held, also when it rests.</summary>
    void Drag(HandlerArgs args) { }

    /// <summary>Once a frame.</summary>
    void Update(ITouchSender sender) { }
}
