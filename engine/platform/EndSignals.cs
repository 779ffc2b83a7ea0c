using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>What ends a program from outside: kill, Ctrl+C, a closed terminal, the end of the session.</summary>
internal sealed class EndSignals : IDisposable
{
    private static readonly PosixSignal[] s_signals = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];
    private static readonly TimeSpan s_longestWait = TimeSpan.FromSeconds(5);

    private readonly PosixSignalRegistration[] _registrations;
    private readonly ManualResetEventSlim _isDone = new();
    private volatile bool _hasCome;

    public EndSignals() => _registrations = [.. s_signals.Select(signal => PosixSignalRegistration.Create(signal, Handle))];

    /// <summary>Whether the program was asked to end. The main thread checks this in every frame.</summary>
    public bool HasCome => _hasCome;

    /// <summary>Lets the program end. Call it after the last save.</summary>
    public void Dispose()
    {
        _isDone.Set();
        foreach (PosixSignalRegistration registration in _registrations)
            registration.Dispose();
    }

    /// <summary>Runs on a thread of its own. Windows ends the program when this returns; a game that hangs ends everywhere.</summary>
    private void Handle(PosixSignalContext context)
    {
        _hasCome = true;
        context.Cancel = _isDone.Wait(s_longestWait);
    }
}
