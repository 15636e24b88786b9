namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A block with a ball on it: something small that shows what light and materials do.</summary>
public sealed class ToyModel : Model
{
    protected override void Draw(Pen pen)
    {
        pen.In(0xFFFFFF, gloss: 0.12f, team: 1).Box(0, 0.45f, 0, 1.1f, 0.9f, 1.1f, 0.06f, topWidth: 0.86f, topDepth: 0.86f);
        pen.In(0x4A4D55, gloss: 0.35f).Lathe(20, (0.42f, 0.88f), (0.42f, 1), (0.34f, 1.04f));
        pen.In(0xF4E9D2, gloss: 0.2f).Blob(new(0, 1.38f, 0), new(0.38f), fineness: 3, dents: 0);
    }
}
