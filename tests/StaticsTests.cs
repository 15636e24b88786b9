/*
 * Searches the program's own assemblies by reflection for static fields that would break the rule
 * of one set of statics per thread. OwnTypes collects the types, Shared reports changeable statics
 * without ThreadStatic, and SetOnce reports thread statics that the type initializer stores to.
 * The nested Mistakes class holds deliberate examples, is left out of the search, and proves that
 * both detectors find what they should.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tests;

/// <summary>Each application has a thread of its own, and on it statics of its own. These are the mistakes that would join them.</summary>
public class StaticsTests
{
    /// <summary>
    /// DeclaredOnly leaves inherited fields out, so a field is reported under the type that
    /// declares it.
    /// </summary>
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Test]
    public void Every_changeable_static_belongs_to_its_thread() => Assert.That(OwnTypes().SelectMany(Shared), Is.Empty,
        "Add [ThreadStatic], or [field: ThreadStatic] to a property or an event. A table that never changes is an array or an IReadOnlyDictionary.");

    [Test]
    public void No_static_of_a_thread_is_set_where_it_is_declared() => Assert.That(OwnTypes().SelectMany(SetOnce), Is.Empty,
        "Only the first thread would find it set. Write: => field ??= …");

    [Test]
    public void Both_mistakes_are_found()
    {
        // The compiler's backing fields are what reflection sees, hence the odd names for the
        // properties. Names is readonly, yet its list can still change.
        Assert.That(Shared(typeof(Mistakes)), Is.EquivalentTo(new[] { "Mistakes.Count", "Mistakes.<Pool>k__BackingField", "Mistakes.Names", "Mistakes.Happened" }));
        // Right is missing here because its getter fills it on first use in each thread, and
        // nothing is stored by the type initializer.
        Assert.That(SetOnce(typeof(Mistakes)), Is.EqualTo(new[] { "Mistakes.<Spare>k__BackingField" }));
    }

    static IEnumerable<Type> OwnTypes()
    {
        var assemblies = new HashSet<Assembly> { typeof(StaticsTests).Assembly };
        // The set grows while the loop walks it, so references of references are reached too. It
        // ends once no assembly is left that could add another.
        for (var i = 0; i < assemblies.Count; i++)
            assemblies.UnionWith(assemblies.ElementAt(i).GetReferencedAssemblies().Where(IsOwn).Select(Assembly.Load));
        // Without this check a search that found nothing to look at would pass both tests.
        Assert.That(assemblies.Select(assembly => assembly.GetName().Name), Is.SupersetOf(new[] { "Engine", "Engine.Desktop", "Game", "clatterfield" }));
        return assemblies.SelectMany(assembly => assembly.GetTypes()).Where(type => !type.IsDefined(typeof(CompilerGeneratedAttribute)) && type != typeof(Mistakes));
    }

    /// <summary>What is ours stands on the engine.</summary>
    static bool IsOwn(AssemblyName name) => name.Name == "Engine" || Assembly.Load(name).GetReferencedAssemblies().Any(used => used.Name == "Engine");

    /// <summary>
    /// Constants are skipped. A readonly field counts only if its type is a class from
    /// System.Collections.Generic, such as List or Dictionary; arrays and IReadOnlyDictionary pass.
    /// </summary>
    static IEnumerable<string> Shared(Type type) =>
        from field in type.GetFields(Own)
        where !field.IsLiteral && !field.IsDefined(typeof(ThreadStaticAttribute))
        where !field.IsInitOnly || field.FieldType is { IsClass: true, Namespace: "System.Collections.Generic" }
        select $"{type.Name}.{field.Name}";

    /// <summary>Looks in the code that runs once for the type, on whatever thread comes first, for orders to store a value in such a field.</summary>
    static IEnumerable<string> SetOnce(Type type) =>
        from field in type.GetFields(Own)
        where field.IsDefined(typeof(ThreadStaticAttribute))
        let order = (byte[])[0x80, .. BitConverter.GetBytes(field.MetadataToken)]
        where type.TypeInitializer?.GetMethodBody()?.GetILAsByteArray().AsSpan().IndexOf(order) >= 0
        select $"{type.Name}.{field.Name}";

    static class Mistakes
    {
        public static int Count = 1;
        public static readonly List<string> Names = [];
        public static event Action? Happened;
        public static int Pool { get; set; }
        [field: ThreadStatic] public static List<string> Spare { get; } = [];
        [field: ThreadStatic] public static List<string> Right => field ??= [];
        public static void Happen() => Happened?.Invoke();
    }
}
