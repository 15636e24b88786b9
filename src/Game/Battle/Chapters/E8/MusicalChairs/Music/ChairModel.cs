using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8.Music;

/// <summary>A chair of a doll's house, with a heart for its back. Its soft "seat" sinks into the table under whoever drives onto it, from the front or from the sides.</summary>
sealed class ChairModel : Model
{
    /// <summary>Metres: how wide it is; how high a shell still hits its back; and how high its seat is, and so how far it sinks.</summary>
    public const float Width = 3.2f, Back = 1.8f, Seat = 0.8f;

    static readonly Paint Wood = new(0xFFE9C4, 0.25f, glow: 0.06f), Cloth = new(0xFF86B4, 0.1f, glow: 0.25f);

    protected override void Draw(Pen pen)
    {
        var lean = pen.At(new(0, 0, Width / 2), turn: new(28, 0, 0));
        lean.OnBothSides(side =>
        {
            side.In(Wood).Rod(new(1.3f, 0, 0), new(1.3f, 2.3f, 0), 0.15f, 0.13f, segments: 8);
            side.In(Cloth).Ball(new(1.3f, 2.4f, 0), 0.24f, segments: 10);
        });
        var heart = lean.Along(new(0, 1.75f, 0), -Vector3.UnitZ);
        heart.In(Wood).Heart(1.36f, 0.14f, 0.08f);
        heart.In(Cloth).Heart(1.12f, 0.26f, 0.08f);

        var seat = pen.Piece("seat");
        seat.OnBothSides(static side => side.In(Wood).Rod(new(1.5f, 0, -1.6f), new(1.2f, Seat, -1.1f), 0.13f, 0.18f, segments: 8));
        seat.In(Wood).Lathe(32, Square, (1.2f, Seat - 0.25f), (1.42f, Seat - 0.2f), (1.42f, Seat), (1.2f, Seat));
        seat.In(Cloth).Lathe(32, Square, (1.15f, Seat - 0.02f), (1.3f, Seat + 0.1f), (1.22f, Seat + 0.26f), (0.8f, Seat + 0.36f), (0, Seat + 0.34f));
        seat.In(Wood).Disc(new(0, Seat + 0.33f, 0), Vector3.UnitY, 0.16f, 0.06f, segments: 10);

        static float Square(float angle, float height) => MathF.SinCos(angle) is var way ? MathF.Pow(MathF.Pow(way.Sin, 4) + MathF.Pow(way.Cos, 4), -0.22f) : 1;
    }
}
