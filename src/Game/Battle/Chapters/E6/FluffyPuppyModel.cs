/*
 * Builds the plush puppy by handing pens down from part to part, so whatever is drawn on a pen
 * takes over its place, turn and scale. Draw puts down the legs, then DrawBody leans the trunk and
 * hangs arms, towel, comb and head on it. The ears are separate named pieces, which FluffyPuppy's
 * clip turns to and fro.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>Of plush, and as tall as a house beside a toy. He is at the hairdresser's, with curlers, a comb and a towel, and laughs with his arms wide while the wind lifts his ears; he leans back and aside, towards whoever looks down on him.</summary>
sealed class FluffyPuppyModel : Model
{
    public const string LeftEar = "left ear", RightEar = "right ear";

    /// <summary>
    /// Lean and Aside are degrees, Large and Head are scales. Aside is applied to the body and
    /// again to the head, which so tilts by 26 degrees in all.
    /// </summary>
    const float Lean = 42, Aside = -13, Large = 1.1f, Head = 1.25f;

    static readonly Paint Fur = Puppies.Fur, Brown = Puppies.Brown, Pads = Puppies.Pads, Pink = new(0xFF3F86, 0.4f, glow: 0.12f), Yellow = new(0xFFD230, 0.3f, glow: 0.12f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.75f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var puppy = pen.At(new(0, 0, 0.4f), turn: new(0, 180, 0), scale: Large);
        puppy.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.75f, 0.7f, 0.1f), 0.72f), (new(1.25f, 0.62f, 1.5f), 0.55f));
            side.Along(new(1.35f, 0.8f, 2), new(0.15f, 0.6f, 0.8f)).Paw(0.72f, Fur, Pads);
        });
        // Only from here on does he lean: the legs above use the upright pen and stay on the
        // floor.
        DrawBody(puppy.At(new(0, 0.5f, 0), turn: new(-Lean, 0, Aside)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(28, (new(0, 0.8f, 0), 1.35f), (new(0, 2, 0), 1.1f));
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(0.95f, 2, 0), 0.48f), (new(1.9f, 1.9f, 0.4f), 0.45f), (new(2.5f, 2.3f, 0.5f), 0.42f));
            side.Along(new(2.7f, 2.6f, 0.6f), new(0, 0.1f, 1)).Paw(0.66f, Fur, Pads);
        });
        DrawTowel(pen);
        // Follows the left paw, which is the right one at x = 2.7 mirrored: move both together.
        DrawComb(pen.At(new(-2.75f, 2.6f, 0.75f), turn: new(0, 0, -2)));
        DrawHead(pen.At(new(0, 4.1f, 0.15f), turn: new(-8, 0, Aside), scale: Head));
    }

    static void DrawHead(Pen pen)
    {
        pen.PuppyFace();
        pen.In(Puppies.Mouth).Egg(new(0, -0.75f, 1), new(0.74f, 0.52f, 0.4f), segments: 24);
        pen.OnBothSides(static side => side.In(Pads).Egg(new(1.02f, -0.05f, 0.86f), new(0.3f, 0.2f, 0.15f), segments: 14));
        // Here aside is an angle in radians: each curler sits on an arc over the head, along its
        // tangent. At 0 that is (0, 1.75, 0.25), pointing along x.
        foreach (var (aside, paint) in new[] { (-0.62f, Yellow), (0, BathTowelModel.Teal), (0.62f, Yellow) })
            DrawCurler(pen.Along(new(1.5f * MathF.Sin(aside), 0.35f + 1.4f * MathF.Cos(aside), 0.25f), new(MathF.Cos(aside), -MathF.Sin(aside), 0)), paint, 0.42f, 0.85f);
        DrawEar(pen.Piece(LeftEar, at: new(-1.05f, 1, 0)), -1);
        DrawEar(pen.Piece(RightEar, at: new(1.05f, 1, 0)), 1);
    }

    static void DrawEar(Pen pen, int side)
    {
        // Repeats the scales of body and head, 1.25 * 1.1 = 1.375, on the ear's own piece.
        var ear = pen.At(default, scale: Head * Large);
        ear.In(Brown).Bolster(20, (default, 0.42f), (new(side * 0.8f, 0.7f, -0.1f), 0.54f), (new(side * 1.3f, 1.1f, -0.2f), 0.6f), (new(side * 1.45f, 1.65f, -0.2f), 0.42f));
        DrawCurler(ear.Along(new(side * 1.5f, 1.6f, -0.05f), new(side, -0.8f, 0)), Pink, 0.56f, 1.5f);
    }

    /// <summary>Around his neck, with both ends on his chest.</summary>
    static void DrawTowel(Pen pen)
    {
        pen.In(BathTowelModel.Teal).Hoop(new(0, 2.65f, 0.05f), Vector3.UnitY, 1.05f, 0.36f, segments: 24);
        pen.OnBothSides(static side =>
        {
            var end = side.At(new(0.62f, 1.7f, 1.2f), turn: new(-8, 12, 0));
            end.In(BathTowelModel.Teal).Box(default, new(0.95f, 1.9f, 0.3f), 0.1f);
            // A little wider and thicker than the towel, or the stripe would vanish inside it.
            end.In(Puppies.Fur).Box(new(0, -0.6f, 0), new(0.98f, 0.24f, 0.34f), 0.04f);
        });
    }

    /// <param name="pen">Where he holds it, with y along its back.</param>
    static void DrawComb(Pen pen)
    {
        const int Teeth = 7;
        // Reaches from -1.1 to 2.9, while the teeth start at 0.75: the bare rest is the handle.
        pen.In(Pink).Box(new(0, 0.9f, 0), new(0.42f, 4, 0.3f), 0.1f);
        for (var i = 0; i < Teeth; i++)
            pen.In(Pink).Box(new(-0.6f, 0.75f + 0.34f * i, 0), new(0.9f, 0.18f, 0.2f), 0.04f);
    }

    /// <param name="pen">In its middle, with y along it.</param>
    static void DrawCurler(Pen pen, Paint paint, float radius, float length)
    {
        const int Ribs = 4;
        var groove = 0.35f * length / Ribs;
        // Nine rings alternate between full and reduced radius, giving four grooves between five
        // ridges; the points at radius 0 close the ends.
        pen.In(paint).Lathe(18, [(0, -length / 2), .. from i in Enumerable.Range(0, 2 * Ribs + 1) select (i % 2 == 0 ? radius : radius - groove, length * ((float)i / (2 * Ribs) - 0.5f)), (0, length / 2)]);
        // Sticks out by 0.03 at both ends, so fur shows there as rolled-up hair.
        pen.In(Fur).Disc(new(0, -length / 2 - 0.03f, 0), Vector3.UnitY, 0.6f * radius, length + 0.06f);
    }
}
