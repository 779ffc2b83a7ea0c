namespace Orvane.Pooling;

/// <summary>Component that is notified when its object leaves or returns to a pool.</summary>
public interface IPoolable
{
    /// <summary>Raised by the component itself, if it supports the event.</summary>
    event Action? Got { add { } remove { } }

    event Action? Returned { add { } remove { } }

    /// <summary>Called for each use, when the object is positioned and active. Initialise values for one use here instead of in OnShown.</summary>
    void InitOnGotFromPool();

    /// <summary>Called before the object is deactivated.</summary>
    void DisposeOnReturnedToPool();
}
