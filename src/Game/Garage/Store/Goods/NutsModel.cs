/*
 * Piles twelve nuts in three shrinking layers and leans one more against them; Draw sets paint,
 * place, turn and size on the pen, so that Nut can draw a single shape at unit size, which
 * PartsCrateModel uses too.
 */
namespace Game.Garage.Store.Goods;

/// <summary>Brass nuts and wheels that fit every tank.</summary>
sealed class NutsModel : Model
{
    static readonly Paint Brass = new(0xF0A93A, gloss: 0.5f), Steel = new(0xB9C6DE, gloss: 0.55f);

    protected override void Draw(Pen pen)
    {
        (int Count, float Reach)[] layers = [(7, 0.36f), (4, 0.2f), (1, 0)];
        for (var layer = 0; layer < layers.Length; layer++)
            for (var i = 0; i < layers[layer].Count; i++)
            {
                var (sine, cosine) = MathF.SinCos((i + layer * 0.4f) / layers[layer].Count * MathF.Tau);
                var place = new Vector3(cosine * layers[layer].Reach, 0.06f + layer * 0.105f, sine * layers[layer].Reach * 0.6f);
                Nut(pen.In((i + layer) % 3 == 1 ? Steel : Brass).At(place, new(i * 5 % 4 * 6 - 9, i * 23, layer * 7), 0.17f));
            }
        Nut(pen.In(Brass).At(new Vector3(0.33f, 0.17f, -0.26f), new(-78, 24, 0), 0.17f)); // one leans against the others
    }

    /// <summary>Six sides around a hole.</summary>
    public static void Nut(Pen pen)
    {
        // Each side is 0.44 thick with its middle 0.72 out, so the hole reaches 0.5 from the axis
        // and the flat sides end at 0.94. They are long enough to overlap at the corners, which
        // leaves no gaps.
        for (var i = 0; i < 6; i++)
            pen.At(default, new(0, i * 60, 0)).Box(0, 0, 0.72f, 0.94f, 0.6f, 0.44f, 0.06f);
    }
}
