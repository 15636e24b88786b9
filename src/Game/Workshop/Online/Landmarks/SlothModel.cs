using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Of plush, in pyjamas. It sits there with a ringing alarm clock in its arms, leans back, for one looks down on it, and cannot believe how late it is.</summary>
sealed class SlothModel : Model
{
    public const string Body = "body", Arm = "arm", Clock = "clock", Hand = "hand";

    /// <summary>Degrees by which it leans back, and by which its face looks up from there.</summary>
    const float Lean = 48, LookUp = 10;

    /// <summary>Degrees by which it turns, and bends, to whoever begins beside it.</summary>
    const float Turn = -24, Bend = 5;

    /// <summary>Metres from the middle of its head to a cheek, to its crown, and to its face.</summary>
    static readonly Vector3 Skull = new(2.2f, 1.85f, 1.6f);

    /// <summary>Metres from the middle of the clock to its rim.</summary>
    const float Round = 1.4f;

    static readonly Vector3 Shoulder = new(1.3f, 2.3f, 0.2f);

    /// <summary>From the shoulder to where it holds whatever it throws.</summary>
    public static readonly Vector3 Paw = new(0.2f, -1.65f, 2.1f);

    static readonly Paint Fur = new(0xC98D5C, 0, glow: 0.14f), Mask = new(0xFFF0D2, 0, glow: 0.32f), Stripe = new(0x70452E, 0, glow: 0.05f), Dark = new(0x33201F, 0.5f), Claw = new(0xFFF3DA, 0.3f, glow: 0.15f),
        Cloth = new(0x18C5B5, 0, glow: 0.12f), Trim = new(0xFFFFFF, 0.1f, glow: 0.35f), Dial = new(0xFFFFFF, 0, glow: 0.6f), Pink = new(0xFF2E8C, 0.4f, glow: 0.2f), Tongue = new(0xFF7F98, 0.2f, glow: 0.15f), Bell = new(0xFFC22E, 0.1f, glow: 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.In(Cloth).Bolster(14, (new(0.9f, 0.85f, 0.3f), 0.74f), (new(1.75f, 0.75f, 1.7f), 0.74f));
            side.Along(new(1.85f, 0.75f, 1.9f), new(0.35f, 0, 1)).In(Trim).Hoop(default, Vector3.UnitY, 0.62f, 0.2f);
            var foot = side.At(new(2.05f, 1, 2.55f), turn: new(-50, 18, 0));
            foot.In(Fur).Egg(default, new(0.8f, 0.9f, 0.55f), segments: 20);
            DrawClaws(foot.At(0, 0.7f, 0.15f), 0.36f);
        });
        var body = pen.At(new(0, 0.3f, -0.2f), turn: new(-Lean, 0, 0)).Piece(Body, turn: new(0, Turn, Bend));
        body.In(Cloth).Egg(new(0, 1.45f, 0), new(1.85f, 1.9f, 1.4f), segments: 24);
        DrawArm(body.Piece(Arm, at: Shoulder));
        DrawArm(body.At(Shoulder with { X = -Shoulder.X }).Mirrored());
        DrawHead(body.At(new(0, 4.35f, 0.1f), turn: new(-LookUp, 0, 4), scale: 1.14f));
        DrawClock(body.Piece(Clock, at: new(0, 1.12f, 1.9f)));
    }

    /// <param name="pen">At its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Cloth).Bolster(14, (default, 0.64f), (new(0.95f, -0.95f, 0.75f), 0.62f), (new(0.6f, -1.6f, 1.65f), 0.56f));
        pen.Along(new(0.5f, -1.62f, 1.72f), new(-0.8f, 0, 1)).In(Trim).Hoop(default, Vector3.UnitY, 0.5f, 0.16f, segments: 16);
        pen.At(Paw, turn: new(0, 0, 70)).In(Fur).Egg(default, new(0.54f, 0.6f, 0.5f), segments: 18);
        DrawClaws(pen.At(Paw + new Vector3(-0.35f, 0.1f, 0.25f), turn: new(0, 0, 78)), 0.28f);
    }

    /// <summary>Three of them, along y.</summary>
    static void DrawClaws(Pen pen, float apart)
    {
        foreach (var claw in new[] { -1, 0, 1 })
            pen.At(Matrix4x4.CreateScale(0.19f, 0.6f, 0.19f) * Matrix4x4.CreateTranslation(claw * apart, 0, 0)).In(Claw).Dome(default, 1, latitude: -20, segments: 10);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 34);
        pen.In(Mask).Bump(new(0, -0.2f, 0.3f), new(1.95f, 1.55f, 1.42f), segments: 32);
        pen.OnBothSides(static side =>
        {
            side.At(new(1.14f, -0.14f, 1.16f), turn: new(0, 36, -50)).In(Stripe).Bump(default, new(1.15f, 0.68f, 0.36f), segments: 22);
            side.Along(new(0.84f, 0.16f, 1.37f), new(0.16f, 0.06f, 1)).Eye(0.7f, pupil: 59);
            side.In(Stripe).Bolster(8, (new(0.5f, 1.12f, 1.3f), 0.13f), (new(1.15f, 0.96f, 1.2f), 0.1f)); // brows
        });
        pen.In(Dark).Bump(new(0, -0.5f, 1.74f), new(0.42f, 0.26f, 0.22f));
        pen.In(Dark).Bump(new(0, -1.08f, 1.36f), new(0.56f, 0.4f, 0.26f));
        pen.In(Tongue).Bump(new(0, -1.26f, 1.4f), new(0.36f, 0.2f, 0.26f), segments: 14);
        pen.In(Fur).Bolster(12, (new(0.35f, 1.5f, 0.2f), 0.42f), (new(0.1f, 2.1f, 0.3f), 0.34f), (new(-0.5f, 2.35f, 0.35f), 0.16f)); // it has lain on that side
        pen.In(Fur).Bolster(12, (new(-0.45f, 1.5f, 0.2f), 0.36f), (new(-0.75f, 1.85f, 0.3f), 0.28f), (new(-1.2f, 1.9f, 0.35f), 0.14f));
    }

    /// <summary>It faces z, and rings.</summary>
    static void DrawClock(Pen pen)
    {
        var dial = pen.Along(default, Vector3.UnitZ);
        dial.In(Pink).Lathe(36, (Round - 0.15f, -0.45f), (Round, -0.3f), (Round, 0.25f), (Round - 0.08f, 0.36f), (Round - 0.22f, 0.36f), (Round - 0.26f, 0.24f));
        dial.At(0, 0.26f, 0).In(Dial).Round(Round - 0.2f, square: Round);
        for (var quarter = 0; quarter < 4; quarter++)
            dial.At(new(0, 0.3f, 0), turn: new(0, 90 * quarter, 0)).At(0, 0, 0.92f).In(Pink).Patch(static _ => 0.13f, square: 1, around: 10);
        pen.OnBothSides(static side =>
        {
            side.Along(new(0.9f, 1.05f, 0), new(0.8f, 1, 0)).In(Bell).Dome(new(0, 0.12f, 0), 0.6f, segments: 22);
            foreach (var ray in new[] { 0, 1 })
                side.At(new(0.9f, 1.2f, 0), turn: new(0, 0, -76 - 30 * ray)).In(Pink).Bolster(8, (new(0, 1.25f, 0), 0.1f), (new(0, 1.8f, 0), 0.2f));
        });
        pen.In(Dark).Bolster(8, (new(0, 0, 0.36f), 0.12f), (new(0.5f, 0.3f, 0.36f), 0.1f));
        pen.Piece(Hand, at: new(0, 0, 0.36f)).In(Dark).Bolster(8, (default, 0.12f), (new(0, 0.78f, 0), 0.09f));
    }
}
