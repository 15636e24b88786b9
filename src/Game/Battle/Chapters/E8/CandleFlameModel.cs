namespace Game.Battle.Chapters.E8;

/// <summary>By itself, so that somebody can put it out.</summary>
sealed class CandleFlameModel : Model
{
    static readonly Paint Fire = new(0xFFA52E, glow: 1);

    protected override void Draw(Pen pen) => pen.At(0, -0.37f, 0).In(Fire).Lathe(12, (0.04f, 0), (0.23f, 0.3f), (0.15f, 0.62f), (0, 1));
}
