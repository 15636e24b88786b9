using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Chalk on stone: a field on which one begins, two side by side, and one again, from which one hops on the tortoise. It leads along x, and the pen is in the first field.</summary>
sealed class ChalkHopscotchModel : Model
{
    /// <summary>Metres: how long and wide a field is, and the line between two of them.</summary>
    const float Field = 3.1f, Line = 0.3f;

    const float Layer = 0.015f;

    static readonly Paint White = new(0xFFFBF0, 0, glow: 0.25f), Violet = new(0x8A3CE0, 0, glow: 0.1f);

    /// <summary>Where the fields are, in fields: on from the first one, and to its left.</summary>
    static readonly (float On, float Left)[] Fields = [(0, 0), (1, 0.5f), (1, -0.5f), (2, 0)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Fields.Length; i++)
        {
            var field = pen.At(Fields[i].On * Field, 0.02f, Fields[i].Left * Field);
            field.In(Violet).Sheet(Field + Line, Field + Line, 0.9f);
            field.At(0, Layer, 0).In(White).Sheet(Field - Line, Field - Line, 0.9f);
            if (i > 0)
                field.At(new(0, 2 * Layer, 0), turn: new(90, 0, 0)).In(Violet).Write($"{i}", height: 2, stroke: 0.42f, care: 0.7f);
        }
    }
}
