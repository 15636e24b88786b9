/*
 * Turns the walls on the map into bottles and soaps. DrawThings looks for the first cell of each
 * block of walls, measures the block from there, and hands a pen at its middle to DrawBottle or
 * DrawSoap, according to its height. Both draw along x, so a block that is deeper than wide is
 * turned by a quarter.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Bathtub;

// What somebody has let fall into the tub, and is too heavy to float: full bottles, and cakes of soap.
sealed partial class TubModel
{
    const float Cell = BattleMap.CellSize;

    static readonly Paint[] Soaps = [new(0xE9A6B4, 0.25f), new(0xA9D3B0, 0.25f), new(0xC7B3DE, 0.25f)];
    static readonly (Paint Body, Paint Cap, Paint Label)[] Bottles =
        [(new(0x4D9BC4, 0.4f), new(0xF4F0E4, 0.3f), new(0xF7E7B0, 0.1f)), (new(0xE0A13A, 0.4f), new(0xF4F0E4, 0.3f), new(0xFDF6E6, 0.1f))];

    /// <summary>Walls that touch each other are one thing.</summary>
    void DrawThings(Pen pen)
    {
        // A block begins where no wall lies before it in x or z. Its width and depth are measured
        // along its first row and column, so walls that touch must form a full rectangle.
        for (var z = 2; z < map.Depth - 2; z++)
            for (var x = 2; x < map.Width - 2; x++)
                if (IsWall(x, z) && !IsWall(x - 1, z) && !IsWall(x, z - 1))
                {
                    var (width, depth) = (1, 1);
                    while (IsWall(x + width, z))
                        width++;
                    while (IsWall(x, z + depth))
                        depth++;
                    var middle = new Vector3(x + width / 2f, 0, z + depth / 2f) * Cell;
                    var isTurned = z >= map.Depth / 2;
                    var thing = pen.At(middle, turn: new(0, (depth > width ? 90 : 0) + (isTurned ? 180 : 0), 0));
                    // In the far half the pick counts from the opposite corner, so that a thing
                    // and its image look the same. On a map of 24 by 16, a block of 2 by 1 at (3,
                    // 4) gives 7, and its image at (19, 11) gives 3 + 4 = 7.
                    var (length, pick) = (Math.Max(width, depth) * Cell, isTurned ? (map.Width - x - width) + map.Depth - z - depth : x + z);
                    if (map[x, z].Top > BattleMap.BlockHeight / 2)
                        DrawBottle(thing, length, Bottles[pick % Bottles.Length]);
                    else
                        DrawSoap(thing, length, Soaps[pick % Soaps.Length]);
                }

        // The two outermost cells are no walls here, which also ends the measuring loops inside
        // the map.
        bool IsWall(int x, int z) => x >= 2 && z >= 2 && x < map.Width - 2 && z < map.Depth - 2 && map[x, z].Walls.Count > 0;
    }

    /// <summary>It lies on its side, along x.</summary>
    static void DrawBottle(Pen pen, float length, (Paint Body, Paint Cap, Paint Label) look)
    {
        const float Half = Cell / 2 - 0.03f, Flat = BattleMap.BlockHeight / 2 / Half;
        // The scale acts before the turn, on the axis that becomes upright: it brings the radius
        // Half to half a block's height.
        var lying = pen.At(new(0, BattleMap.BlockHeight / 2, 0), turn: new(0, 0, -90)).At(System.Numerics.Matrix4x4.CreateScale(Flat, 1, 1));
        var (foot, shoulder) = (-length / 2 + 0.03f, length / 2 - 1.9f);
        lying.In(look.Body).Lathe(28, (0, foot), (Half - 0.4f, foot), (Half - 0.08f, foot + 0.15f), (Half, foot + 0.5f), (Half, shoulder - 0.7f), (Half - 0.1f, shoulder - 0.25f),
            (Half - 0.5f, shoulder));
        lying.In(look.Cap).Lathe(28, (Half - 0.5f, shoulder - 0.02f), (Half - 0.22f, shoulder), (Half - 0.14f, shoulder + 0.1f), (Half - 0.2f, shoulder + 1.65f),
            (Half - 0.35f, shoulder + 1.85f), (0, shoulder + 1.87f));
        // A little wider than the body, or the two surfaces would flicker.
        lying.In(look.Label).Lathe(28, (Half + 0.012f, foot + 1.1f), (Half + 0.012f, shoulder - 1.3f));
    }

    static void DrawSoap(Pen pen, float length, Paint paint)
    {
        const float High = BattleMap.BlockHeight / 2;
        pen.In(paint).Box(new(0, High / 2, 0), new(length - 0.08f, High, Cell - 0.08f), 0.26f, topWidth: 0.96f, topDepth: 0.94f);
        pen.In(paint with { Color = paint.Color * 0.93f }).Box(new(0, High, 0), new(length - 1.1f, 0.05f, Cell - 1.2f), 0.02f);
    }
}
