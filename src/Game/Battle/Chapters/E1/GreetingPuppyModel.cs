/*
 * Builds a seated plush puppy who raises one paw. Draw turns and enlarges the pen, sets legs and
 * tail upright on it, and passes a pen tilted back by Lean to DrawBody, which adds the torso, both
 * arms and the collar and leaves the face to DrawHead. The tail and the raised arm are each a
 * Piece, drawn from its joint as the origin, so that they can turn apart from the rest.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of plush, and as tall as a house beside a toy. He sits and leans back, for one looks down on him.</summary>
sealed class GreetingPuppyModel : Model
{
    const float Lean = 42, Large = 1.08f;

    static readonly Paint Fur = new(0xFFF0D6, 0.03f, glow: 0.24f), Brown = new(0xBC6E34, 0.03f), Pads = new(0xFF9AA8, 0.1f), Black = new(0x2A2228, 0.6f), White = new(0xFFFFFF, 0.5f, glow: 0.3f),
        Mouth = new(0x8A2A34, 0.1f), Tongue = new(0xFF7F94, 0.25f), Collar = new(0xE2382E, 0.3f), Brass = new(0xFFC83A, 0.5f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var puppy = pen.At(new(0, 0, 0.4f), turn: new(0, 180, 0), scale: Large);
        puppy.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(24, (new(0.75f, 0.7f, 0.1f), 0.72f), (new(1.25f, 0.62f, 1.5f), 0.55f));
            side.Along(new(1.35f, 0.8f, 2), new(0.15f, 0.6f, 0.8f)).Paw(0.72f, Fur, Pads);
        });
        // The names of this piece and of the arm are plain strings here: a clip that turns them
        // has to spell them alike.
        var tail = puppy.Piece("tail", at: new(0.9f, 0.6f, -0.5f)).At(default, scale: Large);
        tail.In(Fur).Bolster(18, (default, 0.34f), (new(1, 0.1f, 0), 0.36f), (new(1.7f, 0.7f, -0.2f), 0.32f), (new(1.75f, 1.6f, -0.4f), 0.22f));
        DrawBody(puppy.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(40, (new(0, 0.8f, 0), 1.35f), (new(0, 2, 0), 1.1f));
        pen.In(Brown).Egg(new(0.75f, 1.1f, 0.55f), new(0.75f, 0.85f, 0.75f));
        // The resting arm is part of the body and bends down to the paw below; only the other one
        // can move.
        pen.In(Fur).Bolster(20, (new(0.95f, 2, 0.2f), 0.48f), (new(1.4f, 1.3f, 0.8f), 0.45f), (new(1.1f, 0.85f, 1.35f), 0.4f));
        pen.In(Fur).Egg(new(1, 0.75f, 1.5f), new(0.52f), segments: 24);
        var arm = pen.Piece("arm", at: new(-0.95f, 2, 0)).At(default, scale: Large);
        arm.In(Fur).Bolster(20, (default, 0.48f), (new(-0.95f, -0.1f, 0.4f), 0.45f), (new(-1.5f, 0.7f, 0.5f), 0.42f));
        arm.Along(new(-1.65f, 1.1f, 0.55f), new(0, 0.1f, 1)).Paw(0.66f, Fur, Pads);
        pen.In(Collar).Hoop(new(0, 2.75f, 0.05f), Vector3.UnitY, 1, 0.24f, segments: 36);
        pen.In(Brass).Disc(new(0, 2.35f, 1.2f), new(0, 0.2f, 1), 0.42f, 0.14f, segments: 28);
        DrawHead(pen.At(new(0, 3.75f, 0.15f), turn: new(0, -8, 10)));
    }

    /// <summary>It looks along z, with its tongue out.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.25f, 0), new(1.5f, 1.3f, 1.25f), segments: 44);
        pen.In(Brown).Egg(new(-0.62f, 0.5f, 0.5f), new(0.72f, 0.78f, 0.74f));
        pen.In(Mouth).Egg(new(0, -0.72f, 0.95f), new(0.55f, 0.45f, 0.5f), segments: 24);
        // Hangs out of the mouth: it reaches down to -1.53 where the mouth ends at -1.17, and its
        // front at 1.47 is just before the mouth's 1.45.
        pen.In(Tongue).Egg(new(0.05f, -0.98f, 1.3f), new(0.33f, 0.55f, 0.17f), segments: 24);
        pen.In(Black).Egg(new(0, 0.1f, 1.72f), new(0.42f, 0.3f, 0.28f), segments: 28);
        pen.In(White).Ball(new(-0.12f, 0.24f, 1.94f), 0.07f, segments: 8);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(0.38f, -0.3f, 1.15f), new(0.58f, 0.45f, 0.55f));
            // White, pupil and glint are nested balls, each a little further forward so that it
            // shows: their fronts are at z 1.34, 1.41 and 1.46. Move or resize one, and the next
            // may sink into it.
            side.In(White).Egg(new(0.58f, 0.55f, 0.92f), new(0.42f), segments: 28);
            side.In(Black).Egg(new(0.54f, 0.56f, 1.1f), new(0.31f), segments: 24);
            side.In(White).Ball(new(0.6f, 0.7f, 1.36f), 0.1f, segments: 8);
            side.In(Brown).Bolster(24, (new(1.05f, 1.25f, 0), 0.42f), (new(1.75f, 0.95f, 0.1f), 0.52f), (new(1.95f, -0.2f, 0.25f), 0.55f));
        });
    }
}
