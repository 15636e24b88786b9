/*
 * Draws pencil lines as flat quads that face up, singly or joined into a path.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>Lines on the bench.</summary>
static class Pencil
{
    /// <param name="width">Metres.</param>
    public static void Line(this Pen pen, Vector3 from, Vector3 to, float width)
    {
        // Half the width, also added at both ends so that joined lines overlap at a bend: from z =
        // 0 to 4 with width 0.2 covers -0.1 to 4.1.
        var along = (to - from).Normalised() * width / 2;
        var aside = Vector3.Cross(Vector3.UnitY, along);
        int Corner(Vector3 place) => pen.Corner(place, Vector3.UnitY);
        pen.Quad(Corner(from - along - aside), Corner(from - along + aside), Corner(to + along + aside), Corner(to + along - aside));
    }

    public static void Lines(this Pen pen, float width, params ReadOnlySpan<Vector3> way)
    {
        // Fewer than two points draw nothing.
        for (var i = 1; i < way.Length; i++)
            pen.Line(way[i - 1], way[i], width);
    }
}
