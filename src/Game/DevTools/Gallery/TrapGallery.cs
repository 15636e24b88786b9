using Game.Combat;
using Game.DevTools.Bouts;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>Traps and torches at work, as the camera of a battle sees them.</summary>
[Resource("Gallery/Traps")]
sealed class TrapGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 17.5f, -7.6f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 40 } },
        new EffectStock(),
        Ring.Battle(),
        Block.Lawn(),
        Thing("Devices/Mousetrap", at: new(-6, 0, 0)),
        new("E1", at: new(-6, 0, -3)) { new Visitor { Delay = 1 } },
        Thing("Props/Torch", at: new(-2, 0, 4), yaw: 90),
        Thing("Props/Mirror/Backslash", at: new(6, 0, 4)),
        Thing("Props/Mirror/Slash", at: new(6, 0, -3)),
        Thing("Props/Barrel", at: new(-2, 0, -4.5f)),
        SolarCar.Build(at: new(2, 0, -3), yaw: -90),
    };

    static SceneObject Thing(string path, Vector3 at, float yaw = 0)
    {
        var thing = Draft(path);
        (thing.LocalPosition, thing.LocalRotation) = (at, Space.Turn(0, yaw) * thing.LocalRotation);
        return thing;
    }

    /// <summary>A tank, of the type that its object is called, that drives five metres ahead after a while.</summary>
    sealed class Visitor : Component
    {
        public float Delay { get; init; }

        protected override void OnStart()
        {
            var tank = Make($"0Tanks/{Object.Name}", at: Object.Position).Get<NetTankBody>();
            (tank.teamID, tank.controledByPlayer) = (1, false);
            Network.Spawn(tank.Object);
            Run(Drive(tank));
        }

        IEnumerator<Wait> Drive(NetTankBody tank)
        {
            yield return Wait.Seconds(Delay);
            for (var i = 0; i < 75; i++)
            {
                tank.Object.Position += new Vector3(0, 0, 0.07f);
                yield return Wait.Steps(1);
            }
        }
    }
}
