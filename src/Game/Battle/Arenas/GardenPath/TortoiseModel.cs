using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>It hops on one leg, with its arms up and its tongue out, as large as a house beside a toy. It looks along -z, and leans back, for one looks down on it.</summary>
class TortoiseModel : Model
{
    /// <summary>What hops.</summary>
    public const string Body = "body";

    /// <summary>How far it leans back, and turns its belly away from its left, in degrees.</summary>
    const float Lean = 40, Yaw = -26;

    /// <summary>Where its foot is, in metres.</summary>
    static readonly Vector3 Foot = new(-1, 0, -1.5f);

    /// <summary>From the middle of each to its surface, in metres.</summary>
    static readonly Vector3 Head = new(2.05f, 1.75f, 1.7f), Belly = new(2.25f, 2.3f, 0.95f);

    static readonly Paint Skin = new(0x9BDD3E, 0.2f, glow: 0.12f), Shell = new(0x14805A, 0.3f), Rim = new(0xFFCB3C, 0.3f), Orange = new(0xFF8A34, 0.3f),
        Cream = new(0xFFF2C0, 0.1f, glow: 0.25f), Seam = new(0xE8C070, 0.1f), Blush = new(0xFF8F8A, 0.1f, glow: 0.2f), Tongue = new(0xFF6F92, 0.25f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Darkest = 0.6f, Zenith = 0.08f, IsOnGround = false };

    /// <summary>A child hops on its other leg, and still wears its eggshell.</summary>
    protected virtual bool IsChild => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.Piece(Body, at: Foot);
        pen = (IsChild ? pen.Mirrored() : pen).At(default, turn: new(0, 180, 0), scale: 0.92f).At(default, turn: new(-Lean, 0, 4)).At(-0.5f, 0, 0);
        var body = pen.At(new(0, 3.85f, 0), turn: new(0, Yaw, -5));
        DrawShell(body.At(new(0, 0, -0.1f), turn: new(-90, 0, 0)).At(Matrix4x4.CreateScale(2.75f, 2.4f, 2.85f)));
        DrawBelly(body.At(0, 0, 0.1f));
        DrawLeg(pen, new(0.75f, 2, 0.3f), new(0.6f, 1.2f, 0.45f), new(0.5f, 0.5f, 0.5f), turn: 0);
        DrawLeg(pen, new(-1, 2, 0.4f), new(-2.1f, 1.75f, 0.9f), new(-2.9f, 1.2f, 1.1f), turn: -50);
        DrawArm(pen, 6);
        DrawArm(pen.Mirrored(), 5.2f);
        pen.In(Skin).Bolster(14, (new(0, 5.2f, 0.1f), 0.95f), (new(0, 6.2f, 0.3f), 0.9f));
        DrawHead(pen.At(new(0.3f, 7.4f, 0.6f), turn: new(0, 34, 7)));
    }

    /// <param name="turn">Of its foot, in degrees: away from its middle.</param>
    static void DrawLeg(Pen pen, Vector3 hip, Vector3 knee, Vector3 ankle, float turn)
    {
        pen.In(Skin).Bolster(14, (hip, 0.85f), (knee, 0.74f), (ankle, 0.68f));
        var foot = pen.At(ankle, turn: new(0, 0, turn));
        foot.In(Skin).Egg(new(0, -0.12f, 0.35f), new(0.9f, 0.48f, 0.95f), segments: 22);
        for (var toe = -1; toe <= 1; toe++)
            foot.In(Cream).Bump(new(0.48f * toe, -0.12f, 1.2f - 0.16f * toe * toe), new(0.24f), segments: 12);
    }

    /// <param name="height">Of its hand.</param>
    static void DrawArm(Pen pen, float height)
    {
        pen.In(Skin).Bolster(14, (new(1.6f, 4.7f, 0.3f), 0.62f), (new(2.6f, height - 1, 0.6f), 0.58f), (new(3.15f, height, 0.7f), 0.62f));
        for (var finger = -1; finger <= 1; finger++)
            pen.In(Cream).Bump(new(3.25f + 0.4f * finger, height + 0.6f - 0.14f * finger - 0.1f * finger * finger, 0.85f), new(0.23f), segments: 12);
    }

    /// <summary>It arches along y, and measures by its radius.</summary>
    static void DrawShell(Pen pen)
    {
        const int Rings = 6;
        pen.In(Shell).Lathe(30, [(0, 0), .. from i in Enumerable.Range(0, Rings + 1) let way = MathF.SinCos(MathF.PI / 2 * i / Rings) select (way.Cos, way.Sin)]);
        pen.In(Rim).Hoop(default, Vector3.UnitY, 1, 0.13f, segments: 30);
        for (var i = 0; i < 6; i++)
            pen.At(default, turn: new(56, 60 * i, 0)).In(Orange)
                .Plate([.. from corner in Enumerable.Range(0, 6) let way = MathF.SinCos(MathF.PI * corner / 3) select new Vector2(way.Cos, way.Sin) * 0.36f], 0.85f, 1.03f, 0.035f);
    }

    static void DrawBelly(Pen pen)
    {
        pen.In(Cream).Bump(default, Belly, segments: 32);
        foreach (var (height, half) in new[] { (0.85f, 1.7f), (-0.15f, 1.95f), (-1.15f, 1.7f) })
            pen.In(Seam).Tube(0.06f, [.. from i in Enumerable.Range(-3, 7) select Belly.Front(half * i / 3, height + 0.033f * i * i)]);
    }

    /// <summary>It looks along z.</summary>
    void DrawHead(Pen pen)
    {
        if (IsChild)
            EggHatModel.DrawHat(pen.At(new(0.1f, 0.95f, -0.1f), turn: new(-8, 0, -10), scale: 2.3f));
        pen.In(Skin).Egg(default, Head, segments: 32);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(0.85f * side, 0.42f, 1), new(0.06f * side, 0.02f, 1)).Eye(0.74f, segments: 24);
            pen.In(Blush).OnFront(Head, 1.55f * side, -0.45f).Dome(default, 0.36f, squash: 0.3f);
        }
        pen.Laugh(Head, half: 1.05f, height: -0.5f, deep: 0.72f);
        pen.In(Tongue).Bolster(14, (Head.Front(0.3f, -0.95f), 0.3f), (Head.Front(0.36f, -1.2f) + new Vector3(0, 0, 0.25f), 0.34f), (new(0.42f, -1.65f, 1.35f), 0.33f));
    }
}
