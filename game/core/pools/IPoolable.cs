namespace Orvane.Pooling;

/// <summary>A component that is told when the object it sits on leaves its pool and comes back.</summary>
public interface IPoolable
{
    /// <summary>For listeners, if the component has any use for them: it raises the two events itself.</summary>
    event Action? Got { add { } remove { } }

    event Action? Returned { add { } remove { } }

    /// <summary>At each use, when the object is placed and active. What belongs to one use is set up here, not in OnShown.</summary>
    void InitOnGotFromPool();

    /// <summary>Before the object is switched off.</summary>
    void DisposeOnReturnedToPool();
}
