using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>A bear the colour of apricots, with a baseball glove larger than a tank. He holds on to the pot on his head, and looks at what is about to come. He sits, and leans back to be seen from above.</summary>
sealed class TankCatcherModel : Model
{
    /// <summary>The piece with which he catches.</summary>
    public const string Glove = "glove";

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(8.5f, 4, 6);

    const float Lean = 44, Large = 0.88f;

    /// <summary>Metres from the middle of his head to a cheek, to his crown, and to his face.</summary>
    static readonly Vector3 Skull = new(2.25f, 1.9f, 1.7f);

    static readonly Paint Fur = new(0xFFB478, 0, glow: 0.3f), Fluff = new(0xFFFFFF, 0, glow: 0.34f), Pink = new(0xFF8FA8, 0.1f, glow: 0.2f), Dark = new(0x2A2230, 0.6f),
        Leather = new(0xB0621E, 0.12f, glow: 0.1f), Pocket = new(0x743A14, 0.1f, glow: 0.05f), Lace = new(0xFFE6B0, 0, glow: 0.25f),
        Enamel = new(0xF24E9A, 0.6f, glow: 0.1f), Rim = new(0xFFFFFF, 0.7f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.6f, Zenith = 0.06f };

    protected override void Draw(Pen pen)
    {
        var bear = pen.At(new(0, 0, -0.8f), turn: new(0, 180, 0), scale: Large); // x goes to the viewer's left, and z towards him
        bear.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(0.95f, 0.75f, 0.2f), 0.8f), (new(1.8f, 0.75f, 1.4f), 0.72f));
            side.At(new(2, 1, 1.9f), turn: new(40, 16, 0)).Paw(0.98f, Fur, Pink);
        });
        DrawBody(bear.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 1.5f, 0), new(2.05f, 1.95f, 1.5f), segments: 28);
        pen.In(Fluff).Bump(new(0, 1.3f, 0.5f), new(1.45f, 1.4f, 1.35f), segments: 28);
        pen.In(Fur).Bolster(14, (new(-1.3f, 2.4f, 0.2f), 0.66f), (new(-2.6f, 2.8f, 0.5f), 0.62f), (new(-2.75f, 4.8f, 0.6f), 0.56f));
        pen.In(Fur).Egg(new(-2.7f, 5.4f, 0.7f), new(0.72f), segments: 20);
        pen.In(Fur).Bolster(14, (new(1.3f, 2.3f, 0.2f), 0.66f), (new(2.4f, 1.6f, 0.7f), 0.62f), (new(3.3f, 1.6f, 1), 0.58f));
        DrawGlove(pen.Piece(Glove, at: new(3.2f, 1.4f, 1.1f), turn: new(0, 0, -14)).At(new(0.5f, 0.9f, 0.3f), scale: Large));
        DrawHead(pen.At(new(0, 4.2f, 0.2f), turn: new(-12, 10, -6)));
    }

    /// <summary>Open towards z, with its thumb towards his head.</summary>
    static void DrawGlove(Pen pen)
    {
        pen.In(Leather).Egg(new(0, -0.1f, -0.15f), new(1.75f, 1.65f, 0.6f), segments: 28);
        foreach (var (turn, length, thick) in new[] { (76f, 2.1f, 0.64f), (16, 2.45f, 0.68f), (-7, 2.5f, 0.68f), (-30, 2.4f, 0.66f), (-53, 2.2f, 0.64f) })
        {
            var finger = pen.At(default, turn: new(0, 0, turn));
            finger.In(Leather).Bolster(14, (new(0, 0.9f, 0), thick), (new(0, length - 0.4f, 0.3f), thick), (new(0, length, 0.6f), thick * 0.92f));
        }
        pen.In(Leather).Bolster(14, (new(-1.55f, 0, 0.2f), 0.54f), (new(-0.7f, -1.45f, 0.25f), 0.56f), (new(0.7f, -1.45f, 0.25f), 0.56f), (new(1.7f, 0.2f, 0.2f), 0.6f));
        pen.In(Pocket).Egg(new(0, -0.1f, 0.2f), new(1.2f, 1.1f, 0.4f), segments: 24);
        var web = pen.At(default, turn: new(0, 0, 46));
        web.In(Pocket).Egg(new(0, 1.65f, 0.4f), new(1, 1, 0.25f), segments: 20);
        foreach (var far in new[] { 1.25f, 1.75f, 2.25f })
            web.In(Lace).Bolster(8, (new(-0.62f, far, 0.7f), 0.11f), (new(0.62f, far, 0.7f), 0.11f));
        foreach (var turn in new[] { 4.5f, -18.5f, -41.5f }) // from finger to finger
            pen.At(default, turn: new(0, 0, turn)).In(Lace).Bolster(8, (new(-0.3f, 1.9f, 0.98f), 0.11f), (new(0.3f, 1.9f, 0.98f), 0.11f));
    }

    /// <summary>He looks along z, from under his pot.</summary>
    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        pen.Laugh(Skull, half: 0.82f, height: -0.78f, deep: 0.85f);
        pen.In(Fluff).Bump(new(0, -0.4f, 1.5f), new(0.72f, 0.4f, 0.48f), segments: 22);
        pen.In(Dark).Bump(new(0, -0.2f, 1.9f), new(0.42f, 0.3f, 0.28f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.OnFront(Skull, 1.42f, -0.68f).In(Pink).Dome(default, 0.38f, squash: 0.2f, segments: 16);
            side.In(Fur).Egg(new(2.1f, 1, -0.1f), new(0.72f, 0.72f, 0.42f), segments: 20);
            side.In(Pink).Bump(new(2.14f, 1, 0.16f), new(0.46f, 0.46f, 0.28f));
        });
        foreach (var eye in new[] { -0.94f, 0.94f })
            pen.Along(new(eye, 0.3f, 1.3f), new(0.95f, 0.4f, 1)).Eye(0.66f, pupil: 50, segments: 24);
        DrawPot(pen.At(new(0, 1.1f, -0.1f), turn: new(-8, 0, 0)));
    }

    /// <summary>Upside down, with its handle to the side.</summary>
    static void DrawPot(Pen pen)
    {
        pen.In(Enamel).Lathe(36, (1.9f, 0), (1.84f, 1.35f), (1.6f, 1.62f), (0, 1.66f));
        pen.In(Rim).Hoop(default, Vector3.UnitY, 1.92f, 0.15f, segments: 36);
        pen.In(Dark).Bolster(12, (new(-1.8f, 0.55f, 0.3f), 0.24f), (new(-3.2f, 0.8f, 0.5f), 0.34f));
    }
}
