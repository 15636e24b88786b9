namespace Game.Battle.Arenas.Sandpit;

/// <summary>A shell like a fan, five metres wide, as one finds it on the beach.</summary>
sealed class ScallopModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(4.6f, 1, 3.4f);

    const int Ribs = 9;

    static readonly Paint Pink = new(0xFF8FB0, 0.35f, glow: 0.08f), Pale = new(0xFFE0DC, 0.35f, glow: 0.08f);

    protected override void Draw(Pen pen)
    {
        const float Apart = 16; // degrees
        pen = pen.At(0, 0.15f, -1.7f); // its hinge
        pen.OnBothSides(static side => side.In(Pale).Bolster(12, (new(0.2f, 0.1f, 0.1f), 0.34f), (new(0.95f, 0.1f, 0.15f), 0.2f)));
        for (var i = 0; i < Ribs; i++)
        {
            var aside = i - Ribs / 2;
            var length = 3.4f - 0.045f * aside * aside;
            pen.At(default, turn: new(0, Apart * aside, 0)).In(i % 2 == 0 ? Pink : Pale)
                .Bolster(14, (new(0, 0.1f, 0.2f), 0.12f), (new(0, 0.55f, 0.55f * length), 0.36f), (new(0, 0.2f, length), 0.5f));
        }
    }
}
