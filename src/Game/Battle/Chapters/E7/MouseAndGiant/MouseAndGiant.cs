using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E7;

/// <summary>
/// The mouse that once stole the cheese is back, on a giant. He charges, and sticks in any hole on his way: the first lies between him and the player. When he burns, the
/// mouse leaps out. The cube rides on him, and a spring throws one there.
/// </summary>
[Resource("Game_SA_E7_4")]
public sealed class MouseAndGiant : MoonLevel
{
    /// <summary>How fast the spring throws ahead and up, as shares of what it does elsewhere on the moon, and metres from its cell to the line of a giant who sticks in the first hole.</summary>
    const float Throw = 0.67f, Rise = 0.75f, Aside = 1.7f;

    /// <summary>The size of holes out of which mice come, as a share of those in which he sticks.</summary>
    const float Small = 0.7f;

    /// <summary>Metres from the middle of his cell to where he waits, close behind the first hole: one sees him whole.</summary>
    const float Nearer = 1.9f;

    /// <summary>Metres from the middle of the player's cell to where he begins, close before that hole.</summary>
    const float Ahead = 1.65f;

    /// <summary>Metres that he sees: he has come for the player.</summary>
    const float View = 30;

    /// <summary>From the middle of the player's cell to that of the light in which he sees the thief, in metres.</summary>
    static readonly Vector3 Light = new(0.7f, 0, 5);

    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        ..................
        ..................
        .....b.......b....
        ..................
        ..................
        .....b.......b....
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        ..................
        """,
        """
        ..................
        ..................
        ..................
        ..................
        ...J.........J....
        ..................
        ..................
        ..................
        ...J....K.........
        ..................
        ........h..^.h....
        ..................
        ........@..h......
        ..................
        ........?.........
        ..................
        """)
    { Marks = "^", Theme = Theme with { Foreground = -7.6f, Width = 1.12f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override Vector3 Lamp => base.Lamp + new Vector3(-0.2f, 0, 0.1f);
    protected override float LampSize => 0.33f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0, back: -Ahead),
        ['K'] = With(Enemy(TankType.T101, BTAILevel.Chasing, yaw: 180, hp: 7000, damage: 400, view: View), static () => new Mends { Share = 0.15f },
            static () => new Bull(), static () => new OnDeck(), static () => new Thief(), static () => new Spoils()),
        ['J'] = With(Hidden(Enemy(TankType.E8, BTAILevel.Chasing, yaw: 180, hp: 2900, damage: 270), "mice", after: 60), static () => new MouseMask(), static () => new FromBelow()),
        ['h'] = Prop(static () => new("hole") { new Hollow(), new Snare() }),
        ['^'] = Prop("Devices/Spring/Way", yaw: -90, static spring =>
        {
            spring.LocalPosition += new Vector3(0, 0, Aside);
            var box = spring.Get<NetSpringBox>();
            (box.horMulti, box.verMulti) = (Throw, Rise);
        }),
        ['?'] = Cube(),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.FindBelow<Bull>(inactive: true)!.Object.LocalPosition -= new Vector3(0, 0, Nearer);
        scene.Add(new SceneObject("detective", at: Middle('@') + new Vector3(-7.75f, 0, 3.5f))
        {
            new Obstacle { Size = DetectiveModel.Size },
            Lively.Stand<DetectiveModel>(),
            BlindSpot.Build(at: new(-5.2f, 3.4f), size: new(7, 4.5f)),
        });
        scene.Add(new SceneObject("tracks", at: Middle('@') + Light) { Model.Of<MouseTracksModel>().Stand() });
        foreach (var hole in PlacesOf('J'))
            scene.Add(new SceneObject("mouse hole", at: hole, scale: new(Small)) { new Hollow() });
    }
}
