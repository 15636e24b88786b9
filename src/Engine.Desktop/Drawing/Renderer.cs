using Engine.Desktop.Effects;
using Engine.Desktop.Ui;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Draws what the active cameras see, and the user interface above it.</summary>
sealed class Renderer : IDisposable
{
    readonly Lighting lighting = new();
    readonly EffectPainter effects;
    readonly UiPainter ui = new();

    public Renderer() => effects = new(lighting);

    public void Draw()
    {
        Raylib.ClearBackground(new(0xEE, 0xDA, 0xBC, 0xFF));
        foreach (var camera in Camera.All)
            Draw(ViewOf(camera));
        ui.DrawScreen();
    }

    public void Dispose()
    {
        effects.Dispose();
        lighting.Dispose();
        ui.Dispose();
    }

    void Draw(in View view)
    {
        lighting.Prepare(view);
        effects.Draw(view);
        ui.DrawScene(view);
    }

    static View ViewOf(Camera camera)
    {
        var (place, size) = (camera.Object, Screen.Size);
        var toView = Matrix4x4.CreateLookToLeftHanded(place.Position, place.Forward, place.Up);
        var toClip = toView * Projection.Perspective(camera.FieldOfView, size.X / size.Y, camera.Near, camera.Far);
        return new(place.Position, place.Right, place.Up, place.Forward, toClip, size, (float)Time.Now, Screen.Quality);
    }
}
