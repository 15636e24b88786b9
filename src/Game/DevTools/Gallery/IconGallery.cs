/*
 * Fills a grid with one card for each SVG file in the icons folder of the content, showing the
 * icon at 50, 34 and 22 units above its name.
 */
namespace Game.DevTools.Gallery;

/// <summary>All icons that there are, by name and in three sizes.</summary>
[Resource("Gallery/Icons")]
public sealed class IconGallery : Template
{
    /// <summary>
    /// The folder is read on each Build, so a new file appears without a change here, and a missing
    /// folder throws. GetFiles promises no order, hence the sorting by name.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            new("icons", Anchor.Fill, size: new(-24, -24))
            {
                new Grid { Cell = new(97, 93), Gap = new(7, 6) },
                Directory.GetFiles(Path.Combine(Folders.Content, "icons"), "*.svg").Select(Path.GetFileNameWithoutExtension).Order().Select(icon => new UiObject(icon!)
                {
                    new Panel(),
                    new("large", Anchor.TopLeft, at: new(5, -9), size: new(50, 50)) { new Icon(icon!) },
                    new("middle", Anchor.TopRight, at: new(-5, -4), size: new(34, 34)) { new Icon(icon!) },
                    new("small", Anchor.TopRight, at: new(-11, -42), size: new(22, 22)) { new Icon(icon!) },
                    new("name", Anchor.Bottom, at: new(0, 3), size: new(91, 18)) { new Label(icon!, TextStyles.Detail) { Size = 13, Shrinks = true, IsPlain = true } },
                }),
            },
        },
    };
}
