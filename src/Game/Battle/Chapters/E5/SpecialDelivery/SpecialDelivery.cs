/*
 * Sets up a level in which a belt carries the player through a wall into the enemy camp. Map holds
 * the ground and the marks, Cast gives the marks their roles, and Furnish lays the letter and
 * starts the Post, which needs the belts in riding order. Steps leads from the belt's end to the
 * fight.
 */
using Game.Battle.Levels;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>One sits still on the belt, and is delivered into their camp as a parcel. The cube lies where the belt would go if it went on.</summary>
[Resource("Game_SA_E5_0")]
public sealed class SpecialDelivery : BenchLevel
{
    /// <summary>
    /// Both grids are 20 by 17 and have to stay aligned. The belt passes the wall of S through the
    /// gap in column 6, counted from 0, and the K fill those in columns 9, 12 and 15.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBB
        BB................BB
        BB.....s......BB..BB
        BB................BB
        BB................BB
        BB.........b......BB
        BBSSSS.SS.SS.SS.SSBB
        BB................BB
        BB................BB
        BB................BB
        BB................BB
        BB................BB
        BB................BB
        BB................BB
        BBBBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBBBB
        """,
        """
        ....................
        ....................
        .........E..........
        ....................
        ......>>>>>!.....?..
        ......^.........E...
        ....E.^.............
        ......^..K..K..K....
        ......^.............
        ......^.............
        ......^.............
        ......^.............
        ......@.P...........
        ....................
        ....................
        ....................
        ....................
        """)
    { Marks = "^>!P", Theme = Theme with { Draw = static map => new PostOfficeModel(map), Table = Color.Hex(0x4A62B8), Foreground = -3.4f } };

    protected override BattleMap Ground => Map;
    protected override Daylight Sky => Weather.Lamplight();
    protected override char? Goal => '>';

    /// <summary>One gets into their camp where the belt does, and not between the guns.</summary>
    protected override Step[] Steps => [Reach('!', "Step_Parcel", entrance: PlacesOf('^').MinBy(belt => MathF.Abs(belt.Z - Middle('K').Z))), Fight()];

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3900, damage: 135, speed: 0), static () => new Cork()),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 0, hp: 3200, damage: 88),
        ['^'] = Prop("Levels/PostBelt", yaw: 0),
        ['>'] = Prop("Levels/PostBelt", yaw: 90),
        ['P'] = Prop("Props/PostPenguin", yaw: 0, static penguin => penguin.LocalPosition = new(-1.1f, 0, 0.8f)),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("letter", at: Middle('@')) { Model.Of<LetterModel>().Stand() });
        // The order is the route: seven '^' upwards, then five '>' to the right, the first of
        // which is the corner. Post lays its carton on the first, counts the first four as outside
        // the wall, and extends the last two by one belt, which gives the cell of '!'. Whoever
        // moves wall or belt has to check Post.Outside.
        scene.Add(new SceneObject("post") { new Post { Way = [.. PlacesOf('^').OrderBy(static belt => belt.Z), .. PlacesOf('>').OrderBy(static belt => belt.X)] } });
    }
}
