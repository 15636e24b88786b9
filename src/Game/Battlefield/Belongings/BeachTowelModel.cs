namespace Game.Battlefield.Belongings;

/// <summary>Sixteen metres long, with stripes across and a fringe at both ends.</summary>
sealed class BeachTowelModel : Model
{
    const float Long = 16, Wide = 7.6f, Thick = 0.03f;

    static readonly Paint Cream = new(0xF6EEDC, 0), Aqua = new(0x62B8AE, 0), Teal = new(0x2F7F84, 0);

    /// <summary>From one end to the other: which colour, and up to which part of the length.</summary>
    static readonly (Paint Paint, float End)[] Stripes =
    [
        (Cream, 0.05f), (Teal, 0.08f), (Cream, 0.12f), (Aqua, 0.24f), (Cream, 0.36f), (Aqua, 0.42f), (Cream, 0.64f), (Aqua, 0.7f), (Cream, 0.78f), (Aqua, 0.88f), (Cream, 0.92f), (Teal, 0.95f), (Cream, 1),
    ];

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, Thick, 0.7f), turn: new(0, -7, 0));
        var start = 0f;
        foreach (var (paint, end) in Stripes)
        {
            pen.In(paint).Box(Long * ((start + end) / 2 - 0.5f), 0, 0, Long * (end - start), Thick, Wide, 0);
            start = end;
        }
        for (var z = 0.15f - Wide / 2; z < Wide / 2; z += 0.3f)
            foreach (var side in new[] { -1, 1 })
                pen.In(Cream).Box(side * (Long / 2 + 0.25f), 0, z, 0.5f, Thick, 0.13f, 0);
    }
}
