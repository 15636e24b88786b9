using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>It beams, and holds the door of its belly open: there sits the hamster that drives it.</summary>
sealed class TinRobotModel : Model
{
    /// <summary>The one that points at the hamster.</summary>
    public const string Arm = "arm";

    public const string Hamster = "hamster";

    /// <summary>How far it leans back, and turns its belly to where the player begins, in degrees.</summary>
    const float Lean = 48, Twist = 18;

    /// <summary>By how much all of it is smaller than drawn here; pieces do not get that from the pen.</summary>
    const float Size = 0.94f;

    /// <summary>Of its round belly, and of the hole in it, in metres.</summary>
    const float Belly = 2.9f, Hole = 2;

    /// <summary>From the middle of its face to the surface, in metres.</summary>
    static readonly Vector3 Face = new(2.05f, 1.3f, 0.55f);

    static readonly Paint Tin = new(0x2CCDB8, 0.3f, glow: 0.1f), Cream = new(0xFFF3D6, 0.25f, glow: 0.15f), Yellow = new(0xFFC636, 0.3f, glow: 0.1f), Glove = new(0xFFFFFF, 0.25f, glow: 0.2f),
        Dark = new(0x4A2E5E, 0.1f, glow: 0.1f), Pink = new(0xFF6FA0, 0.4f, glow: 0.2f), Blush = new(0xFF9DB0, 0.1f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Zenith = 0.1f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0, -3.2f), turn: new(0, 172, 0), scale: Size);
        pen.OnBothSides(static side =>
        {
            side.In(Yellow).Bolster(14, (new(1.1f, 0.9f, 0.2f), 0.5f), (new(1.8f, 1, 1.7f), 0.5f));
            var boot = side.Along(new(1.9f, 1.05f, 1.9f), new(0.14f, 0.5f, 0.9f));
            boot.In(Glove).Lathe(26, (0, -0.7f), (0.8f, -0.65f), (1.1f, -0.35f), (1.2f, 0.25f), (1.1f, 0.55f), (0.9f, 0.65f), (0, 0.65f));
            boot.In(Yellow).Disc(new(0, 0.62f, 0), Vector3.UnitY, 0.78f, 0.1f, segments: 24);
        });
        var body = pen.At(new(0, 0.7f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, Twist, 0));
        DrawHead(body.At(new(0, 2 * Belly + 1.05f, 0.2f), turn: new(0, 0, 1)));
        var belly = body.At(0, Belly, 0);
        DrawBelly(belly);
        DrawHamster(belly.Piece(Hamster, at: new(0, -0.25f, 1)).At(default, scale: 1.08f * Size));
        DrawDoor(belly.At(new(Hole + 0.25f, 0, 1.45f), turn: new(0, -56, 0)));
        belly.In(Yellow).Bolster(14, (new(2, 1.7f, 0), 0.44f), (new(3.7f, 2.6f, 1), 0.42f), (new(3.8f, 2.1f, 2.6f), 0.4f));
        belly.In(Glove).Egg(new(3.8f, 1.95f, 2.8f), new(0.66f, 0.6f, 0.66f), segments: 20);
        var arm = belly.Piece(Arm, at: new(-2.3f, 1.5f, 0)).At(default, scale: Size);
        arm.In(Yellow).Bolster(14, (default, 0.44f), (new(-1.05f, -0.5f, 0.5f), 0.42f), (new(-0.6f, -1.6f, 1.5f), 0.4f));
        arm.In(Glove).Egg(new(-0.45f, -1.7f, 1.8f), new(0.62f, 0.58f, 0.58f), segments: 20);
        arm.In(Glove).Bolster(12, (new(-0.1f, -1.55f, 2), 0.26f), (new(0.4f, -1.45f, 2.1f), 0.25f));
    }

    /// <summary>A round tin, open towards z.</summary>
    static void DrawBelly(Pen pen)
    {
        const float Floor = -0.1f, Front = 1.3f;
        var tin = pen.Along(default, Vector3.UnitZ);
        tin.In(Tin).Lathe(48, (0, -1.5f), (2, -1.4f), (2.7f, -0.8f), (Belly, 0.1f), (Belly, 0.5f), (2.75f, 1), (2.4f, Front));
        tin.In(Yellow).Lathe(48, (2.36f, Front - 0.1f), (2.36f, Front + 0.1f), (2.27f, Front + 0.22f), (Hole + 0.1f, Front + 0.22f), (Hole, Front + 0.1f), (Hole, Front - 0.1f));
        tin.In(Dark).Lathe(32, (Hole, Front - 0.1f), (Hole, Floor), (0, Floor));
    }

    /// <summary>From its hinge on towards x.</summary>
    static void DrawDoor(Pen pen)
    {
        var door = pen.Along(new(Hole, 0, 0), Vector3.UnitZ);
        door.In(Tin).Lathe(36, (0, -0.2f), (Hole - 0.1f, -0.2f), (Hole, -0.05f), (Hole, 0.1f), (Hole - 0.15f, 0.2f), (Hole - 0.35f, 0.2f));
        door.In(Cream).Disc(new(0, 0.05f, 0), Vector3.UnitY, Hole - 0.3f, 0.15f, segments: 36);
        door.In(Pink).Plate([.. HeartLine(1)], 0.2f, 0.34f, 0.05f);
    }

    /// <summary>Once round a heart.</summary>
    /// <param name="half">Half as wide as it is, in metres.</param>
    static IEnumerable<Vector2> HeartLine(float half)
    {
        const int Steps = 32;
        return from step in Enumerable.Range(0, Steps)
               let angle = MathF.Tau * step / Steps
               select half * new Vector2(MathF.Pow(MathF.Sin(angle), 3), 0.81f * MathF.Cos(angle) - 0.31f * MathF.Cos(2 * angle) - 0.13f * MathF.Cos(3 * angle));
    }

    /// <summary>It looks along z, and a little to its left, where the player begins.</summary>
    static void DrawHead(Pen pen)
    {
        foreach (var way in new[] { Vector3.UnitZ, -Vector3.UnitZ }) // a box that is round all over
            pen.Along(default, way).In(Tin).Cushion(new(4.9f, 1.15f, 3.3f), 0.95f);
        var face = pen.At(0, 0, 0.95f);
        face.In(Cream).Bump(default, Face, segments: 36);
        face.Laugh(Face, half: 0.9f, height: -0.5f, deep: 0.6f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Yellow).Disc(new(side * 2.35f, 0.2f, 0), Vector3.UnitX * side, 0.7f, 0.4f, segments: 24);
            face.Along(new(side * 0.9f, 0.36f, 0.1f), new(0.14f, -0.05f, 1)).Eye(0.85f, segments: 30);
            face.In(Blush).OnFront(Face, 1.5f * side, -0.5f).Dome(default, 0.28f, squash: 0.3f);
        }
        pen.In(Yellow).Rod(new(0, 1.5f, 0), new(0, 1.9f, 0), 0.16f);
        pen.In(Pink).Ball(new(0, 2.05f, 0), 0.4f, segments: 16);
    }

    /// <summary>It looks along z, its cheeks full, and nibbles at a seed. Nobody sees it from behind.</summary>
    static void DrawHamster(Pen pen)
    {
        Paint fur = new(0xFF8A2C, 0.05f, glow: 0.2f), white = new(0xFFF8EA, 0.05f, glow: 0.3f), black = new(0x241C24, 0.6f);
        pen.In(fur).Bump(new(0, -1, 0), new(1.35f, 1.1f, 0.8f));
        pen.In(fur).Bump(new(0, 0.45f, 0.3f), new(1.5f, 1.25f, 1), segments: 28);
        pen.In(white).Bump(new(0, 0.05f, 0.75f), new(0.62f, 0.55f, 0.75f));
        pen.OnBothSides(side =>
        {
            side.In(fur).Bump(new(1.12f, 1.35f, 0.25f), new(0.48f, 0.5f, 0.25f));
            side.In(Blush).Bump(new(1.12f, 1.33f, 0.43f), new(0.3f, 0.32f, 0.14f));
            side.In(white).Egg(new(0.95f, -0.15f, 0.65f), new(0.72f, 0.62f, 0.62f), segments: 22);
            side.In(black).Bump(new(0.66f, 0.68f, 1.08f), new(0.33f, 0.38f, 0.28f));
            side.In(Glove).Ball(new(0.6f, 0.84f, 1.32f), 0.12f, segments: 8);
            side.In(Blush).Bump(new(0.42f, -0.85f, 1.25f), new(0.3f, 0.25f, 0.25f));
        });
        pen.In(Pink).Bump(new(0, 0.32f, 1.5f), new(0.2f, 0.15f, 0.13f));
        pen.At(new(0, -0.75f, 1.3f), scale: 1.45f).SunflowerSeed();
    }
}
