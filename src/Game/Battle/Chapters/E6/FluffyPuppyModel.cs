using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>Of plush, and as tall as a house beside a toy. He sits and laughs with his arms wide, and the wind lifts his ears; he leans back and aside, towards whoever looks down on him.</summary>
sealed class FluffyPuppyModel : Model
{
    public const string LeftEar = "left ear", RightEar = "right ear";

    const float Lean = 42, Aside = -13, Large = 1.1f, Head = 1.25f;

    static readonly Paint Fur = Puppies.Fur, Brown = Puppies.Brown, Pads = Puppies.Pads, Collar = new(0x2E8CE8, 0.3f), Brass = new(0xFFC83A, 0.5f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.75f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var puppy = pen.At(new(0, 0, 0.4f), turn: new(0, 180, 0), scale: Large);
        puppy.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.75f, 0.7f, 0.1f), 0.72f), (new(1.25f, 0.62f, 1.5f), 0.55f));
            side.Along(new(1.35f, 0.8f, 2), new(0.15f, 0.6f, 0.8f)).Paw(0.72f, Fur, Pads);
        });
        DrawBody(puppy.At(new(0, 0.5f, 0), turn: new(-Lean, 0, Aside)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(28, (new(0, 0.8f, 0), 1.35f), (new(0, 2, 0), 1.1f));
        pen.In(Brown).Egg(new(0.75f, 1.1f, 0.55f), new(0.75f, 0.85f, 0.75f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(0.95f, 2, 0), 0.48f), (new(1.9f, 1.9f, 0.4f), 0.45f), (new(2.5f, 2.3f, 0.5f), 0.42f));
            side.Along(new(2.7f, 2.6f, 0.6f), new(0, 0.1f, 1)).Paw(0.66f, Fur, Pads);
        });
        pen.In(Collar).Hoop(new(0, 2.75f, 0.05f), Vector3.UnitY, 1, 0.24f, segments: 24);
        pen.In(Brass).Disc(new(0, 2.2f, 1.2f), new(0, 0.2f, 1), 0.42f, 0.14f, segments: 28);
        DrawHead(pen.At(new(0, 4.1f, 0.15f), turn: new(-8, 0, Aside), scale: Head));
    }

    static void DrawHead(Pen pen)
    {
        pen.PuppyFace();
        pen.In(Puppies.Mouth).Egg(new(0, -0.75f, 1), new(0.74f, 0.52f, 0.4f), segments: 24);
        pen.OnBothSides(static side => side.In(Pads).Egg(new(1.02f, -0.05f, 0.86f), new(0.3f, 0.2f, 0.15f), segments: 14));
        foreach (var (aside, up) in new[] { (-0.4f, 0.75f), (0, 1), (0.4f, 0.7f) })
            pen.In(Fur).Bolster(9, (new(aside, 1.3f, 0.1f), 0.3f), (new(1.5f * aside, 1.4f + 0.6f * up, -0.1f), 0.24f), (new(2.2f * aside, 1.4f + up, -0.4f), 0.1f));
        DrawEar(pen.Piece(LeftEar, at: new(-1.05f, 1, 0)), -1);
        DrawEar(pen.Piece(RightEar, at: new(1.05f, 1, 0)), 1);
    }

    static void DrawEar(Pen pen, int side) =>
        pen.At(default, scale: Head * Large).In(Brown).Bolster(20, (default, 0.42f), (new(side * 0.8f, 0.7f, -0.1f), 0.54f), (new(side * 1.3f, 1.1f, -0.2f), 0.6f), (new(side * 1.45f, 1.65f, -0.2f), 0.42f));
}
