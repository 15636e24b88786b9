/*
 * Draws a battle map as a lit theatre stage. Floor cells go one of two ways: water cells go to
 * DrawPool, and the rest become three planks whose colour Lit darkens away from the middle of the
 * map. DrawRoom adds what surrounds the cells: the dark ground, the frame, curtains, cardboard
 * trees and lamps. The back curtain stands at positive z and the lamps at negative z, so the open
 * side faces negative z.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Shows;

/// <summary>A toy theatre: planks in the light of a lamp, curtains, footlights, and cardboard scenery before a dark hall.</summary>
sealed class StageModel(BattleMap map) : ToyGround(map)
{
    static readonly Paint Light = new(0xD9AE74, 0.12f), Dark = new(0xC99B62, 0.12f), Velvet = new(0xA8323A, 0.05f), Fold = new(0x842630, 0.05f), Gold = new(0xE3B65E, 0.4f), Lamp = new(0xFFF0C0, 0.3f),
        Tin = new(0x5FA9C4, 0.3f), Joint = new(0x4A3028, 0), Stone = new(0xE9DFC8, 0.05f), Mortar = new(0xB9A88E, 0.05f), Wood = new(0xB98A5E, 0.05f);

    static readonly uint[] Leaves = [0x4F9A7A, 0x6FB285, 0x3F8490];

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        if (IsWater(x, z))
        {
            DrawPool(pen.In(Tin), x, z);
            return;
        }
        const int Planks = 3;
        const float Width = Cell / Planks;
        // Measured from the middle of the map, where Lit has its centre.
        var middle = Map.PlaceOn(x, z) - new Vector3(Map.Size.X / 2, 0, Map.Size.Y / 2);
        for (var i = 0; i < Planks; i++)
        {
            var aside = (i + 0.5f) * Width - Cell / 2;
            // Counting planks across cells keeps the two colours alternating over cell borders,
            // and x / 4 swaps them every four cells, so boards look four cells long. The shader's
            // place is relative to the plank, hence middle and aside are added.
            pen.At(0, 0, aside).In((z * Planks + i + x / 4) % 2 == 0 ? Light : Dark)
                .Shaded((place, wood) => Lit(wood, middle + place + new Vector3(0, 0, aside))).Sheet(Cell, Width - 0.05f, 0.75f);
        }
    }

    /// <summary>All that happens happens in the light.</summary>
    static Color Lit(Color wood, Vector3 place)
    {
        var away = new Vector2(place.X / 13, place.Z / 8.5f).Length();
        // Full light reaches to 0.87 of the ellipse and ends at 1.12. At x = 13, z = 0, away is 1,
        // light is 0.48, and smoothing makes it 0.47, or about 0.77 of the wood's colour.
        var light = Math.Clamp((1.12f - away) * 4, 0, 1);
        return Color.Lerp(wood * 0.5f, wood * 1.08f, light * light * (3 - 2 * light));
    }

    /// <summary>Scenery: the wall of a castle.</summary>
    protected override void DrawThing(Pen pen, Thing thing)
    {
        const float Merlon = 0.75f;
        var (length, high, deep) = (thing.Size.X, thing.Size.Y, thing.Size.Z);
        pen.In(Stone).Box(0, high / 2, 0, length, high, deep, 0.06f);
        // Gaps are as wide as the merlons. A wall of 3 metres gets them at -1.125 and 0.375, in
        // two rows flush with its faces.
        for (var x = -length / 2 + Merlon / 2; x < length / 2; x += 2 * Merlon)
            foreach (var side in new[] { -1, 1 })
                pen.In(Mortar).Box(x, high + 0.2f, side * (deep - 0.5f) / 2, Merlon, 0.4f, 0.5f, 0);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Light));

    protected override void DrawRoom(Pen pen)
    {
        const float High = 7, Pleat = 0.9f;
        var (width, depth) = (Map.Size.X, Map.Size.Y);
        pen.At(0, -5, 0).In(new Paint(Map.Theme.Table * 0.3f, 0)).Sheet(144, 144, 24);
        var foot = pen.In(Joint);
        // Lies just below the pool trays, whose undersides reach 0.1 under the water depth.
        foot.Box(0, -Map.WaterDepth - 0.3f, 0, width + 1, 0.3f, depth + 1, 0.05f);
        foreach (var side in new[] { -1, 1 })
        {
            foot.Box(side * (width / 2 + 0.3f), -0.6f, 0, 0.6f, 1, depth + 1.2f, 0.1f);
            foot.Box(0, -0.6f, side * (depth / 2 + 0.3f), width + 1.2f, 1, 0.6f, 0.1f);
        }
        // A remainder of -1 also counts as odd here, so the folds alternate on both sides of zero.
        for (var x = -width / 2; x <= width / 2; x += Pleat)
            pen.In((int)MathF.Round(x / Pleat) % 2 == 0 ? Velvet : Fold).Rod(new(x, 0, depth / 2 + 0.6f), new(x, High, depth / 2 + 0.6f), Pleat * 0.62f);
        pen.In(Gold).Box(0, High, depth / 2 + 0.4f, width + 2, 0.5f, 1.6f, 0.15f);
        foreach (var side in new[] { -1, 1 })
        {
            for (var z = depth / 2; z > depth / 2 - 7; z -= Pleat)
                pen.In((int)MathF.Round(z / Pleat) % 2 == 0 ? Velvet : Fold).Rod(new(side * (width / 2 + 0.7f), 0, z), new(side * (width / 2 + 0.7f), High, z), Pleat * 0.62f);
            // Odd trees stand 1.6 further in, which staggers the row. The first is 8.5 from the
            // back, clear of the side curtain, which ends before 7.
            for (var i = 0; i < 4; i++)
                CardboardTree(pen.At(new(side * (width / 2 - 1.2f - i % 2 * 1.6f), 0, depth / 2 - 8.5f - i * 3), turn: new(0, side * 12, 0)), Leaves[i % Leaves.Length], 2.6f + i % 3 * 0.5f);
        }
        for (var x = -width / 2 + 1.5f; x < width / 2; x += 3)
            pen.In(Lamp).Ball(new(x, 0.15f, -depth / 2 - 0.2f), 0.35f);
    }

    /// <summary>Flat, and leaning back, so that one sees it from above.</summary>
    static void CardboardTree(Pen pen, uint leaves, float high)
    {
        var board = pen.At(default, turn: new(-35, 0, 0));
        board.In(Wood).Box(0, 0, high * 0.1f, 0.4f, 0.14f, high * 0.3f, 0);
        for (var i = 0; i < 3; i++)
        {
            // Tiers begin 0.24 of the height apart but are 0.4 tall, so they overlap; each lies
            // 0.06 higher on the board to cover the one below. The topmost tip is at 1.08 times
            // the height.
            var (foot, half) = (high * (0.2f + 0.24f * i), high * (0.34f - 0.07f * i));
            board.In(new Paint(leaves, 0.05f)).Plate([new(-half, foot), new(half, foot), new(0, foot + high * 0.4f)], 0.06f * i, 0.1f + 0.06f * i, 0);
        }
    }

    bool IsWater(int x, int z) => Map[x, z].Surface == Stuff.Water;

    /// <summary>A tray that is let into the stage.</summary>
    void DrawPool(Pen pen, int x, int z)
    {
        var depth = Map.WaterDepth;
        pen.Box(0, -depth - 0.05f, 0, Cell, 0.1f, Cell);
        foreach (var side in new[] { -1, 1 })
        {
            // Only edges without water beyond get a wall, so neighbouring cells join into one
            // pool. The wall rises 0.05 above the stage and reaches down into the bottom plate.
            if (!IsWater(x + side, z))
                pen.Box(side * Cell / 2, -depth / 2, 0, 0.12f, depth + 0.1f, Cell + 0.12f, 0.03f);
            if (!IsWater(x, z + side))
                pen.Box(0, -depth / 2, side * Cell / 2, Cell + 0.12f, depth + 0.1f, 0.12f, 0.03f);
        }
    }
}
