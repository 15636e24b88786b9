namespace Game.Account.Diagnostics;

/// <summary>A text on any screen, for whoever wants to see a value while he tries something out: <c>LogText.Log($"{speed}")</c>.</summary>
public sealed class LogText : VComponent
{
    [field: ThreadStatic] public static LogText? instance { get => field.Alive(); private set; }

    public required Label text { get; init; }

    public static void Log(string content) => instance?.LogContent(content);

    /// <summary>Goes on in the same line.</summary>
    public static void LogAppend(string content) => instance?.text.Text += content;

    /// <summary>Begins a new line.</summary>
    public static void AddLog(string content) => instance?.AddLogContent(content);

    public void LogContent(string content) => text.Text = content;

    public void AddLogContent(string content) => text.Text += $"\n{content}";

    protected override void OnCreate() => instance = this;
}
