using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Objects;

[Flags]
enum Hook
{
    None = 0, Create = 1, Enable = 2, Start = 4, FixedUpdate = 8, Update = 16, LateUpdate = 32, Disable = 64, Destroy = 128,
    Regular = Start | FixedUpdate | Update | LateUpdate,
}

/// <summary>Knows which hooks a class overrides, so that nobody is called for nothing.</summary>
static class Hooks
{
    static readonly ConcurrentDictionary<Type, Hook> Known = new();

    public static Hook OverriddenBy(Type type) => Known.GetOrAdd(type, static type =>
    {
        var hooks = Hook.None;
        foreach (var hook in Enum.GetValues<Hook>())
            if (type.GetMethod($"On{hook}", BindingFlags.Instance | BindingFlags.NonPublic, []) is { } method && method.DeclaringType != typeof(Component))
                hooks |= hook;
        return hooks;
    });
}
