using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Sounds;

/// <summary>Lets the application on this thread be heard. Without a sound device the game plays on in silence.</summary>
sealed unsafe class Speaker : IDisposable
{
    /// <summary>The library spreads each stream between left and right, and in the middle leaves this share for either. Our mixer has done that already.</summary>
    const float Middle = 0.6875f;

    static readonly Mixer Mixer = new(); // the process has one device

    readonly AudioStream stream;
    readonly bool isOpen;

    public Speaker()
    {
        HushDrivers();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        isOpen = Raylib.IsAudioDeviceReady();
        if (!isOpen)
        {
            Log.Warn("No sound device was found: the game plays on in silence.");
            return;
        }
        stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, 1 / Middle);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        Mixer.Current = Mixer;
        _ = Engine.Sounds.Sound.PrepareEffects();
    }

    public void Dispose()
    {
        if (!isOpen)
            return;
        Mixer.Current = null;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    /// <summary>Without a device, Linux has some thirty lines to say about it. One of ours is enough.</summary>
    static void HushDrivers()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }

    /// <summary>Runs on the device's own thread.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* stream, uint moments) => Mixer.Fill(new(stream, (int)moments * 2));
}
