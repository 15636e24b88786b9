using Game.Battle.Levels;
using Game.Battlefield.Scenery;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// Three cushions on top of each other. The ramps lie on alternate sides, but between them stands one jack-in-the-box above the other: whoever drives straight on is on top
/// after three leaps, behind the backs of those who keep watch there, and has all others below his gun.
/// </summary>
[Resource("Game_SA_E2_1")]
public sealed class PillowHill : LevelScene
{
    static readonly BattleMap Map = new(
        """
        222222222222222222
        222222222222222222
        22..............22
        22.111112211111.22
        22.122333333221.22
        22.122333333221.22
        22.122333333221.22
        22.122^^2222221.22
        22.122222222221.22
        22.122222222221.22
        22.111111111^^1.22
        22.111111111111.22
        22.111111111111.22
        22..^^..........22
        22..............22
        22..............22
        22..............22
        22..............22
        111111111111111111
        111111111111111111
        """,
        """
        ..................
        ..................
        ..T...i......*....
        ........?.........
        ........k.........
        .........k........
        ......U....U......
        ........j.........
        ........+...K.....
        ...............E..
        ........j..E......
        .....K............
        ..................
        ..E.....j.........
        ..................
        ........@..J......
        ..................
        ..................
        ..................
        ..................
        """)
    {
        Theme = Nursery.Theme("", ('@', RugPrints.Sky)) with { Width = 1.32f, Foreground = 1.1f },
        Things = new Dictionary<char, string> { ['k'] = "Props/LostBlock" },
    };

    protected override BattleMap Ground => Map;
    protected override float Strength => 1.08f;
    protected override char? Goal => 'U';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['U'] = With(Enemy(TankType.E6, BTAILevel.Doorstop, yaw: 180, hp: 2350, damage: 200, view: 18, speed: 0), static () => new Cork()),
        ['K'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 120),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 120),
        ['+'] = Checkpoint(yaw: 0, width: 30),
        ['j'] = Prop("Devices/Spring/On", yaw: 0, static spring => spring.Find<Peeking>()!.Near = 18), // one sees from below that there are several
        ['i'] = Prop("Devices/Spring/Way", yaw: 180), // whoever has flown over the hill is back at once
        ['J'] = Prop("Props/FlyingKoala", yaw: 180, static koala => koala.LocalPosition += new Vector3(-0.2f, 0, -0.2f)),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Find("map")!.Add(new SceneObject("stuffing") { new Stuffing { Ground = Map } });
    }
}
