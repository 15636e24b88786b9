using Game.Combat;
using Game.Combat.Bombs;
using Game.DevTools.Bouts;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>Beams, missiles and bombs at work, as the camera of a battle sees them. They are at their best 2.5 seconds after the start.</summary>
[Resource("Gallery/Weapons")]
sealed class WeaponGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 17.5f, -7.6f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 40 } },
        new EffectStock(),
        Ring.Battle(),
        Block.Lawn(),
        Wall(at: new(-2, 0.75f, 5), turn: 0, 0xA9664B),
        Wall(at: new(8, 0.75f, 2), turn: 60, 0xBFD4E0, tag: "Reflector"),
        new("E4", at: new(-8, 0, 3)) { new Gunner { Target = new(9, 0.5f, 1), Wait = 0.4f } },
        new("E4", at: new(-8, 0, -1)) { new Gunner { Target = new(-2, 0, -1.5f), Wait = 0.5f, Shell = ExplosionObjectType.VAMPIRE_L } },
        new("E3", at: new(-6, 0, -4.5f)) { new Gunner { Target = new(5, 0, -3), Wait = 0.4f } },
        new("E7", at: new(9, 0, 6)) { new Gunner { Target = new(-6, 0.5f, 7), Wait = 0.8f, Yaw = -90 } },
        new("bomb", at: new(-3, 0, -4)) { new Layer("UnrealBomb") },
        new("bomb", at: new(0, 0, -5)) { new Layer("ApocalypticSelfDestructBomb") },
        new("basket of eggs", at: new(12, 0.6f, 0)) { new MissileLauncher { Type = ExplosionObjectType.CLUSTER_BM, Target = new(3, 0, 1), Delay = 0.6f } },
    };

    static SceneObject Wall(Vector3 at, float turn, uint color, string tag = "") => Block.Build("wall", color, size: new(4, 1.5f, 0.6f), at, yaw: turn, tag);

    /// <summary>A tank, of the type that its object is called, that fires at a place again and again.</summary>
    sealed class Gunner : Component
    {
        public required Vector3 Target { get; init; }
        public float Wait { get; init; }
        public float Yaw { get; init; } = 90;
        public ExplosionObjectType Shell { get; init; }

        protected override void OnStart()
        {
            var tank = Make($"0Tanks/{Object.Name}", at: Object.Position, turn: new(0, Yaw, 0)).Get<NetTankBody>();
            (tank.teamID, tank.controledByPlayer) = (1, false);
            Network.Spawn(tank.Object);
            Run(Fire(tank));
        }

        IEnumerator<Wait> Fire(NetTankBody tank)
        {
            yield return Engine.Timing.Wait.Frame;
            tank.turret!.shellType = Shell;
            yield return Engine.Timing.Wait.Seconds(Wait);
            while (true)
            {
                tank.turret.FireAt(Target);
                yield return Engine.Timing.Wait.Seconds(5);
            }
        }
    }

    sealed class Layer(string bomb) : Component
    {
        protected override void OnStart() => Make($"1ExplosionObjects/0CommonType/{bomb}").Get<BaseBomb>().InitBomb(Object.Position, Vector3.UnitZ);
    }
}
