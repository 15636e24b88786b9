/*
 * Chalks a course of six steps along x, field by field through DrawField, and ends it with a word
 * behind the last step and a stone on the third.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Twelve metres long, with a stone in the third field.</summary>
sealed class HopscotchModel : Model
{
    const float Field = 1.9f;

    static readonly Paint Chalk = new(0xFAF4E8, 0), Stone = new(0x7FA0A8, 0.1f);
    static readonly Paint[] Fillings = [new(0xFF8FAE, 0), new(0xFFD75E, 0), new(0x8FE0B4, 0)];

    protected override Baking Baking => Baking.Toy with { Zenith = 0, Reach = 0.2f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(-5, 0.02f, 0);
        // The third and the sixth step have two fields side by side, at z = -0.95 and 0.95. Even
        // steps are filled, so i / 2 picks 0, 1 and 2: a longer course needs more Fillings.
        for (var i = 0; i < 6; i++)
            foreach (var side in i % 3 == 2 ? new[] { -0.5f, 0.5f } : [0])
                DrawField(pen.At(new(i * Field, 0, side * Field), turn: new(0, 3 * (Noise.Pick(i, 4) - 0.5f), 0)), i % 2 == 0 ? Fillings[i / 2] : null);
        pen.At(new(6 * Field + 1.1f, 0, 0), turn: new(90, 0, 0)).In(Chalk).Write("HOME", height: 0.9f, stroke: 0.17f, care: 0.6f);
        pen.In(Stone).Blob(new(2 * Field + 0.2f, 0.15f, 1.1f), new(0.4f, 0.2f, 0.34f), dents: 0.15f);
    }

    /// <param name="filling">Of every other one, so that one sees them from afar.</param>
    static void DrawField(Pen pen, Paint? filling)
    {
        // The sheet leaves 0.15 m bare inside the chalk: 0.95 to the middle of a line, less 0.1
        // for half the line and 0.7 for half the sheet.
        if (filling is { } paint)
            pen.In(paint).Sheet(Field - 0.5f, Field - 0.5f, Field);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Chalk).Box(side * Field / 2, 0, 0, 0.2f, 0.01f, Field, 0);
            pen.In(Chalk).Box(0, 0, side * Field / 2, Field, 0.01f, 0.2f, 0);
        }
    }
}
