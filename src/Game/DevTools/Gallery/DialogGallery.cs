using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>Every dialog, opened by its key; the scenes below this path begin with one of them open.</summary>
[Resource("Gallery/Dialogs")]
sealed class DialogGallery : Template
{
    protected override SceneObject Build(string name) => DialogDeck.Build(name, null);
}
