using Game.Battlefield.Ballroom;
using Game.Battlefield.Scenery;
using Game.Combat;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// On a dance floor, a king gives a ball. He sits on a ball of mirrors that turns to a waltz, and its beams sweep the floor
/// in time. Who dances just ahead of one leads all who follow him into the light, and in the end the king himself.
/// </summary>
[Resource("Game_SA_E4_4")]
public sealed class MirrorBall : AtticLevel
{
    static readonly BattleMap Map = new(
        """
        2222222222222222222
        2222222222222222222
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        22...............22
        2211111111111111122
        2222222222222222222
        """,
        """
        ...................
        ..r.t.rt.r.tr.t.r..
        ...................
        .t.J...........J.r.
        ...................
        .r...............t.
        ...................
        .t.......O.......r.
        ...................
        .r...t.....@..p..t.
        ....?..............
        .t...............r.
        ..J................
        ................J..
        ...................
        ...................
        """,
        """
        ...................
        ...................
        ...................
        ...................
        ...................
        ...................
        ...................
        .........K.........
        ...................
        ...................
        ...................
        ...................
        ...................
        ...................
        ...................
        ...................
        """)
    {
        Theme = Attic.Theme with { Draw = static map => new BallroomModel(map), Foreground = -6.7f, Width = 1.15f },
        Things = new Dictionary<char, string> { ['r'] = "Props/Guest/Pink", ['t'] = "Props/Guest/Blue", ['p'] = "Levels/DancingPig" },
    };

    /// <summary>By how much the ball stands nearer to whoever looks than its cell, in metres: so one sees all of the king on top.</summary>
    static readonly Vector3 Seat = new(-0.8f, 0, -1.2f);

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'K';

    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['O'] = Prop("Props/BallOfMirrors", yaw: 0, static ball => ball.LocalPosition += Seat),
        ['J'] = Enemy(TankType.E4, BTAILevel.DodgeFire, yaw: 180, hp: 2340, damage: 120),
        ['K'] = OnTheBall(With(Boss(Enemy(TankType.E101, BTAILevel.Chasing, yaw: 180, hp: 6200, damage: 300)), static () => new Host())),
        ['?'] = InTheLight(Cube()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("limelight", out var limelight, at: Middle('@') + new Vector3(8, 8, -5.7f)) { new PointLight { Color = Color.Hex(0xFFF0E0), Strength = 3.2f, Radius = 13 } });
        scene.Add(new SceneObject("star", at: Middle('@') + new Vector3(0, 0, 1)) { Model.Of<DanceStarModel>().Stand() });
        scene.Add(new SceneObject("gala") { new Gala { Limelight = limelight }, new InStep() });
    }

    static Role OnTheBall(Role king) => king.Fitted(static tank => tank.LocalPosition += Seat with { Y = BallOfMirrors.Top });

    /// <summary>Until one stands next to it, nothing shows it but a spot of light: the only one that does not move.</summary>
    static Role InTheLight(Role cube)
    {
        const float Near = 4;
        return With(cube, static () => BallOfMirrors.Spot(Color.Hex(0xFFF4DC), 1.3f), static () => new InTheDark
        {
            IsSeen = static place => BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, place) < Near,
        });
    }
}
