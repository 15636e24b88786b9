namespace Engine.Ui.Controls;

/// <summary>Carries text between this program and others. Without a window it is this application's own.</summary>
public static class Clipboard
{
    [ThreadStatic] static string? kept;

    /// <summary>How to reach that of the whole machine. A window sets both.</summary>
    [field: ThreadStatic] public static Func<string>? Reader { get; set; }
    [field: ThreadStatic] public static Action<string>? Writer { get; set; }

    public static string Text
    {
        get => Reader?.Invoke() ?? kept ?? "";
        set
        {
            kept = value;
            Writer?.Invoke(value);
        }
    }
}
