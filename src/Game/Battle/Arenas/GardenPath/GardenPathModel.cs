/*
 * Draws the garden: DrawThing makes a stone, a hedge or a flower bed of each thing on the map, and
 * DrawRoom lays the grass, the tufts around the map and the slabs. The slabs span many cells, so
 * DrawSlabs lays them in one go and DrawFloor stays empty. Shapes vary by Noise and by the seed of
 * the thing. Flat layers lie a centimetre or two apart, in an order that must be kept.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Sunny flagstones with a lawn between them, flower pots, and clipped hedges on all sides.</summary>
sealed class GardenPathModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Peach = Color.Hex(0xF07C50), Apricot = Color.Hex(0xFFA26C), Stone = Color.Hex(0xC6B2D2), Lawn = Color.Hex(0x74B83E),
        Hedge = Color.Hex(0x2F9156), Turquoise = Color.Hex(0x38B0A8), Soil = Color.Hex(0x5F4636), Leaf = Color.Hex(0x5F8F46);
    static readonly Paint Petals = new(0xFFFFFF, 0, glow: 0.4f), Heart = new(0xF1C24B, 0), Ink = new(0x5E5040, 0), Blush = new(0xE8A08C, 0);
    static readonly uint[] Glazes = [0xE07C58, 0x4F7F93, 0xE2D6BC, 0x7D9A6A], Blossoms = [0xF2EDE2, 0xE8808A, 0xF0B44A, 0xB08AC8, 0xE6604E];

    protected override int LongestOf(Stuff stuff) => 2;

    /// <summary>The slabs are larger than cells.</summary>
    protected override void DrawFloor(Pen pen, int x, int z) { }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        // Low things within the map become stones with a face; the edge gets pots, whatever its
        // height.
        if (!thing.IsEdge && size.Y < Block)
        {
            DrawStone(pen, size, thing.Seed);
            pen.At(new(0, size.Y + 0.015f, 0), turn: new(0, thing.Upright, 0)).Face(1, Ink, Blush);
        }
        else
        {
            // The seed must not be negative, for the remainder is used as an index.
            DrawPot(pen, size, thing.IsEdge ? Turquoise : Color.Hex(Glazes[thing.Seed % Glazes.Length]));
            // Two stretches of hedge stay without a blossom: Y from 0.2 to 0.65 on the left, and
            // its image through the middle, 0.35 to 0.8, on the right.
            if (thing.IsEdge)
                DrawHedge(pen.At(0, size.Y, 0), size, thing.Seed, isInBloom: !IsInFirstPicture(thing));
            else
                DrawBed(pen.At(0, size.Y, 0), size, thing.Seed);
        }
    }

    /// <summary>At the left of the first picture that one sees: there names and numbers are to be read, and a great daisy stands.</summary>
    static bool IsInFirstPicture(Thing thing) => thing.IsEdge && thing.Place is { X: < 0.1f, Y: > 0.2f and < 0.65f } or { X: > 0.9f, Y: > 0.35f and < 0.8f };

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Peach, 0.05f)));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.35f, 0).In(new Paint(Map.Theme.Grass, 0)).Shaded((place, grass) => Color.Lerp(grass, Map.Theme.GrassLight, 0.6f * Noise.Rough(place * 0.4f))).Sheet(150, 120, 1);
        for (var i = 0; i < 400; i++)
        {
            var place = new Vector3(110 * (Noise.Pick(i, 1) - 0.5f), -0.35f, 80 * (Noise.Pick(i, 2) - 0.5f));
            // Being outside along one axis is enough; places within the map or close to it get no
            // tuft.
            if (MathF.Abs(place.X) > Map.Size.X / 2 + 0.8f || MathF.Abs(place.Z) > Map.Size.Y / 2 + 0.8f)
                pen.Tuft(place, 2.6f, Map.Theme.GrassLight, i);
        }
        DrawSlabs(pen);
    }

    void DrawSlabs(Pen pen)
    {
        const float Depth = 8, Joint = 0.4f, Lap = 0.15f; // the lawn grows over the edges of the slabs, which lie a little askew
        // From below: the slabs' sheets at 0, the lawn at 0.012, the daisies at 0.03. Level with
        // each other they would flicker.
        var lawn = pen.At(0, 0.012f, 0).In(new Paint(Lawn, 0)).Shaded(static (place, lawn) => lawn * (0.85f + 0.3f * Noise.Rough(place * 1.7f)));
        for (var row = 0; row * Depth < Map.Size.Y; row++)
        {
            // The strip is 0.7 wide: the joint of 0.4, and 0.15 over the slab on either side.
            lawn.At(0, 0, row * Depth - Map.Size.Y / 2).Sheet(Map.Size.X, Joint + 2 * Lap, 0.5f);
            for (var i = 0; i < 10; i++)
                DrawDaisy(pen.At((i + Noise.Pick(i, row)) / 10 * Map.Size.X - Map.Size.X / 2, 0.03f, row * Depth - Map.Size.Y / 2 + 0.2f * (Noise.Pick(row, i) - 0.5f)));
            // Rows begin up to 5 m before the left edge, so that their joints do not line up.
            for (var (i, from) = (0, -Map.Size.X / 2 - 5 * Noise.Pick(row, 43)); from < Map.Size.X / 2; i++)
            {
                var length = 8 + 4 * Noise.Pick(row, i);
                var (left, right) = (MathF.Max(from, -Map.Size.X / 2), MathF.Min(from + length, Map.Size.X / 2));
                // Moves on before short pieces are skipped, so the next slab begins where the
                // skipped one ends. The first slab is at least 8 long and begins at most 5
                // outside, so it keeps 3 or more.
                from += length;
                if (right - left < 1)
                    continue;
                // 8 - 0.7 = 7.3 long, which just fills the space between the strips of two rows
                // without lying over them.
                lawn.At(right, 0, (row + 0.5f) * Depth - Map.Size.Y / 2).Sheet(Joint + 2 * Lap, Depth - Joint - 2 * Lap, 0.5f);
                var seed = row * 31 + i;
                DrawDaisy(pen.At(right, 0.03f, (row + 0.2f + 0.6f * Noise.Pick(seed, 5)) * Depth - Map.Size.Y / 2));
                var slab = pen.At(new((left + right) / 2, 0, (row + 0.5f) * Depth - Map.Size.Y / 2), turn: new(0, 1.2f * (Noise.Pick(seed) - 0.5f), 0))
                    .In(new Paint((row + i) % 2 == 0 ? Peach : Apricot, 0.06f)).Shaded((place, stone) => stone * (0.95f + 0.1f * Noise.Rough(place * 0.5f + new Vector3(seed))));
                slab.Box(0, -0.17f, 0, right - left - Joint, 0.33f, Depth - Joint, 0.12f);
                slab.Sheet(right - left - Joint, Depth - Joint, 0.4f); // up to below the lawn
            }
        }
    }

    static void DrawDaisy(Pen pen)
    {
        // The cosine's absolute value peaks five times in a round, which gives five petals between
        // 0.24 and 0.4 from the middle.
        pen.In(Petals).Patch(static way => 0.24f + 0.16f * MathF.Abs(MathF.Cos(2.5f * way)), square: 1, around: 40);
        pen.At(0, 0.015f, 0).In(Heart).Round(0.14f, square: 1, around: 8);
    }

    /// <summary>Square, with a thick rim.</summary>
    static void DrawPot(Pen pen, Vector3 size, Color glaze)
    {
        const float Rim = 0.6f;
        var clay = pen.In(new Paint(glaze, 0.12f));
        // The body leaves room for the rim, so both together are as high as size.Y; the rim juts
        // out by 0.22 on each side.
        clay.Cushion(size - new Vector3(0.5f, Rim, 0.5f), 0.25f);
        clay.At(0, size.Y - Rim, 0).Cushion(new Vector3(size.X - 0.06f, Rim, size.Z - 0.06f), 0.25f);
    }

    /// <summary>Clipped short, with a single blossom on it: it is calm beside what one plays with.</summary>
    static void DrawHedge(Pen pen, Vector3 size, int seed, bool isInBloom)
    {
        const float High = 0.7f;
        pen.In(new Paint(Hedge, 0)).Shaded(static (place, leaf) => leaf * (0.85f + 0.3f * Noise.Rough(place * 1.7f))).Cushion(new(size.X - 0.9f, High, size.Z - 0.9f), 0.4f);
        // An odd seed puts the blossom on the other side of the middle.
        if (isInBloom)
            DrawBlossom(pen.At(new(size.X * (0.2f - 0.4f * (seed % 2)), High, size.Z * -0.2f), turn: new(0, 50 * seed, 0), scale: 0.85f));
    }

    /// <summary>Five round petals, as of felt.</summary>
    static void DrawBlossom(Pen pen)
    {
        // The pattern always matches; it just gives the sine and cosine a name.
        for (var i = 0; i < 5; i++)
            if (MathF.SinCos(MathF.Tau * i / 5) is var way)
                pen.In(Petals).Dome(new(0.62f * way.Cos, 0, 0.62f * way.Sin), 0.52f, squash: 0.35f, segments: 14);
        pen.In(Heart).Dome(default, 0.4f, squash: 0.75f, segments: 14);
    }

    /// <summary>Full of leaves and flowers.</summary>
    static void DrawBed(Pen pen, Vector3 size, int seed)
    {
        pen.In(new Paint(Soil, 0)).Box(0, 0, 0, size.X - 0.8f, 0.06f, size.Z - 0.8f, 0);
        // About one tuft of leaves for each 2.6 square metres; a smaller bed gets none, and the
        // division by count is not reached.
        var count = (int)(size.X * size.Z / 2.6f);
        for (var i = 0; i < count; i++)
        {
            // Steps of 2.4 radians, about 137.5 degrees, keep neighbours apart, and the root
            // spreads them evenly. With a count of 4, far runs from 0.18 to 0.47, so all stay
            // within the rim.
            var (sine, cosine) = MathF.SinCos(i * 2.4f + seed);
            var far = MathF.Sqrt((i + 0.5f) / count) * 0.5f;
            var place = new Vector3((size.X - 1.5f) * far * cosine, 0.1f, (size.Z - 1.5f) * far * sine);
            pen.In(new Paint(Leaf * (0.8f + 0.4f * Noise.Pick(i, seed)), 0, Sway: 0.03f)).Blob(place, new(0.75f, 0.4f, 0.75f), fineness: 1, dents: 0.35f, seed: seed + i);
            // Three of four tufts bear a flower, which leans outwards from the middle. Those whose
            // number divides by 5 take the next colour in the list.
            if (i % 4 != 3)
                DrawFlower(pen.At(place + new Vector3(0, 0.35f + 0.3f * Noise.Pick(seed, i), 0), turn: new(24 * sine, 40 * i, -24 * cosine)),
                    Blossoms[(seed + (i % 5 == 0 ? 1 : 0)) % Blossoms.Length], 0.42f + 0.2f * Noise.Pick(i, 3));
        }
    }

    static void DrawFlower(Pen pen, uint petals, float radius)
    {
        // Six petals on 36 segments, six for each; fewer segments would blunt them.
        pen.In(new Paint(petals, 0, sway: 0.03f)).Lathe(36, static (angle, _) => 1 + 0.2f * MathF.Cos(angle * 6), (0, -0.12f), (radius, 0.02f), (radius * 0.9f, 0.06f), (0, 0));
        pen.In(Heart).Dome(new(0, 0, 0), radius * 0.32f, squash: 0.7f, segments: 10);
    }

    /// <summary>
    /// Moss in the colour of the lawn begins where the noise passes 0.55 and is thickest, at 0.8,
    /// from 0.8 on.
    /// </summary>
    static void DrawStone(Pen pen, Vector3 size, int seed) =>
        pen.In(new Paint(Stone * (0.97f + 0.06f * Noise.Pick(seed)), 0.05f)).Shaded(static (place, stone) => Color.Lerp(stone, Lawn, 0.8f * Math.Clamp(Noise.Rough(place * 0.9f) * 4 - 2.2f, 0, 1)))
            .Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.42f);
}
