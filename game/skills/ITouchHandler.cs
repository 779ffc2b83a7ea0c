/// <summary>Receives the player's battlefield input while it is <see cref="ITouchSender.CurrentHandler"/>.</summary>
public interface ITouchHandler
{
    /// <summary>Called when this becomes the current handler.</summary>
    void Locked(ITouchSender sender) { }

    /// <summary>Called when this is no longer the current handler.</summary>
    void Release() { }

    void PointerDown(HandlerArgs args) { }

    void PointerUp(HandlerArgs args) { }

    /// <summary>Called every frame while the pointer is held, even if it does not move.</summary>
    void Drag(HandlerArgs args) { }

    /// <summary>Called every frame.</summary>
    void Update(ITouchSender sender) { }
}
