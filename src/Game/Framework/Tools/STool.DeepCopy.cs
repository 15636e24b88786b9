using System.Reflection;
using System.Runtime.CompilerServices;

namespace Game.Framework.Tools;

/// <content>Copies of things with all that they hold.</content>
public static partial class STool
{
    /// <summary>
    /// A copy that shares nothing with its original but texts. What refers to each other in the original does so in the copy.
    /// What has no constructor without parameters, such as a listener, is not copied.
    /// </summary>
    public static T DeepCopy<T>(T obj) => (T)Copy(obj, new(ReferenceEqualityComparer.Instance))!;

    static object? Copy(object? original, Dictionary<object, object?> copies)
    {
        if (original is null or string or ValueType)
            return original;
        if (copies.TryGetValue(original, out var known))
            return known;
        RuntimeHelpers.EnsureSufficientExecutionStack();
        return original is Array array ? CopyItems(array, copies) : CopyFields(original, copies);
    }

    static Array CopyItems(Array original, Dictionary<object, object?> copies)
    {
        var copy = (Array)original.Clone();
        copies[original] = copy;
        if (original.Rank == 1 && !original.GetType().GetElementType()!.IsValueType)
            for (var i = 0; i < original.Length; i++)
                copy.SetValue(Copy(original.GetValue(i), copies), i);
        return copy;
    }

    static object? CopyFields(object original, Dictionary<object, object?> copies)
    {
        if (original.GetType().GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, []) is not { } maker)
            return null;
        var copy = copies[original] = maker.Invoke(null);
        for (var type = original.GetType(); type != null; type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (field.GetValue(original) is var part && Copy(part, copies) is var made && (part == null) == (made == null))
                    field.SetValue(copy, made);
        return copy;
    }
}
