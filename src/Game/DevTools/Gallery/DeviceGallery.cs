/*
 * Lays the drafts found under "Pickups/" and "Devices/" out in a sorted grid on an empty map, with
 * a camera looking down on them. Behind the grid a platform travels between two ends, and in front
 * lies a zone whose holder changes every two seconds, going round 0, 1 and 2.
 */
using Game.Battle.Arenas;
using Game.Battlefield.Scenery;
using Game.Combat.Frames;
using Game.Devices.Platforms;

namespace Game.DevTools.Gallery;

/// <summary>All that lies about in arenas, side by side.</summary>
[Resource("Gallery/Devices")]
sealed class DeviceGallery : Template
{
    const int Columns = 6;

    static readonly BattleMap Map = new("......................\n......................\n......................\n......................\n......................\n......................");

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 11.5f, -12), turn: new(48, 0, 0)) { new Camera { FieldOfView = 42 } },
        Map.Build(),
        PathsFrom("Pickups/").Concat(PathsFrom("Devices/")).Order().Select(static (path, i) =>
        {
            var thing = Draft(path);
            // The offset is added to the draft's own position, so a thing that hovers keeps its
            // height. The row comes from a whole-number division: thing 7 is in column 1, row 1,
            // and moves by x -4.8 and z -0.4.
            thing.LocalPosition += new Vector3((i % Columns - 2.5f) * 3.2f, 0, 3 - i / Columns * 3.4f);
            return thing;
        }),
        new("battle") { new NetObject(), new NetFrame() },
        Ferry(new(-9, 1.5f, 5.5f), new(0, 1.5f, 5.5f)),
        new("zone", at: new(0, 0, -5)) { new ModelView { Shape = ZoneMat.Draw(), CastsShadow = false }.As(out var view), new ZoneMat { View = view, Holder = static () => (int)(Time.Now / 2) % 3 } },
    };

    /// <summary>A platform on its way between two places, as between the blocks of a built map.</summary>
    static SceneObject[] Ferry(Vector3 from, Vector3 to)
    {
        var platform = Draft("Devices/Platform");
        // The platform hangs under the start, so it begins there. Both ends must exist before Init
        // is given them.
        SceneObject[] ends = [new("start", at: from) { platform }, new("end", at: to)];
        platform.Get<FloatMovePlatform>().Init(ends[0], ends[1]);
        return ends;
    }
}
