using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>A <see cref="CaterpillarModel"/> has laid the table, with a plate around the pen, and a knife beside it. It has taken the fork already, and looks at what has driven onto the plate.</summary>
sealed class DinnerModel : Model
{
    /// <summary>Metres: the radius of the plate, and how far one colour lies above another.</summary>
    const float Radius = 4.3f, Layer = 0.008f;

    static readonly Paint China = new(0xFFFFFF, 0, glow: 0.5f), Well = new(0xCFE4F6, 0, glow: 0.3f), Mint = new(0x1FB8AE, 0, glow: 0.15f), Steel = new(0xC2D2F0, 0, glow: 0.3f),
        Shade = new(0xB0689C, 0), Lemon = new(0xFFD62E, 0, glow: 0.2f), Leaf = new(0x58C03A, 0, glow: 0.1f), LeafLight = new(0xA2E25C, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.03f, 0);
        DrawPlate(pen);
        DrawKnife(pen.At(new(-6.3f, 0, -0.2f), turn: new(0, -6, 0)));
    }

    static void DrawPlate(Pen pen)
    {
        pen.At(0.25f, 0, -0.35f).In(Shade).Round(Radius, square: 9);
        DrawRounds(pen.At(0, Layer, 0), (China, Radius), (Mint, Radius - 0.3f), (China, Radius - 0.75f), (Well, Radius - 1.3f), (China, Radius - 1.4f));
        var garnish = pen.At(-2.5f, 6 * Layer, 0.1f);
        DrawLeaf(garnish);
        DrawLemon(garnish.At(0.1f, 2 * Layer, -0.1f));
    }

    /// <summary>One upon the other.</summary>
    static void DrawRounds(Pen pen, params ReadOnlySpan<(Paint Paint, float Radius)> rounds)
    {
        for (var i = 0; i < rounds.Length; i++)
            pen.At(0, i * Layer, 0).In(rounds[i].Paint).Round(rounds[i].Radius, square: 9);
    }

    static void DrawLeaf(Pen pen)
    {
        pen.In(Leaf).Patch(static angle => 1.15f + Curl(angle), square: 9, around: 70);
        pen.At(0, Layer, 0).In(LeafLight).Patch(static angle => 0.95f + Curl(angle), square: 9, around: 70);

        static float Curl(float angle) => 0.1f * MathF.Sin(9 * angle);
    }

    static void DrawLemon(Pen pen)
    {
        const float Flesh = 0.45f;
        DrawRounds(pen, (Lemon, Flesh + 0.25f), (China, Flesh + 0.1f), (Lemon, Flesh));
        for (var i = 0; i < 3; i++)
            pen.At(new(0, 3 * Layer, 0), turn: new(90, 60 * i + 10, 0)).In(China).Line(0.08f, new(-Flesh, 0), new(Flesh, 0));
    }

    /// <summary>Its handle is like that of the fork.</summary>
    static void DrawKnife(Pen pen)
    {
        DrawTwice(pen, Steel, static knife =>
        {
            knife.Line(1.3f, new(0, 0.1f), new(0, 2.2f));
            knife.Line(0.9f, new(-0.2f, 0.1f), new(-0.2f, 2.9f));
        });
        DrawTwice(pen.At(0, 2 * Layer, 0), Mint, static handle => handle.Line(0.9f, new(-0.1f, -2.9f), new(-0.1f, -0.4f)));
    }

    /// <summary>The first time as its own shade.</summary>
    static void DrawTwice(Pen pen, Paint paint, Action<Pen> draw)
    {
        var flat = pen.At(default, turn: new(90, 0, 0));
        draw(flat.At(0.16f, -0.2f, 0).In(Shade));
        draw(flat.At(0, 0, -Layer).In(paint));
    }
}
