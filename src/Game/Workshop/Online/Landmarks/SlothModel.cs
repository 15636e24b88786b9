using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Of plush, in pyjamas, and for sale. It sits there with a ringing alarm clock in its arm, leans back, for one looks down on it, and screams, so late is it.</summary>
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
        Cloth = new(0x18C5B5, 0, glow: 0.12f), Trim = new(0xFFFFFF, 0.1f, glow: 0.35f), Dial = new(0xFFFFFF, 0, glow: 0.6f), Pink = new(0xFF2E8C, 0.4f, glow: 0.2f), Tongue = new(0xFF6F92, 0.2f, glow: 0.3f), Bell = new(0xFFC22E, 0.1f, glow: 0.4f),
        Throat = new(0x4A1622, 0), Sweat = new(0x58C4FF, 0.6f, glow: 0.2f);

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
        DrawArm(body.Piece(Arm, at: Shoulder), new(0.95f, -0.95f, 0.75f), new(0.6f, -1.6f, 1.65f), Paw, roll: 74);
        DrawArm(body.At(Shoulder with { X = -Shoulder.X }).Mirrored(), new(1.5f, -0.3f, 0.6f), new(1.75f, 0.75f, 0.9f), new(1.5f, 1.35f, 1.05f), roll: 22);
        DrawHead(body.At(new(0, 4.5f, 0.1f), turn: new(-LookUp, 0, 9), scale: 1.14f));
        DrawClock(body.Piece(Clock, at: new(0, 0.9f, 1.9f)));
    }

    /// <param name="pen">At its shoulder.</param>
    /// <param name="roll">Degrees by which its claws point away from its crown, towards the other arm.</param>
    static void DrawArm(Pen pen, Vector3 elbow, Vector3 wrist, Vector3 paw, float roll)
    {
        pen.In(Cloth).Bolster(14, (default, 0.64f), (elbow, 0.64f), (wrist, 0.58f));
        pen.Along(Vector3.Lerp(wrist, paw, 0.2f), paw - wrist).In(Trim).Hoop(default, Vector3.UnitY, 0.5f, 0.18f, segments: 16);
        var hand = pen.At(paw, turn: new(0, 0, roll));
        hand.In(Fur).Egg(default, new(0.58f, 0.62f, 0.52f), segments: 18);
        DrawClaws(hand.At(0, 0.37f, 0.25f), 0.3f);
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
            side.Along(new(0.84f, 0.3f, 1.3f), new(0.16f, 0.06f, 1)).Eye(0.76f, pupil: 69);
            side.In(Stripe).Bolster(8, (new(0.38f, 1.6f, 0.92f), 0.16f), (new(0.85f, 1.56f, 0.88f), 0.17f), (new(1.35f, 1.28f, 0.82f), 0.13f)); // brows
        });
        pen.In(Dark).Bump(new(0, -0.3f, 1.76f), new(0.36f, 0.22f, 0.22f));
        var mouth = pen.At(new(0, -1.05f, 1.3f), turn: new(28, 0, 0));
        mouth.In(Throat).Bump(default, new(0.86f, 0.74f, 0.4f), segments: 28);
        mouth.In(Tongue).Bump(new(0, -0.26f, 0.12f), new(0.56f, 0.36f, 0.42f));
        foreach (var drop in new Vector3[] { new(-2.5f, 1.55f, 0.6f), new(-1.75f, 2.35f, 0.6f), new(1.95f, 2.15f, 0.6f) })
            pen.Along(drop, -drop).In(Sweat).Lathe(16, (0, -0.4f), (0.24f, -0.32f), (0.36f, -0.06f), (0.3f, 0.16f), (0.12f, 0.5f), (0, 0.75f));
        DrawPrice(pen.At(new(2.8f, -0.2f, 0.5f), turn: new(0, 0, 8), scale: 0.74f));
        pen.In(Fur).Bolster(12, (new(0.35f, 1.5f, 0.2f), 0.42f), (new(0.1f, 2.1f, 0.3f), 0.34f), (new(-0.5f, 2.35f, 0.35f), 0.16f)); // it has lain on that side
        pen.In(Fur).Bolster(12, (new(-0.45f, 1.5f, 0.2f), 0.36f), (new(-0.75f, 1.85f, 0.3f), 0.28f), (new(-1.2f, 1.9f, 0.35f), 0.14f));
    }

    /// <summary>A label on a string, which leads to the ear.</summary>
    static void DrawPrice(Pen pen)
    {
        pen.In(Trim).Tube(0.07f, new(0, 1.15f, 0.1f), new(-0.4f, 1.6f, 0.1f), new(-1.4f, 1.5f, 0));
        pen.In(Bell).Convex(0.06f, from z in new[] { -0.1f, 0.1f } from side in new[] { -1, 1 } from corner in new[] { new Vector2(0.78f, -1.2f), new(0.78f, 0.8f), new(0.4f, 1.4f) } select new Vector3(side * corner.X, corner.Y, z));
        pen.In(Trim).Hoop(new(0, 1.05f, 0.12f), Vector3.UnitZ, 0.17f, 0.1f, segments: 14);
        pen.In(Pink).Hoop(new(0, 0.2f, 0.12f), Vector3.UnitZ, 0.35f, 0.24f, segments: 24); // a nine
        pen.In(Pink).Bolster(8, (new(-0.35f, 0.2f, 0.12f), 0.13f), (new(-0.3f, -0.4f, 0.12f), 0.13f), (new(0.2f, -0.9f, 0.12f), 0.13f));
    }

    /// <summary>It faces z, and rings.</summary>
    static void DrawClock(Pen pen)
    {
        var dial = pen.Along(default, Vector3.UnitZ);
        dial.In(Pink).Lathe(36, (Round - 0.15f, -0.45f), (Round, -0.3f), (Round, 0.25f), (Round - 0.08f, 0.36f), (Round - 0.22f, 0.36f), (Round - 0.26f, 0.24f));
        dial.At(0, 0.26f, 0).In(Dial).Round(Round - 0.2f, square: Round);
        for (var quarter = 0; quarter < 4; quarter++)
            dial.At(new(0, 0.3f, 0), turn: new(0, 90 * quarter, 0)).At(0, 0, 0.92f).In(Pink).Patch(static _ => 0.13f, square: 1, around: 10);
        pen.OnBothSides(static side => side.Along(new(0.9f, 1.05f, 0), new(0.8f, 1, 0)).In(Bell).Dome(new(0, 0.12f, 0), 0.6f, segments: 22));
        pen.In(Dark).Bolster(8, (new(0, 0, 0.36f), 0.12f), (new(0.5f, 0.3f, 0.36f), 0.1f));
        pen.Piece(Hand, at: new(0, 0, 0.36f)).In(Dark).Bolster(8, (default, 0.12f), (new(0, 0.78f, 0), 0.09f));
    }
}
