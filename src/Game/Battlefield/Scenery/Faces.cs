namespace Game.Battlefield.Scenery;

/// <summary>Faces as one paints them on stones and stitches them onto pillows: level around the pen, for somebody who looks along z.</summary>
public static class Faces
{
    /// <param name="size">Half as wide as the whole face, in metres.</param>
    /// <param name="ink">Of eyes and mouth.</param>
    /// <param name="blush">Of its cheeks.</param>
    public static void Face(this Pen pen, float size, Paint ink, Paint blush)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(ink).At(side * 0.45f * size, 0, 0.18f * size).Arc(0.24f * size, 195, 345, 0.1f * size);
            pen.In(blush).At(side * 0.78f * size, 0, -0.22f * size).Round(0.19f * size, square: size, around: 12);
        }
        pen.In(ink).At(0, 0, -0.08f * size).Arc(0.3f * size, 205, 335, 0.1f * size);
    }

    /// <summary>A level piece of a ring around the pen, from one angle to another, in degrees from x on towards z.</summary>
    /// <param name="width">Of the line, in metres.</param>
    public static void Arc(this Pen pen, float radius, float start, float end, float width)
    {
        var steps = Math.Max(2, (int)((end - start) / 22));
        (int Inner, int Outer)[] rim = [.. from step in Enumerable.Range(0, steps + 1)
            let way = MathF.SinCos(float.DegreesToRadians(float.Lerp(start, end, (float)step / steps)))
            let outward = new Vector3(way.Cos, 0, way.Sin)
            select (pen.Corner(outward * (radius - width / 2), Vector3.UnitY), pen.Corner(outward * (radius + width / 2), Vector3.UnitY))];
        for (var i = 0; i < steps; i++)
            pen.Quad(rim[i].Inner, rim[i].Outer, rim[i + 1].Outer, rim[i + 1].Inner);
    }
}
