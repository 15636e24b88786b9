using Raylib_cs;

namespace Engine.Desktop.Notices;

/// <summary>
/// A window with a few words for the player, until he closes it or strikes any key. It needs neither the game's interface nor its shaders: they may
/// be what is wrong.
/// </summary>
static class NoticeWindow
{
    const int Width = 800, Height = 400, PicturesPerSecond = 30;

    /// <exception cref="WindowException">It would stay black.</exception>
    public static void Show(string text)
    {
        if (Raylib.IsWindowReady())
            Raylib.CloseWindow(); // the game had one already when it failed
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        LastWords.Hear(text);
        Raylib.InitWindow(Width, Height, "Clatterfield");
        LastWords.Forget();
        if (Rlgl.GetShaderIdDefault() == 0)
        {
            Raylib.CloseWindow();
            throw new WindowException("This machine's graphics cannot even draw a picture.");
        }
        Raylib.SetTargetFPS(PicturesPerSecond);
        var picture = NoticePicture.Paint(text, Width, Height);
        while (!Raylib.WindowShouldClose() && Raylib.GetKeyPressed() == 0 && !Raylib.IsMouseButtonReleased(MouseButton.Left))
        {
            Raylib.BeginDrawing();
            if (picture is { } painted)
                Raylib.DrawTexture(painted, 0, 0, Raylib_cs.Color.White);
            else
                DrawPlain(text);
            Raylib.EndDrawing();
        }
        Raylib.CloseWindow();
    }

    /// <summary>The library has letters of its own, for machines without fonts.</summary>
    static void DrawPlain(string text)
    {
        const int Size = 20;
        Raylib.ClearBackground(new(0x20, 0x29, 0x4F, 0xFF));
        Raylib.DrawText(text, (Width - Raylib.MeasureText(text, Size)) / 2, (Height - Size) / 2, Size, Raylib_cs.Color.White);
    }
}
