namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A strip of rubber in a frame. Its material brings the ribs.</summary>
public sealed class BeltModel : Model
{
    protected override void Draw(Pen pen)
    {
        pen.In(0x55585F, gloss: 0.05f).Box(0, 0.12f, 0, 1, 0.16f, 3, 0.04f);
        pen.Piece("frame").In(0xE0B04A, gloss: 0.25f).Box(-0.56f, 0.13f, 0, 0.12f, 0.26f, 3.1f);
        pen.Piece("frame").In(0xE0B04A, gloss: 0.25f).Box(0.56f, 0.13f, 0, 0.12f, 0.26f, 3.1f);
    }
}
