namespace Game.Data.Store;

/// <summary>A word that brings something to whoever finds it. They stand in content/1Data/Codes.json, each in small letters without spaces.</summary>
public sealed class ExchangeCode
{
    const string File = "1Data/Codes";

    /// <summary>How much of what: a currency or a box by the name of its column, a tank or a shell by its own.</summary>
    public Dictionary<string, int> rewards { get; set; } = [];

    /// <summary>When it ends, in UTC; never, unless given.</summary>
    public DateTime end { get; set; } = DateTime.MaxValue;

    /// <summary>Whether only the first player who finds it gets it, and not each of them once.</summary>
    public bool for_one { get; set; }

    /// <summary>All of them, by the word.</summary>
    public static Dictionary<string, ExchangeCode> ReadAll() => Resources.Read(File, static text => JsonValue.Parse(text).To<Dictionary<string, ExchangeCode>>());

    /// <summary>How a code is written in the file, however a player has typed it.</summary>
    public static string Plain(string typed) => string.Concat(typed.Where(char.IsLetterOrDigit)).ToLowerInvariant();

    /// <summary>What kind of thing a reward is, for those who hand it out.</summary>
    public static string KindOf(string reward) =>
        Enum.IsDefined(typeof(TankType), reward) ? "tank" : Enum.IsDefined(typeof(ExplosionObjectType), reward) ? "shell" : "currency";
}
