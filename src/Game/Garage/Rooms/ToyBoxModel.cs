/*
 * Draws the box standing on y = 0 with its face towards -Z, split into a fixed body and named
 * pieces that can move or be hidden. SeatBox finds these pieces by name: it turns "lid" and "key",
 * raises "lift", shows "awake" or "asleep", and hangs the tank on the "tank" mark. So names,
 * origins and turns of the pieces are part of what SeatBox relies on. Height also sets how far it
 * raises the lift, and RoomShelf lines up the fronts by Depth.
 */
namespace Game.Garage.Rooms;

/// <summary>
/// A toy box with a face, in the colour of its side: the parts "lid", "key", and "awake" or "asleep" for its eyes. On its "lift" is a place for a "tank". Its
/// front looks back.
/// </summary>
sealed class ToyBoxModel : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 0.92f, Depth = 0.64f, Height = 0.54f;

    const float Wall = 0.04f;

    static readonly Paint Side = new(0xFFFFFF, 0.2f, team: 1), Cream = new(0xFFF1D6, 0.15f), Inside = new(0x6A4426, 0.02f), Brass = new(0xF0B53C, 0.6f), White = new(0xFFFFFF, 0.4f),
        Black = new(0x1C1E28, 0.5f), Shine = new(0xFFF6B8, 0.4f, glow: 0.95f), Dull = new(0x9AA3B8, 0.1f);

    protected override void Draw(Pen pen)
    {
        pen.In(Inside).Box(0, 0.03f, 0, Width - 0.02f, 0.04f, Depth - 0.02f, 0.005f);
        // Moved in by half a wall, so that the outer faces lie at exactly half of Depth: 0.3 +
        // 0.02 = 0.32.
        foreach (var z in new[] { -1, 1 })
            pen.In(Side).Box(0, Height / 2, z * (Depth - Wall) / 2, Width, Height, Wall, 0.012f);
        pen.OnBothSides(static half =>
        {
            // The side walls end 0.01 short of the front and back faces, so that no two faces
            // share a plane and flicker.
            half.In(Side).Box((Width - Wall) / 2, Height / 2, 0, Wall, Height, Depth - 0.02f, 0.012f);
            foreach (var z in new[] { -1, 1 })
            {
                half.In(Cream).Box(Width / 2 - 0.035f, Height / 2, z * Depth / 2, 0.09f, Height + 0.01f, 0.03f, 0.012f);
                half.In(Brass).Ball(new(Width / 2 - 0.035f, 0.06f, z * (Depth / 2 + 0.014f)), 0.018f);
                half.In(Brass).Ball(new(Width / 2 - 0.035f, Height - 0.06f, z * (Depth / 2 + 0.014f)), 0.018f);
            }
        });
        pen.In(Cream).Box(0, 0.03f, -Depth / 2, Width - 0.1f, 0.07f, 0.024f, 0.008f);
        Smile(pen.At(0, 0.15f, -Depth / 2 - 0.006f).In(Black));
        // Both pairs of eyes have the same place; SeatBox keeps one of them active.
        Eyes(pen.Piece("asleep", new(0, 0.31f, -Depth / 2 - 0.005f)), isAwake: false);
        Eyes(pen.Piece("awake", new(0, 0.31f, -Depth / 2 - 0.005f)), isAwake: true);
        // The quarter turn points the piece's own z out of the side wall, so SeatBox winds the key
        // by turning it round z.
        Key(pen.Piece("key", new(Width / 2, 0.27f, 0), new(0, 90, 0)));
        // The origin is the top edge at the back, and the half turn makes z run to the front. A
        // turn round x therefore swings the lid on its hinge.
        Lid(pen.Piece("lid", new(0, Height, Depth / 2), new(0, 180, 0)));
        // At rest the plate is just above the floor. Raised by SeatBox.Up, 0.49, it goes from 0.06
        // to 0.55, just over the rim at 0.54.
        var lift = pen.Piece("lift", new(0, 0.06f, 0));
        lift.In(Brass).Rod(new(0, -0.4f, 0), new(0, 0.01f, 0), 0.03f);
        lift.In(Cream).Lathe(40, (0.26f, 0), (0.28f, 0.015f), (0.26f, 0.03f), (0, 0.03f));
        lift.Mark("tank", new(0, 0.03f, 0), new(0, 205, 0));
    }

    static void Smile(Pen pen) => pen.Tube(0.013f, [.. Enumerable.Range(0, 9).Select(static i =>
    {
        // From -1 to 1; squared, it lifts both corners of the mouth 0.045 above its middle.
        var x = (i - 4) / 4f;
        return new Vector3(0.13f * x, 0.045f * x * x, 0);
    })]);

    /// <summary>Asleep, one sees their lids with the lashes.</summary>
    static void Eyes(Pen pen, bool isAwake) => pen.OnBothSides(half =>
    {
        var eye = half.At(0.17f, 0, 0);
        eye.In(isAwake ? Shine : Dull).Disc(default, -Vector3.UnitZ, 0.095f, 0.03f, segments: 32);
        eye.In(Brass).Hoop(new(0, 0, -0.012f), Vector3.UnitZ, 0.1f, 0.014f, segments: 32);
        if (isAwake)
        {
            // A smaller z is nearer to the viewer, so the pupil lies before the eye and the glint
            // before the pupil.
            eye.In(Black).Disc(new(-0.015f, -0.005f, -0.03f), -Vector3.UnitZ, 0.05f, 0.008f, segments: 24);
            eye.In(White).Disc(new(0.006f, 0.02f, -0.038f), -Vector3.UnitZ, 0.016f, 0.004f, segments: 12);
        }
        else
            eye.In(Black).Tube(0.01f, new(-0.075f, 0.005f, -0.032f), new(-0.04f, -0.022f, -0.034f), new(0, -0.03f, -0.034f), new(0.04f, -0.022f, -0.034f), new(0.075f, 0.005f, -0.032f));
    });

    static void Key(Pen pen)
    {
        pen.In(Brass).Rod(default, new(0, 0, 0.13f), 0.026f);
        pen.In(Brass).Disc(new(0, 0, 0.004f), Vector3.UnitZ, 0.06f, 0.014f, segments: 20);
        foreach (var side in new[] { -1, 1 })
            pen.In(Brass).Hoop(new(0, side * 0.078f, 0.16f), Vector3.UnitX, 0.062f, 0.022f);
        pen.In(Brass).Ball(new(0, 0, 0.15f), 0.032f);
    }

    /// <summary>Lies from its hinge to the front.</summary>
    static void Lid(Pen pen)
    {
        pen.In(Side).Box(0, 0.035f, Depth / 2, Width + 0.03f, 0.07f, Depth + 0.03f, 0.02f);
        pen.In(Cream).Box(0, 0.045f, Depth / 2, Width - 0.16f, 0.07f, Depth - 0.14f, 0.02f);
        // Sits on the lid's front edge and reaches 0.035 below it, over the front wall.
        pen.In(Brass).Box(0, 0.01f, Depth + 0.022f, 0.12f, 0.09f, 0.018f, 0.006f);
    }
}
