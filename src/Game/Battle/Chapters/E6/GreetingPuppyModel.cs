/*
 * Builds the sitting puppy out of rounded shapes, in two stages. Draw sets up a pen that is turned
 * round and enlarged, and with it makes the legs and the tail, which stay level on the floor.
 * DrawBody gets the same pen tilted back, so belly, arms, collar and head lean as one. The tail
 * and one arm are pieces of their own, for the greeting clip to turn.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>Of plush, and as tall as a house beside a toy. He sits and leans back, for one looks down on him.</summary>
sealed class GreetingPuppyModel : Model
{
    const float Lean = 42, Large = 1.08f;

    static readonly Paint Fur = Puppies.Fur, Brown = Puppies.Brown, Pads = Puppies.Pads, Collar = new(0xE2382E, 0.3f), Brass = new(0xFFC83A, 0.5f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // Shapes are laid out with the front along +z; the half turn makes it face -z and swaps
        // the sides, so the waving arm at x = -0.95 ends up at about +1.03.
        var puppy = pen.At(new(0, 0, 0.4f), turn: new(0, 180, 0), scale: Large);
        puppy.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(24, (new(0.75f, 0.7f, 0.1f), 0.72f), (new(1.25f, 0.62f, 1.5f), 0.55f));
            side.Along(new(1.35f, 0.8f, 2), new(0.15f, 0.6f, 0.8f)).Paw(0.72f, Fur, Pads);
        });
        // Large is applied again on the pen of the piece, as it is for the arm; both must keep to
        // the scale of the body or they no longer fit their joints.
        var tail = puppy.Piece("tail", at: new(0.9f, 0.6f, -0.5f)).At(default, scale: Large);
        tail.In(Fur).Bolster(18, (default, 0.34f), (new(1, 0.1f, 0), 0.36f), (new(1.7f, 0.7f, -0.2f), 0.32f), (new(1.75f, 1.6f, -0.4f), 0.22f));
        DrawBody(puppy.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(40, (new(0, 0.8f, 0), 1.35f), (new(0, 2, 0), 1.1f));
        pen.In(Brown).Egg(new(0.75f, 1.1f, 0.55f), new(0.75f, 0.85f, 0.75f));
        // This arm rests on the belly and belongs to the fixed body, so no clip can move it.
        pen.In(Fur).Bolster(20, (new(0.95f, 2, 0.2f), 0.48f), (new(1.4f, 1.3f, 0.8f), 0.45f), (new(1.1f, 0.85f, 1.35f), 0.4f));
        pen.In(Fur).Egg(new(1, 0.75f, 1.5f), new(0.52f), segments: 24);
        var arm = pen.Piece("arm", at: new(-0.95f, 2, 0)).At(default, scale: Large);
        arm.In(Fur).Bolster(20, (default, 0.48f), (new(-0.95f, -0.1f, 0.4f), 0.45f), (new(-1.5f, 0.7f, 0.5f), 0.42f));
        arm.Along(new(-1.65f, 1.1f, 0.55f), new(0, 0.1f, 1)).Paw(0.66f, Fur, Pads);
        pen.In(Collar).Hoop(new(0, 2.75f, 0.05f), Vector3.UnitY, 1, 0.24f, segments: 36);
        pen.In(Brass).Disc(new(0, 2.35f, 1.2f), new(0, 0.2f, 1), 0.42f, 0.14f, segments: 28);
        pen.At(new(0, 3.75f, 0.15f), turn: new(0, -8, 10)).PuppyHead();
    }
}
