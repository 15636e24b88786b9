using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>A tub for giants, set into a tiled shelf. Its floor is a mosaic.</summary>
sealed partial class TubModel(BattleMap map) : Model
{
    /// <summary>How high the shelf is around the tub, and how far it goes on from the middle, in metres.</summary>
    const float ShelfHeight = Tub.Height - 0.35f, ShelfReach = 90;

    static readonly Paint Enamel = new(0xF6F3EA, 0.35f), Joint = new(0x9DB4B2, 0.02f);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        var tub = pen.At(map.Size.X / 2, 0, map.Size.Y / 2);
        DrawFloor(tub);
        DrawRim(tub.Piece("rim"));
        DrawShelf(tub);
        DrawThings(pen.Piece("things"));
    }

    /// <summary>White enamel that bends up from the floor, and out over the edge.</summary>
    static void DrawRim(Pen pen)
    {
        const int Bend = 12;
        (float Out, float Height, Vector2 Normal)[] side =
        [
            (-0.45f, -0.03f, new(0, 1)), (-0.2f, 0.07f, new(-0.45f, 0.9f)), (-0.04f, 0.3f, new(-0.95f, 0.3f)), (0, 0.7f, new(-1, 0)),
            (0, Tub.Height - 0.45f, new(-1, 0)), (-0.12f, Tub.Height - 0.2f, new(-1, -0.1f)), (-0.02f, Tub.Height + 0.02f, new(-0.7f, 0.7f)),
            (0.3f, Tub.Height + 0.12f, new(-0.1f, 1)), (1.3f, Tub.Height + 0.08f, new(0.1f, 1)), (1.75f, Tub.Height - 0.05f, new(0.7f, 0.7f)),
            (1.9f, ShelfHeight, new(1, 0)),
        ];
        var enamel = pen.In(Enamel);
        int[]? last = null;
        foreach (var (place, outwards) in Around(Bend))
        {
            var wide = 1 + 1.2f * MathF.Pow(MathF.Abs(outwards.X * outwards.Y) * 2, 2); // it fills the corners of the hole in the shelf
            var corners = Array.ConvertAll(side, point => enamel.Corner(new Vector3(place.X, point.Height, place.Y)
                + new Vector3(outwards.X, 0, outwards.Y) * (point.Out > 0.3f ? point.Out * wide : point.Out),
                new Vector3(outwards.X * point.Normal.X, point.Normal.Y, outwards.Y * point.Normal.X).Normalised()));
            for (var i = 0; last != null && i + 1 < side.Length; i++)
                enamel.Quad(corners[i], last[i], last[i + 1], corners[i + 1]);
            last = corners;
        }
    }

    /// <summary>The wall, counter-clockwise and back to its start; each point with the way out of the tub.</summary>
    static IEnumerable<(Vector2 Place, Vector2 Outwards)> Around(int bend)
    {
        const int Straight = 12;
        var middle = Tub.Size / 2 - new Vector2(Tub.Corner);
        Vector2[] centres = [middle, new(-middle.X, middle.Y), -middle, new(middle.X, -middle.Y)];
        for (var corner = 0; corner < 4; corner++)
        {
            for (var i = 0; i <= bend; i++)
            {
                var (sine, cosine) = MathF.SinCos((corner + (float)i / bend) * MathF.PI / 2);
                yield return (centres[corner] + new Vector2(cosine, sine) * Tub.Corner, new(cosine, sine));
            }
            var (way, out_) = MathF.SinCos((corner + 1) * MathF.PI / 2) is var (y, x) ? (new Vector2(x, y), new Vector2(x, y)) : default;
            for (var i = 1; i < Straight; i++)
                yield return (Vector2.Lerp(centres[corner], centres[(corner + 1) % 4], (float)i / Straight) + way * Tub.Corner, out_);
        }
        yield return (centres[0] + new Vector2(Tub.Corner, 0), Vector2.UnitX);
    }

    /// <summary>The tiles of the bathroom, in their true size.</summary>
    static void DrawShelf(Pen pen)
    {
        const float Tile = 6, Gap = 0.16f;
        Color[] glazes = [Color.Hex(0xE9E2D3), Color.Hex(0xE4DCCB), Color.Hex(0xECE6D9)];
        var count = (int)(ShelfReach / Tile);
        for (var i = -count; i < count; i++)
            for (var j = -count; j < count; j++)
            {
                var middle = new Vector2(i + 0.5f, j + 0.5f) * Tile;
                if (Math.Abs(middle.X) < Tub.Size.X / 2 && Math.Abs(middle.Y) < Tub.Size.Y / 2)
                    continue;
                var isBlue = (i + j) % 2 == 0 && i % 2 == 0;
                var glaze = isBlue ? Color.Hex(0x8FBFC4) : glazes[(int)(Noise.Pick(i, j, 3) * 2.99f)];
                pen.In(new Paint(glaze, 0.12f)).Box(middle.X, ShelfHeight - 0.2f, middle.Y, Tile - Gap, 0.4f, Tile - Gap, 0.07f);
            }
        var joint = pen.In(Joint);
        foreach (var (centre, size) in new[]
        {
            (new Vector2(0, (ShelfReach + Tub.Size.Y / 2) / 2 + 0.5f), new Vector2(2 * ShelfReach, ShelfReach - Tub.Size.Y / 2 - 1)),
            (new Vector2((ShelfReach + Tub.Size.X / 2) / 2 + 0.5f, 0), new Vector2(ShelfReach - Tub.Size.X / 2 - 1, Tub.Size.Y + 2)),
        })
            foreach (var way in new[] { -1, 1 })
                joint.Box(new(centre.X * way, ShelfHeight - 0.25f, centre.Y * way), new(size.X, 0.4f, size.Y), 0);
    }
}
