using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Savings;

/// <summary>It says on both sides what it is worth. Upright, and larger than others.</summary>
sealed class DoubleCoinModel : Model
{
    const float Size = 0.62f;

    static readonly Paint Red = new(0xC8321E, 0.3f);

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { 0, 180 })
        {
            var face = pen.At(default, turn: new(0, side, 0), scale: Size);
            StarCoinModel.DrawBlank(face.At(default(Vector3), turn: new(-90, 0, 0)));
            face.At(0, 0, -0.12f).In(Red).Write("2", height: 1.5f, stroke: 0.34f);
        }
    }
}
