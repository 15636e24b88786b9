/*
 * Adds boxes for the works on a cell: a bridge with its rails, the kerb of one side, and the
 * merlons of a wall. Draw decides which cells get a bridge or a kerb, while rails and merlons ask
 * the map here, side by side. Whatever belongs to a side is drawn once, facing forward, with a pen
 * turned by Atan2 of that side, so that z points outwards and x runs along the edge.
 */
namespace Game.Battlefield.Scenery;

// What carpenters and masons have added: bridges, kerbs and battlements.
sealed partial class GroundModel
{
    /// <summary>Metres.</summary>
    public const float DeckThickness = 0.25f, MerlonHeight = 0.5f, KerbHeight = 0.45f;

    /// <summary>Planks on beams, with a hand-rail on posts that stand on the ground.</summary>
    void DrawBridge(Pen pen, int x, int z)
    {
        const int Planks = 6;
        const float Half = Cell / 2;
        var (column, deck) = (map[x, z], map[x, z].Deck!.Value);
        var at = pen.At(new((x + 0.5f) * Cell, deck, (z + 0.5f) * Cell), turn: new(0, column.DeckWay.X != 0 ? 90 : 0, 0));
        for (var i = 0; i < Planks; i++)
        {
            // The number along the way is the same for cells that lie side by side across it, so
            // their boards match and look like one.
            var pick = Noise.Pick(i, column.DeckWay.X != 0 ? x : z); // boards reach from lane to lane
            at.In(new Paint(Color.Lerp(theme.PlankDark, theme.PlankLight, pick), 0.08f)).Box(
                (pick - 0.5f) * 0.06f, -0.055f - 0.02f * pick, (i + 0.5f) * Cell / Planks - Half, Cell + 0.01f, 0.11f, Cell / Planks - 0.035f, 0.025f);
        }
        var beam = new Paint(theme.PlankDark * 0.8f, 0.05f);
        foreach (var aside in new[] { -1, 0, 1 })
            at.In(beam).Box(aside * 1.15f, -0.2f, 0, 0.2f, 0.2f, Cell, 0.02f);
        foreach (var side in Sides)
            if (map.HasRail(x, z, side))
                DrawRail(pen.At((x + 0.5f) * Cell, deck, (z + 0.5f) * Cell), side, deck - column.Earth + (column.Surface == Stuff.Water ? map.WaterDepth : 0), x + z);
    }

    void DrawRail(Pen pen, (int X, int Z) side, float drop, int seed)
    {
        const float Out = Cell / 2 - 0.12f, High = 0.62f;
        var rail = pen.At(default, turn: new(0, float.RadiansToDegrees(MathF.Atan2(side.X, side.Z)), 0));
        var (post, wood) = (new Paint(theme.PlankDark * 0.9f, 0.08f), new Paint(theme.PlankLight, 0.1f));
        foreach (var along in new[] { -0.75f, 0.75f })
        {
            // One post in each rail goes down to the ground: the one at 0.75 for even seeds, at
            // -0.75 for odd ones.
            var isPier = (seed & 1) == 0 == along > 0;
            // With a drop of 1 m the pier is 1.62 m long around -0.19, thus from -1 to 0.62; the
            // other post goes from -0.2 to 0.62 and ends under the deck.
            rail.In(post).Box(along, isPier ? (High - drop) / 2 : High / 2 - 0.1f, Out, 0.17f, isPier ? High + drop : High + 0.2f, 0.17f, 0.03f);
            rail.In(wood).Box(along, High + 0.03f, Out, 0.23f, 0.08f, 0.23f, 0.025f);
        }
        rail.In(wood).Box(0, High - 0.13f, Out, Cell + 0.02f, 0.11f, 0.08f, 0.02f);
        rail.In(wood).Box(0, 0.2f, Out, Cell + 0.02f, 0.09f, 0.07f, 0.02f);
    }

    /// <summary>Rough stones along a river.</summary>
    void DrawKerb(Pen pen, int x, int z, (int X, int Z) side)
    {
        const int Stones = 5;
        const float Width = Cell / Stones, Out = Cell / 2 - 0.2f;
        var edge = pen.At(new((x + 0.5f) * Cell, map[x, z].Earth, (z + 0.5f) * Cell), turn: new(0, float.RadiansToDegrees(MathF.Atan2(side.X, side.Z)), 0));
        for (var i = 0; i < Stones; i++)
        {
            // The sum over the side gives 1, -1, 2 or -2, so the four edges of a cell draw
            // different numbers.
            var pick = Noise.Pick(x * Stones + i, side.X + 2 * side.Z, z);
            edge.In(new Paint(Color.Lerp(theme.StoneDark, theme.StoneLight, 0.3f + 0.7f * pick), 0.1f)).Box(
                (i + 0.5f) * Width - Cell / 2, KerbHeight / 2 - 0.08f * pick, Out, Width - 0.05f, KerbHeight, 0.36f + 0.1f * pick, 0.1f);
        }
    }

    /// <summary>Stones with gaps, on the outer edges of a wall.</summary>
    void DrawMerlons(Pen pen, int x, int z)
    {
        const float Out = Cell / 2 - 0.2f, Width = 0.66f;
        var top = pen.At((x + 0.5f) * Cell, map[x, z].Top, (z + 0.5f) * Cell);
        // A side without merlons fails the loop's condition at once. Stones 0.66 m wide at steps
        // of 1.15 m leave gaps of 0.49 m, and each is sunk at least 2 cm into the wall.
        foreach (var side in Sides)
            for (var i = -1; map.HasMerlons(x, z, side) && i <= 1; i++)
            {
                var pick = Noise.Pick(x * 3 + i, side.X + 2 * side.Z, z);
                var merlon = top.At(default, turn: new(0, float.RadiansToDegrees(MathF.Atan2(side.X, side.Z)), 0));
                merlon.In(new Paint(Color.Lerp(theme.StoneDark, theme.StoneLight, 0.4f + 0.6f * pick), 0.1f)).Box(
                    i * 1.15f, MerlonHeight / 2 - 0.02f, Out, Width, MerlonHeight + 0.04f * pick, 0.42f, 0.07f);
            }
    }
}
