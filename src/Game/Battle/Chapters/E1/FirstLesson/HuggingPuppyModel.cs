/*
 * Builds a seated plush puppy with a bowl on his head. Draw turns the pen half round and enlarges
 * it, sets legs and tail upright on it, then hands a pen tilted back by Lean to DrawBody for the
 * torso, arms, collar and head. DrawBody ends with DrawBowl, whose pen hangs on the head's and so
 * follows its tilt. The tail and each arm are a Piece with a public name, drawn from its own joint
 * as the origin.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of plush, and as tall as a house beside a toy. He sits with his legs and his arms apart, so that one can drive into them.</summary>
sealed class HuggingPuppyModel : Model
{
    public const string LeftArm = "left arm", RightArm = "right arm", Tail = "tail";

    const float Lean = 36, Large = 1.2f;

    static readonly Paint Fur = Puppies.Fur, Pads = Puppies.Pads, Collar = new(0xE2382E, 0.3f), Brass = new(0xFFC83A, 0.5f, glow: 0.1f), Tin = new(0x1FA8E8, 0.4f, glow: 0.12f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var puppy = pen.At(default, turn: new(0, 180, 0), scale: Large);
        puppy.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(24, (new(0.8f, 0.75f, 0.1f), 0.78f), (new(1.95f, 0.65f, 1.3f), 0.58f));
            side.Along(new(2.25f, 0.85f, 1.8f), new(0.2f, 0.6f, 0.8f)).Paw(0.8f, Fur, Pads);
        });
        var tail = puppy.Piece(Tail, at: new(-0.9f, 0.7f, -0.4f)).At(default, scale: Large);
        tail.In(Fur).Bolster(18, (default, 0.36f), (new(-1.3f, 0.1f, 0), 0.38f), (new(-2.2f, 0.7f, -0.1f), 0.34f), (new(-2.5f, 1.5f, -0.3f), 0.22f));
        DrawBody(puppy.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(40, (new(0, 0.8f, 0), 1.35f), (new(0, 2, 0), 1.1f));
        pen.In(Puppies.Brown).Egg(new(0.75f, 1.1f, 0.55f), new(0.75f, 0.85f, 0.75f));
        // A loop instead of OnBothSides, since each arm needs its own name; side mirrors x by
        // hand, so the shoulders are at 0.9 and -0.9.
        foreach (var (name, side) in new[] { (LeftArm, 1), (RightArm, -1) })
        {
            var arm = pen.Piece(name, at: new(side * 0.9f, 2, 0)).At(default, scale: Large);
            arm.In(Fur).Bolster(20, (default, 0.5f), (new(side * 1.1f, -0.2f, 0.35f), 0.47f), (new(side * 1.9f, 0, 0.6f), 0.44f));
            arm.Along(new(side * 2.25f, 0.15f, 0.7f), new(0, 0.1f, 1)).Paw(0.72f, Fur, Pads);
        }
        pen.In(Collar).Hoop(new(0, 2.75f, 0.05f), Vector3.UnitY, 1, 0.24f, segments: 36);
        pen.In(Brass).Disc(new(0, 2.35f, 1.2f), new(0, 0.2f, 1), 0.42f, 0.14f, segments: 28);
        var head = pen.At(new(0, 3.75f, 0.15f), turn: new(-5, 14, -10), scale: 1.2f);
        head.PuppyHead();
        DrawBowl(head.At(new(0, 1.15f, -0.1f), turn: new(-6, 0, 8)));
    }

    /// <summary>Upside down, with a bone on its side.</summary>
    static void DrawBowl(Pen pen)
    {
        // Pairs of radius and height: the outline starts inside the brim, swells to 1.54, and
        // closes at radius 0 on top, so the opening is below.
        pen.In(Tin).Lathe(40, (1.3f, -0.14f), (1.5f, -0.08f), (1.54f, 0.06f), (1.4f, 0.16f), (1.12f, 1.05f), (1, 1.15f), (0, 1.15f));
        pen.At(new(0, 0.6f, 1.2f), turn: new(-16, 0, 0)).In(Fur).Bone();
    }
}
