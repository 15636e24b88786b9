/*
 * Sets up the level in which the player escorts the lamp to bed. The map places letters, and the
 * cast and the map's things say what stands at each. The steps then run the escort first and the
 * fight after it. The lamp steers by itself: it searches the scene for the bed while it rolls, and
 * for the hat box while it waits, so without these props it would stand still.
 */
using Game.Battle.Chapters.E4.Bedtime;
using Game.Battle.Lessons;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// A wind-up lamp on wheels goes to bed, and the player brings it there. All others come for its light: whoever leaves it for a while, and lies in the dark
/// under a pillow, sees them before they see him.
/// </summary>
[Resource("Game_SA_E4_2")]
public sealed class NightLight : AtticLevel
{
    /// <summary>How far one sees in the dark, in metres.</summary>
    const float View = 10;

    /// <summary>
    /// Upper and lower case differ: 'k' is a block from the things below, 'K' an enemy from the
    /// cast.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        22222222222222222222
        22222222222222222222
        22..........#...j.22
        22.....o.J.....b..22
        22............#...22
        22.......SSSS....e22
        22....SSSSSSSSSSSS22
        22......#.......f.22
        22.#F..K..+.......22
        SS.......k.k...l..22
        SSSSSSSSSSS..h..SS22
        SS.......#........22
        SS.z.........#....22
        SS...@ri..........22
        SS................22
        22111111111111111122
        22222222222222222222
        """)
    {
        Marks = "b",
        Theme = Attic.Theme with { Draw = static map => new BedtimeAtticModel(map), Undergrowth = 0 },
        Things = new Dictionary<char, string> { ['k'] = "Props/LostBlock", ['z'] = "Levels/BearInBed", ['r'] = "Belongings/NightRug" },
    };

    /// <summary>
    /// Made anew at each reading, so every letter in the cast that uses it gets a role of its own.
    /// </summary>
    static Role Fan => Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2400, damage: 225, view: View);
    static Role Lantern => Enemy(TankType.E4, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 140, view: View);

    protected override BattleMap Ground => Map;
    /// <summary>
    /// The same letter has to stand in the map, in its marks and in the cast, where it is the bed.
    /// </summary>
    protected override char? Goal => 'b';

    /// <summary>
    /// Six of the seven enemies are hidden, in pairs under the names "hall", "landing" and "bed";
    /// only 'J' is there without one.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['i'] = Prop("Levels/WindUpLamp", yaw: 0),
        ['J'] = Fan,
        ['f'] = Hidden(Fan, "hall"),
        ['l'] = Hidden(Lantern, "hall", range: 13, after: 12),
        ['F'] = Hidden(Fan, "landing", range: 8, breath: 5),
        ['K'] = Hidden(Fan, "landing", breath: 5),
        ['j'] = Hidden(Fan, "bed", range: 8, breath: 14),
        ['e'] = Hidden(Lantern, "bed", breath: 14),
        ['+'] = Checkpoint(yaw: 270),
        ['h'] = Prop("Levels/HatBox", yaw: 0),
        ['b'] = Prop("Levels/Bed", yaw: 0),
    };

    protected override Step[] Steps => [ToBed(), Fight()];

    protected override void Furnish(SceneObject scene)
    {
        // A warm light each for the bear in bed and for the place where the lamp starts, 7 metres
        // up and a little aside.
        foreach (var face in "zi")
            scene.Add(new SceneObject("bedside", at: Middle(face) + new Vector3(1, 7, -4)) { new PointLight { Color = Color.Hex(0xFFDDB0), Strength = 3, Radius = 12 } });
        base.Furnish(scene);
    }

    /// <summary>
    /// The banner is handed to the teaching step as its intro text, and the escort is added beside
    /// it under the same object.
    /// </summary>
    static Step ToBed() => new("Step_Bed", "windup", IsFight: false, static banner =>
    {
        banner.Add(new GoesOnceRead());
        return new("escort")
        {
            new TeachStep { finishWay = FinishWay.OnTimeDelay, gestureType = GestureType.None, introText = banner },
            new Escort(),
        };
    });
}
