using Game.Battlefield.Marks;
using Game.Combat;
using Game.Combat.RunningGear;
using Game.Tanks.E1;
using Game.Tanks.E100;
using Game.Tanks.E5;
using Game.Tanks.Kit;

namespace Game.DevTools.Gallery;

/// <summary>Three tanks go through all that can be seen of a tank: see <see cref="Ride"/> for what happens when.</summary>
[Resource("Gallery/Ride")]
sealed class RideGallery : Template
{
    static readonly Color Red = Color.Hex(0xE5482F), Blue = Color.Hex(0x2E7FE0);
    static readonly Vector3 LawnSize = new(60, 1, 60);

    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 7.5f, -12), turn: new(30, 0, 0)) { new Camera { FieldOfView = 34 } },
        new("Terrain", at: new(0, -0.5f, 0)) { new ModelView { Shape = Lawn() }, new BoxCollider { Size = LawnSize } },
        new("marks") { new SkidMarkPool() },
        Tank(Model.Of<E1Model>(), Red, -2.6f),
        Tank(Model.Of<E5Model>(), Blue, 0),
        Tank(Model.Of<E100Model>(), Red, 3.4f),
    };

    static SceneObject Tank(TankModel model, Color team, float z) => new(model.Pieces[0].Name, at: new(-4, 0.02f, z), turn: new(0, 90, 0), layer: Layer.Tank)
    {
        new NetObject(),
        new Body { Mass = 12, AngularDrag = 2.5f, CenterOfMass = new(0, 0.25f, 0) },
        new BoxCollider { Center = new(0, 0.46f, 0), Size = new(model.Hull.Width, 0.92f, model.Hull.Length) },
        new HealthColor(),
        new Ride(),
        model.StandInBattle(team),
    };

    static Mesh Lawn()
    {
        var pen = new Pen().In(0x557C46, gloss: 0);
        pen.Box(default, LawnSize);
        return pen.ToMesh();
    }

    /// <summary>From 0.5 s on it drives for 1.5 s, and backwards from 3 s on. It fires ahead at 5.5 s and to its side at 6.5 s, loses half of its hit points
    /// at 7.5 s, cannot be hurt from 8 to 9 s, and dies at 10 s.</summary>
    sealed class Ride : NetTankBody
    {
        double start;

        protected override void OnStart()
        {
            base.OnStart();
            invincible = false;
            start = Time.Now;
            if (!Network.IsServer)
                Network.StartServer();
            At(5.5f, () => Fire(Object.Forward));
            At(6.5f, () => Fire(Object.Right));
            At(7.5f, () => SerAPI_ApplyDamage(new() { damage = maxHp / 2, isRealDamage = true }, null));
            At(8, () => SerAPI_InvincibleDuration(1));
            At(10, () => SerAPI_ApplyDamage(new() { isFatalDamage = true }, null));
        }

        public override void MFixedUpdate()
        {
            var time = Time.Now - start;
            speed = time < 2.5f ? 3.5f : -3.5f;
            if (time is > 0.5f and < 2 or > 3 and < 4.5f)
                ApplyMoveTowards(Vector2.UnitX, 1);
            base.MFixedUpdate();
        }

        void At(float time, Action action) => After(time, action);

        void Fire(Vector3 way)
        {
            Object.FindBelow<DamperBody>()!.FireRecoil(way);
            foreach (var gun in Object.FindAllBelow<ControllableRecoil>())
                gun.StartRecoil(0.4f);
        }
    }
}
