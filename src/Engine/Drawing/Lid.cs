namespace Engine.Drawing;

/// <summary>
/// Something wide and level, at the height of its object, that nobody looks through, such as the ground of a map that stands high above a room: windows leave out
/// the scenery that it hides. It is not to be seen itself.
/// </summary>
public sealed class Lid : Visual<Lid>
{
    /// <summary>Whether it has no hole anywhere in a flat box, in the space of its object.</summary>
    public required Func<Bounds, bool> Covers { get; init; }

    /// <summary>Whether all of a box lies below it, for somebody above.</summary>
    /// <param name="eye">From where one looks, with a last part of 1; or the way there, with 0.</param>
    internal bool Hides(Vector4 eye, in Bounds box)
    {
        Matrix4x4.Invert(Object.ToWorld, out var toLid);
        var (from, room) = (Vector4.Transform(eye, toLid), box.In(toLid));
        if (from.Y <= 0 || room.Max.Y >= 0)
            return false;
        var (low, high) = (room.Min, room.Max);
        return Covers(Bounds.None.With(Crossing(low)).With(Crossing(high)).With(Crossing(low with { Y = high.Y })).With(Crossing(high with { Y = low.Y })));

        // Where one looks through the lid to see a place.
        Vector3 Crossing(Vector3 place)
        {
            var point = from * place.Y - new Vector4(place, 1) * from.Y;
            return new Vector3(point.X, 0, point.Z) / point.W;
        }
    }
}
