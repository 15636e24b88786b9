using Game.Battlefield.Props;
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
        ....J...J.....J...
        ..................
        ...b^.......^b....
        ........^.........
        ..................
        .....j..@.........
        ..................
        ..................
        """)
    { Marks = "^", Theme = Theme with { Draw = static map => new MoonModel(map) { IsSmooth = true, Pool = 9.5f }, Foreground = 4.4f } };

    /// <summary>What a star leaves behind that flies.</summary>
    static readonly Paint[] Rainbow = [new(0x8E5BE8, 0), new(0x38A0F5, 0), new(0x45CF7A, 0), new(0xFFF27A, 0), new(0xFFA02E, 0), new(0xFF5C9A, 0)];

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'E';
    protected override Vector3 Lamp => new(37, -14, -20);
    protected override float LampSize => 0.41f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E7, BTAILevel.Simple, yaw: 180, hp: 7800, damage: 110, speed: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2800, damage: 106),
        ['^'] = Prop("Devices/Spring/Way", yaw: 0, fit: static spring => spring.Get<ThrowSight>().IsEnabled = false), // stars show the way
        ['j'] = Prop("Props/MoonJack", yaw: 0, static jack => jack.LocalPosition += new Vector3(1.5f, 0, 0.8f)),
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.LocalPosition += new Vector3(0, High, Aside)),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        const float Side = 1.7f * LaughingStarModel.Radius;
        scene.Add(new SceneObject("laughing star", at: new(7.7f, 0, -16.1f)) { Lively.Stand<LaughingStarModel>(), new Obstacle { Size = new(Side, 4, Side) } });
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
