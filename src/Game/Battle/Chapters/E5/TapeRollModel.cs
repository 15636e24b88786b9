using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A roll of the tape that holds together what comes out of the factory, larger than any of them. It leans on the beam beside the bench, a strip of it sticks to the floor, and a rubber duck has found a seat.</summary>
sealed class TapeRollModel : Model
{
    /// <summary>Metres: of the roll and of its hole, and how thick it is.</summary>
    const float Radius = 3.3f, Hole = 1.7f, Height = 1.7f;

    static readonly Paint Tape = new(0xFFF0C8, 0.3f), Print = new(0xE8823C, 0.2f), Card = new(0xB98A5E, 0.05f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        var roll = pen.At(new(0, BattleMap.BlockHeight / 2, 0), turn: new(0, 0, -20), scale: 0.88f);
        roll.In(Card).Lathe(64, (Hole - 0.3f, 0), (Hole - 0.3f, Height + 0.05f), (Hole, Height + 0.05f));
        roll.In(Tape).Lathe(96, (Radius, 0), (Radius, Height - 0.12f), (Radius - 0.12f, Height), (Hole, Height));
        foreach (var ring in new[] { 2.2f, 2.75f })
            roll.In(Print).Lathe(64, (ring + 0.07f, Height + 0.01f), (ring - 0.07f, Height + 0.01f));
        DuckModel.Sit(roll.Piece("duck", at: new(0.1f, 0.8f, 0), turn: new(0, 115, 0), baking: Baking with { Darkest = 0.8f, Zenith = 0 }).At(default, scale: 1.5f), fineness: 3);
        DrawStrip(pen.Piece("strip", at: new(0.5f, 0.015f, -0.6f), turn: new(0, 9, 0), baking: Baking with { Darkest = 1, Zenith = 0 }));
    }

    /// <summary>From the beam to the right, and torn off there.</summary>
    static void DrawStrip(Pen pen)
    {
        const float Length = 8.6f, Half = 0.75f;
        pen.In(Tape).Plate([new(0, -Half), new(Length, -Half), new(Length, Half), new(0, Half)], 0, 0.01f, 0);
        for (var i = -1; i <= 1; i++)
            pen.In(Tape).Plate([new(Length, i * 0.5f - 0.25f), new(Length + 0.45f, i * 0.5f), new(Length, i * 0.5f + 0.25f)], 0, 0.01f, 0);
        for (var x = 0.8f; x < Length; x += 1.2f)
            pen.In(Print).Plate([new(x - 0.4f, -Half), new(x, -Half), new(x + 0.4f, Half), new(x, Half)], 0.01f, 0.02f, 0);
    }
}
