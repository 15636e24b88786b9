using Engine.Desktop.Drawing;
using Engine.Desktop.Input;
using Engine.Desktop.Notices;
using Engine.Desktop.Sounds;
using Engine.Desktop.Ui.Fonts;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The native window: it lets an application live, shows what its scene asks for, and hands it what the player does.</summary>
public sealed class Window : IDisposable
{
    /// <summary>Seconds.</summary>
    const double PictureEvery = 2;

    readonly Application application;
    readonly Renderer renderer;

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
        Raylib.SetExitKey(KeyboardKey.Null);
        Screen.Size = new(width, height);
        if (Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) is > 0 and var rate) // a virtual screen has none
            Screen.RefreshRate = rate;
        Raylib.SetTargetFPS(Screen.RefreshRate);
        renderer = new();
        Screen.IsWhole = false; // nothing is to be seen yet
    }

    /// <summary>Goes on until the player closes the window or the game quits.</summary>
    /// <param name="picture">A PNG file to renew every few seconds with what the window shows.</param>
    public void Run(string? picture = null)
    {
        using var speaker = new Speaker();
        var nextPicture = PictureEvery;
        var isAhead = false;
        while (!Raylib.WindowShouldClose() && !application.IsQuitting)
        {
            Frame(Raylib.GetFrameTime());
            if (!isAhead && renderer.IsSettled)
            {
                isAhead = true;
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
        Screen.Size = new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        DeviceReader.Read();
        application.IsPaused = Raylib.IsWindowMinimized();
        application.HasFocus = Raylib.IsWindowFocused();
        application.Frame(seconds);
        Raylib.BeginDrawing();
        renderer.Draw();
        Raylib.EndDrawing();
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
        var isSaved = Raylib.ExportImage(image, part);
        Raylib.UnloadImage(image);
        if (!isSaved)
            throw new IOException($"The picture could not be written to {path}.");
        File.Move(part, path, overwrite: true); // who looks at it meanwhile sees a whole one
    }

    public void Dispose()
    {
        renderer.Dispose();
        Raylib.CloseWindow();
    }
}
