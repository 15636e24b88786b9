using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>The scarf with which children play blind man's buff, dropped on the table. Those of the tanks are cut from the same cloth.</summary>
sealed class ScarfModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 10.5f, Width = 3, Hem = 0.22f;

    const int Steps = 30;

    static readonly Paint Cloth = new(0xFFFDF2, 0.02f), Blue = new(0x3F8FD0, 0.02f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.85f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.Shaded(static (place, cloth) => cloth * (0.84f + 0.2f * MathF.Sin(place.X * 1.7f + place.Z * 1.1f + MathF.Sin(place.X * 0.6f)))); // folds
        DrawBand(pen.In(Blue), Width, 0, 1, height: 0.03f);
        DrawBand(pen.In(Cloth), Width - 2 * Hem, Hem / Length, 1 - Hem / Length, height: 0.045f);
        for (var i = 0; i < 24; i++)
            pen.In(Blue).At(On((i + 0.7f) / 25, (i % 3 - 1) * 0.85f, height: 0.06f)).Patch(static _ => 0.3f, square: 9, around: 14);
        const int Tassels = 8;
        for (var i = 0; i < Tassels; i++)
            foreach (var end in new[] { 0, 1 })
                pen.In(i % 2 == 0 ? Cloth : Blue).At(On(end, (i - (Tassels - 1) / 2f) * Width / Tassels, height: 0.03f) + new Vector3(end - 0.5f, 0, 0), turn: new(0, 40 * (Noise.Pick(i, end) - 0.5f), 0)).Sheet(1.1f, 0.2f, 2);
    }

    /// <param name="from">Where it begins and ends, as shares of the length.</param>
    static void DrawBand(Pen pen, float width, float from, float to, float height)
    {
        var last = (Near: 0, Far: 0);
        for (var i = 0; i <= Steps; i++)
        {
            var share = float.Lerp(from, to, (float)i / Steps);
            var next = (pen.Corner(On(share, -width / 2, height), Vector3.UnitY), pen.Corner(On(share, width / 2, height), Vector3.UnitY));
            if (i > 0)
                pen.Quad(last.Near, next.Item1, next.Item2, last.Far);
            last = next;
        }
    }

    /// <param name="share">Of its length.</param>
    /// <param name="aside">Metres from its middle line, which swings.</param>
    static Vector3 On(float share, float aside, float height) => new((share - 0.5f) * Length, height, aside + 1.3f * MathF.Sin(share * 5.5f));
}
