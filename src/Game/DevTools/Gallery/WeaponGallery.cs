using Game.Battlefield.Effects;
using Game.Combat.Bombs;
using Game.Combat.Lasers;
using Game.Combat.Missiles;
using Game.Tanks.E4;

namespace Game.DevTools.Gallery;

/// <summary>Beams, missiles and bombs at work, as the camera of a battle sees them.</summary>
[Resource("Gallery/Weapons")]
sealed class WeaponGallery : Template
{
    static readonly Vector3 LawnSize = new(60, 1, 60);
    static readonly Color Red = Color.Hex(0xE5482F), Blue = Color.Hex(0x2E7FE0);

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 17.5f, -7.6f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 40 } },
        new Stock(),
        new("lawn", at: new(0, -0.5f, 0)) { new ModelView { Shape = Block(0x557C46, LawnSize) }, new BoxCollider { Size = LawnSize } },
        Wall(at: new(-2, 0.75f, 5), turn: 0, 0xA9664B),
        Wall(at: new(8, 0.75f, 2), turn: 60, 0xBFD4E0, tag: "Reflector"),
        new("gunner", at: new(-8, 0, 3)) { new Gunner { Beam = "SL", Yaw = 97 } },
        new("second", at: new(-8, 0, -1)) { new Gunner { Beam = "VAMPIRE_L", Yaw = 90, Pitch = 8 } },
        Bomb("UnrealBomb", at: new(-3, 0, -2)),
        Bomb("ApocalypticSelfDestructBomb", at: new(-1, 0, -5)),
        Missile("3BallisticMissileType/CLUSTER_BM", at: new(12, 0.6f, 0), launch: -Vector3.UnitZ, to: new(3, 0, 1), wait: 0.1f),
        Missile("3BallisticMissileType/SBM", at: new(-6, 0.8f, -5), launch: -Vector3.UnitZ, to: new(5, 0, -3), wait: 0.55f),
        Missile("4GuidedMissileType/SGM", at: new(9, 0.6f, 6), launch: new(-3, 0, 0), to: new(-6, 0.5f, 7), wait: 0.1f),
    };

    // Missiles are at their best 1.5 seconds after the start of the scene.
    /// <param name="wait">Seconds until it is fired; then it comes again and again.</param>
    static SceneObject Missile(string path, Vector3 at, Vector3 launch, Vector3 to, float wait) =>
        new("launcher", at) { new Launcher { Path = $"1ExplosionObjects/{path}", Launch = launch, To = to, Wait = wait } };

    static SceneObject Bomb(string name, Vector3 at) => new("bomb", at) { new Layer { Path = $"1ExplosionObjects/0CommonType/{name}" } };

    static SceneObject Wall(Vector3 at, float turn, uint color, string tag = "")
    {
        var size = new Vector3(4, 1.5f, 0.6f);
        return new("wall", at, turn: new(0, turn, 0), tag: tag) { new ModelView { Shape = Block(color, size) }, new BoxCollider { Size = size } };
    }

    static Mesh Block(uint color, Vector3 size)
    {
        var pen = new Pen().In(color, gloss: 0);
        pen.Box(default, size);
        return pen.ToMesh();
    }

    /// <summary>Lets all effects be at hand, as they are in a battle.</summary>
    sealed class Stock : Component
    {
        protected override void OnCreate()
        {
            foreach (var path in Template.Paths.Where(path => path.StartsWith(ResourcePath.FXRoot)))
                SourcesLoader.dicFX[Template.Draft(path).Name] = Template.Draft(path);
            SourcesLoader.AllFXesLoaded = true;
            Object.Add(new SceneObject("effects") { new FXPoolController() });
        }
    }

    sealed class Launcher : Component
    {
        public required string Path { get; init; }
        public Vector3 Launch { get; init; }
        public Vector3 To { get; init; }
        public float Wait { get; init; }

        protected override void OnStart() => Run(Fire());

        IEnumerator<Wait> Fire()
        {
            yield return Engine.Timing.Wait.Seconds(Wait);
            var missile = Template.Make(Path).Get<BaseMissile>();
            while (true)
            {
                missile.InitMissile(Object.Position, Launch, To);
                yield return Engine.Timing.Wait.Seconds(4);
            }
        }
    }

    sealed class Layer : Component
    {
        public required string Path { get; init; }

        protected override void OnStart() => Template.Make(Path).Get<BaseBomb>().InitBomb(Object.Position, Vector3.UnitZ);
    }

    sealed class Gunner : Component
    {
        public required string Beam { get; init; }
        public float Yaw { get; init; }
        public float Pitch { get; init; }

        protected override void OnStart()
        {
            Object.LocalRotation = Space.Turn(0, Yaw);
            var tank = Object.Add(Model.Of<E4Model>().Stand(Red));
            tank.Part("gun").LocalRotation = Space.Turn(Pitch, 0);
            Template.Make($"1ExplosionObjects/5LaserType/{Beam}", parent: tank.Part("gun muzzle")).Get<LaserShell>().OpenLaser(1000);
        }
    }
}
