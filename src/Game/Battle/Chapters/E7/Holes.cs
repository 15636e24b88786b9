using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Driving;

namespace Game.Battle.Chapters.E7;

/// <summary>What one fires into a hole goes through the moon, and comes out behind them. The cube lies in a third hole: one has to shoot it out.</summary>
[Resource("Game_SA_E7_1")]
public sealed class Holes : MoonLevel
{
    /// <summary>Where a caterpillar shows what holes do: around the player, and in nobody's way.</summary>
    static readonly Vector3 Caterpillar = new(-1, 0, -15.5f);

    /// <summary>Around the edge, where nobody takes them for holes.</summary>
    static readonly (Vector3 Place, float Radius)[] Craters =
    [
        (new(-17, 0, -6.4f), 1.9f), (new(17.4f, 0, -6), 1.7f), (new(5.2f, 0, -18.6f), 0.9f),
        (new(-15.2f, 0, 5.6f), 1.9f), (new(0.4f, 0, 5.4f), 2.6f), (new(15, 0, 5.6f), 2.1f), (new(-6, 0, 14), 2.8f), (new(7, 0, 14), 2.4f),
    ];

    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        ..................
        ..................
        ........E.........
        .....a......b.....
        .......E..E.......
        ..BBBKBBBBBBKBBB..
        .......J...J......
        ........BB........
        ....?.a...b.......
        ..................
        ........@.........
        ..................
        ..................
        """)
    { Marks = "ab", Theme = Theme with { Draw = static map => new MoonModel(map) { IsCleared = true, HasWax = true, Pool = 40, Craters = Craters }, Foreground = 4, Width = 1.36f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override Vector3 Lamp => base.Lamp + new Vector3(-2.1f, 0, 2.8f);
    protected override float LampSize => 0.5f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 210),
        ['K'] = Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3900, damage: 220, speed: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 150),
        ['?'] = Prop(CubeHole.Build),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("caterpillar", at: Caterpillar)
        {
            Model.Of<CaterpillarModel>().Stand(),
            Model.Of<CaterpillarTunnelModel>().Stand(),
            new("head", at: CaterpillarModel.Head) { new Obstacle { Size = new(6.6f, 4, 6.6f) } },
            new("tail", at: CaterpillarModel.Tail - new Vector3(2.4f, 0, 0.9f)) { new Obstacle { Size = new(7.6f, 4, 5) } },
        });
        Vector3[][] pairs = [[.. PlacesOf('a')], [.. PlacesOf('b')]];
        foreach (var pair in pairs)
            scene.Add(new SceneObject("way", at: pair[1], turn: Space.Degrees(Space.Look(pair[0] - pair[1]))) { new ThrowPathModel(Vector3.Distance(pair[0], pair[1])).Stand() });
        foreach (var place in pairs.SelectMany(static pair => pair))
            scene.Add(ShellHole.Build(place, new Bullseye { Height = 0 }));
        scene.Add(new SceneObject("tunnels") { new Tunnels { Ways = [.. pairs.SelectMany(static pair => new[] { (pair[0], pair[1]), (pair[1], pair[0]) })] } });
        scene.Add(FallenDuck.Build(over: pairs[0][1], exit: pairs[0][0]));
    }
}
