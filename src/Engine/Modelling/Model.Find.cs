using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Modelling;

// Where the models are that need nothing but their class: there is one of each in the process.
public abstract partial class Model
{
    static readonly ConcurrentDictionary<Type, Model> Known = new();
    static readonly ConcurrentDictionary<Assembly, Dictionary<string, Type>> Registered = new();

    /// <summary>The one of its kind in this process. Models that depend on data are made with <c>new</c> instead, and go with those who use them.</summary>
    public static T Of<T>() where T : Model, new() => (T)Of(typeof(T));

    /// <summary>One of each kind that derives from T and stands beside it, by name.</summary>
    public static IReadOnlyList<T> All<T>() where T : Model =>
        [.. typeof(T).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
            .OrderBy(type => type.Name.Length).ThenBy(type => type.Name).Select(type => (T)Of(type))];

    /// <summary>The model that data mean by a path, as its <see cref="ResourceAttribute"/> says; or null.</summary>
    public static Model? Find(string path)
    {
        foreach (var assembly in Application.Current.Content)
            if (Registered.GetOrAdd(assembly, Read).TryGetValue(path, out var type))
                return Of(type);
        return null;
    }

    static Model Of(Type type) => Known.GetOrAdd(type, type => (Model)Activator.CreateInstance(type)!);

    static Dictionary<string, Type> Read(Assembly assembly) => assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Model)))
        .SelectMany(type => type.GetCustomAttributes<ResourceAttribute>(inherit: false), (type, resource) => (resource.Path, type)).ToDictionary();
}
