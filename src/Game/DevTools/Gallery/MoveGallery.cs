/*
 * Stages a duel for each move in KongFu_YongChun.All, once from afar and once from nearby. Build
 * sets up the two tanks and gives the fighter's tank a Player, which knows the foe and the number
 * of the move. The Player then runs a timed script: it opens on the foe at 1 s and orders the move
 * at 2 s.
 */
using Game.Combat;
using Game.DevTools.Gallery.Exhibits;
using Game.Tanks.KongFuTank;

namespace Game.DevTools.Gallery;

/// <summary>
/// The Wooden Fighter plays one of his moves, as his driver sees it: "Gallery/Move/sdsd". His chain opens one second after the scene, and the move is ordered
/// half a second later. "Gallery/Move/sdsd near" looks closer.
/// </summary>
[Resource("Gallery/Move")]
sealed class MoveGallery : TemplateTable<(int Move, bool IsNear)>
{
    /// <summary>
    /// The number kept is the place of the move in All, and Play uses it as an index into
    /// fighter.Moves, so both must have the same order. Equal Keys would make ToDictionary throw.
    /// </summary>
    protected override IReadOnlyDictionary<string, (int Move, bool IsNear)> Rows =>
        (from move in KongFu_YongChun.All.Index()
         from isNear in new[] { false, true }
         select (move.Item.Keys, move.Index, isNear)).ToDictionary(static row => row.isNear ? $"{row.Keys} near" : row.Keys, static row => (row.Index, row.isNear));

    protected override SceneObject Build(string name, (int Move, bool IsNear) row)
    {
        var (tank, foe) = (Put(TankType.KongFuTank, team: 1, new(0, 0, -2)), Put(TankType.E8, team: 2, new(0.5f, 0, 1.6f)));
        tank.Add(new Player { Move = row.Move, Foe = foe });
        return new(name)
        {
            Skirmish.On(Skirmish.Meadow),
            row.IsNear ? new("camera", at: new(5, 3.4f, -3.6f), turn: new(27, 310, 0)) { new Camera { FieldOfView = 40 } }
                : Skirmish.View(),
            Template.Draft("System/HealthStrips"),
            tank, foe,
        };
    }

    static SceneObject Put(TankType type, int team, Vector3 at)
    {
        var tank = Skirmish.Tank(type, team, at);
        tank.Get<NetTankBody>().SerAPI_InitHP(6000);
        return tank;
    }

    sealed class Player : Component
    {
        public required int Move { get; init; }
        public required SceneObject Foe { get; init; }

        /// <summary>
        /// This is static state, shared beyond this scene, and it is set before OnStart begins the
        /// script.
        /// </summary>
        protected override void OnCreate() => BaseCampObject.localCampObject = Object.Get<NetTankBody>();

        protected override void OnStart() => Run(Play());

        IEnumerator<Wait> Play()
        {
            var tank = Object.Get<KongFuTank>();
            var (fighter, enemy) = (tank.Fighter, Foe.Get<BaseTankBody>());
            yield return Wait.Seconds(1);
            fighter.Open(Foe.Position, enemy);
            yield return Wait.Seconds(0.5f);
            // Only golden moves get this Restore, but the waits on both sides of it hold for all,
            // so each move is ordered at the same time.
            if (fighter.Moves[Move].IsGolden)
                tank.Restore(100, isOpen: true);
            yield return Wait.Seconds(0.5f);
            // The foe's position is read anew here, as it may have moved since Open.
            fighter.Follow(fighter.Moves[Move], Foe.Position, enemy);
        }
    }
}
