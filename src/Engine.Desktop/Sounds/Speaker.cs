using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Sounds;

/// <summary>
/// Lets the application on this thread be heard. Without a sound device the game plays on in silence, until there is one: headphones may come late.
/// </summary>
sealed unsafe class Speaker : IDisposable
{
    /// <summary>The library spreads each stream between left and right, and in the middle leaves this share for either. Our mixer has done that already.</summary>
    const float Middle = 0.6875f;

    /// <summary>Milliseconds for which the player waits for a device that does not answer: until he sees the game, and until it has ended.</summary>
    const int LongestWelcome = 500, LongestFarewell = 1000;

    /// <summary>
    /// Milliseconds. On Linux one is enough: its sound service leads us from device to device by itself, and where there is none, the library leaks a file
    /// with each try.
    /// </summary>
    static readonly int BetweenTries = OperatingSystem.IsLinux() ? Timeout.Infinite : 3000;

    static readonly Mixer Mixer = new(); // the process has one device

    readonly Application application = Application.Current;
    readonly ManualResetEventSlim hasTried = new(), isEnding = new();

    /// <summary>The device is its own business: to look for one takes longer than a frame, and if the system's sound has broken down, one never opens, or never closes.</summary>
    readonly Thread keeper;

    public Speaker()
    {
        keeper = new(Keep) { Name = "speaker", IsBackground = true };
        keeper.Start();
        if (hasTried.Wait(LongestWelcome)) // or the first song would begin unheard
            return;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Log.Warn("The sound device does not answer yet: the game begins in silence.");
    }

    public void Dispose()
    {
        Mixer.Current = null;
        isEnding.Set();
        if (!keeper.Join(LongestFarewell))
            Log.Warn("The sound device does not answer any more, and stays open until the program has ended.");
    }

    void Keep()
    {
        HushDrivers();
        do
            if (TryOpen())
                PlayOn();
            else if (!hasTried.IsSet)
            {
                Log.Warn("No sound device was found: the game plays on in silence.");
                hasTried.Set();
            }
        while (!isEnding.Wait(BetweenTries));
    }

    /// <summary>Until the end, or until the device has gone, such as the only headphones. Then it takes no more sound.</summary>
    void PlayOn()
    {
        var stream = Raylib.LoadAudioStream(Mixer.Rate, 32, 2);
        Raylib.SetAudioStreamVolume(stream, 1 / Middle);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
        application.Post(static () =>
        {
            Mixer.Current = Mixer;
            _ = Engine.Sounds.Sound.PrepareEffects();
        });
        hasTried.Set();
        int before;
        do
            before = Mixer.BlockCount;
        while (!isEnding.Wait(BetweenTries) && Mixer.BlockCount != before);
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
    }

    static bool TryOpen()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return Raylib.IsAudioDeviceReady();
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
