namespace Game.Battle.Chapters.E5;

/// <summary>Iron filings on the bench: they lie in bows from one pole of a <see cref="MagnetModel"/> to the other, as in every book about magnets.</summary>
sealed class FilingsModel : Model
{
    /// <summary>Metres ahead of the magnet's middle to its poles.</summary>
    const float Poles = 3.6f;

    const int Bows = 4;

    static readonly Paint Iron = new(0x4A5058, 0.2f);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        for (var bow = 0; bow < Bows; bow++)
        {
            var (wide, deep) = (2.2f + 1.5f * bow, 2.2f + 2.7f * bow);
            var count = 8 + 5 * bow;
            for (var i = 0; i < count; i++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * (i + 0.5f) / count);
                var turn = float.RadiansToDegrees(MathF.Atan2(-wide * sine, deep * cosine));
                pen.At(new(wide * cosine, 0.012f, Poles + deep * sine), turn: new(0, turn, 0)).In(Iron).Plate([new(0, -0.55f), new(0.16f, 0), new(0, 0.55f), new(-0.16f, 0)], 0, 0.01f, 0);
            }
        }
    }
}
