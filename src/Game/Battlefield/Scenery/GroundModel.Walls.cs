/*
 * Turns the walls and ramp of one map cell into boxes for the pen that Draw hands in. Each wall
 * part goes by its stuff to the bricks or the stones; for bricks, a mortar core comes first, then
 * courses on the four sides, then a coping if nothing stands above. Bricks look at the
 * neighbouring columns, to leave out hidden faces and to join rows across cells, so the map must
 * be complete beforehand. Literals such as 1.5 and 1.36 suppose a cell three metres wide.
 */
namespace Game.Battlefield.Scenery;

// What has been built. From above one sees little but roofs: those of brick must show bricks.
sealed partial class GroundModel
{
    /// <summary>The height of the uppermost course, and what the others are about, in metres.</summary>
    const float Coping = 0.3f, Course = 0.425f;

    void DrawBricks(Pen pen, int x, int z, MapColumn.Wall wall)
    {
        // Top is the To of the last wall part, so this exact comparison holds for the uppermost
        // part alone.
        var isTop = wall.To == map[x, z].Top;
        var height = wall.To - wall.From - (isTop ? Coping : 0);
        // Courses stretch to fill the height: an uppermost part of 2 m leaves 1.7 m, thus 4
        // courses of 0.425 m; a covered one of 1 m gets 2 of 0.5 m. At least one is kept, so the
        // division below never meets zero.
        var courses = Math.Max(1, (int)MathF.Round(height / Course));
        var at = pen.At((x + 0.5f) * Cell, wall.From, (z + 0.5f) * Cell);
        // The core reaches 0.1 m into whatever lies above, so that no slit opens there, and stays
        // behind the faces of the bricks, which makes it show as joints.
        at.In(new Paint(theme.Mortar, 0.02f)).Box(0, (height + 0.1f) / 2, 0, Cell - 0.015f, height + 0.1f, Cell - 0.015f, 0);
        foreach (var side in Sides)
            for (var course = 0; course < courses; course++)
                DrawCourse(at, x, z, side, course, wall.From, height / courses);
        if (isTop)
            DrawCoping(at, x, z, wall.To - wall.From);
    }

    /// <summary>One row of bricks on one side.</summary>
    void DrawCourse(Pen pen, int x, int z, (int X, int Z) side, int course, float foot, float height)
    {
        // Absolute, because neighbours are asked by height on the map; the boxes below leave out
        // the foot, as the pen already stands on it.
        var middle = foot + (course + 0.5f) * height;
        if (IsBrick(side.X, side.Z))
            return;
        // Even courses are long on the x sides, odd ones on the z sides.
        var isLong = course % 2 == 0 == (side.X != 0); // at a corner, every other row reaches through
        var (place, end) = (-EndAt(-1), EndAt(1));
        for (var i = 0; place < end - 0.01f; i++)
        {
            // A free long row of 3.06 m gets 0.75, 0.75, 0.75 and 0.81: the last 0.06 would be a
            // sliver, so the fourth brick takes it in. A short row starts with 0.45, which keeps
            // its joints from lying over those of the next course.
            var length = MathF.Min(i == 0 && !isLong ? 0.45f : 0.75f, end - place);
            if (end - place - length < 0.2f)
                length = end - place;
            var pick = Noise.Pick(x * 9 + i, course * 5 + side.X, z * 7 + side.Z);
            var (along, outwards) = (place + length / 2, 1.36f + 0.02f * pick);
            pen.In(new Paint(Color.Lerp(theme.BrickDark, theme.BrickLight, pick), 0.08f)).Box(
                new(side.X * outwards + Math.Abs(side.Z) * along, (course + 0.5f) * height, side.Z * outwards + Math.Abs(side.X) * along),
                side.X != 0 ? new(0.3f, height - 0.035f, length - 0.035f) : new(length - 0.035f, height - 0.035f, 0.3f), 0.025f);
            place += length;
        }

        // Beside brick the row ends at the cell's edge, where the neighbour's goes on. At a free
        // corner a long row covers the other side's bricks, and a short one stops at 1.21, their
        // inner face (1.36 less half of 0.3).
        float EndAt(int way) => IsBrick(Math.Abs(side.Z) * way, Math.Abs(side.X) * way) ? 1.5f : isLong ? 1.53f : 1.21f;
        bool IsBrick(int aside, int ahead) => map[x + aside, z + ahead].At(middle) == Stuff.Brick;
    }

    /// <summary>The roof, of long bricks that hang over a little.</summary>
    void DrawCoping(Pen pen, int x, int z, float top)
    {
        const float Edge = Cell / 2 + 0.04f, Row = 0.5f;
        var (left, right, front, back) = (IsLevel(-1, 0), IsLevel(1, 0), IsLevel(0, -1), IsLevel(0, 1));
        for (var row = 0; row < 6; row++)
            for (var start = row % 2 == 0 ? -1.5f : -2; start < 1.49f; start++)
            {
                var (from, to) = (start <= -1.5f ? left ? -1.5f : -Edge : start, start + 1 >= 1.5f ? right ? 1.5f : Edge : start + 1);
                var low = row == 0 && !front ? -Edge : -1.5f + row * Row;
                var high = row == 5 && !back ? Edge : -1 + row * Row;
                // Starts lie on half metres, so doubling keeps them apart as integers; a bare cast
                // would make -0.5 and 0.5 both 0.
                var pick = Noise.Pick(x * 5 + (int)(start * 2), 5, z * 6 + row);
                pen.In(new Paint(Color.Lerp(theme.BrickDark, theme.BrickLight, 0.1f + 0.9f * pick), 0.08f)).Box(
                    new((from + to) / 2, top - Coping / 2 + 0.015f * pick, (low + high) / 2), new(to - from - 0.035f, Coping, high - low - 0.035f), 0.03f);
            }

        // A neighbour counts only if its uppermost part is brick and ends at the same height; then
        // the roofs meet flush instead of overhanging into each other.
        bool IsLevel(int aside, int ahead) => map[x + aside, z + ahead] is { Walls: [.., { Stuff: Stuff.Brick }] } other && other.Top == map[x, z].Top;
    }

    /// <summary>Large blocks, one metre high; those above rest on two below.</summary>
    void DrawStones(Pen pen, int x, int z, MapColumn.Wall wall)
    {
        const float Joint = 0.07f; // narrower ones would be dotted lines in a battle
        for (var row = 0; row < wall.To - wall.From; row++)
            for (var i = 0; i < 2; i++)
                for (var j = 0; j < 2; j++)
                {
                    var pick = Noise.Pick(x * 2 + i, row, z * 2 + j);
                    // Even rows move the joint across x by 0.32 m, so it never lies above the one
                    // below; the joint across z stays in the middle.
                    var shift = row % 2 == 0 ? 0.32f : 0;
                    var width = Cell / 2 + (i == 0 ? shift : -shift);
                    var left = i == 0 ? 0 : Cell - width;
                    pen.In(new Paint(Color.Lerp(theme.StoneDark, theme.StoneLight, pick), 0.1f)).Box(
                        new(x * Cell + left + width / 2, wall.From + row + 0.5f, z * Cell + (j + 0.5f) * Cell / 2),
                        new(width - Joint, 0.985f, Cell / 2 - Joint), 0.07f);
                }
    }

    /// <summary>Planks on a bank of earth.</summary>
    void DrawRamp(Pen pen, int x, int z)
    {
        const int Planks = 7;
        var (column, half) = (map[x, z], Cell / 2);
        // Turns the pen so that its z axis points up the slope. A zero slope would pass for one
        // that leads forward, hence the caller's test.
        var at = pen.At(map.PlaceOn(x, z), turn: new(0, float.RadiansToDegrees(MathF.Atan2(column.Slope.X, column.Slope.Y)), 0));
        at.In(new Paint(theme.EarthLight, 0.02f)).Slab(0.01f, (half - 0.06f, 0, -half), (half - 0.06f, 0, half), (half - 0.06f, Block - 0.1f, half));
        var (length, steepness) = (new Vector2(Cell, Block).Length(), float.RadiansToDegrees(MathF.Atan2(Block, Cell)));
        // Starts at the foot and tips the z axis along the incline, so the planks are spaced by
        // its length and not by the shorter Cell.
        var boards = at.At(new(0, 0, -half), turn: new(-steepness, 0, 0));
        for (var i = 0; i < Planks; i++)
            boards.In(new Paint(Color.Lerp(theme.PlankDark, theme.PlankLight, Noise.Pick(i, x, z)), 0.1f)).Box(
                0, -0.045f, (i + 0.5f) * length / Planks, Cell - 0.02f, 0.12f, length / Planks - 0.03f, 0.025f);
    }
}
