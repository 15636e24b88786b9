using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Compiles code beside the game, on a thread that gives way to all others: else the first shot of a battle would make it stutter.</summary>
public static class CodeAhead
{
    const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>What has had its turn: several applications may ask for the same.</summary>
    static readonly ConcurrentDictionary<Assembly, bool> Begun = [];

    /// <summary>
    /// Compiles what the last start has needed, in its order and beside this one, which is noted in its turn until <see cref="Compile(IEnumerable{Assembly})"/>.
    /// </summary>
    /// <returns>Whether that is known. After a change of the program it is not.</returns>
    public static bool Recall()
    {
        const string Name = "start.code";
        var note = Path.Combine(Folders.Cache, Name);
        var isKnown = File.GetLastWriteTimeUtc(note) > File.GetLastWriteTimeUtc(typeof(CodeAhead).Assembly.Location); // of no file, it is long ago
        ProfileOptimization.SetProfileRoot(Folders.Cache);
        ProfileOptimization.StartProfile(Name);
        return isKnown;
    }

    /// <summary>Compiles all, when the game has begun.</summary>
    /// <param name="assemblies">Beside the engine's own.</param>
    public static Thread Compile(params IEnumerable<Assembly> assemblies)
    {
        Assembly[] all = [typeof(CodeAhead).Assembly, typeof(Jitter2.World).Assembly, .. assemblies];
        var worker = new Thread(Work) { IsBackground = true, Priority = ThreadPriority.Lowest };
        worker.Start();
        return worker;

        void Work()
        {
            ProfileOptimization.StartProfile(null); // what comes now, no start needs
            Array.ForEach(all, Compile);
        }
    }

    /// <summary>Compiles what the first picture needs, while the window opens.</summary>
    /// <param name="rooms">Namespaces with all below them, in their order.</param>
    public static void CompileFirst(Assembly[] assemblies, params string[] rooms)
    {
        var worker = new Thread(Work) { IsBackground = true };
        worker.Start();

        void Work()
        {
            var types = assemblies.SelectMany(static assembly => assembly.GetTypes()).ToArray();
            foreach (var room in rooms)
                Compile(types.Where(type => type.Namespace?.StartsWith(room, StringComparison.Ordinal) == true));
        }
    }

    static void Compile(Assembly assembly)
    {
        if (Begun.TryAdd(assembly, true))
            Compile(assembly.GetTypes());
    }

    static void Compile(IEnumerable<Type> types)
    {
        foreach (var type in types)
            if (!type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate)))
                foreach (var member in type.GetMembers(All))
                    if (member is MethodBase { IsAbstract: false, ContainsGenericParameters: false } method && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl))
                        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
