namespace Game.Battle.Chapters.E1;

/// <summary>As tall as a house beside a toy. He leans back, for one looks down on him.</summary>
sealed class HushingSnowmanModel : Model
{
    const float Lean = 40;

    static readonly Paint Snow = new(0xFFFFFF, 0.05f, glow: 0.1f), Coal = new(0x24242C, 0.5f), Carrot = new(0xF58A2A, 0.2f), Bucket = new(0x2E9FE0, 0.4f), Rim = new(0x1F78B4, 0.4f),
        Scarf = new(0xDE3E2C, 0.02f), Wool = new(0xEDB02E, 0.02f), Stick = new(0x7A4E30, 0), White = new(0xFFFFFF, 0.5f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0, 0.5f), turn: new(0, 180, 0), scale: 1.1f);
        pen.In(Snow).Blob(new(0, 1.3f, 0), new(2, 1.75f, 2), 4, dents: 0.03f, seed: 1);
        var body = pen.At(new(0, 1.3f, 0), turn: new(-Lean, 0, 0));
        body.In(Snow).Blob(new(0, 2.1f, 0), new(1.5f, 1.4f, 1.45f), 4, dents: 0.03f, seed: 2);
        foreach (var (y, z) in new[] { (0.75f, 1.85f), (1.75f, 1.42f), (2.4f, 1.4f) })
            body.In(Coal).Ball(new(0, y, z), 0.18f, segments: 12);
        body.In(Stick).Tube(0.13f, new(-1.2f, 2.4f, 0.2f), new(-2.3f, 2.2f, 0.7f), new(-2.9f, 1.5f, 1));
        body.In(Wool).Blob(new(-3, 1.1f, 1.05f), new(0.42f, 0.58f, 0.34f), 3, dents: 0);
        body.In(Stick).Tube(0.13f, new(1.2f, 2.5f, 0.3f), new(2.1f, 2.3f, 1.3f), new(1, 2.85f, 1.9f));
        var head = body.At(new(0, 3.2f, 0), turn: new(0, 16, 0));
        head.In(Scarf).Hoop(new(0, 0.05f, 0), Vector3.UnitY, 1.05f, 0.3f, segments: 32);
        head.At(new(-0.75f, -0.6f, 1.3f), turn: new(-12, -24, 12)).In(Scarf).Box(0, 0, 0, 0.62f, 1.5f, 0.2f, 0.08f);
        DrawFace(head.At(0, 1.1f, 0));
        head.In(Wool).Ball(new(0.42f, 0.1f, 1.75f), 0.46f, segments: 16);
        head.In(Wool).Bolster(12, (new(0.24f, 0.35f, 1.75f), 0.2f), (new(0.06f, 1, 1.5f), 0.17f));
    }

    static void DrawFace(Pen pen)
    {
        pen.In(Snow).Blob(default, new(1.25f, 1.15f, 1.2f), 4, dents: 0.02f, seed: 3);
        pen.In(Carrot).Rod(new(0, 0.1f, 1.1f), new(0.15f, 0.16f, 2.2f), 0.24f, 0.05f, segments: 14);
        foreach (var i in new[] { -3, -2, 2, 3 })
            pen.In(Coal).Ball(new(i * 0.19f, 0.035f * i * i - 0.48f, 1.1f - 0.03f * i * i), 0.1f, segments: 8);
        pen.OnBothSides(static side =>
        {
            side.In(Coal).Ball(new(0.45f, 0.4f, 0.98f), 0.24f, segments: 16);
            side.In(White).Ball(new(0.52f, 0.53f, 1.17f), 0.08f, segments: 8);
        });
        var bucket = pen.At(new(-0.05f, 0.85f, -0.1f), turn: new(-6, 0, 8));
        bucket.In(Bucket).Lathe(32, (0, 0), (1.02f, 0), (0.78f, 1.35f), (0, 1.35f));
        bucket.In(Rim).Hoop(new(0, 0.05f, 0), Vector3.UnitY, 1.03f, 0.1f, segments: 32);
        bucket.In(Rim).Hoop(new(0, 1.3f, 0), Vector3.UnitY, 0.79f, 0.07f, segments: 28);
    }
}
