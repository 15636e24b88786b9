using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A birthday cake of two storeys that has noticed who sits beside it, and sweats. It leans back, for one looks down on it. Its origin is at its back.</summary>
sealed class WorriedCakeModel : Model
{
    /// <summary>Metres: what it fills of the ground ahead of its origin, and where a paw takes hold of it.</summary>
    public static readonly Vector3 Size = new(5.4f, 4, 4.7f), Top = new(0, 4, 2);

    /// <summary>Metres: from its middle to the rim of each storey, and how high they are.</summary>
    const float Lower = 3.1f, Upper = 2.1f, LowerHeight = 3.5f, UpperHeight = 1.5f;

    const float Lean = 55, Large = 0.71f;

    static readonly Paint Icing = new(0xFF5FA8, 0.15f, glow: 0.25f), Cream = new(0xFFFFFF, 0.1f, glow: 0.3f), Plate = new(0xFFDE4A, 0.2f, glow: 0.3f), Blush = new(0xFF2F86, 0.05f, glow: 0.1f),
        Line = new(0x3A1430, 0.2f), Sweat = new(0x4CC8FF, 0.6f, glow: 0.5f), Flame = new(0xFFA812, 0, glow: 1);
    static readonly Paint[] Wax = [.. new uint[] { 0x8A54E8, 0x18B8B0, 0x8A54E8 }.Select(static rgb => new Paint(rgb, 0.2f, glow: 0.15f))];

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.7f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.9f, -3.9f), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        pen.In(Plate).Lathe(40, (3.5f, -0.2f), (3.8f, 0), (2.9f, 0.02f));
        DrawStorey(pen, Lower, LowerHeight, drips: 12);
        DrawFace(pen.At(new(0, 1.55f, 0), turn: new(0, 24, 0)));
        var upper = pen.At(new(0, LowerHeight, 0), turn: new(0, 8, 0));
        DrawStorey(upper, Upper, UpperHeight, drips: 9);
        for (var i = 0; i < Wax.Length; i++)
            DrawCandle(upper.At(1.15f * (i - 1), UpperHeight, i == 1 ? -0.2f : 0.15f), Wax[i]);
    }

    /// <summary>With pearls of cream round its foot, and more cream that runs down from its top.</summary>
    static void DrawStorey(Pen pen, float radius, float height, int drips)
    {
        pen.In(Icing).Lathe(40, (radius, 0), (radius, height - 0.2f));
        pen.In(Cream).Lathe(40, (radius + 0.14f, height - 0.18f), (radius - 0.02f, height + 0.02f), (radius - 0.3f, height + 0.1f), (0, height + 0.12f));
        DrawDrips(pen.In(Cream).At(0, height, 0), radius, drips);
        var pearls = (int)(radius * 6);
        for (var i = 0; i < pearls; i++)
            if (MathF.SinCos(MathF.Tau * i / pearls) is var way && way.Sin > -0.1f) // nobody sees the others
                pen.In(Cream).Ball(new((radius + 0.1f) * way.Cos, 0.14f, (radius + 0.1f) * way.Sin), 0.36f, segments: 12);
    }

    /// <summary>All in one skirt, whose hem goes up and down. Every third drip is a long one.</summary>
    static void DrawDrips(Pen pen, float radius, int drips)
    {
        const int Steps = 6; // for each
        int[] last = [];
        for (var i = 0; i <= drips * Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / (drips * Steps));
            var length = 0.21f + (i / Steps % 3 == 0 ? 0.58f : 0.34f) * MathF.Sqrt(MathF.Sin(MathF.PI * (i % Steps) / Steps));
            int[] next = [Corner(0.13f, 0.12f, up: 0.5f), Corner(0.2f, 0.7f * length + 0.18f, up: 0), Corner(0.13f, length + 0.15f, up: -0.7f), Corner(-0.02f, length + 0.2f, up: -1)];
            for (var row = 0; last.Length > 0 && row + 1 < next.Length; row++)
                pen.Quad(last[row], last[row + 1], next[row + 1], next[row]);
            last = next;

            int Corner(float away, float below, float up) => pen.Corner(new((radius + away) * cosine, -below, (radius + away) * sine), new Vector3(cosine, up, sine).Normalised());
        }
    }

    /// <param name="pen">In the middle of the storey, at the height of the eyes. Whom it looks at is at its x.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(On(side * 0.92f, 0.3f, -0.1f), new(0.8f, 0.35f, 1)).Eye(0.84f, pupil: 46);
            pen.In(Line).Bolster(10, (On(side * 0.5f, 1.55f, 0.4f), 0.14f), (On(side, 1.4f, 0.45f), 0.15f), (On(side * 1.55f, 0.95f, 0.35f), 0.11f));
            var cheek = On(side * 1.9f, -0.5f, 0);
            pen.Along(cheek, cheek with { Y = 0 }).In(Blush).Egg(default, new(0.4f, 0.1f, 0.27f), segments: 16);
        }
        pen.In(Line).Bolster(10, [.. from i in Enumerable.Range(-4, 9) select (On(0.15f * i, -0.67f - 0.03f * i * i, 0.05f), 0.13f)]);
        pen.At(On(-1.75f, 1.1f, 0.35f), scale: 1.2f).In(Sweat).Lathe(14, (0, -0.34f), (0.2f, -0.27f), (0.3f, -0.05f), (0.26f, 0.14f), (0.12f, 0.45f), (0, 0.75f));

        // So far along the icing, up, and away from it.
        static Vector3 On(float x, float y, float away) => new((Lower + away) * MathF.Sin(x / Lower), y, (Lower + away) * MathF.Cos(x / Lower));
    }

    static void DrawCandle(Pen pen, Paint wax)
    {
        pen.In(wax).Lathe(14, (0.3f, 0), (0.3f, 1.35f), (0, 1.4f));
        foreach (var height in new[] { 0.35f, 0.8f })
            pen.In(Cream).At(0, height, 0).Lathe(14, (0.3f, 0), (0.33f, 0.06f), (0.33f, 0.2f), (0.3f, 0.26f));
        pen.At(0, 1.35f, 0).In(Flame).Lathe(16, (0.05f, 0), (0.36f, 0.25f), (0.41f, 0.45f), (0.27f, 0.85f), (0, 1.35f));
    }
}
