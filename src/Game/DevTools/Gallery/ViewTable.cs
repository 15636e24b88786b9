using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>One scene for each step: <c>Gallery/Views/Garage</c>.</summary>
[Resource("Gallery/Views")]
sealed class ViewTable : TemplateTable<Action<ViewDeck>>
{
    protected override IReadOnlyDictionary<string, Action<ViewDeck>> Rows => ViewDeck.Openers;

    protected override SceneObject Build(string name, Action<ViewDeck> row) => ViewDeck.Build(name, row);
}
