namespace Game.Battle.Chapters.E8;

/// <summary>Of plush, with a paper hat, and as tall as a house beside a toy. It laughs already, and points at what is about to happen. It leans back, for one looks down on it.</summary>
sealed class GleefulBearModel : Model
{
    const float Lean = 42;

    static readonly Paint Plush = new(0xD08A3E, 0.02f, glow: 0.06f), Light = new(0xFFE3B0, 0.02f, glow: 0.08f), Dark = new(0x33221E, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Tongue = new(0xE8566A, 0.2f),
        Bow = new(0x2F8FE0, 0.1f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var bear = pen.At(new(0, 0, 0.6f), turn: new(0, 180, 0));
        bear.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(0.85f, 0.62f, 0.2f), 0.64f), (new(1.4f, 0.62f, 1.45f), 0.58f));
            var sole = side.At(new(1.5f, 0.85f, 1.95f), turn: new(-32, 14, 0));
            sole.In(Plush).Blob(default, new(0.68f, 0.8f, 0.36f), 3, dents: 0);
            sole.In(Light).Blob(new(0, -0.08f, 0.26f), new(0.42f, 0.46f, 0.16f), 3, dents: 0);
        });
        DrawBody(bear.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Blob(new(0, 1, 0), new(1.55f, 1.65f, 1.3f), 4, dents: 0.02f);
        pen.In(Light).Blob(new(0, 0.9f, 0.45f), new(1.05f, 1.15f, 0.98f), 4, dents: 0.02f);
        pen.In(Plush).Bolster(16, (new(1.2f, 1.9f, 0), 0.48f), (new(1.75f, 1.15f, 0.7f), 0.46f), (new(0.95f, 0.85f, 1.35f), 0.46f));
        pen.In(Plush).Bolster(16, (new(-1.2f, 1.9f, 0), 0.48f), (new(-2.3f, 2.05f, 0.35f), 0.46f), (new(-3.2f, 2.75f, 0.5f), 0.46f));
        pen.In(Plush).Bolster(10, (new(-3.3f, 2.9f, 0.5f), 0.24f), (new(-3.75f, 3.35f, 0.5f), 0.19f));
        pen.In(Bow).Ball(new(0, 2.2f, 1.05f), 0.24f);
        pen.OnBothSides(static side => side.At(new(0.52f, 2.22f, 0.98f), turn: new(0, 0, 8)).In(Bow).Blob(default, new(0.46f, 0.34f, 0.18f), 3, dents: 0));
        DrawHead(pen.At(new(0, 2.35f, 0), turn: new(0, -12, 6)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Blob(new(0, 0.95f, 0.1f), new(1.4f, 1.2f, 1.15f), 4, dents: 0.02f);
        pen.In(Light).Blob(new(0, 0.62f, 1), new(0.68f, 0.5f, 0.46f), 3, dents: 0);
        pen.In(Dark).Blob(new(0, 0.92f, 1.4f), new(0.27f, 0.18f, 0.14f), 2, dents: 0);
        pen.In(Dark).Blob(new(0, 0.45f, 1.34f), new(0.33f, 0.22f, 0.14f), 3, dents: 0);
        pen.In(Tongue).Blob(new(0, 0.36f, 1.4f), new(0.2f, 0.11f, 0.12f), 2, dents: 0);
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Blob(new(1.15f, 1.85f, 0), new(0.52f, 0.52f, 0.28f), 3, dents: 0);
            side.In(Light).Blob(new(1.17f, 1.84f, 0.2f), new(0.32f, 0.32f, 0.14f), 2, dents: 0);
            side.In(White).Ball(new(0.52f, 1.22f, 1), 0.3f, segments: 18);
            side.In(Dark).Ball(new(0.46f, 1.25f, 1.18f), 0.18f, segments: 14);
            side.In(White).Ball(new(0.53f, 1.34f, 1.33f), 0.06f, segments: 8);
        });
        PaperHatModel.DrawOn(pen.At(new(0.1f, 1.95f, -0.1f), turn: new(-6, 0, -8), scale: 1.75f), 1);
    }
}
