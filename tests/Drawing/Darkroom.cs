using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Desktop;
using SkiaSharp;

namespace Tests.Drawing;

/// <summary>A small window for tests that look at pictures. Only one is open at a time, whatever else runs.</summary>
sealed class Darkroom : IDisposable
{
    /// <summary>Pixels.</summary>
    public const int Width = 160, Height = 120;

    static readonly Lock Door = new();

    readonly Window window;
    readonly string file = Path.Combine(Path.GetTempPath(), $"darkroom-{Environment.ProcessId}.png");
    SKBitmap? picture;

    public Darkroom()
    {
        if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") == null)
            Assert.Ignore("There is no display. The test command brings one.");
        Door.Enter();
        try
        {
            window = Open(tries: 20);
        }
        catch
        {
            Door.Exit();
            throw;
        }
        KeepDriver();
    }

    /// <summary>Lets some frames pass, and looks at the last.</summary>
    public void Shoot(int frames = 1)
    {
        for (var i = 0; i < frames; i++)
            window.Frame(Time.Step);
        window.SavePicture(file);
        picture?.Dispose();
        picture = SKBitmap.Decode(file);
        File.Delete(file);
    }

    /// <summary>The colour of a pixel, counted from the lower left.</summary>
    public Color At(Vector2 point) => Read(picture!, point);

    /// <summary>The colour where a camera sees a point of the world.</summary>
    public Color At(Camera camera, Vector3 point) => At(new(camera.ToScreen(point).X, camera.ToScreen(point).Y));

    public static Color Read(SKBitmap picture, Vector2 point)
    {
        var pixel = picture.GetPixel((int)point.X, picture.Height - 1 - (int)point.Y);
        return new(pixel.Red / 255f, pixel.Green / 255f, pixel.Blue / 255f, pixel.Alpha / 255f);
    }

    /// <summary>A virtual screen starts anew when its last window closes, and meanwhile lets nobody in.</summary>
    static Window Open(int tries)
    {
        try
        {
            return new(Application.Current, "darkroom", Width, Height);
        }
        catch (WindowException) when (tries > 1)
        {
            Thread.Sleep(100);
            return Open(tries - 1);
        }
    }

    /// <summary>The last window to close unloads the graphics driver, which still wants to be told when this thread ends.</summary>
    static void KeepDriver()
    {
        foreach (ProcessModule module in Process.GetCurrentProcess().Modules)
            NativeLibrary.TryLoad(module.FileName, out _);
    }

    public void Dispose()
    {
        picture?.Dispose();
        window.Dispose();
        Door.Exit();
    }
}
