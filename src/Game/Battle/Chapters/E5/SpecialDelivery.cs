/*
 * Sets up a level from two text grids, one for the ground and one for who and what stands on it.
 * Cast turns the marks of the second into tanks, belts and props, and Furnish adds the letter and
 * the Post, which runs the parcel ride along the belts. Steps asks for the cell at the belt's end
 * first, and then for the fight.
 */
using Game.Battle.Levels;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>One sits still on the belt, and is delivered into their camp as a parcel. The cube lies where the belt would go if it went on.</summary>
[Resource("Game_SA_E5_0")]
public sealed class SpecialDelivery : BenchLevel
{
    /// <summary>
    /// Both grids are 18 by 17 and are read cell for cell. The wall of S has gaps in columns 4, 7,
    /// 10 and 13, counted from 0: the belt takes the first, and a K stands in each of the others.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BB..............BB
        BB...s......BB..BB
        BB..............BB
        BB..............BB
        BB.......b......BB
        BBSS.SS.SS.SS.SSBB
        BB..............BB
        BBBB.BB.........BB
        BB..............BB
        BBb.............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        """,
        """
        ..................
        ..................
        .......E..........
        ..................
        ....>>>>>!.....?..
        ....^.........E...
        ..E.^.............
        ....^..K..K..K....
        ....^.............
        ....^.............
        ....^.............
        ....^.............
        ....@.P...........
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "^>!P", Theme = Theme with { Draw = static map => new BenchModel(map) { Dark = 21 } } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => '>';
    protected override Step[] Steps => [Reach('!', "Step_Parcel"), Fight()];

    /// <summary>
    /// '!' has no role here, as it just marks the place that Steps asks for.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3900, damage: 135, speed: 0), static () => new Cork()),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 0, hp: 3200, damage: 115),
        ['^'] = Prop("Devices/Belt", yaw: 0),
        ['>'] = Prop("Devices/Belt", yaw: 90),
        ['P'] = Prop("Props/PostPenguin", yaw: 0, static penguin => penguin.LocalPosition = new(0.5f, 0, 0.5f)),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // The letter is drawn round its seal, so this places the seal. Scaling makes its 16 by 9.9
        // metres 19.2 by about 13.4, while y stays 1 and keeps the thin layers as they are.
        scene.Add(new SceneObject("letter", at: Middle('@') + new Vector3(8.9f, 0, 2.4f), turn: new(0, -9, 0), scale: new(1.2f, 1, 1.35f)) { Model.Of<LetterModel>().Stand() });
        scene.Add(new SceneObject("post") { new Post { Way = [.. PlacesOf('^').OrderBy(static belt => belt.Z), .. PlacesOf('>').OrderBy(static belt => belt.X)] } });
    }
}
