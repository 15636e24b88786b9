/*
 * Offers a scene for each tool that makes pictures or data. A row holds a factory and not a tool,
 * so a tool comes into being only when Build is called for its name. Build sets up light, a
 * photographer and the tool itself, and hands the tool to Display, which fills the grid with its
 * pictures.
 */
using Game.DevTools.Recording;
using Game.Showcase;

namespace Game.DevTools.Gallery;

/// <summary>
/// Scenes that write files into .play, and show what they write: <c>clatterfield play Gallery/Files/Blocks</c>. Leave them when all pictures are there.
/// </summary>
[Resource("Gallery/Files")]
sealed class FileGallery : TemplateTable<Func<Component>>
{
    protected override IReadOnlyDictionary<string, Func<Component>> Rows { get; } = new Dictionary<string, Func<Component>>
    {
        ["Blocks"] = static () => new Construct_CreateButtonPicture(),
        ["Tanks"] = static () => new RenderObjectController { objectsToRender = Template.PathsFrom(ResourcePath.TankRoot) },
        ["Props"] = static () => new RenderObjectController { objectsToRender = Template.PathsFrom("Props/") },
        ["Goods"] = static () => new RenderObjectController { objectsToRender = Template.PathsFrom(ResourcePath.storeItemRoot) },
        ["Player"] = static () => new PlayerDataCreator(),
    };

    /// <summary>
    /// Calls make once and passes the same instance on to Display. A tool that is no PictureTool
    /// becomes null in the cast: it still runs, but the grid stays empty.
    /// </summary>
    protected override SceneObject Build(string name, Func<Component> make) => new(name)
    {
        new("light") { new Daylight() },
        new Photographer { TakesPlaces = true },
        new("tool") { make().As(out var tool) },
        new UiObject("canvas")
        {
            new Canvas(),
            new("ground", Anchor.Fill) { new Backdrop() },
            new("pictures", size: new(1240, 700)) { new Grid { Cell = new(60, 60), Gap = new(2, 2) }, new Display { Tool = tool as PictureTool } },
        },
    };

    /// <summary>All that the tool takes.</summary>
    sealed class Display : Component
    {
        public required PictureTool? Tool { get; init; }

        protected override void OnStart()
        {
            // Goes through the pictures once, at the start, and adds one small view for each. No
            // tool means an empty list.
            foreach (var picture in Tool?.Pictures ?? [])
                Object.Add(new UiObject("picture") { new PictureView { Picture = picture } });
        }
    }
}
