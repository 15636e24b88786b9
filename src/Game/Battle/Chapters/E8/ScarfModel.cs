namespace Game.Battle.Chapters.E8;

/// <summary>The scarf with which children play blind man's buff, dropped on the table. Those of the tanks are cut from the same cloth.</summary>
sealed class ScarfModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 15, Width = 3.2f, Hem = 0.22f;

    const int Steps = 40;

    static readonly Paint Cloth = new(0xFFFDF2, 0.02f), Blue = new(0x3F8FD0, 0.02f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.85f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        DrawBand(pen.In(Blue), Width, height: 0.03f);
        DrawBand(pen.In(Cloth), Width - 2 * Hem, height: 0.045f);
        for (var i = 0; i < 33; i++)
            pen.In(Blue).Disc(On((i + 0.7f) / 34, (i % 3 - 1) * 0.85f, height: 0.05f), Vector3.UnitY, 0.3f, 0.015f, segments: 26);
    }

    static void DrawBand(Pen pen, float width, float height)
    {
        var last = (Near: 0, Far: 0);
        for (var i = 0; i <= Steps; i++)
        {
            var share = (float)i / Steps;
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
