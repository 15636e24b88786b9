using Game.Battlefield.Scenery;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E7;

/// <summary>On the moon a spring throws one twenty metres: onto the heads of those who stand there. The cube hangs between two of them.</summary>
[Resource("Game_SA_E7_0")]
public sealed class MoonHop : MoonLevel
{
    /// <summary>How far a spring throws one here, in metres.</summary>
    const float Throw = 18;

    /// <summary>Metres above the ground, and beyond the middle of its cell: there one flies through the cube.</summary>
    const float High = 4.2f, Aside = 1.2f;

    /// <summary>So pale is the cheese below the kangaroos that their orange stands out.</summary>
    static readonly Color Cream = new(1.26f, 1.24f, 1.42f);

    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        ..................
        ....E.......E.....
        ........E.?.......
        ..................
        ....BB......BB....
        ...J....J.....J...
        ..................
        ...b^.......^b....
        ........^.........
        ..................
        .....j..@..k......
        ..................
        ..................
        """)
    { Marks = "^", Theme = Theme with { Draw = static map => new MoonModel(map) { Pool = 16, Lamplight = Cream, HasWax = true }, Foreground = 4.4f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'E';
    protected override Vector3 Lamp => new(37, -14, -20);
    protected override float LampSize => 0.41f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E7, BTAILevel.Simple, yaw: 180, hp: 7800, damage: 110, speed: 0),
        ['J'] = Hidden(Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2800, damage: 106), "patrol", range: 14, after: 8), // he may look around first
        ['^'] = Prop("Devices/Spring/Way", yaw: 0, fit: static spring => spring.Get<ThrowSight>().IsEnabled = false), // stars show the way
        ['j'] = Prop("Props/MoonKangaroo", yaw: 0, static kangaroo => (kangaroo.LocalPosition, kangaroo.LocalScale) = (new(3, 0, -1.1f), new(0.87f))),
        ['k'] = Prop("Props/MoonJoey", yaw: 0, static joey => (joey.LocalPosition, joey.LocalScale) = (new(-0.4f, 0, -1.2f), new(0.61f))),
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.LocalPosition += new Vector3(0, High, Aside)),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("stomp") { new Stomp { Trampolines = [.. PlacesOf('E')] } });
        foreach (var place in PlacesOf('E'))
            scene.Add(new SceneObject("trampoline", at: place) { Model.Of<TrampolineModel>().Stand() });
        scene.Add(new SceneObject("landing shadow") { new LandingShadow() });
        foreach (var spring in PlacesOf('^'))
            scene.Add(new SceneObject("way", at: spring) { new ThrowPathModel(Throw).Stand() });
        scene.Add(FallenDuck.Build(over: PlacesOf('^').Last()));
    }
}
