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

    /// <summary>So blue is the dusk that the kangaroo's orange stands out.</summary>
    static readonly Color Evening = new(0.47f, 0.5f, 2.3f);

    /// <summary>From where the player begins to the kangaroo and to the head off which it has bounced, in metres.</summary>
    static readonly Vector3 Kangaroo = new(-7.9f, 0, -2), Bonked = new(9.8f, 0, 1);

    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        .....E.J..........
        ............E.....
        ........E.?.......
        ..................
        ..................
        ..........J.......
        ..............J...
        ............^.....
        ........^.........
        ..................
        ........@.........
        ..................
        ..................
        """)
    { Marks = "^", Theme = Theme with { Draw = static map => new MoonModel(map) { Dusk = Evening }, Foreground = 2, Width = 1.4f } };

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
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.LocalPosition += new Vector3(0, High, Aside)),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var start = Middle('@');
        scene.Add(new SceneObject("start", at: start) { Model.Of<HopsModel>().Stand() });
        scene.Add(MoonKangaroo.Build(start + Kangaroo));
        scene.Add(MoonMan.Build(start + Bonked));
        scene.Add(new SceneObject("stomp") { new Stomp { Trampolines = [.. PlacesOf('E')] } });
        foreach (var place in PlacesOf('E'))
            scene.Add(new SceneObject("trampoline", at: place) { Model.Of<TrampolineModel>().Stand() });
        scene.Add(new SceneObject("landing shadow") { new LandingShadow() });
        foreach (var spring in PlacesOf('^'))
            scene.Add(new SceneObject("way", at: spring) { new ThrowPathModel(Throw).Stand() });
        scene.Add(FallenDuck.Build(over: PlacesOf('^').Last()));
    }
}
