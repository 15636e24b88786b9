using Game.Battlefield.Scenery;
using Game.Combat.Driving;

namespace Game.Battle.Chapters.E7;

/// <summary>What one fires into a hole goes through the moon, and comes out behind them. The cube lies in a third hole: one has to shoot it out.</summary>
[Resource("Game_SA_E7_1")]
public sealed class Holes : MoonLevel
{
    /// <summary>Seconds for which nobody stirs, unless the player begins.</summary>
    const float Patience = 8;

    /// <summary>From whoever begins to the two halves of the dachshund, in metres.</summary>
    static readonly Vector3 Front = new(9.4f, 0, 0), End = new(-9.4f, 0, 0);

    /// <summary>This moon is of green cheese: what the light around the player and the dusk beyond make of the colours of others, as factors.</summary>
    static readonly Color Green = new(0.41f, 1.08f, 1), Teal = new(0.08f, 0.73f, 1.3f);

    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        .........?........
        ..................
        ..................
        ..E.a..E.b..E.....
        ..................
        ..BBKBBBBKBBBBBB..
        .......J...J......
        ..................
        ......a...b.......
        ..................
        ........@.........
        ..................
        ..................
        """)
    { Marks = "ab", Theme = Theme with { Draw = static map => new MoonModel(map) { Lamplight = Green, Dusk = Teal, Pool = 11.5f }, Foreground = 4, Width = 1.38f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override Vector3 Lamp => new(37, -14, -20);
    protected override float LampSize => 0.41f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Awaiting(Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 145)),
        ['K'] = Awaiting(Enemy(TankType.E9, BTAILevel.Doorstop, yaw: 180, hp: 3700, damage: 170, speed: 0)),
        ['J'] = Awaiting(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2200, damage: 110), range: 11),
        ['?'] = Prop(CubeHole.Build),
    };

    /// <summary>All let the player look around first: until he hits somebody, or comes nearer.</summary>
    static Role Awaiting(Role enemy, float range = 0) => Hidden(enemy, "watch", range, after: Patience, breath: Patience);

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var start = Middle('@');
        scene.Add(Dachshund.BuildFront(start + Front));
        scene.Add(Dachshund.BuildEnd(start + End));
        scene.Add(new SceneObject("jumper", at: start) { Model.Of<DachshundMatModel>().Stand() });
        Vector3[][] pairs = [[.. PlacesOf('a')], [.. PlacesOf('b')]];
        foreach (var pair in pairs)
            scene.Add(new SceneObject("way", at: pair[1], turn: Space.Degrees(Space.Look(pair[0] - pair[1]))) { new ThrowPathModel(Vector3.Distance(pair[0], pair[1])).Stand() });
        foreach (var place in pairs.SelectMany(static pair => pair))
            scene.Add(ShellHole.Build(place, new Bullseye { Height = 0 }));
        scene.Add(new SceneObject("tunnels") { new Tunnels { Ways = [.. pairs.SelectMany(static pair => new[] { (pair[0], pair[1]), (pair[1], pair[0]) })] } });
    }
}
