using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A shot at the switch of a hairdryer, and whatever they fire flies back to them. The cube lies on a bottle: it is light, and the wind brings it.</summary>
[Resource("Game_SA_E6_2")]
public sealed class Hairdryer : BathLevel
{
    /// <summary>Who has just had a bath, and sits in the warm air.</summary>
    const char Puppy = 'P';

    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..............SS
        SS..b....BB...b.SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS........BB....SS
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
        ...........E......
        ..E............E..
        ..................
        .........J..J.....
        ..................
        .....P..J..?......
        ..................
        ......W.@.........
        ............d.....
        ..................
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = $"{Puppy}", Theme = Bathroom.Theme with { Foreground = -8, Width = 1.15f }, Things = new Dictionary<char, string> { ['d'] = "Props/Duck/Small" } };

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
        scene.Add(new SceneObject("puppy", at: Middle(Puppy) + new Vector3(0, 0, -0.3f)) { new Obstacle { Size = new(4, 4, 4) }, Draft("Props/FluffyPuppy") });
        scene.Add(new SceneObject("prints", at: Middle(Puppy) + new Vector3(5, 0, -1)) { Model.Of<PawPrintsModel>().Stand() });
    }
}
