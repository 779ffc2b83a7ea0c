using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Handles signals that end the program: kill, Ctrl+C, a closed terminal, the end of the session.</summary>
internal sealed class EndSignals : IDisposable
{
    private static readonly PosixSignal[] s_signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(5);

    private readonly PosixSignalRegistration[] _registrations;
    private readonly ManualResetEventSlim _isDone = new();
    private volatile bool _isReceived;

    public EndSignals() => _registrations = [.. s_signals.Select(signal => PosixSignalRegistration.Create(signal, Handle))];

    /// <summary>True if the program should end. The main thread checks this in every frame.</summary>
    public bool IsReceived => _isReceived;

    /// <summary>Lets the program end. Call it after the last save.</summary>
    public void Dispose()
    {
        _isDone.Set();
        foreach (PosixSignalRegistration registration in _registrations)
            registration.Dispose();
    }

    /// <summary>Runs on a separate thread. Windows ends the program when this returns. A game that hangs is ended on all systems.</summary>
    private void Handle(PosixSignalContext context)
    {
        _isReceived = true;
        context.Cancel = _isDone.Wait(s_longestWait);
    }
}
