using Game.Battlefield.Belongings;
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
        .....j..@.........
        ..................
        ..................
        """)
    { Marks = "^", Theme = Theme with { Draw = static map => new MoonModel(map) { Pool = 0 }, Foreground = 4.4f } };

    /// <summary>How the kangaroo has come from the flat tank to its trampoline.</summary>
    static readonly Paint[] Rainbow = [new(0x5A48E0, 0), new(0x38A0F5, 0), new(0x45CF7A, 0), new(0xFFF27A, 0), new(0xFFA02E, 0), new(0xFF5C9A, 0)];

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
        ['j'] = Prop("Props/MoonKangaroo", yaw: 0, static kangaroo => kangaroo.LocalPosition += new Vector3(2.1f, 0, -1.1f)),
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.LocalPosition += new Vector3(0, High, Aside)),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("flat tank", at: new(7.7f, 0, -16.1f), turn: new(0, 15, 0)) { new ImpactModel(3.9f, new(0xFF8A2E, 0), new(0xFFF6DC, 0)).Stand(), Model.Of<FlatTankModel>().Stand() });
        scene.Add(new TrailModel(middle: Middle('@').XZ_To_Vector2() + new Vector2(1.6f, -17.6f), radius: 18, from: -29, to: 23, Rainbow).Stand());
        scene.Add(new SceneObject("stomp") { new Stomp { Trampolines = [.. PlacesOf('E')] } });
        foreach (var place in PlacesOf('E'))
            scene.Add(new SceneObject("trampoline", at: place) { Model.Of<TrampolineModel>().Stand() });
        scene.Add(new SceneObject("landing shadow") { new LandingShadow() });
        foreach (var spring in PlacesOf('^'))
            scene.Add(new SceneObject("way", at: spring) { new ThrowPathModel(Throw).Stand() });
        scene.Add(FallenDuck.Build(over: PlacesOf('^').Last()));
    }
}
