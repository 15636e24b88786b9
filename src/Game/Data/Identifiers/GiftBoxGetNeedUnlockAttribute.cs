namespace Game.Data.Identifiers;

/// <summary>Marks a shell that loot boxes give only to those who have bought it once.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GiftBoxGetNeedUnlockAttribute : Attribute;
