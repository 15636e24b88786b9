using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Compiles code beside the game, on a thread that gives way to all others: else the first shot of a battle would make it stutter.</summary>
public static class CodeAhead
{
    const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <param name="assemblies">Beside the engine's own.</param>
    public static Thread Compile(params IEnumerable<Assembly> assemblies)
    {
        Assembly[] all = [typeof(CodeAhead).Assembly, typeof(Jitter2.World).Assembly, .. assemblies];
        var worker = new Thread(() => Array.ForEach(all, Compile)) { IsBackground = true, Priority = ThreadPriority.Lowest };
        worker.Start();
        return worker;
    }

    static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
            if (!type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate)))
                foreach (var member in type.GetMembers(All))
                    if (member is MethodBase { IsAbstract: false, ContainsGenericParameters: false } method && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl))
                        RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
