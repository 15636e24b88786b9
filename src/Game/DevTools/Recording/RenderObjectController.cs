using Game.Showcase;

namespace Game.DevTools.Recording;

/// <summary>Takes anything that has a template, as large as it fits.</summary>
public sealed class RenderObjectController : PictureTool
{
    /// <summary>Degrees: from ahead, a little from above and from the side.</summary>
    const float Pitch = 21, Yaw = 204;

    public override string outputPath { get; init; } = Folder + "RenderedImages";
    public string prefixName { get; init; } = "Render_";

    /// <summary>Templates. The end of its path is the name of a picture.</summary>
    public required IEnumerable<string> objectsToRender { get; init; }

    protected override IEnumerable<(string, Picture)> Take() =>
        from template in objectsToRender
        select (prefixName + template[(template.LastIndexOf('/') + 1)..], Photographer.OfTree(() => new("thing") { Photographer.DraftThing(template) }, new(width, height), Aim));

    static void Aim(Camera camera, SceneObject thing)
    {
        camera.Object.LocalDegrees = new(Pitch, Yaw, 0);
        camera.Frame(ModelView.RoomOf(thing));
    }
}
