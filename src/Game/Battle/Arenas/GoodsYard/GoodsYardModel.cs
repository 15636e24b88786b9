/*
 * Gives a battle map the look of foam mats and parcels by filling in what ToyGround asks for:
 * floor cells, things, ramps and the room around. Looks follow from the cell, or from a thing's
 * Size, Stuff, Seed and Place, and no method keeps anything for another. Flat things lie in thin
 * layers, mats lowest, then knobs at 0.004 and courts at 0.012; without these steps they would
 * hide each other or flicker.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GoodsYard;

/// <summary>Foam mats that somebody has marked with tape, and parcels round them.</summary>
sealed class GoodsYardModel(BattleMap map) : ToyGround(map)
{
    /// <summary>The mats, the floor inside the belt, and what ramps are made of.</summary>
    static readonly Color Felt = Color.Hex(0x74C850), Pale = Color.Hex(0x84D25C), Sunny = Color.Hex(0xEFCB74), Kraft = Color.Hex(0xC6A37A);
    static readonly Paint Stamp = new(0xF2CF6B, 0.05f), Tape = new(0xEADFBF, 0.1f), Paper = new(0xF4EEE0, 0.05f), Ink = new(0x4A4440, 0.05f), Court = new(0xEDB078, 0.02f);

    /// <summary>The paper of the parcels around the field.</summary>
    static readonly Color Sky = Color.Hex(0x5C9CCB);

    /// <summary>Box and lid.</summary>
    static readonly (uint Box, uint Lid)[] Boxes = [(0xB98F62, 0xE8B040), (0xC7A67C, 0xE08A3A), (0xD8CDB8, 0xEE90B0), (0xCFC4B0, 0x5F8A6C)];

    /// <summary>The same where the map has stone.</summary>
    static readonly (uint Box, uint Lid) Stone = (0x7A58A8, 0xA878DC);

    protected override int LongestOf(Stuff stuff) => 6;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        // With an even width of 20, cells 9 and 10 get -0.5 and 0.5. Where width and depth are
        // even, the sunny field below is thus eight cells by two.
        var way = new Vector2(x, z) + new Vector2(0.5f) - new Vector2(Map.Width, Map.Depth) / 2; // in cells, from the middle
        var mat = MatAt(x, z);
        pen.In(new Paint(Vector2.Abs(way) is { X: < 4, Y: < 1 } ? Sunny : mat, 0.02f)).Sheet(Cell, Cell, 0.75f);
        // A knob sits at the middle one of a mat's three columns, only where the next mat has the
        // other colour, the cell it reaches into has no walls, and the columns of the sunny field
        // are left clear. It keeps its own mat's colour, and so shows on the neighbour.
        if (x % 3 == 1 && MatAt(x, z + 1) != mat && Map[x, z + 1].Walls.Count == 0 && MathF.Abs(way.X) > 4)
            DrawKnob(pen.At(0, 0.004f, Cell / 2 + 0.4f), mat);
        if (z % 3 == 0 && MatAt(x + 1, z) != mat && Map[x + 1, z].Walls.Count == 0 && MathF.Abs(way.Y) > 1)
            DrawKnob(pen.At(Cell / 2 + 0.4f, 0.004f, 0), mat);
    }

    /// <summary>Each mat is three cells wide, and holds on to the next with a knob.</summary>
    static Color MatAt(int x, int z) => (x / 3 + (z + 1) / 3) % 2 == 0 ? Felt : Pale;

    static void DrawKnob(Pen pen, Color mat) => pen.In(new Paint(mat, 0.02f)).Lathe(20, (0.62f, 0), (0, 0));

    protected override void DrawThing(Pen pen, Thing thing)
    {
        // Parcels at the edge differ from the rest, which are shoe boxes. For brick the remainder
        // makes an index of the seed: seed 6 gives Boxes[2].
        if (thing.IsEdge)
            DrawCarton(pen, thing);
        else
            DrawShoeBox(pen, thing.Size, thing.Stuff == Stuff.Brick ? Boxes[thing.Seed % Boxes.Length] : Stone);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Kraft, 0.02f)));

    protected override void DrawRoom(Pen pen)
    {
        pen.In(new Paint(Felt, 0.02f)).Box(0, -0.2f, 0, Map.Size.X + 0.6f, 0.3f, Map.Size.Y + 0.6f, 0.03f);
        pen.At(0, -0.4f, 0).Boards(Map.Theme.Table);
        DrawRoll(pen.At(22, -0.4f, 33));
        DrawRoll(pen.At(-27, -0.4f, -31));
        foreach (var side in ForBothTeams(pen.Piece("courts", baking: Baking with { Darkens = false, Darkest = 1, Sun = Vector3.UnitY })))
            DrawCourt(side.At(-Map.Size.X / 2 + BattleMap.WildEdge * Cell, 0.012f, Cell / 2));
    }

    /// <summary>Half a ring of tape around the hoop: whoever sees it wants to throw. The parcels hide its other half.</summary>
    static void DrawCourt(Pen pen)
    {
        const float Radius = 4.4f, Line = 0.22f;
        // The ring begins where this disc ends, at 4.18, so both can lie at one height without
        // overlapping.
        pen.In(Court).Lathe(56, (Radius - Line, 0), (0, 0));
        pen.In(Paper).Lathe(56, (Radius, 0), (Radius - Line, 0));
    }

    /// <summary>A parcel with tape along its lid.</summary>
    static void DrawCarton(Pen pen, Thing thing)
    {
        var (size, tone) = (thing.Size, 0.88f + 0.14f * Noise.Pick(thing.Seed, 3));
        // The carton can be lower than thing.Size.Y, so whatever lies on its lid is placed from
        // high.
        var high = size.Y - 0.35f * Noise.Pick(thing.Seed, 8);
        var carton = pen.In(new Paint(Sky * tone, 0.02f));
        foreach (var side in new[] { -1, 1 })
        {
            // Each half stops 0.015 short of the middle, which leaves a slit of 0.03 for the tape
            // to cover.
            carton.Box(0, high / 2, side * size.Z / 4, size.X, high, size.Z / 2 - 0.03f, 0.05f);
            carton.At(0, high + 0.004f, side * size.Z / 4).Sheet(size.X - 0.3f, size.Z / 2 - 0.16f);
        }
        pen.In(Tape).At(0, high + 0.02f, 0).Sheet(size.X - 0.02f, 0.7f, 0.7f);
        // True when just one of the two is below 0.5: a parcel at (0.2, 0.9) gets no labels, while
        // those at (0.2, 0.3) and (0.8, 0.9) do.
        if (thing.Place.X < 0.5f != thing.Place.Y < 0.5f)
            return; // far from the starts
        foreach (var end in new[] { -1, 1 })
            DrawLabel(pen.At(new(end * (size.X / 2 - 1.9f), high + 0.015f, size.Z / 4), turn: new(0, thing.Upright + 8 - 16 * Noise.Pick(thing.Seed, end), 0)));
    }

    /// <summary>To whom it goes, and a stamp.</summary>
    static void DrawLabel(Pen pen)
    {
        pen.In(Paper).Box(0, 0, 0, 2.5f, 0.02f, 1.7f, 0);
        pen.In(Stamp).Box(0.8f, 0.012f, 0.4f, 0.6f, 0.01f, 0.6f, 0);
        // Each line is 0.2 shorter than the last and its middle 0.1 farther along, so they all end
        // at x = 0.3.
        for (var line = 0; line < 3; line++)
            pen.In(Ink).Box(-0.35f + 0.1f * line, 0.012f, 0.45f - line * 0.42f, 1.3f - 0.2f * line, 0.01f, 0.12f, 0);
    }

    static void DrawShoeBox(Pen pen, Vector3 size, (uint Box, uint Lid) look)
    {
        // A box 1 high gets a lid of 0.4; from 1.75 up the lid stays at 0.7.
        var lid = MathF.Min(0.7f, size.Y * 0.4f);
        pen.In(look.Box, gloss: 0.04f).Box(0, size.Y / 2 - 0.05f, 0, size.X - 0.26f, size.Y - 0.1f, size.Z - 0.26f, 0.04f);
        pen.In(look.Lid, gloss: 0.08f).Box(0, size.Y - lid / 2, 0, size.X - 0.04f, lid, size.Z - 0.04f, 0.06f);
        pen.In(look.Lid, gloss: 0.08f).At(0, size.Y + 0.004f, 0).Sheet(size.X - 0.2f, size.Z - 0.2f);
        pen.In(Paper).Box(0, size.Y + 0.006f, 0, size.X - 0.02f, 0.02f, 0.5f, 0);
        pen.In(Paper).Box(0, size.Y + 0.006f, 0, 0.5f, 0.025f, size.Z - 0.02f, 0);
        pen.In(Paper).Box(0, size.Y + 0.1f, 0, 0.4f, 0.24f, 0.4f, 0.05f);
        foreach (var half in new[] { pen, pen.At(default, turn: new(0, 180, 0)) }) // a bow
            half.In(Paper).Plate([new(0.15f, -0.15f), new(0.95f, -0.5f), new(1.1f, 0), new(0.95f, 0.5f), new(0.15f, 0.15f)], size.Y + 0.05f, size.Y + 0.2f, 0.05f);
        // On a lid of 6 by 6 the dots lie 0.75 and 2.25 to each side of the middle. The four inner
        // ones, 1.06 away, would come under the bow and are left out, which leaves twelve.
        for (var x = 0.75f; x < size.X; x += 1.5f) // dots on its lid, but not on the ribbon
            for (var z = 0.75f; z < size.Z; z += 1.5f)
                if (new Vector2(x - size.X / 2, z - size.Z / 2) is var place && place.Length() > 1.4f && MathF.Min(MathF.Abs(place.X), MathF.Abs(place.Y)) > 0.5f)
                    pen.At(place.X, size.Y + 0.01f, place.Y).In(Paper).Round(0.26f, square: 2, around: 12);
        foreach (var side in new[] { -1, 1 })
            pen.In(Paper).Box(side * size.X * 0.28f, size.Y * 0.3f, -size.Z / 2 + 0.12f, 1.1f, size.Y * 0.3f, 0.03f, 0);
    }

    static void DrawRoll(Pen pen)
    {
        pen.In(0xB08A5C, gloss: 0.25f).Lathe(36, (1.5f, 0), (2.5f, 0), (2.5f, 2), (1.5f, 2));
        // The core takes up the outline where the tape's ends, at 1.5, and leads it down the
        // inside and back to the start, so the two close into one thick ring.
        pen.In(0xD8C4A0, gloss: 0.03f).Lathe(36, (1.5f, 2.02f), (1.3f, 2.02f), (1.3f, 0), (1.5f, 0));
    }
}
