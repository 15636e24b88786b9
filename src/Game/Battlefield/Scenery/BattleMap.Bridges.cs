namespace Game.Battlefield.Scenery;

public sealed partial class BattleMap
{
    /// <summary>Every lane of a bridge is as high as the higher of its ends.</summary>
    void BuildBridges()
    {
        for (var z = 0; z < Depth; z++)
            for (var x = 0; x < Width; x++)
                if (columns[x, z] is { Deck: null, DeckWay: var way } && way != default)
                {
                    var length = 1;
                    while (this[x + (int)way.X * length, z + (int)way.Y * length].DeckWay == way)
                        length++;
                    var height = MathF.Max(this[x - (int)way.X, z - (int)way.Y].Earth, this[x + (int)way.X * length, z + (int)way.Y * length].Earth);
                    for (var i = 0; i < length; i++)
                        columns[x + (int)way.X * i, z + (int)way.Y * i].Deck = height;
                }
    }

    /// <summary>Whether the deck of a bridge ends at this side, and does not lead on.</summary>
    internal bool HasRail(int x, int z, (int X, int Z) side)
    {
        var (column, next) = (this[x, z], this[x + side.X, z + side.Z]);
        return column.Deck is { } deck && (side.X != 0 ? column.DeckWay.X : column.DeckWay.Y) == 0 && next.Deck != deck && next.Earth < deck;
    }

    /// <summary>Whether a kerb keeps tanks from a river in which they would drown. Where a bridge begins there is none.</summary>
    internal bool HasKerb(int x, int z, (int X, int Z) side)
    {
        var (column, next) = (this[x, z], this[x + side.X, z + side.Z]);
        return WaterDepth >= Drowning && next.Surface == Stuff.Water && column.Surface is not (Stuff.Water or Stuff.Nothing)
            && column.Slope == default && column.Top == column.Earth && next.Deck != column.Earth;
    }

    /// <summary>Whether a wall has battlements on this side.</summary>
    internal bool HasMerlons(int x, int z, (int X, int Z) side) => this[x, z] is { IsCrowned: true, Top: var top } && this[x + side.X, z + side.Z].Floor < top;
}
