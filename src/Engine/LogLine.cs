namespace Engine;

public readonly record struct LogLine(LogKind Kind, string Text)
{
    /// <summary>Whether something went wrong, with an exception or without.</summary>
    public bool IsError => Kind >= LogKind.Error;
}
