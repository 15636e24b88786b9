using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>All templates of some assemblies, by path.</summary>
sealed class Templates
{
    static readonly ConcurrentDictionary<Assembly, (string Path, Type Type)[]> Registered = new();

    readonly Dictionary<string, Func<SceneObject>> recipes = [];
    readonly Dictionary<string, ITemplateTable> tables = [];

    public Templates(IEnumerable<Assembly> content)
    {
        foreach (var (path, type) in content.SelectMany(assembly => Registered.GetOrAdd(assembly, Read)))
        {
            var isFree = Activator.CreateInstance(type, nonPublic: true) switch
            {
                Template template => recipes.TryAdd(path, template.Recipe(NameOf(path))),
                ITemplateTable table => tables.TryAdd(path, table),
                _ => throw new InvalidOperationException($"{type.Name} is registered as \"{path}\", but is no template."),
            };
            if (!isFree)
                throw new InvalidOperationException($"{type.Name}: \"{path}\" is taken by another template.");
        }
    }

    /// <summary>Every path there is, for checks that build them all.</summary>
    public IReadOnlyCollection<string> Paths
    {
        get
        {
            foreach (var path in tables.Keys.ToArray())
                Open(path);
            return recipes.Keys;
        }
    }

    public bool Has(string path)
    {
        if (!recipes.ContainsKey(path))
            Open(path[..Math.Max(0, path.LastIndexOf('/'))]);
        return recipes.ContainsKey(path);
    }

    public Func<SceneObject> Find(string path) => Has(path) ? recipes[path] : throw new KeyNotFoundException($"No template is registered as \"{path}\".");

    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    static (string, Type)[] Read(Assembly assembly) =>
        [.. from type in assembly.GetTypes() where !type.IsSubclassOf(typeof(Model)) // those are found by Model.Find
            from resource in type.GetCustomAttributes<ResourceAttribute>(inherit: false)
            select (resource.Path, type)];

    void Open(string path)
    {
        if (tables.Remove(path, out var table))
            foreach (var (name, recipe) in table.Recipes)
                recipes.Add($"{path}/{name}", recipe);
    }
}
