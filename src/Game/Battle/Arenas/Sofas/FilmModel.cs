using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>A strip of film as broad as a road. Who begins on it is in the picture.</summary>
sealed class FilmModel : Model
{
    /// <summary>The light on its way to the first picture. One sees through it.</summary>
    public const string Beam = "beam";

    const int Pictures = 3;

    /// <summary>Its length for each picture and the bar beside it, and its breadth; a picture is as much smaller as the bar is broad, and the two edges with the holes, in metres.</summary>
    const float Step = 6.4f, Breadth = 8.4f, Bar = 0.6f, Edge = 1.4f;

    /// <summary>From the middle of the first picture to the lens, half as broad as the light is there, and where it comes into the picture, in metres.</summary>
    static readonly Vector3 Lens = new(-3f, 3.9f, -0.6f);
    const float Narrow = 0.6f;
    static readonly (float Near, float Far) Entry = (-0.6f, 1.8f);

    static readonly Paint Strip = new(0x3F2390, 0.05f), Hole = new(0xFFF8EC, 0.05f, glow: 0.2f), Picture = new(0xFFC850, 0.05f, glow: 0.2f), Light = new(0xFFF4B8, 0.05f, glow: 0.45f);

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
        DrawLight(pen);
    }

    /// <summary>It falls from the lens to the near end of the first picture, and spreads there.</summary>
    static void DrawLight(Pen pen)
    {
        var (right, far) = ((Step - Bar) / 2, Breadth / 2 - Edge);
        Vector3 near = new(-right, 0.1f, Entry.Near), beyond = near with { Z = Entry.Far };
        pen = pen.In(Light);
        int[] around = [.. from corner in new[] { near, new(right, 0.1f, -far), new(right, 0.1f, far), beyond } select pen.Corner(corner, Vector3.UnitY)];
        pen.Quad(around[0], around[1], around[2], around[3]);
        pen.Piece(Beam, baking: Baking.None).In(Light with { Glow = 1 })
            .Convex(0, [near, beyond, .. from x in new[] { -1, 1 } from z in new[] { -1, 1 } select Lens + Narrow * new Vector3(0.4f * x, x, z)]);
    }
}
