using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E8;

/// <summary>It is blindfolded, and counts to ten.</summary>
sealed class CaughtDuckModel : Model
{
    protected override void Draw(Pen pen)
    {
        DuckModel.Sit(pen);
        BlindfoldModel.Wind(pen.At(DuckModel.Head + new Vector3(0, 0.19f, 0)), DuckModel.HeadRadius + 0.12f);
    }
}
