/*
 * Converts .NET objects to JsonValue trees and back by reflection, for JsonValue.From and
 * JsonValue.To. Write chooses by the runtime type of the thing, Read first by the shape of the
 * JSON and then by the type asked for; both call themselves for the parts of lists, maps and
 * records. What does not fit ends in a JsonException from Misfit, and ReadPart puts the place in
 * front of it on each level on the way out.
 */
using System.Collections;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Game.Framework.Json;

/// <summary>Turns things into JSON and back.</summary>
static class JsonMapping
{
    /// <summary>
    /// The order of the cases counts: a string and a map are also IEnumerable and have to be caught
    /// before it. An enum is written as its number. A uint becomes a long even when it is small,
    /// and a ulong beyond the range of long throws an OverflowException.
    /// </summary>
    public static JsonValue Write(object? thing) => thing switch
    {
        null => JsonValue.Null,
        JsonValue value => value,
        string text => text,
        bool flag => flag,
        char sign => sign.ToString(),
        Enum member => Write(Convert.ChangeType(member, member.GetTypeCode(), CultureInfo.InvariantCulture)),
        sbyte or byte or short or ushort or int => Convert.ToInt32(thing, CultureInfo.InvariantCulture),
        uint or long or ulong => Convert.ToInt64(thing, CultureInfo.InvariantCulture),
        float real => real,
        double or decimal => Convert.ToDouble(thing, CultureInfo.InvariantCulture),
        DateTime date => STool.ToMysqlTimeStr(date),
        IDictionary map => WriteMap(map),
        IEnumerable items => JsonValue.Array(items.Cast<object?>().Select(Write)),
        _ => WriteRecord(thing),
    };

    /// <summary>
    /// Keys go through Write too, so an enum key of value 2 becomes "2", which ReadKey can parse
    /// again. If two keys give the same text, the later value replaces the earlier.
    /// </summary>
    static JsonValue WriteMap(IDictionary map)
    {
        var value = new JsonValue();
        foreach (DictionaryEntry entry in map)
            value[Write(entry.Key).ToString()] = Write(entry.Value);
        return value;
    }

    static JsonValue WriteRecord(object record)
    {
        RuntimeHelpers.EnsureSufficientExecutionStack(); // two records that hold each other would end the program
        var value = new JsonValue();
        foreach (var member in JsonMember.Of(record.GetType()).Values)
            value[member.Name] = Write(member.Get(record));
        return value;
    }

    /// <summary>
    /// Whoever asks for JsonValue or object gets the value itself. A JSON null gives null for
    /// classes and for int?, but is a misfit for int.
    /// </summary>
    public static object? Read(JsonValue value, Type type)
    {
        if (type.IsInstanceOfType(value))
            return value;
        if (value.Content == null)
            return type.IsValueType && Nullable.GetUnderlyingType(type) == null ? throw Misfit(value, type) : null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        return value.IsObject ? ReadMembers(value, type)
            : value.IsArray ? ReadItems(value, type)
            : type.IsInstanceOfType(value.Content) ? value.Content
            : ReadPlain(value, type);
    }

    static object ReadPlain(JsonValue value, Type type)
    {
        try
        {
            // An enum's number is first fitted to its underlying type, so that 300 for a byte enum
            // overflows into a misfit instead of being cut to 44. A fraction read as a whole
            // number is rounded, halves to the even side: 2.5 gives 2.
            return value.Content switch
            {
                string text when type == typeof(DateTime) => STool.ToDateTime(text),
                string { Length: 1 } text when type == typeof(char) => text[0],
                int or long when type.IsEnum => Enum.ToObject(type, Fitted(value.Content, Enum.GetUnderlyingType(type))),
                int or long or double when IsNumber(type) => Fitted(value.Content, type),
                _ => throw Misfit(value, type),
            };
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw Misfit(value, type);
        }
    }

    static object Fitted(object number, Type type) => Convert.ChangeType(number, type, CultureInfo.InvariantCulture);

    /// <summary>
    /// An enum has the type code of its underlying type and has to be ruled out first. The range
    /// leaves out bool, char and DateTime.
    /// </summary>
    static bool IsNumber(Type type) => !type.IsEnum && Type.GetTypeCode(type) is >= TypeCode.SByte and <= TypeCode.Decimal;

    /// <summary>
    /// Fills a List in either case, which also serves interfaces such as IReadOnlyList, and copies
    /// it only for an array. A null item is a misfit.
    /// </summary>
    static object ReadItems(JsonValue value, Type type)
    {
        if (Arguments(type, typeof(List<>)) is not [var itemType])
            throw Misfit(value, type);
        var items = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(itemType))!;
        for (var i = 0; i < value.Items.Count; i++)
            items.Add(ReadPart($"[{i}]", value[i], itemType));
        if (!type.IsArray)
            return items;
        var array = Array.CreateInstance(itemType, items.Count);
        items.CopyTo(array, 0);
        return array;
    }

    static object ReadMembers(JsonValue value, Type type)
    {
        if ((Arguments(type, typeof(Dictionary<,>)) ?? Arguments(type, typeof(OrderedDictionary<,>))) is [var keyType, var valueType])
        {
            var map = (IDictionary)Activator.CreateInstance(type.IsInterface ? typeof(Dictionary<,>).MakeGenericType(keyType, valueType) : type)!;
            foreach (var (name, member) in value.Members)
                map.Add(ReadKey(name, keyType), ReadPart(name, member, valueType));
            return map;
        }
        // These can't be filled member by member. Without the test for IEnumerable, an object read
        // as a list would come back empty instead of failing.
        if (type.IsPrimitive || type.IsEnum || type.IsAbstract || type == typeof(string) || typeof(IEnumerable).IsAssignableFrom(type))
            throw Misfit(value, type);
        // Needs a constructor without parameters, which may be private. Members that the JSON
        // lacks keep what it gave them.
        var record = Activator.CreateInstance(type, nonPublic: true)!;
        var known = JsonMember.Of(type);
        // A null for a non-nullable reference is skipped and the default stays; for an int it goes
        // on to Read and fails there.
        foreach (var (name, member) in value.Members)
            if (known.GetValueOrDefault(name) is { Set: { } set } target && (member.Content != null || target.Type.IsValueType || !target.NeedsSomething.Value))
                set(record, ReadPart(name, member, target.Type, mayBeNull: true));
        return record;
    }

    static object ReadKey(string name, Type type)
    {
        try
        {
            return type.IsEnum ? Enum.Parse(type, name) : Convert.ChangeType(name, type, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            throw Misfit(name, type);
        }
    }

    /// <summary>
    /// With "x" as a price where an int belongs, the message grows to: shop: [0]: price: "x" is no
    /// Int32.
    /// </summary>
    static object? ReadPart(string place, JsonValue value, Type type, bool mayBeNull = false)
    {
        try
        {
            return Read(value, type) ?? (mayBeNull ? null : throw Misfit(value, type));
        }
        catch (JsonException error)
        {
            throw new JsonException($"{place}: {error.Message}");
        }
    }

    /// <summary>What a list or a map is made of, also when only one of its interfaces is asked for; otherwise null.</summary>
    static Type[]? Arguments(Type type, Type collection)
    {
        // The count is compared first, because MakeGenericType throws on a wrong number of
        // arguments.
        var arguments = type.IsArray ? [type.GetElementType()!] : type.GenericTypeArguments;
        return arguments.Length == collection.GetGenericArguments().Length
            && (type.IsArray || type.IsAssignableFrom(collection.MakeGenericType(arguments))) ? arguments : null;
    }

    static JsonException Misfit(JsonValue value, Type type) => new($"{value.ToJson()} is no {type.Name}.");
}
