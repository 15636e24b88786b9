/*
 * Draws the box in code, mostly from profiles of radius and height turned round the upright axis.
 * Draw makes the fixed body first, then the pieces "key", "lid" and "lift", whose names and
 * origins the Opening clip of MusicBox relies on to move them. Crown and Key draw in the frame of
 * the pen they are given, so the caller decides where they stand.
 */
namespace Game.Garage.Boxes;

/// <summary>A music box of lacquer and gold, with a brass "key" in its side. Below its "lid" a "lift" turns like a dancer, and holds the place of the "gift".</summary>
sealed class MusicBoxModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 0.6f, Height = 0.56f;

    /// <summary>
    /// Used for the body and the lid alike, so the posts below and the ribs above meet at the same
    /// angles, 36 degrees apart.
    /// </summary>
    const int Panels = 10;

    /// <summary>Degrees from the back: on the right, where the player sees it turn.</summary>
    const float KeyPlace = 126;

    static readonly Paint Lacquer = new(0x6B2FB5, 0.45f), Ivory = new(0xFFF3DD, 0.3f), Gold = new(0xFFC23E, 0.75f), Velvet = new(0x3A1470, 0.05f), Ruby = new(0xFF3B5C, 0.8f),
        Mirror = new(0xDCEBFF, 0.9f);

    protected override void Draw(Pen pen)
    {
        pen.In(Gold).Lathe(60, (Radius + 0.06f, 0.05f), (Radius + 0.08f, 0.08f), (Radius + 0.06f, 0.12f), (Radius, 0.13f));
        pen.In(Lacquer).Lathe(60, (Radius + 0.01f, 0.1f), (Radius, Height));
        // This profile passes over the rim and down the inside to 0.2, just where the velvet floor
        // starts, so no gap is left between them.
        pen.In(Gold).Lathe(60, (Radius, Height - 0.06f), (Radius + 0.05f, Height - 0.04f), (Radius + 0.05f, Height), (Radius - 0.05f, Height), (Radius - 0.05f, 0.2f));
        pen.In(Velvet).Lathe(60, (Radius - 0.05f, 0.2f), (0, 0.2f));
        for (var i = 0; i < Panels; i++)
        {
            // The half step puts each medallion midway between two posts: 18, 54, 90 degrees and
            // so on.
            var side = pen.At(default, new(0, (i + 0.5f) * 360f / Panels, 0)).At(0, 0.31f, -Radius - 0.004f);
            side.In(Ivory).Disc(default, -Vector3.UnitZ, 0.12f, 0.02f, segments: 24);
            side.In(Gold).Hoop(default, Vector3.UnitZ, 0.125f, 0.014f, segments: 24);
            Crown(side.At(0, -0.05f, -0.025f));
            pen.In(Gold).At(default, new(0, i * 360f / Panels, 0)).Rod(new(0, 0.13f, -Radius - 0.008f), new(0, Height - 0.05f, -Radius - 0.008f), 0.022f);
        }
        for (var i = 0; i < 5; i++)
            pen.In(Gold).At(default, new(0, i * 72 + 36, 0)).Ball(new(0, 0.045f, -Radius + 0.05f), 0.055f);
        // Medallions lie towards -Z and the key towards +Z, so its 126 degrees are 306 for them,
        // which is (8 + 0.5) * 36: the key comes out of the middle of one. Another number of
        // panels may break that.
        Key(pen.At(default, new(0, KeyPlace, 0)).Piece("key", new(0, 0.31f, Radius + 0.01f)));

        // The origin is the hinge at the back of the rim, about which the clip turns the lid. The
        // next line steps back to the axis, so that the shapes can be drawn round it.
        var lid = pen.Piece("lid", new(0, Height, Radius));
        var top = lid.At(0, 0, -Radius);
        top.In(Gold).Lathe(60, (Radius + 0.05f, 0.005f), (Radius + 0.06f, 0.03f), (Radius + 0.02f, 0.06f));
        top.In(Lacquer).Lathe(60, (Radius + 0.02f, 0.055f), (Radius - 0.04f, 0.17f), (Radius - 0.2f, 0.27f), (0.14f, 0.33f));
        top.In(Mirror).Lathe(60, (0, 0.004f), (Radius - 0.06f, 0.004f));
        for (var i = 0; i < Panels; i++)
            top.In(Gold).At(default, new(0, i * 360f / Panels, 0))
                .Tube(0.016f, new(0, 0.06f, -Radius - 0.01f), new(0, 0.175f, -Radius + 0.045f), new(0, 0.275f, -Radius + 0.2f), new(0, 0.335f, -0.14f));
        top.In(Gold).Lathe(32, (0.17f, 0.32f), (0.17f, 0.36f), (0.12f, 0.37f));
        for (var i = 0; i < 5; i++)
            top.In(Gold).At(default, new(0, i * 72, 0)).Convex(0.006f, new(-0.07f, 0.35f, -0.13f), new(0.07f, 0.35f, -0.13f), new(0, 0.5f, -0.165f), new(0, 0.35f, -0.1f));
        top.In(Ruby).Ball(new(0, 0.42f, 0), 0.085f);

        var lift = pen.Piece("lift", new(0, 0.22f, 0));
        // The rod must outlast the rise of 0.52 in the clip: its foot then stands at 0.22 - 0.75 +
        // 0.52 = -0.01, still below the velvet floor at 0.2.
        lift.In(Gold).Rod(new(0, -0.75f, 0), new(0, 0, 0), 0.05f, segments: 18);
        lift.In(Gold).Lathe(48, (0.08f, -0.05f), (0.37f, 0), (0.4f, 0.02f), (0.4f, 0.045f), (0.36f, 0.05f));
        lift.In(Ivory).Lathe(48, (0.365f, 0.048f), (0.35f, 0.06f), (0, 0.06f));
        lift.Mark("gift", new(0, 0.06f, 0), new(0, 90, 0));
    }

    static void Crown(Pen pen)
    {
        pen.In(Gold).Box(0, 0.012f, 0, 0.13f, 0.024f, 0.012f, 0);
        // Two triangles, front and back, make each point; the tips lean outwards, from 0.045 to
        // about 0.056.
        foreach (var x in new[] { -0.045f, 0, 0.045f })
            pen.In(Gold).Convex(0, new(x - 0.024f, 0.02f, -0.006f), new(x + 0.024f, 0.02f, -0.006f), new(x * 1.25f, 0.095f, -0.006f),
                new(x - 0.024f, 0.02f, 0.006f), new(x + 0.024f, 0.02f, 0.006f), new(x * 1.25f, 0.095f, 0.006f));
    }

    /// <summary>
    /// The shaft runs along Z from the origin, so the clip's turns about Z wind the key on its own
    /// axis.
    /// </summary>
    static void Key(Pen pen)
    {
        pen.In(Gold).Rod(default, new(0, 0, 0.25f), 0.04f, segments: 14);
        foreach (var side in new[] { -1, 1 })
            pen.In(Gold).Hoop(new(side * 0.15f, 0, 0.3f), Vector3.UnitY, 0.12f, 0.04f);
        pen.In(Gold).Ball(new(0, 0, 0.27f), 0.06f);
    }
}
