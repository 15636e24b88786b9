/*
 * Draws the plain gift box as one solid floor and walls plus named pieces that a clip can move
 * apart from them. Draw goes from the floor upwards and hands each piece's pen to a helper, which
 * draws around that pen's own origin, so the origin is also the point about which the piece turns
 * or grows. CardboardBox moves these pieces by name and reads Height and CoilLength, so names,
 * pivots and measures here must agree with its clip. The front of the box, and Jack's face, look
 * towards negative z.
 */
namespace Game.Garage.Boxes;

/// <summary>
/// Cardboard, tied up with string: the parts "string" and "bow". Below its flaps, "front", "back", "left" and "right", Jack waits on his spring, the
/// parts "jack", "coil" and "head", and he carries a "tray" with a place for a "gift".
/// </summary>
sealed class CardboardBoxModel : Model
{
    /// <summary>Metres.</summary>
    public const float Half = 0.55f, Height = 0.86f, CoilLength = 0.76f;

    /// <summary>
    /// Thickness of a wall. Walls are set inwards by half of it, so their outer faces lie exactly
    /// at Half.
    /// </summary>
    const float Wall = 0.035f;

    static readonly Paint Cardboard = new(0xD9A466, 0.03f), Inside = new(0xB27D45, 0.02f), Print = new(0xC0392F, 0.04f), Twine = new(0xF4E3BD, 0.05f), Steel = new(0xC4CCD8, 0.6f),
        Skin = new(0xFFE2BF, 0.2f), White = new(0xFFFFFF, 0.4f), Black = new(0x1C1E28, 0.5f), Red = new(0xE8382F, 0.35f), Yellow = new(0xFFC931, 0.3f),
        Blue = new(0x3A7BE0, 0.3f), Gold = new(0xF3B63B, 0.6f);

    protected override void Draw(Pen pen)
    {
        pen.In(Inside).Box(0, 0.02f, 0, 2 * Half, 0.04f, 2 * Half, 0.01f);
        // Each wall is drawn as the front one and turned by a quarter, so print placed just before
        // -Half lands on the outside of all four.
        for (var side = 0; side < 4; side++)
        {
            var wall = pen.At(default, new(0, side * 90, 0));
            wall.In(Cardboard).Shaded(Ribs).Box(0, Height / 2, -Half + Wall / 2, 2 * Half, Height, Wall, 0.012f);
            // Print is 0.008 thick and centred 0.004 outside the wall, so its back touches the
            // cardboard and its face stands clear of it.
            Arrow(wall.At(-0.3f, 0.14f, -Half - 0.004f).In(Print));
            Arrow(wall.At(-0.12f, 0.14f, -Half - 0.004f).In(Print));
            Address(wall.At(0.28f, 0.24f, -Half - 0.004f));
        }
        // The side flaps lie 0.024 lower than the front and back ones. At a thickness of 0.022
        // that leaves 0.002 between the layers, so they don't cut into each other when shut.
        Flap(pen.Piece("left", new(-Half, Height - 0.012f, 0), new(0, 90, 0)));
        Flap(pen.Piece("right", new(Half, Height - 0.012f, 0), new(0, -90, 0)));
        Flap(pen.Piece("front", new(0, Height + 0.012f, -Half)));
        Flap(pen.Piece("back", new(0, Height + 0.012f, Half), new(0, 180, 0)));

        var twine = pen.Piece("string").In(Twine);
        // Two bands cross at the middle of the lid. Each has a top strip, resting on the upper
        // flaps, and two strips down opposite walls, which pass between the arrows and the label.
        foreach (var turn in new[] { 0, 90 })
        {
            var band = twine.At(default, new(0, turn, 0));
            band.Box(0, Height + 0.035f, 0, 0.045f, 0.024f, 2 * Half + 0.05f, 0.01f);
            foreach (var z in new[] { -1, 1 })
                band.Box(0, Height / 2 + 0.01f, z * (Half + 0.014f), 0.045f, Height + 0.05f, 0.024f, 0.01f);
        }
        Bow(pen.Piece("bow", new(0, Height + 0.05f, 0)).In(Twine));
        Jack(pen.Piece("jack", new(0, 0.05f, 0)));
    }

    /// <summary>Lies from its hinge towards the middle.</summary>
    static void Flap(Pen pen) => pen.In(Cardboard).Shaded(Ribs).Box(0, 0, Half / 2, 2 * Half - 0.01f, 0.022f, Half - 0.01f, 0.008f);

    static void Arrow(Pen pen)
    {
        pen.Box(0, 0.06f, 0, 0.035f, 0.14f, 0.008f, 0);
        pen.Convex(0, new(-0.065f, 0.12f, -0.004f), new(0.065f, 0.12f, -0.004f), new(0, 0.21f, -0.004f), new(-0.065f, 0.12f, 0.004f), new(0.065f, 0.12f, 0.004f), new(0, 0.21f, 0.004f));
        pen.Box(0, -0.04f, 0, 0.13f, 0.018f, 0.008f, 0);
    }

    /// <summary>A label with a stamp.</summary>
    static void Address(Pen pen)
    {
        pen.In(White).Box(0, 0, 0, 0.4f, 0.24f, 0.008f, 0);
        // Each line is 0.03 shorter and its centre 0.015 further left, so all begin at x = -0.16
        // while their right ends step back: 0.04, 0.01, -0.02.
        for (var i = 0; i < 3; i++)
            pen.In(Black).Box(-0.06f - 0.015f * i, 0.03f - 0.05f * i, -0.005f, 0.2f - 0.03f * i, 0.014f, 0.004f, 0);
        pen.In(Red).Box(0.125f, 0.035f, -0.005f, 0.09f, 0.11f, 0.006f, 0);
        pen.In(Yellow).Disc(new(0.125f, 0.035f, -0.008f), -Vector3.UnitZ, 0.03f, 0.004f, segments: 16);
    }

    static void Bow(Pen pen)
    {
        const int Steps = 18;
        pen.Ball(new(0, 0.03f, 0), 0.055f);
        pen.OnBothSides(static half =>
        {
            // The sine is 0 at both ends, so the loop leaves the knot and returns to it. Halfway,
            // at i = 9, it is furthest out and highest: (0.31, 0.13, 0). The product of sine and
            // cosine changes sign there, which opens the loop to both sides in z.
            half.Tube(0.022f, [.. Enumerable.Range(0, Steps + 1).Select(static i =>
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * i / Steps);
                return new Vector3(0.31f * sine, 0.03f + 0.1f * sine * sine, 0.22f * sine * cosine);
            })]);
            half.Tube(0.02f, new(0, 0.03f, 0), new(0.06f, 0.025f, -0.09f), new(0.11f, 0.01f, -0.18f), new(0.15f, 0.002f, -0.27f), new(0.17f, 0.008f, -0.36f));
        });
    }

    /// <summary>The spring is drawn at its full length; in the box it is pressed together.</summary>
    static void Jack(Pen pen)
    {
        const int Steps = 96, Turns = 7;
        // The coil stands on its origin, so scaling its y presses it down onto its foot. The head
        // is its sibling, not its child: it keeps its shape, but the clip has to lower it by the
        // same length. At a share of 0.3 that is 0.7 * 0.76 = 0.532.
        pen.Piece("coil").In(Steel).Tube(0.022f, [.. Enumerable.Range(0, Steps + 1).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau * Turns / Steps);
            return new Vector3(cosine * 0.17f, CoilLength * i / Steps, sine * 0.17f);
        })]);
        var head = pen.Piece("head", new(0, CoilLength, 0));
        for (var i = 0; i < 8; i++) // his collar
            head.In(i % 2 == 0 ? Blue : Yellow).At(default, new(0, i * 45, 0)).Convex(0.01f, new(-0.1f, 0.03f, 0.08f), new(0.1f, 0.03f, 0.08f), new(0, -0.03f, 0.31f), new(0, 0.07f, 0.1f));
        head.In(Skin).Ball(new(0, 0.22f, 0), 0.2f, segments: 24);
        head.In(Red).Ball(new(0, 0.2f, -0.21f), 0.052f);
        head.OnBothSides(static half =>
        {
            half.In(White).Ball(new(0.078f, 0.275f, -0.155f), 0.062f);
            half.In(Black).Ball(new(0.074f, 0.272f, -0.199f), 0.03f);
            half.In(Red).Ball(new(0.15f, 0.175f, -0.115f), 0.035f);
            half.In(Black).Tube(0.011f, new(0, 0.115f, -0.179f), new(0.045f, 0.12f, -0.176f), new(0.085f, 0.145f, -0.168f));
        });
        head.In(Red).Lathe(24, (0.19f, 0.31f), (0.21f, 0.35f), (0.15f, 0.4f), (0, 0.41f));
        // Belongs to the head, so tray and gift ride along with it. GiftBox looks up "gift" by
        // name, and the mark sits 0.005 above the floor of the tray.
        var tray = head.Piece("tray", new(0, 0.41f, 0));
        tray.In(Gold).Lathe(40, (0.1f, 0), (0.36f, 0.015f), (0.46f, 0.05f), (0.45f, 0.065f), (0.35f, 0.03f), (0, 0.03f));
        tray.Mark("gift", new(0, 0.035f, 0), new(0, 90, 0));
    }

    /// <summary>
    /// The fast sine gives a rib about every 4.5 cm; the slow one makes ribs fade and return.
    /// Together they shade the paper between 0.89 and 1.01 before the noise is added.
    /// </summary>
    static Color Ribs(Vector3 at, Color paper) => paper * (0.95f + 0.06f * MathF.Sin(at.X * 140) * MathF.Sin(at.X * 31) + 0.05f * Noise.Rough(at * 5));
}
