using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A table laid for a birthday, where all levels of this chapter are. Give its maps both.</summary>
static class BirthdayTable
{
    /// <summary>Where the cake stands: it fills three cells each way, and its gap looks down on the map. And where candles stand.</summary>
    public const char Cake = 'C', Candle = 'i';

    public static readonly Theme Theme = new() { Draw = static map => new TableModel(map), Softness = 0.1f, Foreground = -3.5f };

    public static readonly IReadOnlyDictionary<char, string> Things = new Dictionary<char, string> { [Cake] = "Props/BirthdayCake", [Candle] = "Props/TableCandle" };
}
