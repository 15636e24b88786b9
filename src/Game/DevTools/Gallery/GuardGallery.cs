/*
 * Sets three computer-driven tanks on a small walled map, each with another way of patrolling, and
 * later sends in a tank of the other team. Build makes the ground, the waypoints and the guards,
 * and gives each guard an AITankController as its mind. Server starts a server if none runs and
 * brings the guest after a delay. The guards belong to team 2 through EnemyTanksSetter and the
 * guest to team 1, which is what makes them opponents.
 */
using Game.Ai;
using Game.Ai.Guards;
using Game.Ai.Navigation;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Marks;
using Game.DevTools.Bouts;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>Three guards on their rounds: from point to point, around a post, and anywhere. After a while somebody comes whom they did not expect.</summary>
[Resource("Gallery/Guards")]
sealed class GuardGallery : Template
{
    /// <summary>
    /// Used twice, to build the visible ground and to give NavGround its shape, so that what the
    /// guards see as free agrees with what stands there.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        1111111111111111
        1..............1
        1..BB......BB..1
        1..............1
        1.....bbbb.....1
        1..............1
        1..............1
        1111111111111111
        """);

    protected override SceneObject Build(string name)
    {
        var ground = Map.Build();
        ground.Add(new NavGround { Shape = new DrawnShape(Map) });
        // The first guard's round, in order: down the left side, across, and up again. The same
        // objects are added to the scene and handed to the guard as wayPoints, and the guard
        // starts at z = 3, between the first two.
        SceneObject[] rounds = [new("1", at: new(-19, 0, 7)), new("2", at: new(-19, 0, -6)), new("3", at: new(-11, 0, -6)), new("4", at: new(-11, 0, 1))];
        return new(name)
        {
            new("camera", at: new(0, 30, -17), turn: new(62, 0, 0)) { new Camera { FieldOfView = 42 } },
            new EffectStock(),
            Ring.Battle(new SkidMarkPool()),
            ground,
            new("rounds") { rounds },
            new("server") { new Server() },
            new("guards")
            {
                new EnemyTanksSetter { Team = 2 },
                Guard(TankType.E1, new(-19, 0, 3), new() { patrolType = PatrolType.WayPointPatrol, wayPoints = rounds, aiSpeed = 3 }),
                Guard(TankType.E2, new(12, 0, -5), new() { aiSpeed = 2 }),
                Guard(TankType.E5, new(0, 0, 6), new() { patrolType = PatrolType.NavPathPatrol, aiSpeed = 3 }),
            },
        };
    }

    /// <summary>
    /// Takes a new mind for every guard, as the controller is added to the tank as a component.
    /// </summary>
    static SceneObject Guard(TankType type, Vector3 at, AITankController mind)
    {
        var tank = Draft(ResourcePath.TankRoot + type);
        tank.LocalPosition = at;
        tank.Add(mind);
        return tank;
    }

    /// <summary>Nobody else decides who hits whom.</summary>
    sealed class Server : Component
    {
        const float Arrival = 12;

        /// <summary>
        /// Leaves a network role that is already taken as it is.
        /// </summary>
        protected override void OnCreate()
        {
            if (Network.Role == Role.Offline)
                Network.StartServer();
        }

        protected override void OnStart() => After(Arrival, static () =>
        {
            // Team and control are set before Spawn, so the guest enters the network as a member
            // of team 1 that no player steers. It appears about 6 units from the guard at (12, 0,
            // -5).
            var guest = Make(ResourcePath.TankRoot + TankType.E10, at: new(6, 0, -6)).Get<NetTankBody>();
            (guest.teamID, guest.controledByPlayer) = (1, false);
            Network.Spawn(guest.Object);
        });
    }
}
