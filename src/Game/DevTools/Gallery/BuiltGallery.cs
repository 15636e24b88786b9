using Game.Showcase;

namespace Game.DevTools.Gallery;

/// <summary>All of which players build maps, as the editor shows it.</summary>
[Resource("Gallery/Built")]
sealed class BuiltGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("light") { new Daylight() },
        new Photographer(),
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            new("things", size: new(1240, 700))
            {
                new Grid { Cell = new(117, 112), Gap = new(7, 3) },
                from row in TableReader.ConstructItemsTable.Values where Has($"Construct/{row.id}") select new UiObject($"{row.id}")
                {
                    new("picture", Anchor.Top, size: new(117, 88)) { new PictureView { Picture = Photographer.OfThing($"Construct/{row.id}", isFitted: true) } },
                    new("name", Anchor.Bottom, size: new(115, 22)) { new Label { Text = row.is_tank == 1 ? row.content_key! : Localization.Get(row.content_key!), Style = TextStyles.Caption, Size = 14, Shrinks = true, Align = Anchor.Bottom } },
                },
            },
        },
    };
}
