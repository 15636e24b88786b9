using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Chalk on stone, in all the colours that there were: five fields in a bow, the star to which one hops, and a sun. The pen is in the star.</summary>
sealed class RainbowHopscotchModel : Model
{
    /// <summary>Metres: how far the fields are from the middle of their bow, how long and wide each is, and the white line around it.</summary>
    const float Radius = 7.5f, Long = 2.7f, Wide = 3, Line = 0.28f;

    const float Layer = 0.015f;

    static readonly Vector2 Middle = new(-10.9f, 2);
    static readonly Paint Chalk = new(0xFFFBF0, 0, glow: 0.2f), Gold = new(0xFFC800, 0, glow: 0.1f), Ink = new(0x8A4A2C, 0), Blush = new(0xFF8A5C, 0);
    static readonly uint[] Rainbow = [0x9A50F0, 0x18B4D8, 0x3CC43C, 0xFFC414, 0xFF4088];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.02f, 0);
        pen.In(Chalk).Ribbon(On, -Line / 2, Rainbow.Length * Long + Line / 2, Wide + Line, steps: 40);
        for (var i = 0; i < Rainbow.Length; i++)
        {
            Rubbed(pen.At(0, Layer, 0).In(Rainbow[i], gloss: 0)).Ribbon(On, i * Long + Line / 2, (i + 1) * Long - Line / 2, Wide - Line, steps: 8);
            var place = On((i + 0.5f) * Long);
            pen.At(new(place.X, 2 * Layer, place.Y), turn: new(0, 8 * i, 0)).At(default, turn: new(90, 0, 0)).In(Chalk).Write($"{i + 1}", height: 1.9f, stroke: 0.34f, care: 0.7f);
        }
        DrawSun(pen.At(-6.3f, 0, -0.2f));
        pen = pen.At(default, turn: new(0, 25, 0));
        pen.In(Chalk).Star(3);
        Rubbed(pen.At(0, Layer, 0).In(Gold)).Star(2.45f);
    }

    static void DrawSun(Pen pen)
    {
        const int Rays = 10;
        pen.In(Chalk).Round(1.45f);
        Rubbed(pen.At(0, Layer, 0).In(Gold)).Round(1.2f);
        pen.At(0, 2 * Layer, 0).Face(1, Ink, Blush);
        for (var i = 0; i < Rays; i++)
            pen.At(default, turn: new(0, 360f * i / Rays, 0)).In(Gold).Ribbon(static way => new(way, 0), 1.75f, i % 2 == 0 ? 2.45f : 2.2f, 0.34f);
    }

    /// <summary>The middle of the bow, so many metres from its beginning.</summary>
    static Vector2 On(float way) => MathF.SinCos((way - Long / 2) / Radius) is var (sine, cosine) ? Middle + Radius * new Vector2(sine, cosine) : default;

    static Pen Rubbed(Pen pen) => pen.Shaded(static (place, chalk) => chalk * (0.92f + 0.14f * Noise.Rough(place * 1.3f)));
}
