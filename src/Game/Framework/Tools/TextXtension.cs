namespace Game.Framework.Tools;

/// <summary>Small additions to texts and JSON.</summary>
public static class TextXtension
{
    public static string FirstUpper(this string str) => str == "" ? "" : char.ToUpperInvariant(str[0]) + str[1..];
    public static string FirstLower(this string str) => str == "" ? "" : char.ToLowerInvariant(str[0]) + str[1..];

    /// <summary>The names of the members that hold a whole number, as an array.</summary>
    public static JsonValue AllKeys(this JsonValue jdata) =>
        JsonValue.Array(jdata.Members.Where(member => member.Value.Content is int).Select(member => (JsonValue)member.Key));
}
