using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Combat.Driving;

namespace Game.Battle.Chapters.E7;

/// <summary>What one fires into a hole goes through the moon, and comes out behind them. The cube lies in a third hole: one has to shoot it out.</summary>
[Resource("Game_SA_E7_1")]
public sealed class Holes : MoonLevel
{
    /// <summary>Where a flamingo shows what holes do: beside the player, and in nobody's way.</summary>
    static readonly Vector3 Flamingo = new(4.4f, 0, -14.4f);

    /// <summary>Few and large, where nobody takes them for holes.</summary>
    static readonly (Vector3 Place, float Radius)[] Craters = [(new(-14, 0, -5.7f), 1.7f), (new(-9.8f, 0, -15.5f), 2), (new(14, 0, 7), 2)];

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
        ...J......J.......
        ..................
        ...?.a.b..........
        ..................
        .......@..........
        ..................
        ..................
        """)
    { Marks = "ab", Theme = Theme with { Draw = static map => new MoonModel(map) { IsCleared = true, IsFresh = true, Dusk = Lagoon, Lamplight = Shallows, Ahead = new(7.2f, 2), Pool = 15.5f, Craters = Craters }, Foreground = 4, Width = 1.36f } };

    /// <summary>What makes cheese turquoise, and mint around whoever begins.</summary>
    static readonly Color Lagoon = new(0.3f, 1.03f, 2.1f), Shallows = new(0.52f, 1.25f, 1.95f);

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override Vector3 Lamp => base.Lamp + new Vector3(-2.1f, 0, 2.8f);
    protected override float LampSize => 0.5f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 160),
        ['K'] = Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3700, damage: 190, speed: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 120),
        ['?'] = Prop(CubeHole.Build),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("flamingo", at: Flamingo)
        {
            Lively.Stand<FlamingoModel>(),
            Model.Of<FlamingoTunnelModel>().Stand(),
            new("neck", at: FlamingoModel.Entry) { new Obstacle { Size = new(2.6f, 4, 2.6f) } },
            new("body", at: new(-0.6f, 0, 0.8f)) { new Obstacle { Size = new(5, 4, 3.6f) } },
            new("head", at: FlamingoModel.Exit) { new Obstacle { Size = new(3, 4, 3) } },
        });
        Vector3[][] pairs = [[.. PlacesOf('a')], [.. PlacesOf('b')]];
        foreach (var pair in pairs)
            scene.Add(new SceneObject("way", at: pair[1], turn: Space.Degrees(Space.Look(pair[0] - pair[1]))) { new ThrowPathModel(Vector3.Distance(pair[0], pair[1])).Stand() });
        foreach (var place in pairs.SelectMany(static pair => pair))
            scene.Add(ShellHole.Build(place, new Bullseye { Height = 0 }));
        scene.Add(new SceneObject("tunnels") { new Tunnels { Ways = [.. pairs.SelectMany(static pair => new[] { (pair[0], pair[1]), (pair[1], pair[0]) })] } });
    }
}
