/*
 * Fills in the drawing hooks of ToyGround for one map: the carpet under a cell, walls and edges,
 * ramps, and the room around them. The first three draw in a frame placed for them, whereas
 * DrawRoom measures from the middle of the map with Map.Size. Nothing is kept between calls:
 * variety comes from seeds, cells and indices. Flat layers on the carpet lie a few millimetres
 * apart in height, and that order decides which one is seen.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.StarCarpet;

/// <summary>A night sky to play on, with large bricks round it. A bear watches over it.</summary>
sealed class StarCarpetModel(BattleMap map) : ToyGround(map)
{
    /// <summary>Metres from stud to stud: these bricks are for small hands.</summary>
    const float Pitch = 1.5f;

    static readonly Color Dawn = Color.Hex(0x9486CE);
    static readonly Paint Gold = new(0xF5C64A, 0), Cream = new(0xEDE3CB, 0), Hem = new(0xD9CDB2, 0), Night = new(0x43338C, 0);
    static readonly uint[] Rainbow = [0xD9685A, 0xE39A55, 0xE6C45E, 0x7DB98A, 0x64A5BE, 0x8F83BF, 0xD88AA6], White = [0xEDE8DC, 0xDAD7D0, 0xEDE8DC, 0xE6BE62], Dusk = [0x7D86E6, 0x858EEA, 0x757EE0];

    /// <summary>Woven into it: where, in metres from the middle, how large, and how many degrees turned. Each is there twice.</summary>
    static readonly (float X, float Z, float Radius, float Turn)[] Stars =
        [(-22, 12, 4.4f, 8), (4, 12.5f, 3.2f, -6), (25.5f, 7.5f, 3.6f, 18), (-17, 4.5f, 2, 0), (-28, 4, 1.6f, 25)];

    protected override int LongestOf(Stuff stuff) => 6;

    /// <summary>
    /// The cell goes along only so that Pile can carry its pattern on from one cell to the next.
    /// </summary>
    protected override void DrawFloor(Pen pen, int x, int z) => Pile(pen, new(x, 0, z)).Sheet(Cell, Cell, 0.75f);

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var large = pen.At(Matrix4x4.CreateScale(Pitch, 1, Pitch));
        // The pen is stretched by Pitch along x and z, so the size is divided by it, and the thing
        // keeps its metres while its studs stand further apart: 6 m become 4 studs, drawn 4 * 1.5
        // = 6 m long. Height stays in metres.
        var size = thing.Size / new Vector3(Pitch, 1, Pitch);
        // Walls lower than Block get their own seed and the rainbow; higher ones share seed 0 and
        // the whites. An edge is cut into one piece for each cell, two studs wide: with a length
        // of 6 studs their middles are at -2, 0 and 2. That fits as long as Cell is twice Pitch.
        if (!thing.IsEdge)
            large.BrickWall(size, thing.Size.Y < Block ? thing.Seed : 0, thing.Size.Y < Block ? Rainbow : White);
        else
            for (var i = 0; i < thing.Size.X / Cell; i++)
                DrawSky(large.At(2 * i + 1 - size.X / 2, 0, 0), size.Z, i + thing.Seed);
    }

    /// <summary>A part of the edge: two smooth bricks, and on every other one there is a star.</summary>
    static void DrawSky(Pen pen, float depth, int seed)
    {
        var night = pen.In(Dusk[seed % Dusk.Length], gloss: 0.15f);
        // Pieces stand 2 apart, so a width of 2.03 makes the lower bricks overlap.
        night.Brick(2.03f, depth, hasStuds: false); // below no light gets through
        night.At(0, 1, 0).Brick(2, depth, hasStuds: false);
        // Seeds 0 and 4 give a large gold star, 2 a small cream one, odd seeds none. Neighbours in
        // an edge have consecutive seeds, so stars alternate with bare bricks.
        if (seed % 2 == 0)
            pen.At(new(0, 2.01f, (Noise.Pick(seed) - 0.5f) * depth * 0.5f), turn: new(0, 70 * Noise.Pick(seed, 1), 0)).In(seed % 4 == 0 ? Gold : Cream).Star(seed % 4 == 0 ? 0.75f : 0.5f);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Rainbow[seed % Rainbow.Length], gloss: 0.25f));

    protected override void DrawRoom(Pen pen)
    {
        const float Wide = 5; // of the carpet outside the bricks
        pen.At(0, -0.5f, 0).Boards(Map.Theme.Table);
        // The hem is 0.75 wider than the carpet and 0.05 lower, so it shows only as a rim. Each
        // box is 0.4 thick with its middle at high - 0.2, which puts its top at high, just below
        // the floor of the map.
        foreach (var (paint, wide, high) in new[] { (Hem, Wide + 0.75f, -0.08f), (new Paint(Dawn, 0), Wide, -0.03f) })
            foreach (var side in new[] { -1, 1 })
            {
                // These two strips run past the map by the full width at both ends and so fill the
                // corners; the next two are only as long as the map, or they would overlap there.
                pen.In(paint).Box(0, high - 0.2f, side * (Map.Size.Y + wide) / 2, Map.Size.X + 2 * wide, 0.4f, wide, 0.1f);
                pen.In(paint).Box(side * (Map.Size.X + wide) / 2, high - 0.2f, 0, wide, 0.4f, Map.Size.Y, 0.1f);
            }
        // A half turn about the middle repeats each star for the other team: (4, 12.5) comes back
        // at (-4, -12.5).
        foreach (var (x, z, radius, turn) in Stars)
            foreach (var side in new[] { 0, 180 })
                pen.At(default, turn: new(0, side, 0)).At(new(x, 0.025f, z), turn: new(0, turn, 0)).In(radius > 2.5f ? Gold : Cream).Star(radius);
        // The rug reaches 9.5 and 6.9 to either side of this point, and so lies under the sheep
        // that StarCarpet.Decorate puts at (-15.6, -11.4). Move both together.
        foreach (var side in ForBothTeams(pen))
            DrawNight(side.At(-19.1f, 0, -10));
        DrawBear(pen.At(new(-3, 1.9f, Map.Size.Y / 2 + 1.6f), turn: new(0, 172, 0)));
        // Loose bricks in three rows of three: i = 5 is column 2 of row 1, at x = 18.4 plus its
        // noise and 5.6 beyond the map.
        for (var i = 0; i < 9; i++)
            pen.At(new(12 + 3.2f * (i % 3) + Noise.Pick(i), 0, Map.Size.Y / 2 + 2.2f + 3.4f * (i / 3)), turn: new(0, 360 * Noise.Pick(i, 3), 0))
                .In(Rainbow[i % Rainbow.Length], gloss: 0.25f).At(Matrix4x4.CreateScale(Pitch, 1, Pitch)).Brick(2, i % 2 + 1);
    }

    /// <summary>
    /// The place is local to the cell, so the cell's own offset is added before the noise is read;
    /// otherwise each cell would repeat the same patch. Noise of 0 darkens to 0.95, noise of 1
    /// brightens to 1.05.
    /// </summary>
    Pen Pile(Pen pen, Vector3 cell) => pen.In(new Paint(Dawn, 0)).Shaded((place, color) => color * (0.95f + 0.1f * Noise.Rough((place + cell * Cell) * 0.9f)));

    /// <summary>A rug for the sheep, and for whoever begins beside it: the sky around its moon.</summary>
    static void DrawNight(Pen pen)
    {
        // Edge turns these into a distance from the middle for each direction: Width / 2 = 9.5
        // along x, Depth / 2 = 6.9 along z.
        const float Width = 19, Depth = 13.8f;
        // The gold lies beneath the night and sticks out by 0.4 to 0.75. The absolute sine makes
        // 32 scallops.
        pen.At(0, 0.015f, 0).In(Gold).Patch(static way => Edge(way) + 0.4f + 0.35f * MathF.Abs(MathF.Sin(16 * way)), square: 1.5f, around: 192);
        pen.At(0, 0.02f, 0).In(Night).Patch(Edge, square: 1.5f, around: 96);
        foreach (var (x, z, radius) in new[] { (-6.6f, -3.4f, 0.9f), (-1.4f, -2, 0.9f), (8.2f, 4.4f, 0.8f) })
            pen.At(new(x, 0.025f, z), turn: new(0, 40 * x, 0)).In(Cream).Star(radius);

        // Of a rectangle with round corners.
        static float Edge(float way) => MathF.Pow(MathF.Pow(MathF.Abs(MathF.Cos(way)) * 2 / Width, 5) + MathF.Pow(MathF.Abs(MathF.Sin(way)) * 2 / Depth, 5), -0.2f);
    }

    /// <summary>He sits on the bricks, and looks ahead.</summary>
    static void DrawBear(Pen pen)
    {
        Paint fur = new(0xB98350, 0), pale = new(0xE3C294, 0), dark = new(0x3B2A22, 0.35f), scarf = new(0xC9473C, 0);
        pen.In(fur).Bolster(36, (new(0, 3.4f, 0), 3.7f), (new(0, 6, 0), 3.1f));
        // The belly is thinner than the fur but further forward: 1.1 + 2.9 = 4 against 3.7, so it
        // shows only in front.
        pen.In(pale).Bolster(28, (new(0, 3.5f, 1.1f), 2.9f), (new(0, 5.4f, 1), 2.4f));
        pen.In(fur).Bolster(36, (new(-0.5f, 11.2f, 0.3f), 3.4f), (new(0.5f, 11.2f, 0.3f), 3.4f));
        pen.In(pale).Blob(new(0, 10.3f, 3.1f), new(1.75f, 1.35f, 1.4f), fineness: 3, dents: 0.03f);
        pen.In(dark).Blob(new(0, 10.9f, 4.35f), new(0.62f, 0.42f, 0.4f), fineness: 2, dents: 0);
        pen.In(scarf).Hoop(new(0, 8.3f, 0.2f), Vector3.UnitY, 2.75f, 0.75f, segments: 28);
        pen.In(scarf).At(new(1.5f, 6.6f, 3), turn: new(-14, 10, 8)).Box(0, 0, 0, 1.5f, 3.4f, 0.4f, 0.12f);
        pen.OnBothSides(side =>
        {
            side.In(fur).Blob(new(3, 14, 0), new(1.45f, 1.45f, 0.8f), fineness: 2, dents: 0.04f);
            side.In(pale).Blob(new(3, 13.95f, 0.45f), new(0.9f, 0.9f, 0.5f), fineness: 2, dents: 0);
            side.In(dark).Ball(new(1.45f, 11.9f, 3.35f), 0.42f);
            side.In(fur).Taper(1.6f, 1.35f, 16, new(2.6f, 7, 0.4f), new(4.6f, 5.6f, 1.2f), new(5.3f, 3.4f, 2.6f));
            side.In(fur).Ball(new(5.3f, 3.2f, 2.7f), 1.5f);
            side.In(fur).Taper(1.9f, 1.75f, 16, new(2, 1.9f, 1.5f), new(3.2f, 1.8f, 4), new(3.9f, 1.8f, 6.6f));
            side.In(fur).Blob(new(4, 2.3f, 6.8f), new(1.9f, 2.3f, 1.3f), fineness: 3, dents: 0.03f);
            // The sole ends at 7.6 + 0.7 = 8.3, and the foot at 8.1, so it stands out by 0.2.
            side.In(pale).Blob(new(4.05f, 2.3f, 7.6f), new(1.25f, 1.6f, 0.7f), fineness: 2, dents: 0);
        });
    }
}
