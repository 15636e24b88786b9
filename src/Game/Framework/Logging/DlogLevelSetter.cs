namespace Game.Framework.Logging;

/// <summary>Says how much of the log is written, from the start of its actor on.</summary>
public sealed class DlogLevelSetter : VBehaviour
{
    public LogLevel logLevel { get; set; }

    public override void InitComponent() => DLoger.SetCurrentLevel(logLevel);
}
