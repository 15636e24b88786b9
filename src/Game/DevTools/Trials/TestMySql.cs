using System.Text.RegularExpressions;

namespace Game.DevTools.Trials;

/// <summary>Says whether a text has signs that mean something in a question to a database.</summary>
sealed partial class TestMySql : Component
{
    public string testString { get; init; } = "";

    protected override void OnEnable() => DLog.L(() => Sign().IsMatch(testString) ? "字符串不安全" : "字符串安全");

    [GeneratedRegex(@"[-|;,/()\[\]}{%@*!']")]
    private static partial Regex Sign();
}
