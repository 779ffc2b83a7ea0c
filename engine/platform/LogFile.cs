using System.Reflection;
using System.Runtime.InteropServices;
using Engine.Render;

namespace Engine.Platform;

/// <summary>Writes warnings and errors to a file, and keeps the file of the previous run.</summary>
public sealed class LogFile : IDisposable
{
    /// <summary>Max length of the file in characters, so that a program which fails in every frame does not fill the disk.</summary>
    private const int LargestSize = 1 << 20;

    private readonly Lock _writing = new();
    private readonly Log _log;
    private readonly Clock _clock;
    private readonly StreamWriter? _file;
    private int _size;

    /// <summary>Creates the file. If that fails, nothing is written.</summary>
    /// <param name="path">Path of the file.</param>
    /// <param name="program">Name of the program.</param>
    /// <param name="log">Source of the warnings and errors.</param>
    /// <param name="clock">Gives the time of each entry.</param>
    public LogFile(string path, string program, Log log, Clock clock)
    {
        (_log, _clock) = (log, clock);
        try
        {
            if (File.Exists(path))
                File.Move(path, Path.ChangeExtension(path, ".old.log"), overwrite: true);
            _file = new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return;
        }
        string? version = Assembly.GetEntryAssembly()?.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion;
        Write($"{program} {version}, {clock.LocalDate:yyyy-MM-dd}");
        Write($"{RuntimeInformation.OSDescription}, {RuntimeInformation.ProcessArchitecture}, {RuntimeInformation.FrameworkDescription}");
        Write($"Graphics: {Gl.DescribeDevice()}");
        log.Written += OnWritten;
        AppDomain.CurrentDomain.UnhandledException += OnUnhandledException;
    }

    public void Dispose()
    {
        _log.Written -= OnWritten;
        AppDomain.CurrentDomain.UnhandledException -= OnUnhandledException;
        try
        {
            _file?.Dispose();
        }
        catch (IOException)
        {
            // The disk is full, so the last line is missing.
        }
    }

    private void OnWritten(LogLevel level, string text)
    {
        if (level == LogLevel.Info || _size > LargestSize)
            return;
        Write($"{level}: {text}");
        if (_size > LargestSize)
            Write("The log is full.");
    }

    /// <summary>Writes the exception that ends the program.</summary>
    private void OnUnhandledException(object sender, UnhandledExceptionEventArgs args) => Write($"The program ends: {args.ExceptionObject}");

    /// <summary>Thread-safe.</summary>
    private void Write(string text)
    {
        string line = $"{_clock.LocalDate:HH:mm:ss} {text}";
        lock (_writing)
        {
            _size += line.Length;
            try
            {
                _file!.WriteLine(line);
            }
            catch (IOException)
            {
                // The disk is full or missing. The game continues.
            }
        }
    }
}
