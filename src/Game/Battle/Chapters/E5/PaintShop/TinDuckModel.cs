/*
 * Builds a tin duck that looks along z, with its feet on y = 0, as the walk in TinDucks expects
 * when it turns and hops the duck. The body and wings use team paints, so setting TeamColor on its
 * view recolours them, while beak, feet, eyes and key keep their own colours.
 */
using static Game.Presentation.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>A duck of tin with a key in its back, in the colour of its side.</summary>
sealed class TinDuckModel : Model
{
    static readonly Paint Beak = new(0xFFB52E, 0.4f), Foot = new(0xE88A1E, 0.3f);

    protected override void Draw(Pen pen)
    {
        pen.In(Team).Blob(new(0, 0.5f, -0.05f), new(0.42f, 0.36f, 0.58f), dents: 0);
        pen.At(new(0, 0.7f, -0.55f), turn: new(40, 0, 0)).In(TeamHull).Blob(default, new(0.2f, 0.1f, 0.26f), dents: 0);
        pen.In(Team).Blob(new(0, 1.02f, 0.3f), new(0.3f), dents: 0);
        pen.In(Beak).Blob(new(0, 0.96f, 0.64f), new(0.19f, 0.07f, 0.2f), dents: 0);
        pen.OnBothSides(side =>
        {
            side.In(TeamFitting).Blob(new(0.4f, 0.56f, -0.1f), new(0.08f, 0.2f, 0.34f), dents: 0);
            side.In(White).Ball(new(0.16f, 1.14f, 0.5f), 0.1f);
            side.In(Black).Ball(new(0.17f, 1.16f, 0.58f), 0.055f, segments: 8);
            side.In(Foot).Box(0.2f, 0.05f, 0.12f, 0.24f, 0.1f, 0.42f, 0.03f);
            // Each ring of the key has its middle 0.13 from the centre and a radius of 0.13, so
            // the two meet above the rod.
            side.In(Brass).Hoop(new(0.13f, 1.05f, -0.12f), Vector3.UnitZ, 0.13f, 0.04f, segments: 12);
        });
        pen.In(Brass).Rod(new(0, 0.8f, -0.12f), new(0, 1, -0.12f), 0.04f, segments: 6);
    }
}
