using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// A mouse of plush that has sat down to eat in the middle of a set mousetrap. It squints at the cheese on its fork, and has eyes for nothing else. It leans back, for one looks down on it.
/// </summary>
sealed class GreedyMouseModel : Model
{
    /// <summary>The bar of the trap, which is about to snap, hung on its axle; and the hand with the fork, on its shoulder.</summary>
    public const string Bar = "bar", Arm = "arm";

    /// <summary>Of the board, in metres.</summary>
    public static readonly Vector2 Board = new(7.8f, 8);

    /// <summary>In degrees: how it leans back, and how it holds its fork.</summary>
    const float Lean = 46, Slant = 68;

    static readonly Paint Fur = new(0xB06A40, 0.02f, glow: 0.16f), Cheese = new(0xFFC01C, 0.1f, glow: 0.3f), Hole = new(0xF08A08, 0.05f, glow: 0.1f),
        Pine = new(0xFFC47C, 0.05f, glow: 0.1f), Grain = new(0xE89C54, 0.05f), Steel = new(0xDCE4F0, 0.6f, glow: 0.15f), Coil = new(0x8E98AC, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0));
        DrawTrap(pen);
        var mouse = pen.At(new(0.45f, 0.3f, 0.5f), turn: new(0, 6, 0), scale: 0.9f);
        mouse.MouseLegs(Fur);
        DrawBody(mouse.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawTrap(Pen pen)
    {
        const float Axle = 0.65f, Back = -0.4f, Half = 3.6f, Reach = 6.8f, Bend = 0.7f;
        pen.In(Pine).Box(0, 0.15f, 0, Board.X, 0.3f, Board.Y, 0.08f);
        for (var i = -2; i <= 2; i++)
            pen.In(Grain).Box(1.4f * i, 0.3f, 0.2f * i, 0.09f, 0.02f, Board.Y - 1.2f - 0.5f * Math.Abs(i), 0);
        pen.OnBothSides(static side =>
        {
            for (var i = 0; i < 5; i++)
                side.In(Coil).Hoop(new(2.1f + 0.3f * i, Axle, Back), Vector3.UnitX, 0.36f, 0.13f, segments: 12);
        });
        var bar = pen.Piece(Bar, at: new(0, Axle, Back), turn: new(28, 0, 0));
        bar.In(Steel).Tube(0.22f, new(-Half, 0, 0), new(-Half, 0, Bend - Reach), new(Bend - Half, 0, -Reach), new(Half - Bend, 0, -Reach), new(Half, 0, Bend - Reach), new(Half, 0, 0));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 1.1f, 0), new(1.75f, 1.8f, 1.4f), segments: 26);
        pen.In(PlushMice.Pale).Bump(new(0, 0.9f, 0.5f), new(1.2f, 1.35f, 1.08f), segments: 26);
        var arm = pen.Piece(Arm, at: new(1.2f, 2, 0.3f));
        var hand = new Vector3(1.4f, -1, 1.8f);
        DrawArm(arm, hand);
        DrawFork(arm.At(hand, turn: new(0, 0, Slant)));
        DrawArm(pen.Mirrored().At(1.2f, 2, 0.3f), new(1.2f, -1.1f, 1.6f));
        DrawHead(pen.At(new(0, 3.85f, 0.35f), turn: new(0, 12, -4)));
    }

    /// <param name="pen">On its shoulder.</param>
    static void DrawArm(Pen pen, Vector3 hand)
    {
        pen.In(Fur).Bolster(14, (default, 0.5f), (new(1.4f, -0.9f, 0.6f), 0.48f), (hand, 0.44f));
        pen.In(PlushMice.Pink).Egg(hand, new(0.6f, 0.56f, 0.56f), segments: 18);
    }

    /// <summary>With a piece of cheese on it.</summary>
    /// <param name="pen">In the hand that holds it.</param>
    static void DrawFork(Pen pen)
    {
        pen.In(Steel).Rod(new(0, -1, 0), new(0, 0.9f, 0), 0.15f);
        pen.In(Steel).Box(0, 1, 0, 0.9f, 0.3f, 0.2f, 0.06f);
        foreach (var x in new[] { -0.36f, 0, 0.36f })
            pen.In(Steel).Rod(new(x, 1, 0), new(x, 2, 0), 0.1f);
        DrawCheese(pen.At(new(0, 2.35f, -0.3f), turn: new(0, 0, -Slant)).At(default, turn: new(90, 0, 0)));
    }

    /// <summary>A wedge with holes, its tip towards -z.</summary>
    static void DrawCheese(Pen pen)
    {
        const float Thick = 0.7f;
        pen.In(Cheese).Plate([new(0, -1.3f), new(1.15f, 0.85f), new(0.6f, 1.1f), new(-0.6f, 1.1f), new(-1.15f, 0.85f)], 0, Thick, 0.06f);
        foreach (var (x, z, radius) in new[] { (0, -0.45f, 0.2f), (-0.42f, 0.42f, 0.28f), (0.42f, 0.55f, 0.24f) })
            pen.In(Hole).Disc(new(x, Thick - 0.01f, z), Vector3.UnitY, radius, 0.03f, segments: 12);
    }

    /// <param name="pen">In the middle of its skull. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        var muzzle = pen.MouseHead(Fur);
        foreach (var x in new[] { -0.92f, 0.92f })
            pen.Along(new(x, 0.66f, 0.85f), new(-0.42f * x, -0.24f, 1)).Eye(0.9f, pupil: 54);
        muzzle.Laugh(PlushMice.Muzzle, half: 0.95f, height: 0.05f, deep: 0.7f);
        muzzle.In(PlushMice.Tooth).Box(PlushMice.Muzzle.Front(0, -0.06f), new(0.52f, 0.32f, 0.16f), 0.05f);
    }
}
