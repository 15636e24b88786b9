using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Objects;

/// <summary>What a component can override: its own hooks, then what <see cref="IContactListener"/> and <see cref="ITriggerListener"/> tell.</summary>
[Flags]
enum Hook
{
    None = 0, Create = 1, Enable = 2, Start = 4, FixedUpdate = 8, Update = 16, LateUpdate = 32, Disable = 64, Destroy = 128,
    ContactBegin = 256, ContactStay = 512, ContactEnd = 1024, TriggerEnter = 2048, TriggerStay = 4096, TriggerExit = 8192,
    Regular = Start | FixedUpdate | Update | LateUpdate,
}

/// <summary>Knows which hooks a class overrides, so that nobody is called for nothing.</summary>
static class Hooks
{
    static readonly ConcurrentDictionary<Type, Hook> Known = new();

    public static Hook OverriddenBy(Type type) => Known.GetOrAdd(type, static type =>
    {
        var hooks = HeardBy(type, typeof(IContactListener)) | HeardBy(type, typeof(ITriggerListener));
        for (var hook = Hook.Create; hook <= Hook.Destroy; hook = (Hook)((int)hook << 1))
            if (type.GetMethod($"On{hook}", BindingFlags.Instance | BindingFlags.NonPublic, []) is { } method && method.DeclaringType != typeof(Component))
                hooks |= hook;
        return hooks;
    });

    /// <summary>The methods of a listener's interface have bodies of their own, which do nothing.</summary>
    static Hook HeardBy(Type type, Type listener)
    {
        var hooks = Hook.None;
        if (!type.IsAssignableTo(listener))
            return hooks;
        var map = type.GetInterfaceMap(listener);
        for (var i = 0; i < map.TargetMethods.Length; i++)
            if (map.TargetMethods[i].DeclaringType != listener)
                hooks |= Enum.Parse<Hook>(map.InterfaceMethods[i].Name.AsSpan(2));
        return hooks;
    }
}
