/*
 * Looks up by reflection what JsonMapping may read and write on a type, and keeps the result per
 * type, as the search is slow. Writing walks the members in order, reading finds them by name.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Game.Framework.Json;

/// <summary>A public field or property of a record.</summary>
/// <param name="Set">Null if it can only be read.</param>
/// <param name="NeedsSomething">Whether it can never be null.</param>
sealed record JsonMember(string Name, Type Type, Func<object, object?> Get, Action<object, object?>? Set, Lazy<bool> NeedsSomething)
{
    const BindingFlags Open = BindingFlags.Instance | BindingFlags.Public;

    static readonly ConcurrentDictionary<Type, IReadOnlyDictionary<string, JsonMember>> Known = new();

    /// <summary>By name, as declared: fields before properties.</summary>
    public static IReadOnlyDictionary<string, JsonMember> Of(Type record) => Known.GetOrAdd(record, Find);

    /// <summary>
    /// Reflection promises no order, so the metadata tokens set it; the written text depends on it.
    /// A field wins over a property of the same name.
    /// </summary>
    static IReadOnlyDictionary<string, JsonMember> Find(Type record)
    {
        var members = new OrderedDictionary<string, JsonMember>();
        foreach (var field in record.GetFields(Open).OrderBy(field => field.MetadataToken))
            members[field.Name] = new(field.Name, field.FieldType, field.GetValue, field.IsInitOnly ? null : field.SetValue,
                new(() => IsNeeded(new NullabilityInfoContext().Create(field))));
        // The getter has to be public, but CanWrite is also true for an init or private setter, so
        // reading fills those too.
        foreach (var property in record.GetProperties(Open).OrderBy(property => property.MetadataToken))
            if (property.GetMethod is { IsPublic: true } && property.GetIndexParameters().Length == 0)
                members.TryAdd(property.Name, new(property.Name, property.PropertyType, property.GetValue, property.CanWrite ? property.SetValue : null,
                    new(() => IsNeeded(new NullabilityInfoContext().Create(property)))));
        return members;
    }

    /// <summary>
    /// Code without nullable annotations gives Unknown, which counts as not needed, so a null is
    /// then set.
    /// </summary>
    static bool IsNeeded(NullabilityInfo declared) => declared.WriteState == NullabilityState.NotNull;
}
