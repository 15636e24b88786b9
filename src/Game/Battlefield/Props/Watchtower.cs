using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;

namespace Game.Battlefield.Props;

/// <summary>Whoever stands on it is hard to hit from below. But its legs are of wood: three hits, or a few barrels, and it comes down with him.</summary>
[Resource("Props/Watchtower")]
sealed class Watchtower : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(WatchtowerModel.Width, WatchtowerModel.Height, WatchtowerModel.Width) }.As(out var frame),
        new Fragile { Hits = 3 }.As(out var legs),
        new Bullseye { Height = WatchtowerModel.Height / 2, Beside = 0, IsSpent = () => legs.IsBroken }, // who points at its deck would fire over it
        new("look", out var look) { Model.Of<WatchtowerModel>().Stand() },
        new Collapse { Frame = frame, Legs = legs, Look = look },
    };

    sealed class Collapse : Component
    {
        /// <summary>Seconds until all of it lies on the ground.</summary>
        const float Duration = 0.4f;

        /// <summary>How high the boards then lie, as a share of what stood there; and how much broader they lie.</summary>
        const float Rubble = 0.09f, Spread = 0.25f;

        float fallen;
        bool isFalling;

        public required Obstacle Frame { get; init; }
        public required Fragile Legs { get; init; }
        public required SceneObject Look { get; init; }

        protected override void OnEnable() => Legs.Broken += Fall;
        protected override void OnDisable() => Legs.Broken -= Fall;

        protected override void OnUpdate()
        {
            if (!isFalling)
                return;
            fallen = Math.Min(1, fallen + Time.Delta / Duration);
            isFalling = fallen < 1;
            var (flat, lean) = (fallen * fallen, MathF.Sin(fallen * MathF.PI));
            Look.LocalScale = new(1 + Spread * flat, float.Lerp(1, Rubble, flat), 1 + Spread * flat);
            Look.LocalRotation = Space.Turn(9 * lean, 8 * flat, -12 * lean);
        }

        void Fall()
        {
            isFalling = true;
            BaseLifeObject[] above = [.. BaseLifeObject.LifeObjectsPool.Where(IsAbove)];
            Frame.Vanish();
            BattlefieldSounds.Splinter.PlayAt(Object.Position, pitch: 0.7f);
            Template.Make("Props/Splinters", at: Object.Position + new Vector3(0, 1, 0));
            After(Duration, () => Land(above));
        }

        void Land(BaseLifeObject[] fallen)
        {
            Template.Make("Props/Splinters", at: Object.Position);
            BattlefieldSounds.Collapse.PlayAt(Object.Position);
            CameraController.instance.Alive()?.ShakeCamera();
            if (Network.IsServer)
                foreach (var life in fallen)
                    if (life.Alive() is { hp: > 0 } victim)
                        DamageFactory.FatalDamage.MakeDamage(victim, BaseCampObject.localCampObject?.Object);
        }

        bool IsAbove(BaseLifeObject life) => Vector3.Abs(life.Object.Position - Object.Position) is var way
            && way.X < WatchtowerModel.Width / 2 && way.Z < WatchtowerModel.Width / 2 && way.Y > WatchtowerModel.Height / 2;
    }
}
