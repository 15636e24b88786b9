using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.Scenes;

/// <summary>All templates of some assemblies, by path.</summary>
sealed class Templates
{
    /// <summary>Read once for the whole process, on a thread of its own: a window opens in the same time.</summary>
    static readonly ConcurrentDictionary<Assembly, Task<(string Path, Type Type)[]>> Registered = new();

    readonly Task<(string Path, Type Type)[]>[] content;
    readonly Dictionary<string, ITemplateTable> tables = [];

    public Templates(IEnumerable<Assembly> assemblies) =>
        content = [.. assemblies.Select(static assembly => Registered.GetOrAdd(assembly, static assembly => Task.Run(() => Read(assembly))))];

    Dictionary<string, Func<SceneObject>> Recipes => field ??= Sort();

    /// <summary>Every path there is, for checks that build them all.</summary>
    public IReadOnlyCollection<string> Paths
    {
        get
        {
            var all = Recipes;
            foreach (var path in tables.Keys.ToArray())
                Open(path);
            return all.Keys;
        }
    }

    /// <summary>Every path that begins so. Only the tables that can hold such a path are read.</summary>
    public IEnumerable<string> PathsFrom(string start)
    {
        var all = Recipes; // finds the tables too
        foreach (var table in tables.Keys.Where(table => $"{table}/" is var own && (own.StartsWith(start, StringComparison.Ordinal) || start.StartsWith(own, StringComparison.Ordinal))).ToArray())
            Open(table);
        return all.Keys.Where(path => path.StartsWith(start, StringComparison.Ordinal));
    }

    public bool Has(string path)
    {
        if (!Recipes.ContainsKey(path))
            Open(path[..Math.Max(0, path.LastIndexOf('/'))]);
        return Recipes.ContainsKey(path);
    }

    public Func<SceneObject> Find(string path) => Has(path) ? Recipes[path] : throw new KeyNotFoundException($"No template is registered as \"{path}\".");

    public static string NameOf(string path) => path[(path.LastIndexOf('/') + 1)..];

    static (string, Type)[] Read(Assembly assembly) =>
        [.. from type in assembly.GetTypes() where !type.IsSubclassOf(typeof(Model)) // those are found by Model.Find
            from resource in type.GetCustomAttributes<ResourceAttribute>(inherit: false)
            select (resource.Path, type)];

    Dictionary<string, Func<SceneObject>> Sort()
    {
        var recipes = new Dictionary<string, Func<SceneObject>>();
        foreach (var (path, type) in content.SelectMany(static entries => entries.GetAwaiter().GetResult()))
        {
            if (type.IsSubclassOf(typeof(Template)) ? !recipes.TryAdd(path, RecipeOf(type, path))
                : !tables.TryAdd(path, (ITemplateTable)Activator.CreateInstance(type, nonPublic: true)!))
                throw new InvalidOperationException($"{type.Name}: \"{path}\" is taken by another template.");
        }
        return recipes;
    }

    /// <summary>Most templates are never needed in a run of the game: a template is made when somebody asks for it.</summary>
    static Func<SceneObject> RecipeOf(Type type, string path)
    {
        var recipe = new Lazy<Func<SceneObject>>(() => ((Template)Activator.CreateInstance(type, nonPublic: true)!).Recipe(NameOf(path)));
        return () => recipe.Value();
    }

    void Open(string path)
    {
        if (tables.Remove(path, out var table))
            foreach (var (name, recipe) in table.Recipes)
                Recipes.Add($"{path}/{name}", recipe);
    }
}
