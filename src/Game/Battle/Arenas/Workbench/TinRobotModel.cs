using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>It sits, and greets whoever looks at it: as others lift their hat, it lifts its head off the spring that is its neck.</summary>
sealed class TinRobotModel : Model
{
    /// <summary>The head, and both arms that hold it.</summary>
    public const string Hat = "hat";

    /// <summary>The spring.</summary>
    public const string Neck = "neck";

    /// <summary>How far it leans back, in degrees.</summary>
    const float Lean = 48;

    /// <summary>From the middle of its face to the surface, in metres.</summary>
    static readonly Vector3 Face = new(2.4f, 1.62f, 0.6f);

    static readonly Paint Tin = new(0xFF8A2E, 0.3f, glow: 0.08f), Cream = new(0xFFF3D6, 0.25f, glow: 0.15f), Steel = new(0xC4D0DC, 0.5f), Yellow = new(0xFFC636, 0.3f, glow: 0.1f),
        Glove = new(0xFFFFFF, 0.25f, glow: 0.2f), Heart = new(0xFF6FA0, 0.4f, glow: 0.2f), Blush = new(0xFF9DB0, 0.1f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Zenith = 0.1f };

    /// <summary>For whom it faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0, -2.6f), turn: new(0, 180, 0));
        pen.OnBothSides(static side =>
        {
            side.In(Yellow).Bolster(16, (new(0.9f, 0.9f, 0.4f), 0.55f), (new(1.6f, 1, 1.6f), 0.55f));
            var boot = side.Along(new(1.65f, 1.1f, 1.7f), new(0.14f, 0.5f, 0.9f));
            boot.In(Glove).Lathe(32, (0, -0.7f), (0.8f, -0.65f), (1.1f, -0.35f), (1.2f, 0.25f), (1.1f, 0.55f), (0.9f, 0.65f), (0, 0.65f));
            boot.In(Yellow).Disc(new(0, 0.62f, 0), Vector3.UnitY, 0.78f, 0.1f, segments: 28);
        });
        var body = pen.At(new(0, 0.7f, 0), turn: new(-Lean, 0, 0));
        DrawCan(body.At(0, 1.1f, 0), new(3.7f, 2.5f, 2.4f), bend: 0.7f);
        body.Along(new(0, 1.35f, 1.18f), Vector3.UnitZ).In(Heart).Plate([.. HeartLine(0.72f)], 0, 0.16f, 0.05f);
        body.In(Yellow).Disc(new(0, 2.25f, 0), Vector3.UnitY, 1.05f, 0.3f, segments: 28);
        var neck = body.Piece(Neck, at: new(0, 2.5f, 0));
        for (var ring = 0; ring < 4; ring++)
            neck.In(Steel).Hoop(new(0, 0.14f + 0.3f * ring, 0), new(0.16f, 1, 0.1f), 0.68f, 0.14f, segments: 20);
        neck.In(Yellow).Disc(new(0, 1.08f, 0), new(0.1f, 1, 0.1f), 0.6f, 0.3f, segments: 20);

        var hat = body.Piece(Hat, at: new(0, 1.7f, 0));
        DrawHead(hat.At(new(0.2f, 4.45f, 0.1f), turn: new(0, 0, -9), scale: 0.9f));
        foreach (var side in new[] { -1, 1 })
        {
            var hand = new Vector3(side * 2.35f + 0.1f, 3.4f + 0.38f * side, 0.95f);
            hat.In(Yellow).Bolster(16, (new(side * 1.5f, 0, 0), 0.5f), (new(side * 2.75f, 0.75f, 0.3f), 0.46f), (hand, 0.44f));
            hat.In(Glove).Egg(hand, new(0.68f, 0.72f, 0.62f), segments: 20);
        }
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

    /// <summary>A box that is round all over.</summary>
    static void DrawCan(Pen pen, Vector3 size, float bend)
    {
        foreach (var way in new[] { Vector3.UnitZ, -Vector3.UnitZ })
            pen.Along(default, way).In(Tin).Cushion(new(size.X, size.Z / 2, size.Y), bend);
    }

    /// <summary>It looks along z, and a little to its left, where the player begins.</summary>
    static void DrawHead(Pen pen)
    {
        DrawCan(pen, new(5.6f, 4, 2.5f), bend: 1);
        var face = pen.At(0, 0, 1.02f);
        face.In(Cream).Egg(default, Face, segments: 36);
        face.Laugh(Face, half: 1.1f, height: -0.6f, deep: 0.72f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Yellow).Disc(new(side * 2.7f, 0.4f, 0), Vector3.UnitX * side, 0.8f, 0.45f, segments: 24);
            face.Along(new(side * 1.05f, 0.42f, 0.1f), new(0.14f, -0.05f, 1)).Eye(1.01f, segments: 30);
            face.In(Blush).OnFront(Face, 1.75f * side, -0.6f).Dome(default, 0.34f, squash: 0.3f);
        }
    }
}
