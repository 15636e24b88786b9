using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// A yard behind a high wall, with a cork in its gate. Before the wall stand jacks-in-the-box, and barrels behind them: who pushes one onto a box sees Jack light it, and it
/// bursts where it comes down, among those who have camped round their powder.
/// </summary>
[Resource("Game_SA_E2_3")]
public sealed class Catapult : LevelScene
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22..................22
        22..................22
        22..................22
        22..................22
        22SSSSSSSSSSS.SSSSSS22
        22..................22
        22..................22
        22..................22
        22..................22
        22..................22
        1111111111111111111111
        1111111111111111111111
        """,
        """
        ......................
        ......................
        ..*.....xx..*...xx..T.
        ........kex.....flx...
        .......xxxx.....xxx...
        ......................
        ..SSSSSSSSSSS.SSSSSS..
        ........j........j....
        ..j.....x.E......x.*..
        ...........F.......x..
        ......J.@.............
        .................t....
        ......................
        ......................
        """,
        """
        ......................
        ......................
        ......................
        ......................
        ......................
        ......................
        ..?..........D........
        ......................
        ......................
        ......................
        ......................
        ......................
        ......................
        ......................
        """)
    {
        Theme = Nursery.Theme("", ('@', RugPrints.Drum)) with { Foreground = 0.5f, Width = 1.05f },
        Things = new Dictionary<char, string> { ['t'] = "Belongings/SpinningTop", ['x'] = "Props/Barrel" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.14f;
    protected override char? Goal => 'D';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['D'] = With(Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3900, damage: 195, speed: 0), static () => new Cork()),
        ['E'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 100),
        ['e'] = Camped(TankType.E2, "left"),
        ['k'] = Camped(TankType.E7, "left"),
        ['f'] = Camped(TankType.E2, "right"),
        ['l'] = Camped(TankType.E7, "right"),
        ['j'] = Prop("Devices/Spring/Way", yaw: 0, static spring => spring.Find<Peeking>()!.Near = 12), // one sees that Jack is in there
        ['J'] = Prop("Props/Firebug", yaw: 0, static jack => (jack.LocalPosition, jack.LocalScale) = (new(-1.4f, 0, -0.1f), new(0.96f))),
        ['F'] = Prop("Props/FireElephant", yaw: 180, static elephant => (elephant.LocalPosition, elephant.LocalScale) = (new(0.2f, 0, -1.2f), new(0.8f))),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("onlookers") { new Onlookers() });
    }

    /// <summary>He dozes among the powder until somebody comes near. Who sits between two barrels does not survive them.</summary>
    static Role Camped(TankType type, string camp) => Hidden(Enemy(type, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 100), camp, range: 8);
}
