using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>Tins that stand open, each with a thick slice on top. Their sides are plain: one sees long rows of them.</summary>
static class FruitTins
{
    /// <summary>Metres.</summary>
    const float Radius = 1.44f;

    const float Slice = 1.3f, Thick = 0.34f;

    static readonly Paint Side = new(0xDCF6FF, 0.3f, glow: 0.48f), Rim = new(0xFFFAF0, 0.2f, glow: 0.2f);

    static readonly Action<Pen>[] Fruits = // each draws a thick slice
    [
        static pen => DrawCitrus(pen, new(0xFF8210, 0.2f, glow: 0.15f), new(0xFFA526, 0.2f, glow: 0.2f)),
        DrawKiwi,
        static pen => DrawCitrus(pen, new(0xFFCB14, 0.2f, glow: 0.15f), new(0xFFE64A, 0.2f, glow: 0.2f)),
        static pen => DrawCitrus(pen, new(0xFFB05C, 0.2f, glow: 0.15f), new(0xFF7A9C, 0.2f, glow: 0.2f)),
    ];

    /// <param name="row">All of one row have the same fruit in them.</param>
    public static void FruitTin(this Pen pen, float height, int row)
    {
        pen.In(Side).Lathe(32, (Radius - 0.08f, 0), (Radius, 0.1f), (Radius, height - 0.3f));
        pen.In(Rim).Lathe(32, (Radius, height - 0.3f), (Radius + 0.05f, height - 0.1f), (Radius - 0.04f, height), (Slice - 0.1f, height));
        Fruits[row % Fruits.Length](pen.At(0, height, 0));
    }

    static void DrawCitrus(Pen pen, Paint skin, Paint flesh)
    {
        DrawSkin(pen, skin);
        pen.At(new(0, Thick, 0), turn: new(0, 22.5f, 0)).Citrus(Slice - 0.06f, skin, flesh, segments: 8, peel: 0.09f);
    }

    static void DrawKiwi(Pen pen)
    {
        const int Seeds = 10;
        Paint skin = new(0xA9853E, 0.1f, glow: 0.1f), flesh = new(0x8EDB3A, 0.2f, glow: 0.2f), core = new(0xF2FAC4, 0.1f, glow: 0.2f), seed = new(0x2C3420, 0.3f);
        DrawSkin(pen, skin);
        pen.At(0, Thick + 0.01f, 0).In(flesh).Round(Slice - 0.07f, square: 3);
        pen.At(0, Thick + 0.02f, 0).In(core).Round(0.42f, square: 3);
        for (var i = 0; i < Seeds; i++)
            pen.At(default, turn: new(0, 360f * i / Seeds, 0)).At(0.66f, Thick + 0.03f, 0).At(Matrix4x4.CreateScale(1.7f, 1, 1)).In(seed).Round(0.08f, square: 3, around: 8);
    }

    /// <summary>The side of a slice.</summary>
    static void DrawSkin(Pen pen, Paint skin) => pen.In(skin).Lathe(32, (Slice, 0), (Slice, Thick - 0.08f), (Slice - 0.07f, Thick));
}
