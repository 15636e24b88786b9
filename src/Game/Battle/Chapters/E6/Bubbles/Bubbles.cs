using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// A shot at the soap, and a bubble drifts to the nearest of them and carries him off. One more pricks it. The cube is behind walls: who sits
/// before the soap is carried there, and Jack throws him out again.
/// </summary>
[Resource("Game_SA_E6_3")]
public sealed class Bubbles : BathLevel
{
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..........BBBBSS
        SS..........B...SS
        SS..BB......B...SS
        SS..........BBBBSS
        SS..............SS
        SSbb............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        """,
        """
        ..................
        ..................
        ...K.....K........
        ..................
        .............?j...
        .......E...J......
        ....E.J...........
        ...........E......
        ..................
        ..................
        ...........W......
        .....g..@.........
        ..................
        ..................
        ..................
        ..................
        """)
    { Theme = Bathroom.Theme with { Foreground = -4.5f, Width = 1.15f } };

    protected override BattleMap Ground => Map;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.E10, BTAILevel.DodgeFire, yaw: 180, hp: 3900, damage: 150),
        ['E'] = Enemy(TankType.E6, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 98),
        ['J'] = Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 98),
        ['W'] = Prop(static () => Dispenser.Build(at: new(-1, 0, -0.6f))),
        ['g'] = Prop(static () => Goldfish.Build(at: new(1.2f, 0, 2))),
        ['j'] = Prop("Devices/Spring/Way", yaw: 180),
        ['?'] = Cube(),
    };
}
