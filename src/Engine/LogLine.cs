namespace Engine;

/// <param name="Text">All there is to say, with what the exception says.</param>
/// <param name="Exception">For those who want its parts.</param>
public readonly record struct LogLine(LogKind Kind, string Text, Exception? Exception = null)
{
    /// <summary>Whether something went wrong, with an exception or without.</summary>
    public bool IsError => Kind >= LogKind.Error;
}
