using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Audio;

/// <summary>Outputs the mixer's sound.</summary>
internal sealed unsafe class SoundDevice : IDisposable
{
    /// <summary>Raylib plays both channels of a centred stream at this volume.</summary>
    private const float CentreVolume = 0.6875f;

    private static readonly TimeSpan s_maxClosing = TimeSpan.FromSeconds(1);

    private static Mixer? s_mixer;          // static, because the device's callback has no parameter for it

    private readonly AudioStream _stream;

    private SoundDevice()
    {
        _stream = Raylib.LoadAudioStream(Samples.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(_stream, 1 / CentreVolume);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
    }

    /// <summary>Opens the sound device. Returns null if there is none; the game is silent then.</summary>
    public static SoundDevice? Open(Mixer mixer)
    {
        if (OperatingSystem.IsLinux())
            SuppressMessages();
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
            return null;
        s_mixer = mixer;
        return new SoundDevice();
    }

    public void Dispose()
    {
        // If the system's sound server has ended meanwhile, the device never closes, and the program would never end.
        var closing = new Thread(Close) { IsBackground = true, Name = "Sound device" };
        closing.Start();
        closing.Join(s_maxClosing);
    }

    private void Close()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        s_mixer = null;
    }

    /// <summary>Suppresses the messages that the system's sound library prints without a sound card.</summary>
    private static void SuppressMessages()
    {
        try
        {
            SetErrorHandler(&Ignore);
        }
        catch (Exception exception) when (exception is DllNotFoundException or EntryPointNotFoundException)
        {
            // Without that library there are no messages either.
        }
    }

    [DllImport("libasound.so.2", EntryPoint = "snd_lib_error_set_handler")]
    private static extern int SetErrorHandler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* buffer, uint count) => s_mixer!.Render(new Span<float>(buffer, (int)count * 2));
}
