/*
 * Gives ToyGround the look of this arena by overriding how floor, plants, things, ramps and
 * surroundings are drawn. DrawPlant alters only thickets and leaves other kinds to the base.
 * DrawThing picks a rim, a lying cork or a labelled cork by edge and height. The colours of leaves
 * and table come from the map's theme, so they are changed in WindowBox.
 */
using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>A lawn in a box of clay, with corks and labels stuck into it. On the rim stands the watering can.</summary>
sealed class WindowBoxModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Clay = Color.Hex(0xEE6FA4);
    static readonly Paint Cork = new(0xC49A6C, 0), Label = new(0xEFE6D0, 0.1f), Ink = new(0x4F6B3E, 0), Dot = new(0xFFB4D2, 0.04f);

    /// <summary>As it has been mown, up and down.</summary>
    static readonly Paint[] Lawn = [new(0x8CCB4C, 0), new(0x7CBE40, 0)];

    protected override int LongestOf(Stuff stuff) => 6;

    protected override void DrawFloor(Pen pen, int x, int z) => pen.In(Lawn[x % 2]).Sheet(Cell, Cell);

    /// <summary>Thickets are beds of daisies.</summary>
    private protected override void DrawPlant(Pen pen, Plant plant)
    {
        if (plant.Kind != PlantKind.Thicket)
        {
            base.DrawPlant(pen, plant);
            return;
        }
        var leaves = pen.Shaded(static (place, green) => green * (0.6f + 0.44f * Between(0.2f, 1.5f, place.Y)));
        for (var i = 0; i < 9; i++)
        {
            var (pick, aside) = (Noise.Pick(i, plant.Seed), Noise.Pick(plant.Seed, i) - 0.5f);
            // i % 3 and i / 3 lay nine clumps on a grid: 5 gives x 0.98 and z 0, before aside
            // shifts them a little.
            var place = new Vector3((i % 3 - 1) * 0.98f + 0.3f * aside, 0.75f + 0.3f * pick, (i / 3 - 1) * 0.98f - 0.3f * aside);
            leaves.In(new Paint(Map.Theme.Leaves[pick < 0.7f ? 0 : 1], Gloss: 0, Sway: 0.07f)).Blob(place, new(0.85f, 0.8f, 0.85f), dents: 0.12f, seed: plant.Seed + i);
            // The even ones are the four corners and the middle, so five daisies stand on each
            // bed.
            if (i % 2 == 0)
                DrawDaisy(pen.At(place + new Vector3(0.1f, 0.86f, 0), turn: new(-14 + 20 * aside, 90 * pick, 16 * aside)), 0.5f + 0.14f * pick);
        }
    }

    static void DrawDaisy(Pen pen, float radius)
    {
        // The absolute cosine of 3.5 times the angle peaks seven times in a full turn: seven
        // petals, reaching between 0.62 and 1 of the radius.
        pen.In(new Paint(0xFFFAEC, 0, glow: 0.2f, sway: 0.07f)).Patch(angle => radius * (0.62f + 0.38f * MathF.Sqrt(MathF.Abs(MathF.Cos(angle * 3.5f)))), square: 2, around: 28);
        pen.In(new Paint(0xF6BE34, 0, sway: 0.07f)).Lathe(16, (radius * 0.36f, 0.02f), (0, 0.12f));
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        // A low thing lies on its side: the turn by 90 degrees swaps x and y, so its box gets the
        // height first and the length second.
        var size = thing.Size;
        if (thing.IsEdge)
            DrawRim(pen, size, new(Clay * (0.95f + 0.06f * Noise.Pick(thing.Seed)), 0.04f));
        else if (size.Y < Block)
            pen.At(new(0, size.Y / 2, 0), turn: new(0, 0, 90)).In(Cork).Box(default, new(size.Y, size.X - 0.1f, size.Z - 0.1f), 0.25f);
        else
        {
            pen.In(Cork).Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.3f);
            pen.In(Label).Box(0, size.Y + 0.02f, 0, size.X - 1, 0.06f, size.Z - 1.2f, 0.02f);
            for (var i = 0; i < 3; i++)
                pen.In(Ink).Box(-0.2f * i, size.Y + 0.055f, 0.5f - 0.5f * i, size.X - 2 - 0.6f * i, 0.01f, 0.14f, 0);
        }
    }

    /// <summary>The box is painted with dots.</summary>
    static void DrawRim(Pen pen, Vector3 size, Paint clay)
    {
        const float Apart = 2;
        pen.In(clay).Cushion(size, 0.25f);
        // Whole steps only: a side under 2 leaves no dots. For 6 by 4 there are 3 columns and 2
        // rows, with dots at (0, 0), (1, 1) and (2, 0).
        var (columns, rows) = ((int)(size.X / Apart), (int)(size.Z / Apart));
        for (var i = 0; i < columns; i++)
            for (var j = i % 2; j < rows; j += 2)
                pen.At((i - (columns - 1) / 2f) * Apart, size.Y + 0.02f, (j - (rows - 1) / 2f) * Apart).In(Dot).Round(0.6f, square: 1, around: 20);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Cork));

    protected override void DrawRoom(Pen pen)
    {
        pen.In(new Paint(Clay * 0.9f, 0.04f)).Box(0, -1.4f, 0, Map.Size.X + 0.4f, 2.7f, Map.Size.Y + 0.4f, 0.2f);
        pen.At(0, -2.6f, 0).Boards(Map.Theme.Table);
        // x follows the width of the map, but z is a fixed -11.8, so a map of another depth needs
        // a new value.
        foreach (var side in ForBothTeams(pen)) // on the rim, its spout over the soil
            WateringCan.Draw(side.At(new(4.85f - Map.Size.X / 2, Block, -11.8f), turn: new(0, -68, 0), scale: 0.41f));
    }
}
