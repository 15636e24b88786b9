namespace Game.Battle.Arenas;

/// <summary>The play mat of a zone.</summary>
sealed class ZoneMat : Model
{
    /// <summary>From side to side, in metres.</summary>
    public const float Size = 8;

    protected override void Draw(Pen pen)
    {
        pen.In(0xF4EBDD).Box(0, 0.02f, 0, Size, 0.04f, Size);
        pen.In(0xD8C9B4).Box(0, 0.03f, 0, Size - 0.6f, 0.05f, Size - 0.6f);
    }
}
