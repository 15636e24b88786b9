/*
 * Turns three corners of the picture into directions in the world and passes one of them, with the
 * two edges that start there, to the sky shader, before the lab covers the picture.
 */
namespace Engine.Desktop.Drawing;

/// <summary>Fills what nothing has covered, if the camera can see above the horizon.</summary>
sealed class SkyPainter(Lighting lighting, FilmLab lab) : IDisposable
{
    readonly LitShader shader = new("screen.vert", "sky.frag");

    public void Draw(in View view)
    {
        Matrix4x4.Invert(view.ToClip, out var toWorld);
        var (lowerLeft, lowerRight, upperLeft) = (Direction(-1, -1, view, toWorld), Direction(1, -1, view, toWorld), Direction(-1, 1, view, toWorld));
        // The fourth corner follows from the other three, as the far plane is a parallelogram. One
        // corner at or above the horizon is enough to draw.
        if (upperLeft.Y < 0 && lowerLeft.Y < 0 && (upperLeft + lowerRight - lowerLeft).Y < 0)
            return;
        var day = Daylight.Current;
        var program = lighting.Use(shader, view);
        program.Set("lowerLeft", lowerLeft);
        program.Set("across", lowerRight - lowerLeft);
        program.Set("upwards", upperLeft - lowerLeft);
        program.Set("zenith", new Vector3(day.Zenith.R, day.Zenith.G, day.Zenith.B));
        program.Set("clouds", new Vector3(day.Clouds.R, day.Clouds.G, day.Clouds.B));
        lab.Cover();
    }

    public void Dispose() => shader.Dispose();

    static Vector3 Direction(float x, float y, in View view, in Matrix4x4 toWorld)
    {
        var far = Vector4.Transform(new Vector4(x, y, 1, 1), toWorld);
        // Left at full length: normalised corners would no longer span a flat plane.
        return new Vector3(far.X, far.Y, far.Z) / far.W - view.Eye;
    }
}
