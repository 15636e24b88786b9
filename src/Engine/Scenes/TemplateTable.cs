namespace Engine.Scenes;

/// <summary>A family of templates with one recipe: each row is one, under the path of the table, "/" and its name.</summary>
public abstract class TemplateTable<TRow> : ITemplateTable
{
    /// <summary>Asked for when the first template of the family is.</summary>
    protected abstract IReadOnlyDictionary<string, TRow> Rows { get; }

    protected abstract SceneObject Build(string name, TRow row);

    IEnumerable<(string, Func<SceneObject>)> ITemplateTable.Recipes =>
        Rows.Select(row => (row.Key, (Func<SceneObject>)(() => Build(row.Key, row.Value))));
}

interface ITemplateTable
{
    IEnumerable<(string Name, Func<SceneObject> Recipe)> Recipes { get; }
}
