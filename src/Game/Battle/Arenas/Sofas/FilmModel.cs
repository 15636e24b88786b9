using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>A strip of film as broad as a road. Who begins on it is in the picture.</summary>
sealed class FilmModel : Model
{
    const int Pictures = 3;

    /// <summary>Its length for each picture and the bar beside it, and its breadth; a picture is as much smaller as the bar is broad, and the two edges with the holes, in metres.</summary>
    const float Step = 6.4f, Breadth = 8.4f, Bar = 0.6f, Edge = 1.4f;

    static readonly Paint Strip = new(0x3F2390, 0.05f), Hole = new(0xFFF8EC, 0.05f, glow: 0.2f), Picture = new(0xFFC850, 0.05f, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>The pen is in the middle of the first picture; it goes on along x.</summary>
    protected override void Draw(Pen pen)
    {
        const int Holes = 5; // beside each picture
        for (var i = 0; i < Pictures; i++)
        {
            var picture = pen.At(i * Step, 0.05f, 0);
            picture.In(Strip).Sheet(Step, Breadth, 0.7f);
            picture.At(0, 0.02f, 0).In(Picture).Sheet(Step - Bar, Breadth - 2 * Edge, 0.7f);
            for (var hole = 0; hole < Holes; hole++)
                foreach (var edge in new[] { -1, 1 })
                    picture.At((hole + 0.5f - Holes / 2f) * Step / Holes, 0.02f, edge * (Breadth - Edge) / 2).In(Hole).Sheet(0.7f, 0.7f, 0.7f);
        }
    }
}
