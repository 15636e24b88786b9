/*
 * Sets up one level on the moon: a letter map places things, Cast turns letters into tanks and the
 * cube, and Furnish adds what has no letter. Boomerangs takes over the player's shells at the edge
 * and leads them along an Orbit. Its Left event, raised as each one goes over, stirs the rhino and
 * the night light. The cube and the duck follow Orbits of their own.
 */
using Game.Battle.Levels;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>What one fires over the edge comes round the moon, and hits the rhinos in their thin backs. The cube flies round, too: one has to be in its way.</summary>
[Resource("Game_SA_E7_2")]
public sealed class OnceAround : MoonLevel
{
    /// <summary>
    /// Furnish measures from '@' too: whoever moves it also moves the rhino, the doughnut and the
    /// duck's start. The cube must not stand at the scene's origin, for Satellite takes its
    /// direction from the way there.
    /// </summary>
    static readonly BattleMap Map = new(Moon,
        """
        ..................
        ..................
        ..................
        ..................
        ........K.........
        .....K.......K....
        ..................
        ..................
        ....J..b....b.J...
        ..................
        ...?..............
        ..................
        ..................
        ........@.........
        ..................
        ..................
        """)
    { Theme = Theme with { Draw = static map => new MoonModel(map) { IsIced = true, Pool = 11.5f }, Foreground = 6.8f, Width = 1.34f } };

    /// <summary>Beside whoever begins, in metres from him.</summary>
    static readonly Vector3 Rhino = new(8.7f, 0, 0), Doughnut = new(-6.7f, 0, 6.5f);

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override Vector3 Lamp => new(-26, -13, -18.2f);
    protected override float LampSize => 0.45f;

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.T80, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 180), static () => new Gifted { First = 0.5f, Pause = 1000 }),
        ['J'] = Enemy(TankType.E7, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 250),
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.Add(new Satellite())),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        var start = Middle('@');
        var boomerangs = new Boomerangs();
        scene.Add(new SceneObject("boomerangs") { boomerangs });
        var rhino = Lively.Stand<RhinoModel>();
        // This sits on the model and not on the object that holds the Obstacle, so only the
        // picture leaps and the obstacle stays put.
        rhino.Add(new Startled { Shells = boomerangs, Leap = 16 });
        scene.Add(new SceneObject("rhino", at: start + Rhino)
        {
            rhino,
            new Obstacle { Size = RhinoModel.Size },
        });
        scene.Add(new SceneObject("doughnut", at: start + Doughnut) { Model.Of<BittenDoughnutModel>().Stand() });
        scene.Add(new SceneObject("edge mark") { new EdgeMark() });
        // The night light has to be in the scene by now, as nothing here checks for null.
        var lamp = scene.Find("night light")!;
        lamp.Add(new LightSleeper { Shells = boomerangs });
        lamp.Add(new Startled { Shells = boomerangs, Leap = -26 });
        scene.Add(FlyingDuck.Build(from: start + new Vector3(0, 0, 5)));
    }
}
