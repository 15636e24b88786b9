using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>One scene for each dialog that is open: <c>Gallery/Dialogs/Query</c>.</summary>
[Resource("Gallery/Dialogs")]
sealed class DialogTable : TemplateTable<Action>
{
    protected override IReadOnlyDictionary<string, Action> Rows => DialogDeck.Openers;

    protected override SceneObject Build(string name, Action row) => DialogDeck.Build(name, row);
}
