using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>How views come and go; the scenes below this path go on to one of them.</summary>
[Resource("Gallery/Views")]
sealed class ViewGallery : Template
{
    protected override SceneObject Build(string name) => ViewDeck.Build(name, null);
}
