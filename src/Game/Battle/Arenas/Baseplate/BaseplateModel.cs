/*
 * Draws a battle map as a toy building plate: studded cells, sandy cells as roads, walls and ramps
 * of bricks, and the room around it. The floor is drawn cell by cell and leaves out what the place
 * mat covers, so it depends on the measures in PlaceMatModel.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>Studded bricks on a plate with roads.</summary>
sealed class BaseplateModel(BattleMap map) : ToyGround(map)
{
    const float Floorboards = -0.5f;

    /// <summary>Metres from stud to stud.</summary>
    const float Pitch = 1.5f;

    static readonly Matrix4x4 Large = Matrix4x4.CreateScale(Pitch, 1, Pitch);

    static readonly Paint Plate = new(0x58AC4C, 0.12f), Road = new(0xF2CF94, 0.08f), Line = new(0xFFFDF4, 0.1f, glow: 0.15f);

    /// <summary>Of what lies about.</summary>
    static readonly uint[] Colors = [0x8D6DB3, 0xE5AE3C, 0x3F9E94, 0xE58FA6, 0xE0853C, 0x9DBE4A], Rim = [0x62B455];

    /// <summary>All walls on the field are as calm as what they stand on.</summary>
    static readonly uint[] Calm = [0xF7B733];

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        // 0.71 is a little more than half the diagonal of a square with side 1, so a cell is left
        // out only if its corners are covered too.
        if (PlaceMatModel.Hides(Map.FloorOf(x, z), reach: Cell * 0.71f))
            return; // it would be drawn below the cloth
        var isRoad = Map[x, z].Surface == Stuff.Sand;
        pen.In(isRoad ? Road : Plate).Sheet(Cell, Cell);
        if (!isRoad)
        {
            pen.At(Matrix4x4.CreateScale(Pitch, 0.35f, Pitch)).In(Plate).Studs(Cell / Pitch, Cell / Pitch, 0.06f);
            return;
        }
        // Lines run only between two lanes side by side. Where a road two cells wide leads along
        // z, the cell with the lower x gets a dash at x = 1.42 and its neighbour one at -1.42. A
        // crossing leads both ways and stays bare.
        var (isAcross, isAhead) = (IsRoad(x - 1, z) && IsRoad(x + 1, z), IsRoad(x, z - 1) && IsRoad(x, z + 1));
        foreach (var side in new[] { -1, 1 })
        {
            if (isAcross && !isAhead && IsRoad(x, z + side))
                Mark(0, side * 1.42f, 1.6f, 0.16f);
            if (isAhead && !isAcross && IsRoad(x + side, z))
                Mark(side * 1.42f, 0, 0.16f, 1.6f);
        }

        void Mark(float x, float z, float width, float depth) => pen.In(Line).At(x, 0.03f, z).Sheet(width, depth);
        bool IsRoad(int column, int row) => Map[column, row] is { Surface: Stuff.Sand };
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        // The size is divided by the pitch with which the pen multiplies again: the wall keeps its
        // metres, but its bricks are larger.
        pen.At(Large).BrickWall(thing.Size / new Vector3(Pitch, 1, Pitch), thing.Seed, thing.IsEdge ? Rim : Calm);
        if (thing.IsEdge && thing.Size is { X: > 9, Y: 1 } && thing.Place.X is < 0.15f or > 0.85f)
            DrawTree(pen.At(new(0, thing.Size.Y, 0), scale: 0.85f));
    }

    /// <summary>A fir of bricks too, with a golden tip.</summary>
    static void DrawTree(Pen pen)
    {
        pen.In(0xC08A56, gloss: 0.2f).Brick(1, 1, hasStuds: false);
        for (var tier = 0; tier < 3; tier++)
            pen.At(0, 0.8f * tier + 0.8f, 0).In(tier == 2 ? 0xF2C23Eu : tier == 1 ? 0x8CC456u : 0x5E9E4Cu, gloss: 0.25f).Brick(3 - tier, 3 - tier);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Colors[seed % Colors.Length], 0.2f)));

    protected override void DrawRoom(Pen pen)
    {
        // The top is at -0.27 + 0.25 = -0.02, just below the ground, so it doesn't flicker through
        // the cells and still shows where one is left out.
        pen.In(Plate).Box(0, -0.27f, 0, Map.Size.X + 0.1f, 0.5f, Map.Size.Y + 0.1f, 0.06f);
        pen.At(0, Floorboards, 0).Boards(Map.Theme.Table);
        for (var i = 0; i < 28; i++)
        {
            var (angle, way) = (Noise.Pick(i, 1) * MathF.Tau, 27.5f + 15 * Noise.Pick(i, 2));
            var place = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * way * 1.15f + new Vector3(0, Floorboards, 0);
            // Drops bricks that would lie on the plate or within 1.6 m of its edge, so there may
            // be fewer than 28.
            if (Math.Max(Math.Abs(place.X), Math.Abs(place.Z)) > Map.Size.X / 2 + 1.6f)
                pen.At(place, turn: new(0, 360 * Noise.Pick(i, 3), 0)).In(new Paint(Colors[i % Colors.Length], 0.25f)).Brick(i % 3 == 0 ? 2 : 4, 2);
        }
    }
}
