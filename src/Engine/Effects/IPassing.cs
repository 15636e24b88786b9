namespace Engine.Effects;

/// <summary>What is over after a while, such as a cloud or a flash.</summary>
public interface IPassing
{
    bool IsOver { get; }
}
