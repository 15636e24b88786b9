using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A table laid for a birthday, where all levels of this chapter are. Give its maps both.</summary>
static class BirthdayTable
{
    /// <summary>Where candles stand.</summary>
    public const char Candle = 'i';

    public static readonly Theme Theme = new() { Draw = static map => new TableModel(map), Softness = 0.1f, Foreground = -3.5f };

    public static readonly IReadOnlyDictionary<char, string> Things = new Dictionary<char, string> { [Candle] = "Props/TableCandle" };
}
