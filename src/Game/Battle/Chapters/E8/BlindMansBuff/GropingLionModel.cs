using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A lion of plush who is it in blind man's buff: he gropes for whoever is near. Whom he looks for sits on his mane. He leans back, for one looks down on him.</summary>
sealed class GropingLionModel : Model
{
    /// <summary>Without his arms, in metres: nobody vanishes behind his mane.</summary>
    public static readonly Vector3 Size = new(6.5f, 4, 10);

    /// <summary>The middle between his feet, on the ground.</summary>
    public static readonly Vector3 Feet = new(0, 0, -4.4f);

    const float Lean = 40, Large = 0.92f;

    static readonly Paint Plush = new(0xFFC23A, 0.02f, glow: 0.2f), Light = new(0xFFF3D2, 0.02f, glow: 0.4f), Mane = new(0xA4602A, 0.02f, glow: 0.1f),
        Dark = new(0x3E1E20, 0.5f), Pink = new(0xFF7F98, 0.1f, glow: 0.2f),
        Scarf = new(0xFFFFFF, 0.02f, glow: 0.4f), Trim = new(0x2878DC, 0.02f, glow: 0.2f);

    /// <summary>Metres from the middle of his head to its side, its top and its front.</summary>
    static readonly Vector3 Face = new(2.1f, 1.95f, 1.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var lion = pen.At(Matrix4x4.CreateScale(Large, Large, -Large)).At(0, 0, 3.58f); // as one sees him: x to the right, z to whoever looks
        lion.In(Plush).Bolster(12, (new(0.8f, 1, -1), 0.32f), (new(2.6f, 0.8f, -0.2f), 0.3f), (new(3.4f, 1.1f, 0.4f), 0.28f));
        lion.At(new(3.9f, 1.5f, 0.5f), turn: new(0, 0, -50)).In(Mane).Egg(default, new(0.6f, 0.95f, 0.55f), segments: 18);
        DrawLeg(lion, hip: new(-0.95f, 1, -0.6f), foot: new(-1.5f, 0, 0.9f), turn: -14);
        DrawLeg(lion, hip: new(0.95f, 1, -0.6f), foot: new(1.5f, 0, 0.6f), turn: 18);
        DrawBody(lion.At(new(0, 0.3f, -0.5f), turn: new(-Lean, 0, 0)));
    }

    /// <summary>He stands on it: one sees his foot from above, with its toes ahead.</summary>
    /// <param name="turn">How far the toes look aside, in degrees.</param>
    static void DrawLeg(Pen pen, Vector3 hip, Vector3 foot, float turn)
    {
        pen.In(Plush).Bolster(18, (hip, 0.95f), (foot + new Vector3(0, 0.7f, -0.9f), 0.85f));
        var sole = pen.At(foot, turn: new(0, turn, 0));
        sole.In(Plush).Egg(new(0, 0.5f, 0.1f), new(1.4f, 0.85f, 1.5f), segments: 28);
        foreach (var toe in new[] { -0.85f, 0, 0.85f })
            sole.In(Light).Egg(new(toe, 0.52f, 1.4f - 0.4f * toe * toe), new(0.5f, 0.5f, 0.5f), segments: 16);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.3f, 0), new(2, 1.8f, 1.45f), segments: 28);
        pen.In(Light).Bump(new(0, 1.1f, 0.45f), new(1.35f, 1.3f, 1.15f), segments: 28);
        DrawArm(pen, new(-1.1f, 2, 0.6f), new(-3, 1.2f, 1.8f), new(-4.8f, 1.6f, 2.5f), roll: 24);
        DrawArm(pen, new(1.1f, 2, 0.6f), new(3, 1.2f, 1.6f), new(4.6f, 2, 2.1f), roll: -24);
        var head = pen.At(new(0, 4.2f, 0.5f), turn: new(-22, -8, -4), scale: 1.32f);
        DrawHead(head);
        GigglingMouse.DrawOn(head.At(new(0, 2.3f, 0.1f), turn: new(14, 6, 3), scale: 0.49f));
    }

    /// <summary>It ends in a paw that shows its pads, with its toes spread.</summary>
    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand, float roll)
    {
        pen.In(Plush).Bolster(14, (shoulder, 0.66f), (elbow, 0.62f), (hand, 0.56f));
        var paw = pen.At(hand + new Vector3(0, 0.2f, 0.2f), turn: new(0, 0, roll));
        paw.In(Plush).Egg(default, new(0.9f, 0.82f, 0.5f), segments: 20);
        paw.In(Pink).Bump(new(0, -0.15f, 0.32f), new(0.46f, 0.36f, 0.24f));
        foreach (var turn in new[] { -57, -19, 19, 57 })
        {
            var toe = paw.At(default, turn: new(0, 0, turn));
            toe.In(Plush).Egg(new(0, 0.95f, 0), new(0.32f, 0.46f, 0.34f), segments: 12);
            toe.In(Pink).Bump(new(0, 1.08f, 0.22f), new(0.17f, 0.2f, 0.16f), segments: 10);
        }
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        const int Tufts = 14;
        pen.In(Mane).Egg(new(0, 0, -0.5f), new(2.6f, 2.5f, 0.8f), segments: 28);
        for (var i = 0; i < Tufts; i++)
            pen.At(default, turn: new(0, 0, 360f / Tufts * (i + 0.5f))).In(Mane).Ball(new(0, 2.35f, -0.25f), 0.78f, segments: 14);
        pen.In(Plush).Egg(default, Face);
        pen.Laugh(Face, half: 0.95f, height: -0.8f, deep: 0.64f);
        pen.In(Dark).Bump(new(-0.08f, -0.28f, 1.74f), new(0.42f, 0.3f, 0.3f));
        pen.OnBothSides(static side =>
        {
            side.In(Light).Bump(new(0.4f, -0.6f, 1.3f), new(0.56f, 0.36f, 0.46f), segments: 22);
            side.OnFront(Face, 1.45f, -0.8f).In(Pink).Egg(default, new(0.34f, 0.08f, 0.24f), segments: 14);
            side.In(Plush).Egg(new(1.95f, 1.85f, 0.4f), new(0.68f, 0.68f, 0.36f), segments: 16);
            side.In(Pink).Bump(new(1.95f, 1.85f, 0.62f), new(0.42f, 0.42f, 0.2f));
        });
        DrawScarf(pen);
    }

    /// <summary>Over both eyes, with a knot at the side, the ends of which hang out over his mane.</summary>
    static void DrawScarf(Pen pen)
    {
        const int Low = 3, High = 36, Hem = 4; // degrees of latitude on his head
        const float Aslant = 5;
        var round = pen.At(Matrix4x4.CreateScale(Face)).At(default, turn: new(0, 0, Aslant));
        round.In(Scarf).Lathe(44, At(1.05f, Low + Hem), At(1.07f, (Low + High) / 2), At(1.05f, High - Hem));
        round.In(Trim).Lathe(44, At(1, Low), At(1.06f, Low + 1), At(1.06f, Low + Hem), At(1.04f, Low + Hem));
        round.In(Trim).Lathe(44, At(1.04f, High - Hem), At(1.06f, High - Hem), At(1.06f, High - 1), At(1, High));
        foreach (var turn in new[] { -62, -31, 0, 31, 62 })
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(turn));
            var (radius, height) = At(1.06f, (Low + High) / 2);
            round.Along(new(sine * radius, height, cosine * radius), new(sine * radius, height, cosine * radius)).In(Trim).Dome(default, 0.14f, squash: 0.4f, segments: 24);
        }
        var knot = pen.At(-2.15f, 0.45f, 0.7f);
        foreach (var (turn, length) in new[] { (158f, 2), (208f, 2.3f) })
        {
            var end = knot.At(default, turn: new(0, 0, turn));
            end.In(Trim).Egg(new(length * 0.55f, 0, 0), new(length * 0.55f, 0.56f, 0.16f), segments: 18);
            end.In(Scarf).Egg(new(length * 0.55f, 0, 0.08f), new(length * 0.5f, 0.44f, 0.16f), segments: 18);
        }
        knot.In(Scarf).Ball(new(0, 0, 0.1f), 0.46f);

        static (float Radius, float Height) At(float radius, float latitude)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(latitude));
            return (radius * cosine, radius * sine);
        }
    }
}
