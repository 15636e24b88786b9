using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>What somebody with a nail and too much time has left on a wall: two words, each on a cell. The letters are tall, as one looks down on them.</summary>
sealed class ScratchesModel : Model
{
    const float Height = 0.54f, Line = 0.07f, Stretched = 1.9f;

    static readonly Paint Groove = new(0x54503F, 0), Edge = new(0xE9E4D2, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var cell = 0; cell < 2; cell++)
        {
            var word = pen.At(cell * BattleMap.CellSize, -0.06f * cell, 0).At(Matrix4x4.CreateScale(1, Stretched, 1));
            word.In(Edge).At(0.03f, -0.015f, -0.004f).Write("KNOCK", Height, Line, care: 0.6f);
            word.In(Groove).At(0, 0, -0.012f).Write("KNOCK", Height, Line, care: 0.6f);
        }
    }
}
