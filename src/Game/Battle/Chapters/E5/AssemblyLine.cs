using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>Six come out of a factory, one after the other. Whoever is hit on the belt loses the gun that is not yet screwed on. The cube lies in the factory.</summary>
[Resource("Game_SA_E5_1")]
public sealed class AssemblyLine : BenchLevel
{
    static readonly BattleMap Map = new(
        """
        BBBBBBBBBBBBBBBBBB
        BBBBBBBBBBBBBBBBBB
        BBBBB...........BB
        BBBBB...........BB
        BBBBB...........BB
        BBB.B...........BB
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
        ...?..............
        ...v...@..........
        ...v..............
        ...>>>>>>>>>>v....
        .............v....
        .............v....
        ...........<<<....
        ..................
        ..................
        ..................
        """)
    { Marks = ">v<", Theme = Theme with { Width = 1.28f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => '>';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E5, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 245),
        ['>'] = Prop("Devices/Belt", yaw: 90),
        ['v'] = Prop("Devices/Belt", yaw: 180),
        ['<'] = Prop("Devices/Belt", yaw: 270),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var (start, end) = (PlacesOf('v').MaxBy(static belt => belt.Z), PlacesOf('<').MinBy(static belt => belt.X));
        scene.Add(new SceneObject("roller", at: end - new Vector3(BeltModel.Size / 2, 0, 0)) { Model.Of<RollerModel>().Stand() });
        scene.Add(new SceneObject("roll of tape", at: Middle('@') + new Vector3(8, 0, 0.8f), turn: new(0, 4, 0), scale: new(0.92f)) { Lively.Stand<TapeRollModel>(), new Obstacle { Size = new(6, 4, 5) } });
        var orders = new Unfinished[FactoryModel.Lamps];
        for (var i = 0; i < orders.Length; i++)
        {
            var tank = (i % 3 == 2 ? Enemy(TankType.E10, BTAILevel.Chasing, yaw: 180, hp: 3900, damage: 305) : Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 305)).Make();
            tank.LocalPosition += start + new Vector3(0, 0, FactoryModel.Bite);
            tank.Add(orders[i] = new() { End = end });
            scene.Find(Enemies)!.Add(tank);
        }
        scene.Add(new SceneObject("factory", at: start) { Lively.Stand<FactoryModel>(), new Factory { Orders = orders } });
    }
}
