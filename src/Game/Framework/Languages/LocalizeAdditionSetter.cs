namespace Game.Framework.Languages;

/// <summary>Marks an object for tools. It does nothing itself.</summary>
public sealed class LocalizeAdditionSetter : VComponent;
