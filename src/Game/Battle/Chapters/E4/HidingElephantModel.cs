/*
 * Builds a plush elephant in striped pyjamas on tiptoe. Draw places everything with one tilted
 * pen, which it lowers after the slippers. Belly and limbs both get their cloth from DrawStripes,
 * the limbs through DrawLimb, and DrawHead ends with the lampshade, which therefore tilts with the
 * head. Limbs are given by their end points, so a joint that moves must be changed in each piece
 * that meets there.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, in pyjamas, eight metres high, with the shade of a lamp on his head. He steals along on tiptoe with a finger on his lips, and looks up to those who play here.</summary>
sealed class HidingElephantModel : Model
{
    static readonly Paint Plush = new(0xFFA69C, 0, glow: 0.4f), Pink = new(0xFF6478, 0, glow: 0.4f), White = new(0xFFFFFF, 0.4f, glow: 0.47f), Dark = new(0x5A1C38, 0.3f),
        Mint = new(0x18B8B4, 0, glow: 0.35f), Slipper = new(0xFFC22E, 0, glow: 0.35f), Shade = new(0xFFC23C, 0, glow: 0.75f), Trim = new(0xFF7A4E, 0, glow: 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0.1f, 0.4f, -0.3f), turn: new(-44, 176, 0), scale: 0.86f); // he looks along z
        DrawSlipper(pen.At(1.15f, 0.35f, 0.7f));
        DrawSlipper(pen.At(new(-1.95f, 1, 2.4f), turn: new(25, -20, 0)));
        // The slippers are already drawn and stay where they are. In this lower frame the first
        // one is at y = 1.05, where its leg ends at 1.1.
        pen = pen.At(0, -0.7f, 0);
        // The radius is 1.46 at the bottom, 2.2 at a share of 0.44 and 0.69 at the neck. The
        // squared term runs from -0.75 to 0.95; beyond 1 the root would be NaN.
        DrawStripes(pen.At(0, 1.5f, 0), height: 3.9f, static share => 2.2f * MathF.Sqrt(1 - MathF.Pow(1.7f * share - 0.75f, 2)));
        // The belly's radius is about 2.12 and 2.18 at these heights, so both buttons stick out of
        // the cloth. They don't follow if its shape changes.
        foreach (var height in new[] { 2.6f, 3.5f })
            pen.In(Slipper).Egg(new(0, height, 2.18f), new(0.2f, 0.2f, 0.12f), segments: 12);
        DrawLimb(pen, new(1, 2.3f, 0), new(1.1f, 1.1f, 0.2f), 0.95f);
        DrawLimb(pen, new(-1.1f, 2.3f, 0.4f), new(-1.7f, 2.2f, 2.2f), 0.95f);
        // It begins where the thigh ends, and its ball rounds the knee. The bent arm below is
        // joined in the same way.
        DrawLimb(pen, new(-1.7f, 2.2f, 2.2f), new(-1.9f, 1.5f, 2.4f), 0.9f);
        DrawLimb(pen, new(1.6f, 4.4f, 0.2f), new(3, 2.8f, 0.7f), 0.68f); // to keep his balance
        pen.In(Plush).Bolster(10, (new(3.1f, 2.7f, 0.7f), 0.62f), (new(3.6f, 2.45f, 0.8f), 0.56f));
        DrawLimb(pen, new(-1.6f, 4.4f, 0.3f), new(-2.7f, 3.5f, 1.8f), 0.68f);
        DrawLimb(pen, new(-2.7f, 3.5f, 1.8f), new(-1.6f, 4, 3), 0.66f);
        pen.In(Plush).Egg(new(-1.25f, 4.2f, 3.15f), new(0.68f, 0.62f, 0.55f), segments: 14);
        // The finger belongs to the body's pen and the mouth to the head's: whoever moves the head
        // must move the finger too.
        pen.In(Plush).Bolster(10, (new(-1.2f, 4.4f, 3.3f), 0.27f), (new(-0.92f, 5.6f, 3), 0.25f));
        DrawHead(pen.At(new(0, 6.35f, 0.5f), turn: new(0, 0, 6), scale: 1.1f));
    }

    /// <summary>The cloth of his pyjamas, turned about y.</summary>
    /// <param name="radius">By the share of the height.</param>
    static void DrawStripes(Pen pen, float height, Func<float, float> radius)
    {
        const float Breadth = 0.42f;
        // Whole stripes fill the height exactly: 3.9 / 0.42 gives 9 of 0.433 each. Under half a
        // Breadth the count is 0 and nothing is drawn. As a float it also keeps the shares below
        // from integer division.
        var count = MathF.Round(height / Breadth);
        for (var i = 0; i < count; i++)
            pen.In(i % 2 == 0 ? White : Mint).Lathe(20, (radius(i / count), height * i / count), (radius((i + 1) / count), height * (i + 1) / count));
    }

    static void DrawLimb(Pen pen, Vector3 from, Vector3 to, float radius)
    {
        // Closes the open beginning of the cloth, a little thinner so that it stays beneath. The
        // other end is left open for the next limb, a slipper or a hand to cover.
        pen.In(White).Ball(from, radius * 0.98f, segments: 12);
        DrawStripes(pen.Along(from, to - from), Vector3.Distance(from, to), _ => radius);
    }

    static void DrawSlipper(Pen pen)
    {
        pen.In(Slipper).Egg(default, new(0.95f, 0.62f, 1.25f), segments: 16);
        pen.In(White).Ball(new(0, 0.5f, 0.75f), 0.36f, segments: 10);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Ball(default, 1.95f, segments: 26);
        pen.In(Plush).Bolster(14, (new(0.1f, 0.08f, 1.6f), 0.55f), (new(0.55f, -0.35f, 2.3f), 0.5f), (new(1.2f, -0.6f, 2.65f), 0.46f), (new(1.85f, -0.15f, 2.6f), 0.42f), (new(1.95f, 0.6f, 2.5f), 0.4f));
        pen.In(Pink).Egg(new(1.95f, 0.92f, 2.48f), new(0.24f, 0.12f, 0.24f), segments: 14);
        pen.In(Dark).Egg(new(-0.5f, -0.98f, 1.52f), new(0.56f, 0.42f, 0.22f), segments: 18);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(2.75f, 0.25f, -0.3f), turn: new(0, 12, 0));
            ear.In(Plush).Egg(default, new(1.6f, 1.85f, 0.3f), segments: 20);
            ear.In(Pink).Egg(new(0.05f, -0.05f, 0.2f), new(1.15f, 1.4f, 0.2f), segments: 18);
            side.In(Pink).Egg(new(1.4f, -0.4f, 1.3f), new(0.36f, 0.26f, 0.2f), segments: 14);
        });
        // Both eyes share one direction, so they are not mirrored.
        foreach (var eye in new[] { -0.9f, 0.9f }) // to the player
            pen.Along(new(eye, 0.6f, 1.3f), new(-0.3f, 0.15f, 1)).Eye(0.68f);
        DrawShade(pen.At(new(0.15f, 1.65f, -0.35f), turn: new(-8, 0, -10)));
    }

    /// <summary>With a fringe of balls.</summary>
    static void DrawShade(Pen pen)
    {
        const float Radius = 2.1f;
        const int Balls = 16;
        // With 32 segments for 16 pleats, corners can alternate between out and in. With 16, each
        // would meet the same phase and the pleats would vanish.
        pen.In(Shade).Lathe(32, static (angle, _) => 1 + 0.025f * MathF.Cos(16 * angle), (Radius, 0), (1.1f, 2.1f), (0, 2.1f));
        pen.In(Trim).Hoop(default, Vector3.UnitY, Radius, 0.12f, segments: 28);
        pen.In(Trim).Hoop(new(0, 2.1f, 0), Vector3.UnitY, 1.1f, 0.1f, segments: 18);
        // The balls' tops, at -0.11, just touch the trim, which reaches down to -0.12.
        for (var i = 0; i < Balls; i++)
            if (MathF.SinCos(MathF.Tau * i / Balls) is var way)
                pen.In(Trim).Ball(new(Radius * way.Cos, -0.28f, Radius * way.Sin), 0.17f, segments: 6);
    }
}
