/*
 * Draws the battle box from simple solids, in metres, with the ground at y 0 and the front towards
 * negative z. What stays still goes straight to the pen; what the opening clip moves is a named
 * piece with its own origin, about which it turns. The gift's place is a mark on the lift, so it
 * rises with it.
 */
namespace Game.Garage.Boxes;

/// <summary>
/// A tin case for toy ammunition: two clasps, "left clasp" and "right clasp", hold its "lid". A "lift" brings up what is in it, to the place of the "gift".
/// Beside it stand two small mortars for a salute, "left mortar" and "right mortar".
/// </summary>
sealed class AmmunitionCaseModel : Model
{
    /// <summary>Metres: half its width and depth, and the height of its lower part.</summary>
    public const float HalfWidth = 0.66f, HalfDepth = 0.42f, Height = 0.56f;

    const float Wall = 0.03f, ClaspPlace = 0.4f;

    static readonly Paint Tin = new(0x2E9B6B, 0.4f), Dark = new(0x1C6A49, 0.35f), Inside = new(0x8A1F2B, 0.08f), Brass = new(0xF0B440, 0.65f), Cream = new(0xFFF1D2, 0.2f),
        Red = new(0xE5402F, 0.35f), Steel = new(0xBFC8D4, 0.6f), Black = new(0x23252E, 0.3f);

    protected override void Draw(Pen pen)
    {
        // The floor spans y 0 to 0.06, just below the lift's origin at 0.07.
        pen.In(Inside).Box(0, 0.03f, 0, 2 * HalfWidth, 0.06f, 2 * HalfDepth, 0.02f);
        foreach (var side in new[] { -1, 1 })
        {
            // Half the wall is taken off so that its outer face lies exactly at HalfDepth: 0.42 -
            // 0.015 + 0.015.
            pen.In(Tin).Box(0, Height / 2, side * (HalfDepth - Wall / 2), 2 * HalfWidth, Height, Wall, 0.012f);
            pen.In(Tin).Box(side * (HalfWidth - Wall / 2), Height / 2, 0, Wall, Height, 2 * HalfDepth, 0.012f);
            foreach (var z in new[] { -1, 1 })
                pen.In(Dark).Box(side * (HalfWidth - 0.02f), Height / 2, z * (HalfDepth - 0.02f), 0.08f, Height + 0.01f, 0.08f, 0.02f);
        }
        pen.In(Dark).Box(0, 0.05f, 0, 2 * HalfWidth + 0.04f, 0.07f, 2 * HalfDepth + 0.04f, 0.02f);
        pen.In(Dark).Box(0, Height - 0.04f, -HalfDepth, 2 * HalfWidth, 0.04f, 0.03f, 0.01f);
        // Stands 2 mm off the front wall, so that the two faces do not coincide.
        Star(pen.At(0, 0.29f, -HalfDepth - 0.002f));

        // The origin is the upper back edge, the hinge. Everything on the lid is therefore centred
        // at -HalfDepth, and a positive turn about X lifts its front.
        var lid = pen.Piece("lid", new(0, Height, HalfDepth));
        lid.In(Tin).Box(0, 0.08f, -HalfDepth, 2 * HalfWidth + 0.05f, 0.14f, 2 * HalfDepth + 0.05f, 0.045f);
        lid.In(Inside).Box(0, 0.006f, -HalfDepth, 2 * HalfWidth - 0.06f, 0.012f, 2 * HalfDepth - 0.06f, 0);
        foreach (var x in new[] { -0.3f, 0.3f })
            lid.In(Dark).Box(x, 0.15f, -HalfDepth, 0.07f, 0.02f, 2 * HalfDepth - 0.04f, 0.01f);
        lid.In(Red).Tube(0.032f, new(-0.2f, 0.15f, -HalfDepth), new(-0.17f, 0.24f, -HalfDepth), new(0, 0.265f, -HalfDepth), new(0.17f, 0.24f, -HalfDepth), new(0.2f, 0.15f, -HalfDepth));

        foreach (var (name, x) in new[] { ("left clasp", -ClaspPlace), ("right clasp", ClaspPlace) })
        {
            pen.In(Steel).Box(x, Height - 0.17f, -HalfDepth - 0.012f, 0.15f, 0.09f, 0.03f, 0.01f);
            // The origin is the clasp's lower end, at y 0.42. From there the lever reaches up to
            // 0.64, across the front of the lid, which begins at 0.57.
            var clasp = pen.Piece(name, new(x, Height - 0.14f, -HalfDepth - 0.035f));
            clasp.In(Brass).Box(0, 0.1f, 0, 0.11f, 0.24f, 0.032f, 0.014f);
            clasp.In(Brass).Rod(new(-0.075f, 0, 0), new(0.075f, 0, 0), 0.028f);
            clasp.In(Steel).Ball(new(0, 0.17f, -0.02f), 0.026f);
        }

        var lift = pen.Piece("lift", new(0, 0.07f, 0));
        // The rod is long enough for the whole rise: lifted by 0.6, its lower end is still at
        // -0.23, below the ground, so no gap shows under it.
        lift.In(Brass).Rod(new(0, -0.9f, 0), new(0, 0, 0), 0.07f, segments: 18);
        lift.In(Brass).Lathe(40, (0.32f, 0), (0.36f, 0.02f), (0.36f, 0.05f), (0.33f, 0.07f));
        lift.In(Inside).Lathe(40, (0.33f, 0.065f), (0.3f, 0.085f), (0, 0.085f));
        // Level with the top of the plate's lining. At rest that is y 0.155, inside the case;
        // after the rise it is 0.755, above the rim at 0.56.
        lift.Mark("gift", new(0, 0.085f, 0), new(0, 90, 0));

        // Opposite tilts lean both barrels outwards, away from the box. AmmunitionCase places its
        // salutes by these numbers.
        Mortar(pen.Piece("left mortar", new(-0.86f, 0, -0.28f), new(0, 0, 14)));
        Mortar(pen.Piece("right mortar", new(0.86f, 0, -0.28f), new(0, 0, -14)));
    }

    static void Star(Pen pen)
    {
        // The disc is 0.012 thick and the arms begin at 0.014, so they lie on it and do not sink
        // in. Five arms, 72 degrees apart, fill the circle.
        pen.In(Cream).Disc(default, -Vector3.UnitZ, 0.15f, 0.012f, segments: 28);
        for (var i = 0; i < 5; i++)
            pen.In(Red).At(new(0, 0, -0.014f), new(0, 0, i * 72))
                .Convex(0, new(-0.04f, 0, 0), new(0.04f, 0, 0), new(0, 0.125f, 0), new(-0.04f, 0, -0.008f), new(0.04f, 0, -0.008f), new(0, 0.125f, -0.008f));
    }

    static void Mortar(Pen pen)
    {
        pen.In(Red).Lathe(24, (0.085f, 0), (0.1f, 0.03f), (0.075f, 0.28f), (0.095f, 0.3f), (0.095f, 0.33f), (0.06f, 0.33f));
        // A black disc just below the rim makes the barrel look hollow; at 0.062 it is slightly
        // wider than the mouth's 0.06, which leaves no slit.
        pen.In(Black).Lathe(24, (0.062f, 0.325f), (0, 0.325f));
        pen.In(Brass).Hoop(new(0, 0.13f, 0), Vector3.UnitY, 0.095f, 0.012f);
    }
}
