using Game.Workshop;

namespace Game.DevTools.Recording;

/// <summary>
/// Takes what lies in the drawer of the map editor, large enough to print: each thing by its number, in all turns that it can have. The game itself needs no such files.
/// </summary>
public sealed class Construct_CreateButtonPicture : PictureTool
{
    public override string outputPath { get; init; } = Folder + "Button_Imgs";

    protected override IEnumerable<(string, Picture)> Take() => from type in ThingPhoto.Types select (type, ThingPhoto.Take(type, new(width, height)));
}
