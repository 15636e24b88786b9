using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Effects;
using Game.Combat.Frames;
using Game.Combat.Marks;
using Game.DevTools.Gallery.Exhibits;
using Game.Presentation.Effects;

namespace Game.DevTools.Gallery;

/// <summary>Three tanks go through all that can be seen of a tank: see <see cref="Ride"/> for what happens when.</summary>
[Resource("Gallery/Ride")]
sealed class RideGallery : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("camera", at: new(0, 7.5f, -12), turn: new(30, 0, 0)) { new Camera { FieldOfView = 34 } },
        Block.Lawn("Terrain", friction: 0.8f),
        new("battle") { new NetObject(), new NetFrame(), new TimeCDController(), new SkidMarkPool(), new FXPoolController() },
        Tank("E1", -2.6f),
        Tank("E5", 0),
        Tank("E100", 3.4f),
    };

    static SceneObject Tank(string type, float z)
    {
        var tank = Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation) = (new(-4, 0.02f, z), Space.Turn(0, 90));
        tank.Add(new Ride());
        return tank;
    }

    /// <summary>From 0.5 s on it drives for 1.5 s, and backwards from 3 s on. It fires at 5.5 s, loses half of its hit points at 7 s,
    /// cannot be hurt from 8 to 9 s, and dies at 10 s.</summary>
    sealed class Ride : Component
    {
        const float Speed = 3.5f;

        NetTankBody tank = null!;
        double start;

        /// <summary>Before the tank asks where to.</summary>
        protected override int Weight => 100;

        protected override void OnCreate()
        {
            (tank, start) = (Object.Get<NetTankBody>(), Time.Now);
            if (Network.Role == Role.Offline)
                Network.StartServer(); // nobody else decides hits
        }

        protected override void OnStart()
        {
            tank.SerAPI_InvincibleDuration(0);
            After(5.5f, () => Object.FindAllBelow<FireFX>().ForEach(fire => fire.StartFX()));
            After(7, () => tank.SerAPI_ApplyDamage(new() { damage = tank.maxHp / 2, isRealDamage = true }, null));
            After(8, () => tank.SerAPI_InvincibleDuration(1));
            After(10, () => tank.SerAPI_ApplyDamage(new() { isFatalDamage = true }, null));
        }

        protected override void OnFixedUpdate()
        {
            var time = Time.Now - start;
            tank.speed = time < 2.5f ? Speed : -Speed;
            if (time is > 0.5f and < 2 or > 3 and < 4.5f)
                tank.ApplyMoveTowards(Vector2.UnitX, 1);
        }
    }
}
