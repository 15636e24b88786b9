/*
 * Draws the hill in two groups. The green side blocks and the stone posts go to the main pen and
 * stay visible; the slopes, arches, firs and hut go to the piece "roof", which Tunnel switches off
 * while the player is inside. Whatever would hide the inside from above belongs to that piece.
 */
namespace Game.Battlefield.Railways;

/// <summary>A green hill of wood, as one puts it over toy rails: a hole through it, firs and a goat's hut on top.</summary>
sealed class TunnelModel : Model
{
    /// <summary>Metres: along the rails, from wall to wall inside, and over all.</summary>
    public const float Length = 7, Inside = 3.4f, Width = 5.6f;

    /// <summary>How high the hole is, and the hill, in metres.</summary>
    public const float Clear = 2.1f, Height = 3.3f;

    static readonly Paint Green = new(0x6E9A4F, 0.08f), Light = new(0x8DB660, 0.08f), Stone = new(0xD8C6A4, 0.1f), Dark = new(0xA98F6C, 0.1f), Wood = new(0x8A5A38, 0.1f),
        Fir = new(0x3F7A4C, 0.1f), Wall = new(0xF4E6C8, 0.15f), Roof = new(0xC8412F, 0.2f);

    protected override void Draw(Pen pen)
    {
        const float Side = (Width - Inside) / 2;
        foreach (var side in new[] { -1, 1 })
            pen.In(Green).Box(side * (Inside + Side) / 2, Clear / 2, 0, Side, Clear, Length - 0.3f, 0.08f);
        var roof = pen.Piece("roof");
        var hill = roof.In(Green).Shaded(static (place, color) => Noise.Rough(place * 0.9f) > 0.55f ? Color.Lerp(color, Light.Color, 0.8f) : color);
        const float End = Length / 2 - 0.15f;
        // The upper slope starts at 2.4 across and 2.6 high, just inside and below the end of the
        // lower one at 2.45 and 2.65, so no gap shows between them.
        foreach (var (foot, low, top, high) in new[] { (Width / 2, Clear - 0.2f, Width / 2 - 0.35f, Clear + 0.55f), (Width / 2 - 0.4f, Clear + 0.5f, 1.2f, Height) })
            hill.Slab(0.2f, (foot, low, -End), (foot, low, End), (top, high, -End), (top, high, End));
        foreach (var end in new[] { -1, 1 })
        {
            const int Stones = 9;
            for (var i = 0; i < Stones; i++)
            {
                // Dividing by one less than the number of stones puts the first and last at the
                // two feet: steps of 22.5 degrees, with stone 4 at the crown, 2.35 high.
                var (sine, cosine) = MathF.SinCos(MathF.PI * i / (Stones - 1));
                roof.At(new((Inside / 2 + 0.16f) * cosine, 1.15f + 1.2f * sine, end * Length / 2), turn: new(0, 0, float.RadiansToDegrees(MathF.PI * i / (Stones - 1))))
                    .In(i % 2 == 0 ? Stone : Dark).Box(0, 0, 0, 0.42f, 0.62f, 0.34f, 0.05f);
            }
            // The posts reach up to 1, and the lowest arch stones down to 0.84, so they overlap.
            foreach (var side in new[] { -1, 1 })
                pen.In(Stone).Box(side * (Inside / 2 + 0.2f), 0.5f, end * Length / 2, 0.44f, 1, 0.34f, 0.05f);
        }
        foreach (var (x, z, size) in new[] { (-1.4f, 2.2f, 1f), (1.3f, 1.3f, 0.8f), (-1.1f, -2.3f, 0.9f), (1.5f, -2.5f, 1.1f), (-0.3f, 2.7f, 0.7f) })
        {
            // Firs further out stand lower, as the hill falls away: at X 1.5 the foot is at 3.0
            // instead of 3.3. The trunk starts below that, so it is rooted on the slope.
            var tree = roof.At(new(x, Height - 0.2f * MathF.Abs(x), z), scale: size);
            tree.In(Wood).Rod(new(0, -0.2f, 0), new(0, 0.3f, 0), 0.08f);
            // The radius jumps from 0.14 to 0.36 at the same height, which parts the fir into two
            // tiers.
            tree.In(Fir).Lathe(14, (0.5f, 0.25f), (0.14f, 0.85f), (0.36f, 0.85f), (0, 1.5f));
        }
        var hut = roof.At(new(0.15f, Height, -0.4f), turn: new(0, 24, 0));
        hut.In(Wall).Box(0, 0.3f, 0, 1, 0.7f, 0.8f, 0.03f);
        hut.In(Roof).Slab(0.03f, (0.68f, 0.6f, -0.55f), (0.68f, 0.6f, 0.55f), (0, 1.15f, -0.55f), (0, 1.15f, 0.55f));
    }
}
