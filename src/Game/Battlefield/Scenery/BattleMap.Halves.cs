namespace Game.Battlefield.Scenery;

// Grounds on which both sides have the same chances.
public sealed partial class BattleMap
{
    const string Ways = "<>^v", WaysBack = "><v^";

    /// <summary>Completes the upper half of a picture: the lower one is the same, turned by 180 degrees.</summary>
    public static string Whole(string half)
    {
        var rows = half.ReplaceLineEndings("\n").Trim('\n').Split('\n');
        var width = rows.Max(static row => row.Length);
        var upper = rows.Select(row => row.PadRight(width, '.'));
        return string.Join('\n', upper.Concat(upper.Reverse().Select(static row => new string([.. row.Reverse().Select(Back)]))));
    }

    /// <summary>Whether a picture is one that has been completed so.</summary>
    static bool IsWhole(string[] rows) => string.Join('\n', rows) == Whole(string.Join('\n', rows.Take(rows.Length / 2)));

    static char Back(char sign) => Ways.IndexOf(sign) is >= 0 and var way ? WaysBack[way] : sign;
}
