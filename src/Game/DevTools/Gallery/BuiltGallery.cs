/*
 * Lays out a photo and a name for each row of the construct table that has a "Construct/"
 * template; the row of the gallery is the turn in which they are seen.
 */
using Game.Showcase;
using Game.Workshop;

namespace Game.DevTools.Gallery;

/// <summary>All of which players build maps, as the drawer of the editor shows it, in each turn.</summary>
[Resource("Gallery/Built")]
sealed class BuiltGallery : TemplateTable<int>
{
    protected override IReadOnlyDictionary<string, int> Rows { get; } = new Dictionary<string, int> { ["0"] = 0, ["1"] = 1, ["2"] = 2, ["3"] = 3 };

    /// <summary>
    /// By its sizes the grid holds ten columns (10 × 117 + 9 × 7 = 1233 of 1240) and six lines (6 ×
    /// 112 + 5 × 3 = 687 of 700), so 60 things fit.
    /// </summary>
    protected override SceneObject Build(string name, int turn) => new(name)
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
                from row in TableReader.ConstructItemsTable.Values where Template.Has($"Construct/{row.id}") select new UiObject($"{row.id}")
                {
                    // The turn is part of the photo's name: id 12 in turn 2 asks for "12_2".
                    new("picture", Anchor.Top, size: new(88, 88)) { new PictureView { Picture = ThingPhoto.Of($"{row.id}_{turn}") } },
                    new("name", Anchor.Bottom, size: new(115, 22))
                    {
                        new Label
                        {
                            // A tank's content_key is shown as it stands; for other things it is a
                            // key to look up.
                            Text = row.is_tank == 1 ? row.content_key! : Localization.Get(row.content_key!), Style = TextStyles.Caption,
                            Size = 14, Shrinks = true, Align = Anchor.Bottom,
                        },
                    },
                },
            },
        },
    };
}
