/*
 * Sets up an arena of two raised sides with a gap between them, and the scenery beside it. The
 * drawing holds the layers of the map, the ways of the springs and the theme, which has SofasModel
 * draw it all. Decorate then adds a cinema for each team, whose endless clips find what they turn
 * by the part names that ProjectorModel and RabbitModel give out.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>Two sofas face each other, and between them lies what both want. The way round is long; the springs in the cushions know a shorter one.</summary>
[Resource("Game_OL_5")]
public sealed class Sofas : ArenaScene
{
    /// <summary>
    /// In the last row the arrows of the springs stand in columns 8 and 15, counted from 0. Those
    /// are the last raised cells before the six of the gap, and the arrows point at each other
    /// across it. Whoever widens the gap has to move them too.
    /// </summary>
    static readonly ArenaMap Drawing = new(
        """
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        111111111......111111111
        """,
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS...................aSS
        SS..b....<............SS
        SS..b.................SS
        SS............>.....a.SS
        SS....b........b......SS
        SS...................aSS
        """,
        """
        SS....................SS
        ........................
        ....+.......&...........
        .......?...c............
        ...........x............
        .....O..................
        ..........c.............
        ...........ZZ...........
        """)
    {
        Theme = new() { Draw = static map => new SofasModel(map), Softness = 0 },
        Ways = new Dictionary<string, string>
        {
            ["Devices/Spring/Way"] =
                """
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ........>......<........
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>The reels turn by as much as from one hole to the next.</summary>
    static readonly Clip Showing = new Clip("showing") { IsEndless = true }
        .Turn(ProjectorModel.LeftReel, [(0, default), (1.2f, new(0, 72, 0))], Ease.Linear)
        .Turn(ProjectorModel.RightReel, [(0, default), (1.2f, new(0, 72, 0))], Ease.Linear);

    /// <summary>
    /// It starts and ends at rest, so the loop has no jump, and from 2 to 3.2 s the arm is still.
    /// </summary>
    static readonly Clip Reaching = new Clip("reaching") { IsEndless = true }
        .Turn(RabbitModel.Arm, [(0, default), (0.5f, new(0, 0, 12)), (1, new(0, 0, -6)), (1.5f, new(0, 0, 10)), (2, default), (3.2f, default)]);

    /// <summary>Beside each team a projector shows a film to a rabbit, and whoever begins is in the picture.</summary>
    protected override void Decorate(SceneObject scene)
    {
        const float Seat = BattleMap.BlockHeight, Back = 2 * BattleMap.BlockHeight;
        // Places are given for one side only; the turned parent brings the film from (-25.5, -7.5)
        // to (25.5, 7.5) for the other.
        foreach (var yaw in new[] { 0, 180 })
        {
            var (projector, rabbit) = (Lively.Stand<ProjectorModel>(Showing), Lively.Stand<RabbitModel>(Reaching));
            // The clip turns only the arm, so it does not touch the head that this component is
            // on.
            rabbit.Part(RabbitModel.Head).Add(new Onlooker { Bow = 8 });
            var film = Model.Of<FilmModel>().Stand();
            // Only the beam is a part of its own and fades; the light painted on the picture keeps
            // its colour.
            film.Part(FilmModel.Beam).Get<ModelView>().Color = Color.White.Fade(0.75f);
            // The places of film and projector belong together, for the beam begins at
            // FilmModel.Lens, measured from the film: -25.5 - 3 gives x = -28.5, near the
            // projector's right end. If only one is moved, the beam no longer begins at the lens.
            scene.Add(new SceneObject("cinema", turn: new(0, yaw, 0))
            {
                new("film", at: new(-25.5f, Seat, -7.5f)) { film },
                new("projector", at: new(-31.3f, Back, -8.8f), scale: new(0.88f)) { projector },
                new("rabbit", at: new(-16.4f, Seat, -10.1f)) { new Obstacle { Size = new(5, 3.5f, 9) }, rabbit },
            });
        }
    }
}
