using Game.Combat.Effects;

namespace Game.DevTools.Gallery;

/// <summary>All effects on one lawn. Each starts so that 0.3 seconds after the scene it is at its best, and comes again and again.</summary>
[Resource("Gallery/Effects")]
sealed class EffectGallery : Template
{
    static readonly Vector3 LawnSize = new(60, 1, 60);

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 17.5f, -7.6f), turn: new(65, 0, 0)) { new Camera { FieldOfView = 40 } },
        new("lawn", at: new(0, -0.5f, 0)) { new ModelView { Shape = Lawn() }, new BoxCollider { Size = LawnSize } },
        new("pool", at: new(-7.5f, 0.02f, -0.4f)) { new Water { Shape = Water.Sheet(new(6, 5), place => 1.2f - place.Length() * 0.55f) } },
        new("muzzle", at: new(-8, 1, 3.6f), turn: new(0, 90, 0)) { new Repeated("Effects/Muzzle", 0.24f) },
        new("hit", at: new(-3.4f, 0.8f, 3.6f), turn: new(-20, 60, 0)) { new Repeated("Effects/Hit", 0.2f) },
        new("small explosion", at: new(1, 0, 3.6f)) { new Repeated("Effects/SmallExplosion", 0.06f) },
        new("explosion", at: new(5.5f, 0, 3)) { new Repeated("Effects/Explosion", 0.02f) },
        new("splash", at: new(-7.5f, 0, -0.4f)) { new Repeated("Effects/Splash", 0) },
        new("dust", at: new(-3.4f, 0, -0.4f)) { new Repeated("Effects/Dust", 0.06f) },
        new("tank death", at: new(1.6f, 0, -1.6f)) { new Repeated("Effects/TankDeath", 0, every: 8) },
        new("scorch", at: new(7.4f, 0, -1.4f)) { new Repeated("Effects/Scorch", 0, every: 20) },
        new("smoke", at: new(6.4f, 0.6f, -5)) { new Repeated("Effects/Smoke", 0, every: 60) },
        new("shell", at: new(-9, 0.9f, -4.6f), turn: new(0, 80, 0)) { new ShellTrail(), new Course { Speed = 24 } },
        new("tank", at: new(-6, 0, -3.6f), turn: new(0, 90, 0)) { new TrackPrints(), new Course { Speed = 5, Turn = 20 } },
    };

    static Mesh Lawn()
    {
        var pen = new Pen().In(0x557C46, gloss: 0);
        pen.Box(default, LawnSize);
        return pen.ToMesh();
    }

    /// <summary>Makes an effect where its object is, for ever.</summary>
    sealed class Repeated(string path, float delay, float every = 3) : Component
    {
        protected override void OnStart() => Run(Steps());

        IEnumerator<Wait> Steps()
        {
            yield return Wait.Seconds(delay);
            while (true)
            {
                Template.Make(path, parent: Object);
                yield return Wait.Seconds(every);
            }
        }
    }

    /// <summary>Moves its object on.</summary>
    sealed class Course : Component
    {
        public float Speed { get; init; }

        /// <summary>Degrees a second to the right.</summary>
        public float Turn { get; init; }

        protected override void OnUpdate()
        {
            Object.LocalRotation *= Space.Turn(0, Turn * Time.Delta);
            Object.Position += Object.Forward * (Speed * Time.Delta);
        }
    }
}
