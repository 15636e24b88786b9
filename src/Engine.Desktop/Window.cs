using Engine.Desktop.Drawing;
using Engine.Desktop.Input;
using Engine.Desktop.Notices;
using Engine.Desktop.Sounds;
using Engine.Desktop.Ui.Fonts;
using Engine.Desktop.Ui.Icons;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The native window: it lets an application live, shows what its scene asks for, and hands it what the player does.</summary>
public sealed class Window : IDisposable
{
    /// <summary>Seconds.</summary>
    const double PictureEvery = 2;

    /// <summary>The system needs the rest of its height for titles and its task bar.</summary>
    const float MostOfScreen = 0.88f;

    /// <summary>Pictures a second more than the screen shows, which itself holds them back: one of 59.94 reports 59, and would miss one each second.</summary>
    const int Spare = 3;

    readonly Application application;
    readonly Renderer renderer;
    readonly FullScreen fullScreen = new();

    /// <exception cref="WindowException">There is no display, or it cannot draw.</exception>
    public Window(Application application, string title, int width, int height)
    {
        this.application = application;
        application.LinkOpening += Browser.Show;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.AlwaysRunWindow | ConfigFlags.HighDpiWindow);
        NoiseTexture.LookAhead();
        LastWords.Hear(work: Typefaces.LookAhead());
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady())
            throw new WindowException(LastWords.NoWindow);
        LastWords.Forget();
        KeyboardLayout.Tell();
        Raylib.SetExitKey(KeyboardKey.Null);
        Screen.Size = new(width, height);
        if (Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate) // a virtual screen has none
            Screen.RefreshRate = rate;
        Raylib.SetTargetFPS(Screen.RefreshRate + Spare);
        renderer = new();
        Screen.IsWhole = false; // nothing is to be seen yet
    }

    /// <summary>Goes on until the player closes the window or the game quits.</summary>
    /// <param name="picture">A PNG file to renew every few seconds with what the window shows.</param>
    public void Run(string? picture = null)
    {
        using var speaker = new Speaker();
        if ((OperatingSystem.IsMacOS() ? Raylib.GetScreenHeight() : Raylib.GetRenderHeight()) > Raylib.GetMonitorHeight(Raylib.GetCurrentMonitor()) * MostOfScreen)
            Raylib.MaximizeWindow(); // or its title would be above the screen
        var nextPicture = PictureEvery;
        var isAhead = false;
        var choice = new PictureChoice();
        var last = Raylib.GetTime();
        while (!IsOver())
        {
            var now = Raylib.GetTime();
            Live((float)(now - last));
            last = now;
            if (choice.Take(now, Time.Now, isSeen: !application.IsPaused, renderer.HasNews))
            {
                var before = Environment.CpuUsage.TotalTime;
                Draw();
                choice.Note(now, Time.Now, Raylib.GetTime() - now, (Environment.CpuUsage.TotalTime - before).TotalSeconds);
            }
            else
                Skip(now);
            if (!isAhead && renderer.IsSettled)
            {
                isAhead = true;
                WindowIcon.Show();
                CodeAhead.Compile([typeof(Window).Assembly, .. application.Content]);
            }
            if (picture == null || Time.RealNow < nextPicture)
                continue;
            SavePicture(picture);
            nextPicture = Time.RealNow + PictureEvery;
        }
    }

    /// <summary>Lets the application live for some real time, and shows the outcome.</summary>
    public void Frame(float seconds)
    {
        Live(seconds);
        Draw();
    }

    /// <summary>Keeps what the window shows in a PNG file.</summary>
    public void SavePicture(string path)
    {
        Raylib.BeginDrawing();
        renderer.Draw();
        Rlgl.DrawRenderBatchActive(); // or what is still queued would be missing
        var image = Raylib.LoadImageFromScreen();
        Raylib.EndDrawing();
        var part = Path.ChangeExtension(path, ".part.png");
        File.WriteAllBytes(part, Pack(image));
        Raylib.UnloadImage(image);
        File.Move(part, path, overwrite: true); // who looks at it meanwhile sees a whole one
    }

    public void Dispose()
    {
        renderer.Dispose();
        Raylib.CloseWindow();
    }

    void Live(float seconds)
    {
        fullScreen.Follow(Screen.IsFull);
        Screen.Size = new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        if (!OperatingSystem.IsMacOS()) // the library forgets to adapt it when the window changes its size on a screen with a scale
            Raylib.SetMouseScale(Screen.Size.X / Math.Max(1, Raylib.GetRenderWidth()), Screen.Size.Y / Math.Max(1, Raylib.GetRenderHeight()));
        DeviceReader.Read();
        application.IsPaused = Raylib.IsWindowMinimized();
        application.HasFocus = Raylib.IsWindowFocused();
        application.Frame(seconds);
    }

    bool IsOver()
    {
        if (Raylib.WindowShouldClose())
            application.Close();
        return application.IsQuitting;
    }

    void Draw()
    {
        Raylib.BeginDrawing();
        renderer.Draw();
        Raylib.EndDrawing();
    }

    /// <summary>Lets the rest of a frame go by without a picture.</summary>
    /// <param name="start">When the frame began.</param>
    void Skip(double start)
    {
        Screen.IsWhole &= !application.IsPaused; // what waits until it has been drawn waits for the next picture
        var left = 1.0 / Screen.RefreshRate - (Raylib.GetTime() - start);
        Thread.Sleep(TimeSpan.FromSeconds(Math.Max(0, left)));
        Raylib.PollInputEvents();
    }

    /// <summary>On Windows the library could not write it itself to a folder such as Jürgen's.</summary>
    static unsafe byte[] Pack(Raylib_cs.Image image)
    {
        int size;
        fixed (byte* type = ".png\0"u8)
        {
            var file = Raylib.ExportImageToMemory(image, (sbyte*)type, &size);
            var packed = new ReadOnlySpan<byte>(file, size).ToArray();
            Raylib.MemFree(file);
            return packed;
        }
    }
}
