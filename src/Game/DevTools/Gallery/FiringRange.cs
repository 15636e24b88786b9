/*
 * Sets up a lawn, a wall, five target tanks and guns that fire volleys of shells without end. Guns
 * prepares the ground in order: OnCreate fills the effect table of SourcesLoader and marks it as
 * loaded, then OnStart sees to a server and starts Fire. Fire creates the shells through
 * NetTankShellManager, one of each type per volley.
 */
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.DevTools.Bouts;
using Game.DevTools.Gallery.Exhibits;
using Game.Presentation.Effects;

namespace Game.DevTools.Gallery;

/// <summary>All shells as a battle shows them: they fly from the left and burst at a wall.</summary>
[Resource("Gallery/Firing")]
sealed class FiringRange : Template
{
    /// <summary>
    /// The targets are the five tank types from E1 on, at z = 8, 4, 0, -4 and -8, and by turns at x
    /// = 7 and 8. They stand in front of the wall at x = 14, so some shells meet a tank first.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 18.1f, -8.5f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 60 } },
        Block.Lawn(),
        Block.Build("wall", 0xC98F58, size: new(1, 2, 24), at: new(14, 1, 0)),
        Ring.Battle(),
        Enumerable.Range(0, 5).Select(i => Target(TankType.E1 + i, at: new(7 + i % 2, 0, 8 - 4 * i))),
        new("effects") { new FXPoolController() },
        new("guns") { new Guns() },
    };

    /// <summary>
    /// Turned by -90 degrees about the vertical.
    /// </summary>
    static SceneObject Target(TankType type, Vector3 at)
    {
        var tank = Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation) = (at, Space.Turn(0, -90));
        return tank;
    }

    sealed class Guns : Component
    {
        static readonly WeaponType[] Families = [WeaponType.TankShellType, WeaponType.HeavyShellType, WeaponType.ArtilleryShellType];

        protected override void OnCreate()
        {
            // Keys are the paths without their root, and a key that is already there is
            // overwritten, so building the scene again does no harm to the table.
            foreach (var path in PathsFrom(ResourcePath.FXRoot))
                SourcesLoader.dicFX[path[ResourcePath.FXRoot.Length..]] = Draft(path);
            SourcesLoader.AllFXesLoaded = true;
        }

        protected override void OnStart()
        {
            // Starts a server only if this side is not one yet, and does so before the first shell
            // is created.
            if (!Network.IsServer)
                Network.StartServer();
            Run(Fire());
        }

        IEnumerator<Wait> Fire()
        {
            // Collected once before the loop, family by family, so each volley has the same shells
            // in the same lanes.
            ExplosionObjectType[] shells = [.. Families.SelectMany(NetTankShellManager.GetExploTypesByWeaponType)];
            while (true)
            {
                for (var i = 0; i < shells.Length; i++)
                {
                    // Spreads the lanes evenly from z = 10 to -10, with every second shell 2
                    // further back. With five shells z is 10, 5, 0, -5 and -10. It takes at least
                    // two shells, as the step divides by their number less one.
                    var from = new Vector3(-14 - i % 2 * 2, 0.6f, 10 - 20f * i / (shells.Length - 1));
                    // Artillery is thrown upwards in an arc, while the others leave level at the
                    // usual shell speed.
                    var velocity = shells[i].ToWeaponType() == WeaponType.ArtilleryShellType ? new Vector3(12, 14, 0) : new(Config.ShellSpeed, 0, 0);
                    NetTankShellManager.instance!.CreateExplosionObject(shells[i], Payload.Of(new ShellCommand(NetFrame.CurrentFrame, from, velocity)), null,
                        new DamageInfo());
                }
                yield return Wait.Seconds(3);
            }
        }
    }
}
