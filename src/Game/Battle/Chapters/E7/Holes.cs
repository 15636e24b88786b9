using Game.Battlefield.Scenery;
using Game.Combat.Driving;

namespace Game.Battle.Chapters.E7;

/// <summary>What one fires into a hole goes through the moon, and comes out behind them. The cube lies in a third hole: one has to shoot it out.</summary>
[Resource("Game_SA_E7_1")]
public sealed class Holes : MoonLevel
{
    /// <summary>From whoever begins to the two halves of the caterpillar and to the middle of the light between them, in metres.</summary>
    static readonly Vector3 Front = new(9.3f, 0, 0.8f), End = new(-8.6f, 0, -1.1f), Between = new(0.3f, 0, 0.2f);

    /// <summary>What the light around him makes of the colours of cheese, as factors: it has a violet skin here.</summary>
    static readonly Color Lilac = new(0.86f, 0.7f, 2.5f);

    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        ..................
        ..................
        ...E...E....E.....
        ....a....b........
        ..................
        ..BBKBBBBKBBBBBB..
        ......J...J.......
        ..................
        ...?.a.b..........
        ..................
        ........@.........
        ..................
        ..................
        """)
    { Marks = "ab", Theme = Theme with { Draw = static map => new MoonModel(map) { Lamplight = Lilac, Pool = 13 }, Foreground = 4, Width = 1.36f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override Vector3 Lamp => new(37, -14, -20);
    protected override float LampSize => 0.41f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 145),
        ['K'] = Awaiting(Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3700, damage: 170, speed: 0)),
        ['J'] = Awaiting(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 110), range: 11),
        ['?'] = Prop(CubeHole.Build),
    };

    /// <summary>Those who see the player from the start let him look around first: until he fires, or comes nearer.</summary>
    static Role Awaiting(Role enemy, float range = 0) => Hidden(enemy, "watch", range, after: 8);

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var start = Middle('@');
        scene.Add(Caterpillar.BuildFront(start + Front));
        scene.Add(Caterpillar.BuildEnd(start + End));
        scene.Add(new SceneObject("light", at: start + Between) { Model.Of<CaterpillarMatModel>().Stand() });
        Vector3[][] pairs = [[.. PlacesOf('a')], [.. PlacesOf('b')]];
        foreach (var pair in pairs)
            scene.Add(new SceneObject("way", at: pair[1], turn: Space.Degrees(Space.Look(pair[0] - pair[1]))) { new ThrowPathModel(Vector3.Distance(pair[0], pair[1])).Stand() });
        foreach (var place in pairs.SelectMany(static pair => pair))
            scene.Add(ShellHole.Build(place, new Bullseye { Height = 0 }));
        scene.Add(new SceneObject("tunnels") { new Tunnels { Ways = [.. pairs.SelectMany(static pair => new[] { (pair[0], pair[1]), (pair[1], pair[0]) })] } });
    }
}
