/*
 * Draws a map as a bakery: a chequered floor above a joint-coloured sheet, and cake for each thing
 * on the edge. DrawThing makes that choice and leaves other things to WorkbenchModel. DrawCake
 * works from size and seed alone, from the cake up to chocolate, drips and sprinkles.
 */
using Game.Battle.Arenas.Workbench;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>Where somebody bakes: large tiles of honey and cream, between walls of cake with chocolate poured over them.</summary>
sealed class BakeryModel(BattleMap map) : WorkbenchModel(map)
{
    static readonly Paint Honey = new(0xFFB874, 0.1f, glow: 0.12f), Cream = new(0xFFE8C8, 0.1f, glow: 0.14f), Joint = new(0xF4AC68, 0),
        Cake = new(0xF0B060, 0.05f, glow: 0.3f), Chocolate = new(0x5A3C34, 0.1f);

    static readonly Paint[] Sprinkles = [new(0xFFFDF6, 0.2f, glow: 0.2f), new(0xFF94B8, 0.2f, glow: 0.2f), new(0xFFD04A, 0.2f, glow: 0.2f), new(0x6CDCCB, 0.2f, glow: 0.2f)];

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        // Each tile is this much smaller than its cell, so the Joint sheet that DrawRoom lays 0.03
        // lower shows between them as lines.
        const float Gap = 0.08f;
        pen.In((x + z) % 2 == 0 ? Honey : Cream).Sheet(Cell - Gap, Cell - Gap, 0.75f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            DrawCake(pen, thing.Size, thing.Seed);
        else
            base.DrawThing(pen, thing);
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.03f, 0).In(Joint).Sheet(Map.Size.X, Map.Size.Y, 4);
        pen.At(0, -24, 0).Boards(Map.Theme.Table);
    }

    /// <summary>The chocolate runs down on both long sides, here farther and there less far. Sprinkles lie on it.</summary>
    static void DrawCake(Pen pen, Vector3 size, int seed)
    {
        const float Thick = 0.3f, Drop = 3;
        pen.In(Cake).Box(0, (size.Y - Thick) / 2, 0, size.X, size.Y - Thick, size.Z - 0.3f, 0);
        pen.In(Chocolate).Box(0, size.Y - Thick / 2, 0, size.X, Thick, size.Z, 0);
        foreach (var side in new[] { 0, 180 })
            for (var at = Drop / 2 - size.X / 2; at < size.X / 2; at += Drop)
            {
                var length = 0.1f + 0.6f * Noise.Pick(seed, side, (int)(at + size.X));
                // The lower rim is half an ellipse: i = 0 gives x = -1.5, i = 4 the lowest point
                // at -length - 0.6, and i = 8 x = 1.5.
                Vector3[] drop = [new(-Drop / 2, 0, 0), .. Enumerable.Range(0, 9).Select(i => MathF.SinCos(MathF.PI * i / 8) is var way
                    ? new Vector3(-way.Cos * Drop / 2, -length - 0.6f * way.Sin, 0) : default), new(Drop / 2, 0, 0)];
                // A drip lies 0.02 to 0.22 inside the chocolate's edge. The cake begins at 0.15,
                // so the drip's back is sunk in it.
                pen.At(default, turn: new(0, side, 0)).At(at, size.Y - Thick, 0.02f - size.Z / 2).In(Chocolate).Convex(0, [.. drop, .. drop.Select(static point => point with { Z = 0.2f })]);
            }
        // Odd columns start one cell later, so cells that share a side never both get a sprinkle.
        for (var x = 0; x < size.X / Cell; x++)
            for (var z = x % 2; z < size.Z / Cell; z += 2)
            {
                float Pick(int what) => Noise.Pick(seed + 31 * x, z, what);
                var sprinkle = pen.At(new Vector3((x + 0.2f + 0.6f * Pick(1)) * Cell - size.X / 2, size.Y + 0.1f, (z + 0.2f + 0.6f * Pick(2)) * Cell - size.Z / 2), turn: new(0, 180 * Pick(3), 0));
                sprinkle.In(Sprinkles[(x + z / 2 + seed) % Sprinkles.Length]).Bolster(8, (new(-0.45f, 0, 0), 0.24f), (new(0.45f, 0, 0), 0.24f));
            }
    }
}
