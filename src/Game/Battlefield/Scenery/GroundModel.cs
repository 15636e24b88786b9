using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

/// <summary>All of a map that stands still, and the country around it.</summary>
public sealed partial class GroundModel(BattleMap map) : Model
{
    const float Cell = BattleMap.CellSize, Block = BattleMap.BlockHeight;

    /// <summary>The four sides of a cell.</summary>
    static readonly (int X, int Z)[] Sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly Theme theme = map.Theme;
    readonly Relief relief = new(map);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        var walls = pen.Piece("walls");
        for (var z = 0; z < map.Depth; z++)
            for (var x = 0; x < map.Width; x++)
            {
                var column = map[x, z];
                DrawLawn(pen, x, z);
                foreach (var side in Sides)
                    if (EarthAt(x + side.X, z + side.Z) is var next && next < column.Earth)
                        DrawEdge(pen, x, z, side, column.Earth, next);
                    else if (next > column.Earth && !IsInside(x + side.X, z + side.Z))
                        DrawEdge(pen, x + side.X, z + side.Z, (-side.X, -side.Z), next, column.Earth);
                foreach (var side in Sides)
                    if (map.HasKerb(x, z, side))
                        DrawKerb(walls, x, z, side);
                foreach (var wall in column.Walls)
                    if (wall.Stuff == Stuff.Brick)
                        DrawBricks(walls, x, z, wall);
                    else
                        DrawStones(walls, x, z, wall);
                if (column.IsCrowned)
                    DrawMerlons(walls, x, z);
                if (column.Slope != default)
                    DrawRamp(walls, x, z);
                if (column.Deck != null)
                    DrawBridge(walls, x, z);
            }
        DrawCountry(pen);
        var plants = pen.Piece("plants");
        foreach (var plant in map.Plants)
            plants.At(plant).Grow(plant, theme);
        DrawUndergrowth(pen.Piece("undergrowth", baking: Baking.Scenery with { Darkens = false, Rays = 16 }));
    }

    /// <summary>The colour of the ground at a place: meadows, with bald patches where it is flat, and paths of sand.</summary>
    Color ColorAt(Vector3 place)
    {
        var (broad, fine) = (Noise.Rough(place * 0.28f), Noise.Rough(place * 0.9f + new Vector3(40)));
        var color = theme.Mown > 0 ? MownAt(place.X) : Color.Lerp(theme.Grass, theme.GrassLight, Between(0.32f, 0.68f, broad));
        if (theme.Mown == 0)
        {
            color = Color.Lerp(color, theme.GrassDry, 0.45f * Between(0.5f, 0.75f, fine));
            color = Color.Lerp(color, theme.Worn, (place.Y < 0.3f ? 0.85f : 0.5f)
                * Between(0.52f, 0.62f, Noise.Rough(place * 0.17f + new Vector3(11, 0, 77)) + 0.1f * (fine - 0.5f)));
        }
        var sandy = Share(Stuff.Sand, place) + 0.5f * (fine - 0.5f);
        color = Color.Lerp(color, theme.Worn * 0.85f, 0.8f * Between(0.30f, 0.45f, sandy)); // the trodden edge of a path
        color = Color.Lerp(color, Color.Lerp(theme.Sand, theme.SandDeep, 0.75f * Between(0.45f, 0.7f, Noise.Rough(place * 0.55f + new Vector3(3)))),
            Between(0.42f, 0.62f, sandy));
        color = Color.Lerp(color, theme.Ice * (0.84f + 0.3f * broad), Between(0.4f, 0.5f, Share(Stuff.Ice, place) + 0.2f * (fine - 0.5f)));
        return color * (1 + 0.045f * MathF.Max(0, MathF.Round(place.Y))); // higher ground is a little lighter: so one sees the height from above
    }

    /// <summary>Light where the mower went away from the player, dark where it came back.</summary>
    Color MownAt(float x) => Color.Lerp(theme.Grass, theme.GrassLight, MathF.Floor((x + 0.1f) / theme.Mown) % 2 == 0 ? 0.1f : 1);

    /// <summary>How much of the ground around a place is of one kind, from 0 to 1: paths wind softly from cell to cell.</summary>
    float Share(Stuff stuff, Vector3 place)
    {
        var (x, z) = (place.X / Cell - 0.5f, place.Z / Cell - 0.5f);
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(z));
        float Of(int i, int j) => map[column + i, row + j].Surface == stuff ? 1 : 0;
        return float.Lerp(float.Lerp(Of(0, 0), Of(1, 0), x - column), float.Lerp(Of(0, 1), Of(1, 1), x - column), z - row);
    }
}
