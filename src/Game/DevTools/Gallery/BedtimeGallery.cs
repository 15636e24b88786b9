/*
 * Sets out one lamp model three times, turned by 180, 90 and 0 degrees, on a bare map of 7 by 4
 * cells, with the drafted bed, hat box and mirror beside and behind them, under a fixed camera.
 */
using Game.Battle.Chapters.E4.Bedtime;
using Game.Battlefield.Scenery;

namespace Game.DevTools.Gallery;

/// <summary>The night light from three sides, its bed, the hat box, and a mirror that turns.</summary>
[Resource("Gallery/Bedtime")]
public sealed class BedtimeGallery : Template
{
    static readonly BattleMap Map = new(
        """
        .......
        .......
        .......
        .......
        """);

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 13, -9), turn: new(56, 0, 0)) { new Camera { FieldOfView = 40 } },
        Weather.Dusk(),
        Map.Build(),
        new("lamp", at: new(-5, 0, -1.5f), turn: new(0, 180, 0)) { Model.Of<WindUpLampModel>().Stand() },
        new("lamp", at: new(-2.3f, 0, -1.5f), turn: new(0, 90, 0)) { Model.Of<WindUpLampModel>().Stand() },
        new("lamp", at: new(0.2f, 0, -1.5f), turn: new(0, 0, 0)) { Model.Of<WindUpLampModel>().Stand() },
        Thing("Levels/Bed", new(3.8f, 0, 0.5f)),
        Thing("Levels/HatBox", new(-4.5f, 0, 2.6f)),
        Thing("Props/TurningMirror/Slash", new(-0.5f, 0, 2.4f)),
    };

    /// <summary>
    /// Sets both place and turn, so whatever the draft had of either is replaced. Scale and the
    /// rest stay as drafted.
    /// </summary>
    static SceneObject Thing(string path, Vector3 at)
    {
        var thing = Draft(path);
        (thing.LocalPosition, thing.LocalRotation) = (at, Quaternion.Identity);
        return thing;
    }
}
