using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>On the moon a spring throws one twenty metres: onto the heads of those who stand there. The cube hangs between two of them.</summary>
[Resource("Game_SA_E7_0")]
public sealed class MoonHop : MoonLevel
{
    /// <summary>How far a spring throws one here, in metres, and the shadows that show it.</summary>
    const float Throw = 18;
    const int Marks = 8;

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
        ........@.........
        ..................
        ..................
        """)
    { Marks = "@?EJ^", Theme = Theme with { Foreground = 4.4f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'E';
    protected override Vector3 Lamp => new(-27, -13, -17.5f);

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['E'] = Enemy(TankType.E7, BTAILevel.Simple, yaw: 180, hp: 7800, damage: 125, speed: 0),
        ['J'] = Enemy(TankType.E2, BTAILevel.DodgeFire, yaw: 180, hp: 2800, damage: 120),
        ['^'] = Prop("Devices/Spring/Way", yaw: 0),
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.LocalPosition += new Vector3(0, High, Aside)),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(Flag(aside: 10.7f));
        scene.Add(new SceneObject("stomp") { new Stomp { Trampolines = [.. PlacesOf('E')] } });
        foreach (var place in PlacesOf('E'))
            scene.Add(new SceneObject("trampoline", at: place) { Model.Of<TrampolineModel>().Stand() });
        scene.Add(new SceneObject("landing shadow") { new LandingShadow() });
        foreach (var spring in PlacesOf('^'))
            scene.Add(new SceneObject("way", at: spring) { from step in Enumerable.Range(1, Marks - 1) select Footprint(step) });
        scene.Add(FallenDuck.Build(over: PlacesOf('^').Last()));
    }

    /// <summary>Round shadows lead from a spring to the head onto which it throws, and grow on the way.</summary>
    static SceneObject Footprint(int step) => new("shadow", at: new(0, 0.03f, step * Throw / Marks))
    {
        new Decal { Color = Color.Hex(0x3A1450, 0.5f), Size = new(0.9f + 0.16f * step), Softness = 0.3f },
    };
}
