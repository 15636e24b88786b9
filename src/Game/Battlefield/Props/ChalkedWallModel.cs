using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>What somebody with chalk and too much time has left on a wall: two words on three cells. The letters are tall, as one looks down on them.</summary>
sealed class ChalkedWallModel : Model
{
    const float Height = 0.76f, Line = 0.16f, Stretched = 1.6f, Apart = 4.3f;

    static readonly Paint Chalk = new(0xFFFBEA, 0, glow: 1), Shade = new(0x4E4538, 0);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 2; i++)
        {
            var word = pen.At(0.85f + i * Apart, 0, 0).At(Matrix4x4.CreateScale(1, Stretched, 1));
            word.In(Shade).At(0.05f, -0.04f, -0.004f).Write("KNOCK", Height, Line, care: 0.7f);
            word.In(Chalk).At(0, 0, -0.012f).Write("KNOCK", Height, Line, care: 0.7f);
        }
    }
}
