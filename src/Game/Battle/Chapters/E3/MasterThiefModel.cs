using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>Who has taught the thief all he knows: a toy mouse with a mask, a cap and a striped jersey, and somebody else's cheese.</summary>
sealed class MasterThiefModel : ToyMouseModel
{
    static readonly Paint Dark = new(0x2B2740, 0.1f), White = new(0xFFF8EA, 0.05f), Wool = new(0xE0483E, 0.03f);

    protected override Paint Felt => new(0xA9A8C4, 0.05f);
    protected override Paint Sleeve => Dark;

    protected override void DrawFront(Pen pen) => DrawJersey(pen, Dark, White);

    protected override void DrawHat(Pen pen)
    {
        pen.In(Dark).Blob(new(0, 0.32f, 0), new(1.9f, 0.95f, 1.66f), fineness: 4, dents: 0);
        pen.In(Wool).Blob(new(0, 1.15f, -0.1f), new(1.3f, 0.85f, 1.2f), fineness: 4, dents: 0);
        pen.In(White).Ball(new(0, 2.1f, -0.1f), 0.36f, segments: 16);
    }
}
