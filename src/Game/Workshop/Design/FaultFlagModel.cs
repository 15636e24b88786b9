namespace Game.Workshop.Design;

/// <summary>A paper flag on a toothpick, which looks out of its cell.</summary>
sealed class FaultFlagModel : Model
{
    static readonly Paint Wood = new(0xE8C48E, 0.1f), Paper = new(0xF0283C, 0.1f, glow: 0.35f);

    protected override void Draw(Pen pen)
    {
        const float Height = CMapCommon.RECT_HEIGHT + 1.5f;
        pen.Mark("tip", new(0, Height, 0));
        pen.In(Wood).Rod(default, new(0, Height, 0), 0.06f);
        for (var i = 0; i < 4; i++) // it waves
            pen.At(new(0.16f + i * 0.24f, Height - 0.42f, 0.04f * MathF.Sin(i * 1.6f)), turn: new(0, 18 * MathF.Cos(i * 1.6f), 0)).In(Paper).Box(0, 0, 0, 0.27f, 0.68f - 0.05f * i, 0.04f, 0.01f);
    }
}
