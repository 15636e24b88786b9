/*
 * Lays out a battle from two drawings, and adds in Furnish what has no letter in them. Cast gives
 * the letters of the second drawing their roles. Furnish looks up both ends of the belt among the
 * places of v, so factory and roller follow when the belt is moved in the drawing. It makes the
 * tanks of the factory all at once, and the Unfinished on each of them is also handed to the
 * Factory.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>
/// Six come out of a factory, one after the other, and wait at the end of the belt for their screws. Whoever is hit there loses the gun that is not yet screwed on. The cube
/// lies in the factory.
/// </summary>
[Resource("Game_SA_E5_1")]
public sealed class AssemblyLine : BenchLevel
{
    /// <summary>
    /// Both drawings have 15 rows of 18 cells and lie upon each other. The ? falls into the gap
    /// between the B cells, right behind the first belt.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BBBBBB..........BB
        BBBBBB..........BB
        BBBBBB..........BB
        BBBB.B..........BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB..............BB
        BB........b.....BB
        BB..s........s..BB
        BB..............BB
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        """,
        """
        ..................
        ..................
        .........E...E....
        ..................
        ..................
        ....?.............
        ....v..@..........
        ....v.............
        ....>>>>>>>>>v....
        .............v....
        .............v....
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = ">v", Theme = Theme with { Width = 1.28f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => '>';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E5, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 245),
        ['>'] = Prop("Devices/Belt", yaw: 90),
        ['v'] = Prop("Devices/Belt", yaw: 180),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // Rows further down have a smaller z. The belt begins and ends with a v, so the highest is
        // its start and the lowest its end; a belt that began with > would put the factory in the
        // wrong place.
        var (start, end) = (PlacesOf('v').MaxBy(static belt => belt.Z), PlacesOf('v').MinBy(static belt => belt.Z));
        scene.Add(new SceneObject("roller", at: end - new Vector3(0, 0, BeltModel.Size / 2 - 0.4f), turn: new(0, -90, 0)) { Model.Of<RollerModel>().Stand() });
        scene.Add(new SceneObject("gingerbread", at: Middle('@') + new Vector3(11, 0, 1.2f), turn: new(0, -4, 0)) { Model.Of<GingerTankModel>().Stand() });
        var orders = new Unfinished[FactoryModel.Lamps];
        for (var i = 0; i < orders.Length; i++)
        {
            // Every third is the stronger E10: those with i = 2, 5 and so on.
            var tank = (i % 3 == 2 ? Enemy(TankType.E10, BTAILevel.Chasing, yaw: 180, hp: 3900, damage: 305) : Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 305)).Make();
            tank.LocalPosition += start + new Vector3(0, 0, FactoryModel.Throat);
            tank.Add(orders[i] = new());
            scene.Find(Enemies)!.Add(tank);
        }
        scene.Add(new SceneObject("factory", at: start) { Lively.Stand<FactoryModel>(), new Factory { Orders = orders } });
        // Each cheek fills the back half of the belt's length, from its middle to its rear edge,
        // and leaves a lane between them of twice Cheek less one belt's width.
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("cheek", at: start + new Vector3(side * FactoryModel.Cheek, 0, BeltModel.Size / 4)) { new Obstacle { Size = new(BeltModel.Size, 3, BeltModel.Size / 2) } });
    }
}
