/*
 * Sets up a moon level in which shots and the cube travel round the moon. The map places letters,
 * Cast says what stands at each of them, and Furnish adds scenery and helpers, nearly all of it
 * placed relative to the player's cell. One Boomerangs component is shared between its own object
 * and the night light.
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
    /// The Theme that is copied here is the one inherited from the level, and only the copy gets
    /// another ground and foreground.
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
    { Theme = Theme with { Draw = static map => new MoonModel(map) { IsSmooth = true, Pool = 13.5f }, Foreground = 6.8f, Width = 1.34f } };

    /// <summary>Of the trail that the kangaroo's boomerang leaves.</summary>
    static readonly Paint White = new(0xFFFFFF, 0), Pale = new(0x55CCF8, 0), Blue = new(0x2F80EE, 0);

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';
    protected override float LampSize => 0.5f;

    /// <summary>
    /// One entry serves every cell with its letter: three for K, which is also the Goal, and two
    /// for J. Extras are given as functions that make a new component, not as finished ones.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = With(Enemy(TankType.T80, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 180), static () => new Gifted { First = 0.5f, Pause = 1000 }),
        ['J'] = Enemy(TankType.E7, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 250),
        ['?'] = Prop("Props/BonusCube", yaw: 0, fit: static cube => cube.Add(new Satellite())),
    };

    protected override void Furnish(SceneObject scene)
    {
        // This comes first: the night light is looked up below without a check for null, and
        // nothing in this method adds it.
        base.Furnish(scene);
        // The player looks along z, so negative x is to his left: the rhino stands there, and the
        // kangaroo to his right.
        scene.Add(new SceneObject("rhino", at: Middle('@') + new Vector3(-7.8f, 0, 0.5f)) { Lively.Stand<RhinoModel>(), new Obstacle { Size = new(5.5f, 4, 5) } });
        scene.Add(new SceneObject("kangaroo", at: Middle('@') + new Vector3(7.6f, 0, 1)) { Lively.Stand<KangarooModel>(), new Obstacle { Size = new(5, 4, 5) } });
        scene.Add(new TrailModel(middle: Middle('@').XZ_To_Vector2() + new Vector2(0.4f, 6.5f), radius: 4.4f, from: 112, to: -26, White, Pale, Blue, Pale, White).Stand());
        scene.Add(BoomerangModel.Fly(at: Middle('@') + new Vector3(-2.4f, 2.4f, 7.9f)));
        // Kept in a variable because Ducking has to get the very component that is in the scene; a
        // second one would be another object with its own state.
        var boomerangs = new Boomerangs();
        scene.Add(new SceneObject("boomerangs") { boomerangs });
        scene.Add(new FlightPathModel(Middle('@'), to: 12).Stand());
        scene.Add(new SceneObject("edge mark") { new EdgeMark() });
        scene.Find("night light")!.Add(new Ducking { Shells = boomerangs });
        scene.Add(FlyingDuck.Build(from: Middle('@') + new Vector3(0, 0, 5)));
    }
}
