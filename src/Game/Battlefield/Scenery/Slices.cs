namespace Game.Battlefield.Scenery;

/// <summary>Slices of fruit that lie flat, however large.</summary>
public static class Slices
{
    static readonly Paint White = new(0xFFF8E6, 0);

    /// <summary>An orange, a lemon and the like: peel, white pith, and the segments between it.</summary>
    /// <param name="peel">How thick it is, as a share of the radius.</param>
    public static void Citrus(this Pen pen, float radius, Paint skin, Paint flesh, int segments, float peel = 0.055f)
    {
        const int Corners = 12;
        const float Square = 3, Pith = 0.043f;
        var half = MathF.PI / segments; // from the middle of a segment to its sides
        var gap = 0.073f * radius; // by which each stays away from the middle, and so from the next
        pen.At(0, 0.01f, 0).In(skin).Round(radius, square: Square);
        pen.At(0, 0.02f, 0).In(White).Round(radius * (1 - peel), square: Square);
        for (var i = 0; i < segments; i++)
            pen.At(default, turn: new(0, -float.RadiansToDegrees(half * (2 * i + 1)), 0)).At(new(gap, 0.03f, 0), turn: new(0, float.RadiansToDegrees(half), 0))
                .In(flesh).Patch(LengthAt, 1f / segments, Square, around: segments * Corners);

        float LengthAt(float angle) => (radius * (1 - peel - Pith) - gap) * (1 - 0.1f * MathF.Pow(angle / half - 1, 6)); // its outer corners are round
    }
}
