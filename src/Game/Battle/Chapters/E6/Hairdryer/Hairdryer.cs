using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A lamb drives its pinwheel with a hairdryer. A shot at that, and it turns to them: whatever they fire flies back. The cube lies on a bottle: it is light, and the wind brings it.</summary>
[Resource("Game_SA_E6_2")]
public sealed class Hairdryer : BathLevel
{
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..............SS
        SS..b....BB...b.SS
        SS..............SS
        SS..............SS
        SS........BB....SS
        SS..............SS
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
        ............E.....
        ..E............E..
        ..................
        .....J......J.....
        .......J..?.......
        ..................
        ..................
        ......W.@.........
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    { Theme = Bathroom.Theme with { Draw = DrawFloor, Foreground = -8, Width = 1.15f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'W';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = With(Enemy(TankType.E5, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 150), static () => new Vane()),
        ['J'] = With(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 140), static () => new Vane()),
        ['W'] = Prop(Dryer.Build),
        ['?'] = With(Cube(), static () => new Windborne()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("mat", at: Middle('W') + new Vector3(-3.1f, 0, 0.7f)) { Model.Of<ShowerMatModel>().Stand() });
        scene.Add(new SceneObject("gusts", at: Middle('@')) { Model.Of<GustsModel>().Stand() });
        scene.Add(Pinwheel.Build(at: Middle('@') + new Vector3(7.6f, 0, -1.6f)));
    }

    /// <summary>Fresh and calm, for white wool and white wind to shine on.</summary>
    static BathroomModel DrawFloor(BattleMap map) => new(map) { Windows = [], Shade = Color.Hex(0x10B4CC), Grout = Color.Hex(0xA8E8EA) };
}
