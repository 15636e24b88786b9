/*
 * Shows a grid with one cell for every path under the root of the store's goods, with a picture
 * above and a name below. The list is read from the templates when the scene is built, so a new
 * item appears without a change here. The pictures come from Photographer.OfThing, for which the
 * scene holds a Photographer and daylight.
 */
using Game.Showcase;

namespace Game.DevTools.Gallery;

/// <summary>All that the store sells and boxes hold, as pictures show it.</summary>
[Resource("Gallery/Goods")]
sealed class GoodsGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("light") { new Daylight() },
        new Photographer(),
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            new("goods", size: new(1240, 700))
            {
                new Grid { Cell = new(168, 136), Gap = new(10, 4) },
                from path in PathsFrom(ResourcePath.storeItemRoot) select new UiObject(path)
                {
                    new("picture", Anchor.Top, size: new(160, 120)) { new PictureView { Picture = Photographer.OfThing(path) } },
                    new("name", Anchor.Bottom, size: new(166, 44))
                    {
                        new Label(path[ResourcePath.storeItemRoot.Length..].Replace('_', ' '), TextStyles.Caption)
                        {
                            // The name is the path without its root, with spaces for underscores.
                            // Long ones wrap, and the lower alignment keeps short ones at the foot
                            // of the cell.
                            Size = 14, Wraps = true, Align = Anchor.Bottom,
                        },
                    },
                },
            },
        },
    };
}
