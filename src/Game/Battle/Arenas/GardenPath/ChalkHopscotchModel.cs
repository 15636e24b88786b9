using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Chalk on stone: one field, two side by side, one again, and the round one in which the game ends. It leads along x, and the pen is where one hops last.</summary>
sealed class ChalkHopscotchModel : Model
{
    /// <summary>Metres: how long and wide a field is, the white line between two of them, and where the last one begins.</summary>
    const float Field = 2.4f, Line = 0.28f, Home = -4.7f;

    const float Layer = 0.015f;

    static readonly Paint Chalk = new(0xFFFBF0, 0, glow: 0.2f);

    /// <summary>Where the fields are, in fields: back from the last one, and to its left; and their chalk.</summary>
    static readonly (float Back, float Left, uint Chalk)[] Fields = [(2.5f, 0, 0x9A50F0), (1.5f, 0.5f, 0x18A4E0), (1.5f, -0.5f, 0xFF4088), (0.5f, 0, 0x30B048)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(Home, 0.02f, 0);
        for (var i = 0; i < Fields.Length; i++)
        {
            var field = pen.At(-Fields[i].Back * Field, 0, Fields[i].Left * Field);
            field.In(Chalk).Sheet(Field + Line, Field + Line, 0.8f);
            Rubbed(field.At(0, Layer, 0).In(Fields[i].Chalk, gloss: 0)).Sheet(Field - Line, Field - Line, 0.5f);
            field.At(new(0, 2 * Layer, 0), turn: new(90, 0, 0)).In(Chalk).Write($"{i + 1}", height: 1.5f, stroke: 0.34f, care: 0.7f);
        }
        DrawHome(pen.In(Chalk), Field + Line / 2, -Line / 2);
        DrawHome(Rubbed(pen.At(0, Layer, 0).In(0xFFC800, gloss: 0)), Field - Line / 2, Line / 2);
    }

    /// <summary>Straight where the others end, and round behind.</summary>
    static void DrawHome(Pen pen, float radius, float from)
    {
        const float Straight = 0.6f;
        pen.At((from + Straight) / 2, 0, 0).Sheet(Straight - from, 2 * radius, 0.5f);
        pen.At(new(Straight, 0, 0), turn: new(0, 90, 0)).Round(radius, share: 0.5f);
    }

    static Pen Rubbed(Pen pen) => pen.Shaded(static (place, chalk) => chalk * (0.92f + 0.14f * Noise.Rough(place * 1.3f)));
}
