namespace Game.Framework.Tools;

/// <summary>The lowest version of the game that may offer a thing, such as "2.5.0".</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class VersionLimitAttribute : Attribute
{
    public required string limitVersion { get; init; }
}
