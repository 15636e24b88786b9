namespace Game.Net;

/// <summary>The player waits for the answer to this message: nothing else may be pressed until it comes.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MsgControlledByUserAttribute : Attribute;
