using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Platform;

/// <summary>Messages of the program outside of its window.</summary>
public static partial class Terminal
{
    private const int Output = -11, Error = -12, ParentProcess = -1;
    private const int DiskFile = 1, Pipe = 3;
    private const uint ErrorIcon = 0x10;

    /// <summary>
    /// Lets a program for Windows, which has no terminal of its own, write to the one that started it. Call this before the first
    /// use of <see cref="Console"/>.
    /// </summary>
    public static void Attach()
    {
        if (!OperatingSystem.IsWindows())
            return;
        nint output = GetStandardHandle(Output), error = GetStandardHandle(Error);
        AttachConsole(ParentProcess);
        // Attaching replaces both, also where the caller has redirected them.
        if (GetFileType(output) is DiskFile or Pipe)
            SetStandardHandle(Output, output);
        if (GetFileType(error) is DiskFile or Pipe)
            SetStandardHandle(Error, error);
    }

    /// <summary>Tells the player why the game ends, when it cannot draw a window. Without a terminal, the system shows the text in one.</summary>
    public static void ShowFatal(string text)
    {
        Console.Error.WriteLine(text);
        if (OperatingSystem.IsWindows())
            ShowMessageBox(0, text, AppDomain.CurrentDomain.FriendlyName, ErrorIcon);
        else if (OperatingSystem.IsLinux() && Console.IsErrorRedirected)
            _ = TryStart("zenity", "--error", "--no-markup", "--text", text) || TryStart("kdialog", "--error", text);
    }

    /// <summary>Returns false if the desktop does not have this program.</summary>
    private static bool TryStart(string program, params string[] arguments)
    {
        try
        {
            Process.Start(program, arguments).Dispose();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }

    [LibraryImport("kernel32", EntryPoint = "GetStdHandle")]
    private static partial nint GetStandardHandle(int id);

    [LibraryImport("kernel32", EntryPoint = "SetStdHandle")]
    private static partial int SetStandardHandle(int id, nint handle);

    [LibraryImport("kernel32")]
    private static partial int GetFileType(nint handle);

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessageBox(nint owner, string text, string title, uint type);
}
