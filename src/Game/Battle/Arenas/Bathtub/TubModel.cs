using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>A tub for giants, set into a tiled shelf. Its floor is a mosaic, and on it lies what somebody has let fall: soap, brushes and full bottles.</summary>
sealed partial class TubModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How high the shelf is around the tub, in metres.</summary>
    public const float ShelfHeight = Tub.Height - 0.35f;

    static readonly Paint Enamel = new(0xF8F5EE, 0.35f), Joint = new(0x5FB4BC, 0.02f);

    protected override void DrawRoom(Pen pen)
    {
        DrawRim(pen);
        BathThings.Drain(pen);
        DrawShelf(pen);
        BathThings.AroundTub(pen.At(0, ShelfHeight, 0));
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (!thing.IsEdge) // that is the rim
            BathThings.Wall(pen, thing.Stuff, thing.Size, thing.Seed);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Enamel));

    /// <summary>White enamel that bends up from the floor, and out over the edge.</summary>
    static void DrawRim(Pen pen)
    {
        (float Out, float Height, Vector2 Normal)[] side =
        [
            (-0.45f, -0.03f, new(0, 1)), (-0.2f, 0.07f, new(-0.45f, 0.9f)), (-0.04f, 0.3f, new(-0.95f, 0.3f)), (0, 0.7f, new(-1, 0)),
            (0, Tub.Height - 0.45f, new(-1, 0)), (-0.12f, Tub.Height - 0.2f, new(-1, -0.1f)), (-0.02f, Tub.Height + 0.02f, new(-0.7f, 0.7f)),
            (0.3f, Tub.Height + 0.12f, new(-0.1f, 1)), (1.3f, Tub.Height + 0.08f, new(0.1f, 1)), (1.75f, Tub.Height - 0.05f, new(0.7f, 0.7f)),
            (1.9f, ShelfHeight, new(1, 0)),
        ];
        var enamel = pen.In(Enamel);
        int[]? last = null;
        foreach (var (place, outwards) in Tub.Wall())
        {
            var wide = 1 + 1.2f * MathF.Pow(MathF.Abs(outwards.X * outwards.Y) * 2, 2); // it fills the corners of the hole in the shelf
            var corners = Array.ConvertAll(side, point => enamel.Corner(
                new Vector3(place.X, point.Height, place.Y) + new Vector3(outwards.X, 0, outwards.Y) * (point.Out > 0.3f ? point.Out * wide : point.Out),
                new Vector3(outwards.X * point.Normal.X, point.Normal.Y, outwards.Y * point.Normal.X).Normalised()));
            for (var i = 0; last != null && i + 1 < side.Length; i++)
                enamel.Quad(corners[i], last[i], last[i + 1], corners[i + 1]);
            last = corners;
        }
    }

    /// <summary>The tiles of the bathroom, in their true size.</summary>
    static void DrawShelf(Pen pen)
    {
        const float Tile = 6, Gap = 0.16f;
        const int Reach = 15; // tiles from the middle
        Color[] glazes = [Color.Hex(0xEFE6D4), Color.Hex(0xEADFCB), Color.Hex(0xF3ECDD)];
        for (var i = -Reach; i < Reach; i++)
            for (var j = -Reach; j < Reach; j++)
            {
                var middle = new Vector2(i + 0.5f, j + 0.5f) * Tile;
                if (Math.Abs(middle.X) < Tub.Size.X / 2 && Math.Abs(middle.Y) < Tub.Size.Y / 2)
                    continue;
                var glaze = (i + j) % 2 == 0 && i % 2 == 0 ? Color.Hex(0x7DB9C4) : glazes[(int)(Noise.Pick(i, j, 3) * 2.99f)];
                pen.In(Joint).At(middle.X, ShelfHeight - 0.06f, middle.Y).Sheet(Tile, Tile, Tile);
                pen.In(new Paint(glaze, 0.12f)).Box(middle.X, ShelfHeight - 0.2f, middle.Y, Tile - Gap, 0.4f, Tile - Gap, 0.07f);
            }
    }
}
