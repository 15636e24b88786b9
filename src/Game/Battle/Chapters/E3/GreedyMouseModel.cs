using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// A mouse of plush that has sat down to eat in the middle of a set mousetrap. It has eyes for nothing but the cheese: two more pieces shine in them. It leans back, for one looks down
/// on it.
/// </summary>
sealed class GreedyMouseModel : Model
{
    /// <summary>The bar of the trap, which is about to snap, hung on its axle; and the hand with the fork, on its shoulder.</summary>
    public const string Bar = "bar", Arm = "arm";

    /// <summary>Of the board, in metres.</summary>
    public static readonly Vector2 Board = new(7.2f, 9);

    const float Lean = 46, Large = 0.98f;

    static readonly Paint Fur = new(0x22C8D8, 0.02f, glow: 0.2f), Pink = new(0xFF6CA8, 0.1f, glow: 0.2f), Tongue = new(0xFF5A88, 0.25f, glow: 0.15f),
        Cheese = new(0xFFAC14, 0.1f, glow: 0.3f), Hole = new(0xF08A08, 0.05f, glow: 0.1f), Pine = new(0xF2C078, 0.05f, glow: 0.1f), Warning = new(0xE8302C, 0.1f, glow: 0.1f),
        Steel = new(0xDCE4F0, 0.6f, glow: 0.15f), Coil = new(0x8E98AC, 0.6f), Rind = new(0x5A1E14, 0.1f), Napkin = new(0xFF4C98, 0.05f, glow: 0.15f);

    /// <summary>From the middle of its belly to its fur.</summary>
    static readonly Vector3 Belly = new(1.75f, 1.8f, 1.4f);

    static readonly Vector2[] Wedge = [new(0, -1.3f), new(1.15f, 0.85f), new(0.6f, 1.1f), new(-0.6f, 1.1f), new(-1.15f, 0.85f)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0));
        DrawTrap(pen);
        var mouse = pen.At(new(0, 0.3f, -0.6f), turn: new(0, 8, 0), scale: Large);
        mouse.MouseLegs(Fur, Pink);
        DrawBody(mouse.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
        DrawCheese(pen.At(new(0.1f, 0.45f, 2.7f), turn: new(0, 12, 0), scale: 1.2f), height: 1.2f);
    }

    static void DrawTrap(Pen pen)
    {
        const float Axle = 0.6f, Back = -1.2f, Half = 3.2f, Reach = 7;
        pen.In(Pine).Box(0, 0.15f, 0, Board.X, 0.3f, Board.Y, 0.08f);
        pen.OnBothSides(static side =>
        {
            for (var i = 0; i < 5; i++)
                side.At(new(2.9f, 0.31f, 0.4f + i * 0.9f), turn: new(0, 45, 0)).In(Warning).Box(0, 0, 0, 0.34f, 0.03f, 1, 0);
            for (var i = 0; i < 5; i++)
                side.In(Coil).Hoop(new(1.7f + 0.3f * i, Axle, Back), Vector3.UnitX, 0.34f, 0.12f, segments: 12);
        });
        var bar = pen.Piece(Bar, at: new(0, Axle, Back), turn: new(28, 0, 0));
        bar.In(Steel).Tube(0.2f, new(-Half, 0, 0), new(-Half, 0, 0.5f - Reach), new(0.5f - Half, 0, -Reach), new(Half - 0.5f, 0, -Reach), new(Half, 0, 0.5f - Reach), new(Half, 0, 0));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 1.1f, 0), Belly, segments: 26);
        DrawNapkin(pen.At(0, 1.1f, 0));
        var arm = pen.Piece(Arm, at: new(1.2f, 2, 0.3f)).At(default, scale: Large);
        DrawArm(arm);
        DrawFork(arm.At(new(1.75f, 0.1f, 1.3f), turn: new(0, 0, -12)));
        var other = pen.Mirrored().At(1.2f, 2, 0.3f);
        DrawArm(other);
        DrawKnife(other.At(new(1.75f, 0.1f, 1.3f), turn: new(0, 0, 8)));
        DrawHead(pen.At(new(0, 3.7f, 0.35f), turn: new(0, 16, -7)));
    }

    /// <param name="pen">On its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Fur).Bolster(14, (default, 0.5f), (new(1.2f, -0.8f, 0.4f), 0.48f), (new(1.75f, 0, 1.2f), 0.44f));
        pen.In(Pink).Egg(new(1.75f, 0.1f, 1.3f), new(0.6f, 0.56f, 0.56f), segments: 18);
    }

    /// <summary>It hangs down to a point, with dots and a pale hem.</summary>
    /// <param name="pen">In the middle of the belly.</param>
    static void DrawNapkin(Pen pen)
    {
        DrawCloth(pen.In(PlushMice.Pale), 1, 0.05f);
        DrawCloth(pen.In(Napkin), 0.84f, 0.1f);
        foreach (var (x, y) in new[] { (-0.7f, 0.55f), (0, 0.55f), (0.7f, 0.55f), (-0.36f, 0), (0.36f, 0), (0, -0.55f) })
            pen.In(PlushMice.Pale).OnFront(Belly + new Vector3(0.08f), x, y).Dome(default, 0.17f, squash: 0.3f, segments: 14);
    }

    /// <param name="size">As a share of the whole napkin.</param>
    /// <param name="above">How far it lies above the fur, in metres.</param>
    static void DrawCloth(Pen pen, float size, float above)
    {
        const int Rows = 7;
        int[] last = [];
        for (var row = 0; row <= Rows; row++)
        {
            var share = (float)row / Rows; // from its point up to the neck
            int[] next = [.. from column in Enumerable.Range(-Rows, 2 * Rows + 1)
                let skin = Belly.Front(1.35f * size * share * column / Rows, size * (2.1f * share - 1.3f))
                let up = (skin / Belly / Belly).Normalised()
                select pen.Corner(skin + above * up, up)];
            for (var i = 0; last.Length > 0 && i + 1 < next.Length; i++)
                pen.Quad(last[i], next[i], next[i + 1], last[i + 1]);
            last = next;
        }
    }

    /// <param name="pen">In the hand that holds it.</param>
    static void DrawFork(Pen pen)
    {
        pen.In(Steel).Rod(new(0, -0.9f, 0), new(0, 1.3f, 0), 0.16f);
        pen.In(Steel).Box(0, 1.45f, 0, 1, 0.32f, 0.2f, 0.06f);
        foreach (var x in new[] { -0.4f, 0, 0.4f })
            pen.In(Steel).Rod(new(x, 1.5f, 0), new(x, 2.4f, 0), 0.12f, 0.08f);
    }

    /// <param name="pen">In the hand that holds it.</param>
    static void DrawKnife(Pen pen)
    {
        pen.In(Steel).Rod(new(0, -0.9f, 0), new(0, 0.8f, 0), 0.18f);
        pen.In(Steel).Egg(new(0.05f, 1.6f, 0), new(0.34f, 1.1f, 0.12f), segments: 16);
    }

    /// <param name="pen">In the middle of its skull. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        var muzzle = pen.MouseHead(Fur, Pink);
        foreach (var x in new[] { -0.92f, 0.92f })
            DrawEye(pen.Along(new(x, 0.66f, 0.85f), new(-0.08f * x, -0.16f, 1)));
        muzzle.Laugh(PlushMice.Muzzle, half: 0.95f, height: 0.05f, deep: 0.7f);
        muzzle.In(PlushMice.Tooth).Box(PlushMice.Muzzle.Front(0, -0.06f), new(0.52f, 0.32f, 0.16f), 0.05f);
        muzzle.In(Tongue).Bolster(14, (PlushMice.Muzzle.Front(0.3f, -0.4f), 0.24f), (PlushMice.Muzzle.Front(0.45f, -0.6f) + new Vector3(0, -0.1f, 0.2f), 0.3f), (PlushMice.Muzzle.Front(0.5f, -0.7f) + new Vector3(0, -0.6f, 0.2f), 0.26f));
    }

    /// <summary>With a piece of cheese in it. It looks along y.</summary>
    static void DrawEye(Pen pen)
    {
        const float Radius = 0.98f;
        pen.In(PlushMice.Tooth).Ball(default, Radius, segments: 28);
        var cheese = pen.At(new(0, Radius * 0.8f, 0.1f), turn: new(0, 165, 0));
        cheese.In(Rind).Plate([.. Wedge.Select(static corner => 0.58f * corner)], 0, 0.2f, 0);
        DrawCheese(cheese.At(default, scale: 0.48f), height: 0.5f);
    }

    /// <summary>A wedge, its tip towards -z.</summary>
    static void DrawCheese(Pen pen, float height)
    {
        pen.In(Cheese).Plate(Wedge, 0, height, 0.06f);
        foreach (var (x, z, radius) in new[] { (0, -0.45f, 0.2f), (-0.42f, 0.42f, 0.28f), (0.42f, 0.55f, 0.24f) })
            pen.In(Hole).Disc(new(x, height - 0.01f, z), Vector3.UnitY, radius, 0.03f, segments: 12);
    }
}
