/*
 * Builds the tap out of lathed, swept and rod shapes around a pillar at the origin. Draw makes the
 * pillar, the spout and its mouth, and calls DrawHandle once for each side. Bow gives the middle
 * line of the spout, which must end above Mouth. Tap places the water at Mouth and finds the
 * handles by the names of their pieces.
 */
namespace Game.Battle.Arenas.Bathtub;

/// <summary>A tap of brass with porcelain buttons, in its true size beside a toy. Its mouth looks to the right.</summary>
sealed class TapModel : Model
{
    /// <summary>Where the water comes out.</summary>
    public static readonly Vector3 Mouth = new(9.2f, MouthHeight, 0);

    /// <summary>
    /// A constant of its own, for Tap works out its constant Depth from it, which it could not do
    /// from the vector Mouth.
    /// </summary>
    public const float MouthHeight = 2.5f;

    static readonly Paint Brass = new(0xD9A845, 0.5f), Dark = new(0xA87A30, 0.4f), Porcelain = new(0xFBF7EC, 0.4f),
        Hot = new(0xD8483A, 0.3f), Cold = new(0x3A78C8, 0.3f);

    /// <summary>A streak of light on the spout.</summary>
    static readonly Color Shine = Color.Hex(0xFFF6D8);

    protected override Baking Baking => Baking.Toy with { Reach = 1.5f, Zenith = 0.1f, Darkest = 0.7f };

    protected override void Draw(Pen pen)
    {
        pen.In(Brass).Lathe(32, (0, 0), (2, 0), (2, 0.18f), (1.75f, 0.34f), (1.15f, 0.5f), (0.95f, 0.9f), (0.95f, 2.6f),
            (1.12f, 2.75f), (1.12f, 3.05f), (0.85f, 3.25f), (0, 3.3f));
        foreach (var height in new[] { 0.95f, 2.6f })
            pen.In(Dark).Hoop(new(0, height, 0), Vector3.UnitY, 1, 0.09f, segments: 28);
        // The streak is full within about 0.03 of z = 0.1 and gone about 0.37 from it.
        pen.In(Brass).Shaded(static (place, brass) => Color.Lerp(brass, Shine, 0.8f * Math.Clamp(1.1f - 3 * MathF.Abs(place.Z - 0.1f), 0, 1)))
            .Taper(0.74f, 0.6f, 20, [.. Enumerable.Range(0, 25).Select(static i => Bow(i / 24f))]);
        pen.At(Mouth).In(Brass).Lathe(28, (0.45f, 0.1f), (0.45f, 0), (0.78f, 0), (0.8f, 0.35f), (0.62f, 0.6f));
        pen.In(Dark).Disc(Mouth + new Vector3(0, 0.12f, 0), -Vector3.UnitY, 0.46f, 0.02f, segments: 20);
        foreach (var side in new[] { -1, 1 })
            DrawHandle(pen, side);
    }

    /// <summary>The spout, from the pillar to the mouth.</summary>
    static Vector3 Bow(float share)
    {
        const float Top = 4.7f, Foot = 2.8f, Bend = 1.6f; // metres
        // The first quarter of the way bends up, the last bends down, and the half between runs
        // level. So share 0 gives (0, 2.8), 0.25 gives (1.6, 4.7), 0.75 gives (7.6, 4.7) and 1
        // gives (9.2, 2.8), which is 0.3 above the mouth.
        var (left, right) = (Math.Clamp(share * 4, 0, 1), Math.Clamp(share * 4 - 3, 0, 1));
        var (up, aside) = MathF.SinCos(left * MathF.PI / 2);
        var (down, ahead) = MathF.SinCos(right * MathF.PI / 2) is var (sine, cosine) ? (1 - cosine, sine) : default;
        var level = Math.Clamp(share * 2 - 0.5f, 0, 1) * (Mouth.X - 2 * Bend);
        return new(Bend * (1 - aside) + level + Bend * ahead, Foot + (Top - Foot) * up - (Top - Mouth.Y - 0.3f) * down, 0);
    }

    static void DrawHandle(Pen pen, int side)
    {
        var arm = new Vector3(0, 1.9f, side * 3.1f);
        pen.In(Brass).Rod(new(0, 1.9f, side * 0.7f), arm, 0.5f, segments: 18);
        // A named piece, so that Tap can find it and turn it about the end of its arm; the names
        // must match those in Tap.
        var handle = pen.Piece(side < 0 ? "cold" : "hot", at: arm);
        handle.In(Brass).Ball(default, 0.72f, segments: 20);
        for (var i = 0; i < 4; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 2 + 0.4f);
            var tip = new Vector3(cosine * 1.7f, sine * 1.7f, 0);
            handle.In(Brass).Rod(default, tip, 0.24f, 0.3f, segments: 12);
            handle.In(Porcelain).Ball(tip, 0.42f, segments: 14);
        }
        handle.In(Porcelain).Disc(new(0, 0, side * 0.55f), new(0, 0, side), 0.6f, 0.25f, segments: 20);
        handle.In(side < 0 ? Cold : Hot).Disc(new(0, 0, side * 0.8f), new(0, 0, side), 0.34f, 0.03f, segments: 16);
    }
}
