namespace Game.Battle.Arenas.GardenPath;

/// <summary>Ten metres long. It walks to the left with chalk in its hand, and leans back, so that one sees it from the side although one looks down on it.</summary>
sealed class TortoiseModel : Model
{
    public const string Head = "head";

    /// <summary>How far it leans back, and where it walks, in degrees.</summary>
    const float Lean = 30, Yaw = 240;

    const float Size = 1.1f;

    /// <summary>From its nearest foot to its middle, in metres.</summary>
    const float Behind = 3.2f;

    static readonly Paint Skin = new(0xB4E05A, 0.2f, glow: 0.08f), Shell = new(0x1F7A58, 0.3f), Yellow = new(0xFFCB3C, 0.3f), Orange = new(0xFF8A34, 0.3f), Cream = new(0xFFF0C8, 0.3f),
        White = new(0xFFFFFF, 0.4f, glow: 0.25f), Black = new(0x24242C, 0.6f), Blush = new(0xFF9A86, 0.1f), Mouth = new(0x8A2A34, 0.1f), Tongue = new(0xFF7F94, 0.25f), Chalk = new(0xFF7FB4, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var body = pen.At(new(1.35f, 0, -4.3f), turn: new(Lean, 0, 0)).At(new(0, 0, Behind), turn: new(0, Yaw, 0), scale: Size);
        body.In(Cream).Egg(new(0, 2.3f, 0), new(2.6f, 0.7f, 3));
        DrawShell(body.At(Matrix4x4.CreateScale(2.9f, 2.6f, 3.3f) * Matrix4x4.CreateTranslation(0, 2.3f, 0)));
        DrawLeg(body, new(-1.7f, 1.9f), new(-2.1f, 2.3f));
        DrawLeg(body, new(-1.8f, -1.7f), new(-2.7f, -2));
        DrawArm(body);
        body.In(Skin).Taper(0.45f, 0.08f, 12, new(0, 2.2f, -2.9f), new(0, 2.1f, -3.5f), new(0, 2.3f, -4.1f));
        body.In(Skin).Bolster(20, (new(0, 2.6f, 2.3f), 0.95f), (new(0, 3.4f, 3.6f), 0.8f), (new(0, 5.4f, 4.4f), 0.75f));
        DrawHead(body.Piece(Head, at: new(0, 6, 4.7f)).At(default, scale: 1.08f));
    }

    /// <summary>Two are enough: the third holds the chalk, and the fourth is behind the others.</summary>
    /// <param name="hip">Under its shell: x and z.</param>
    /// <param name="foot">On the ground, which rises behind a body that leans back.</param>
    static void DrawLeg(Pen body, Vector2 hip, Vector2 foot)
    {
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Yaw));
        var ground = (Behind / Size + foot.Y * cosine - foot.X * sine) * MathF.Tan(float.DegreesToRadians(Lean));
        body.In(Skin).Bolster(18, (new(hip.X, 2.5f, hip.Y), 0.85f), (new(foot.X, ground + 0.75f, foot.Y), 0.8f));
        for (var toe = -1; toe <= 1; toe++)
            body.In(Cream).Ball(new(foot.X + 0.42f * toe, ground + 0.35f, foot.Y + 0.8f - 0.12f * toe * toe), 0.22f, segments: 12);
    }

    static void DrawArm(Pen body)
    {
        Vector3 hand = new(1.65f, 3.05f, 5.15f), along = new(0.53f, 0.84f, -0.13f);
        body.In(Skin).Bolster(18, (new(1, 2.5f, 2), 0.85f), (hand, 0.85f));
        body.In(Chalk).Rod(hand - 1.4f * along, hand + 1.55f * along, 0.36f, segments: 20);
        for (var finger = -1; finger <= 1; finger++)
            body.In(Cream).Ball(hand + 0.42f * finger * along + new Vector3(-0.42f, 0.36f, 0.52f), 0.22f, segments: 12);
    }

    /// <param name="pen">Measures by its radius.</param>
    static void DrawShell(Pen pen)
    {
        const int Rings = 9;
        pen.In(Shell).Lathe(44, [.. from i in Enumerable.Range(0, Rings + 1) let way = MathF.SinCos(MathF.PI / 2 * i / Rings) select (way.Cos, way.Sin)]);
        pen.In(Cream).Hoop(default, Vector3.UnitY, 1, 0.1f, segments: 44);
        DrawPlate(pen.In(Yellow), 0, 0, 0.4f);
        for (var i = 0; i < 6; i++)
            DrawPlate(pen.In(i % 2 == 0 ? Orange : Yellow), 46, 60 * i, 0.36f);
    }

    /// <param name="tilt">Degrees from its top.</param>
    static void DrawPlate(Pen pen, float tilt, float yaw, float radius) => pen.At(default, turn: new(tilt, yaw, 0))
        .Plate([.. from i in Enumerable.Range(0, 6) let way = MathF.SinCos(MathF.PI * i / 3) select new Vector2(way.Cos, way.Sin) * radius], 0.85f, 1.03f, 0.035f);

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, new(1.62f, 1.4f, 1.45f), segments: 40);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.68f, 0.5f, 1), 0.64f, segments: 32);
            side.In(Black).Egg(new(0.62f, 0.5f, 1.5f), new(0.4f, 0.44f, 0.2f), segments: 28);
            side.In(White).Ball(new(0.76f, 0.68f, 1.66f), 0.12f, segments: 12);
            side.In(Blush).Ball(new(1.12f, -0.35f, 0.86f), 0.25f, segments: 12);
        });
        pen.In(Mouth).Egg(new(0, -0.55f, 1.1f), new(0.62f, 0.4f, 0.36f), segments: 28);
        pen.In(Tongue).Egg(new(0, -0.76f, 1.22f), new(0.36f, 0.2f, 0.26f), segments: 20);
    }
}
