/*
 * Draws the floor of a huge room and what lies about on it, as one model. Draw lays the boards
 * first, then puts rugs, the tipped box and the toys on them, each with a pen moved and turned to
 * its place, so that the drawing methods work round their own origin. The floor is at y = 0: Depth
 * is not applied here, but is for whoever places the model. What looks random comes from
 * Noise.Pick, fed with the number of the toy or the board.
 */
using Game.Battlefield.Scenery;

namespace Game.Workshop;

/// <summary>What one sees far below a built map: floorboards, rugs, and the box from which the blocks have been tipped out.</summary>
sealed class ShelfRoom : Model
{
    /// <summary>Metres below the map.</summary>
    public const float Depth = 58;

    /// <summary>A run leads along x, over three maps. There lies all that one sees.</summary>
    const float From = -150, To = 390, Breadth = 260;

    /// <summary>Metres that the floor goes on to all sides: a map may have its exit on any of them, and the next ones then come turned.</summary>
    const float Beyond = 220;

    static readonly Paint Cream = new(0xF0DFBC, 0), Pine = new(0xD9A868, 0.08f);
    static readonly uint[] Wools = [0x75608E, 0x3F7A80, 0xD0983A], Toys = [0xC9473C, 0x4579AE, 0xE0A83A, 0x5F9A5A, 0xEAD9B4, 0xD0713F];

    protected override Baking Baking { get; } = Baking.Scenery with { Reach = 9, Lift = 0.05f, Rays = 24 };

    protected override void Draw(Pen pen)
    {
        DrawBoards(pen);
        // Three rugs, at x = 20, 145 and 270, turned by 8, 1 and -6 degrees. They lie 0.1 above
        // the boards, so that the two surfaces do not coincide.
        for (var i = 0; i < Wools.Length; i++)
            DrawRug(pen.At(new(20 + i * 125, 0.1f, 4), turn: new(0, 8 - 7 * i, 0)), Wools[i]);
        DrawBox(pen.At(new(-38, 0, 40), turn: new(0, 150, 0)));
        for (var i = 0; i < 44; i++)
        {
            // Steps of 9 spread the toys along the run, from -34 to 353 before the noise is added.
            // The second argument differs for x, z and turn, so that these do not go together.
            var (x, z) = (-34 + i * 9 + 10 * Noise.Pick(i, 1), 74 * Noise.Pick(i, 2) - 34);
            DrawToy(pen.At(new(x, 0, z), turn: new(0, 360 * Noise.Pick(i, 3), 0)), i);
        }
    }

    static void DrawBoards(Pen pen)
    {
        const float Width = 11, Length = 54, Gap = 0.5f;
        // Half is 11 (130 / 11, cut off) and More is 20, so the rows go from -31 to 30 and cover
        // 341 to either side.
        const int Half = (int)(Breadth / 2 / Width), More = (int)(Beyond / Width);
        var wood = Color.Hex(0xA8764C);
        // A dark ground just below, seen through the gaps between the boards. It reaches 350 to
        // either side, a little further than the rows.
        pen.In(new Paint(wood * 0.5f, 0)).At((From + To) / 2, -0.3f, 0).Sheet(To - From + 2 * Beyond, Breadth + 2 * Beyond, 60);
        // Each row begins up to a board's length earlier, by its own noise, so that the joints do
        // not line up.
        for (var row = -Half - More; row < Half + More; row++)
            for (var start = From - Beyond - Noise.Pick(row, 7) * Length; start < To + Beyond; start += Length)
            {
                // A board starting before From may still reach into the run, hence From - Length:
                // one that starts at -200 ends at -146 and counts.
                var hasThings = row is >= -Half and < Half && start is > From - Length and < To;
                pen.At(start + Length / 2, 0, (row + 0.5f) * Width).In(new Paint(wood * (0.88f + 0.2f * Noise.Pick(row, (int)start)), 0.05f)).Sheet(Length - Gap, Width - Gap, hasThings ? 6 : Length);
            }
    }

    /// <summary>With a border, fringes, and stars in the middle.</summary>
    static void DrawRug(Pen pen, uint wool)
    {
        // This Depth is the rug's own and hides that of the class. That both are 58 binds neither
        // to the other.
        const float Width = 92, Depth = 58;
        var dark = new Paint(Color.Hex(wool) * 0.72f, 0);
        pen.In(new Paint(wool, 0)).Sheet(Width, Depth, 5);
        // Each entry is a frame of four strips. The inset is measured to the middle of a strip:
        // 6.5 with a breadth of 3 covers 5 to 8 from the edge.
        foreach (var (inset, breadth, paint) in new[] { (3f, 1.6f, Cream), (6.5f, 3f, dark), (11f, 0.8f, Cream) })
            foreach (var side in new[] { -1, 1 })
            {
                pen.At(0, 0.12f, side * (Depth / 2 - inset)).In(paint).Sheet(Width - 2 * inset, breadth, 6);
                pen.At(side * (Width / 2 - inset), 0.12f, 0).In(paint).Sheet(breadth, Depth - 2 * inset, 6);
            }
        for (var i = -2; i <= 2; i++)
        {
            // Large and small stars take turns: i = -2, 0 and 2 are large. Comparing with 0 also
            // works below zero, where -1 % 2 is -1.
            pen.At(new(i * 14, 0.12f, 0), turn: new(0, 18, 0)).In(i % 2 == 0 ? Cream : dark).Star(i % 2 == 0 ? 7 : 5, 2);
            if (i % 2 == 0)
                pen.At(new(i * 14, 0.2f, 0), turn: new(0, 18, 0)).In(dark).Star(3, 2);
        }
        // Threads of 0.8 every 1.8, from -28.2 to 27.6: 32 on each short side.
        for (var z = -Depth / 2 + 0.8f; z < Depth / 2; z += 1.8f)
            foreach (var side in new[] { -1, 1 })
                pen.In(Cream).Box(side * (Width / 2 + 1.3f), 0.1f, z, 2.8f, 0.2f, 0.8f, 0);
    }

    /// <summary>Open, on its side, with a paper label.</summary>
    static void DrawBox(Pen pen)
    {
        const float Width = 34, Height = 16, Length = 24, Board = 1.2f;
        pen.In(Pine).Box(0, Board / 2, 0, Width, Board, Length, 0.2f);
        pen.In(Pine).Box(0, Height - Board / 2, 0, Width, Board, Length, 0.2f);
        foreach (var side in new[] { -1, 1 })
            pen.In(Pine).Box(side * (Width - Board) / 2, Height / 2, 0, Board, Height, Length, 0.2f);
        // The back wall. There is none at the other end of z, where the toys came out.
        pen.In(Pine).Box(0, Height / 2, -Length / 2, Width, Height, Board, 0.2f);
        pen.In(0xC9473C).Box(0, Height + 0.05f, 0, Width * 0.6f, 0.2f, Length * 0.5f, 0);
        // The label's top is at Height + 0.15, so the star lies 0.1 above it.
        pen.At(0, Height + 0.25f, 0).In(Cream).Star(4.5f, 3);
    }

    static void DrawToy(Pen pen, int number)
    {
        // Colours repeat after 6 and shapes after 5, so the same pair comes back only after 30
        // toys.
        Paint paint = new(Toys[number % Toys.Length], 0.15f);
        var size = 5 + 3 * Noise.Pick(number, 5);
        // Two remainders of five give blocks: of 44 toys 18 are blocks, 9 rods, 9 planks and 8
        // balls.
        switch (number % 5)
        {
            case 0 or 1:
                pen.In(paint).Box(0, size / 2, 0, size, size, size, 0.4f);
                pen.At(0, size + 0.03f, 0).In(Cream).Star(size * 0.34f, 3);
                break;
            case 2:
                // The height of the middle equals the radius, so that it rests on the floor; the
                // other shapes are raised by half their height likewise.
                pen.In(paint).Rod(new(-size, size * 0.35f, 0), new(size, size * 0.35f, 0), size * 0.35f, segments: 14);
                break;
            case 3:
                pen.In(paint).Box(0, size * 0.3f, 0, size * 2.4f, size * 0.6f, size, 0.4f);
                break;
            default:
                pen.In(paint).Ball(new(0, size * 0.6f, 0), size * 0.6f);
                break;
        }
    }
}
