using System.Reflection;

namespace Game.Framework.Tools;

/// <summary>Finds what is written above the members of an enumeration.</summary>
public static class EnumMarks
{
    /// <summary>Null if the member has no such attribute, or if there is no such member.</summary>
    public static T? Mark<T>(this Enum value) where T : Attribute => value.GetType().GetField(value.ToString())?.GetCustomAttribute<T>();
}
