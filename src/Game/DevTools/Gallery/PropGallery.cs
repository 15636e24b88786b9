/*
 * Builds one desert map on which props stand apart from each other, with a camera that looks down
 * on it.
 */
using Game.Battlefield.Scenery;

namespace Game.DevTools.Gallery;

/// <summary>What stands about on battlefields, side by side.</summary>
[Resource("Gallery/Props")]
public sealed class PropGallery : Template
{
    /// <summary>
    /// Each letter in Things puts its prop wherever the text has it, so 't' gives two tents. Case
    /// matters: 'f' is a campfire and 'F' a flag. 'T', 'P' and '*' have no entry here, so BattleMap
    /// itself must know them.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        .............
        .g.f.t.w.m.L.
        .............
        .i.F.q.T.P.*.
        .............
        .c.x.t.O.W.D.
        .............
        """)
    {
        Theme = Theme.Desert,
        Things = new Dictionary<char, string>
        {
            ['g'] = "Props/Gate", ['f'] = "Props/Campfire", ['t'] = "Props/Tent", ['w'] = "Props/Wagon", ['m'] = "Props/Snowman", ['L'] = "Props/Lantern",
            ['i'] = "Props/Sign", ['F'] = "Props/Flag", ['c'] = "Props/Crate", ['x'] = "Props/Barrel", ['O'] = "Props/Ball", ['q'] = "Props/Toolbox",
            ['W'] = "Props/Watchtower", ['D'] = "Props/Duck/Large",
        },
    };

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 23, -20), turn: new(50, 0, 0)) { new Camera { FieldOfView = 40 } },
        Map.Build(),
    };
}
