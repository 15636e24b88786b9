namespace Game.Battle.Arenas.GardenPath;

/// <summary>Twelve metres long. It comes towards the viewer, and a little to the left.</summary>
sealed class TortoiseModel : Model
{
    public const string Head = "head";

    const float Yaw = 202, Size = 1.25f;

    static readonly Paint Skin = new(0xB4E05A, 0.2f, glow: 0.08f), Shell = new(0x1F7A58, 0.3f), Yellow = new(0xFFCB3C, 0.3f), Orange = new(0xFF8A34, 0.3f), Cream = new(0xFFF0C8, 0.3f),
        White = new(0xFFFFFF, 0.4f, glow: 0.25f), Black = new(0x24242C, 0.6f), Blush = new(0xFF9A86, 0.1f), Mouth = new(0x8A2A34, 0.1f), Tongue = new(0xFF7F94, 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var body = pen.At(new(0.9f, 0, 1.2f), turn: new(0, Yaw, 0), scale: Size);
        DrawShell(body.At(Matrix4x4.CreateScale(2.9f, 2.5f, 3.3f) * Matrix4x4.CreateTranslation(0, 0.75f, 0)));
        body.OnBothSides(static side =>
        {
            foreach (var end in new[] { -1, 1 })
            {
                side.In(Skin).Bolster(16, (new(1.7f, 0.9f, end * 1.9f), 0.8f), (new(2.9f, 0.7f, end * 2.75f), 0.74f));
                for (var toe = -1; toe <= 1; toe++)
                    side.In(Cream).Ball(new(3.3f + 0.1f * toe, 0.35f, end * 3.1f + 0.38f * toe), 0.2f, segments: 10);
            }
        });
        body.In(Skin).Taper(0.5f, 0.1f, 12, new(0, 0.8f, -3), new(0.1f, 0.6f, -3.7f), new(0.4f, 0.6f, -4.3f));
        body.In(Skin).Bolster(18, (new(0, 1.3f, 2.5f), 0.9f), (new(0, 2, 3.6f), 0.8f), (new(0, 2.9f, 4.1f), 0.8f));
        DrawHead(body.Piece(Head, at: new(0, 3.2f, 4.3f)).At(default, scale: Size));
    }

    /// <param name="pen">Measures by its radius.</param>
    static void DrawShell(Pen pen)
    {
        const int Rings = 9;
        pen.In(Shell).Lathe(44, [.. from i in Enumerable.Range(0, Rings + 1) let way = MathF.SinCos(MathF.PI / 2 * i / Rings) select (way.Cos, way.Sin)]);
        pen.In(Cream).Hoop(default, Vector3.UnitY, 1, 0.07f, segments: 44);
        DrawPlate(pen.In(Yellow), 0, 0, 0.4f);
        for (var i = 0; i < 6; i++)
            DrawPlate(pen.In(i % 2 == 0 ? Orange : Yellow), 46, 60 * i, 0.36f);
        for (var i = 0; i < 12; i++)
            DrawPlate(pen.In(Cream), 77, 30 * i + 15, 0.19f);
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
