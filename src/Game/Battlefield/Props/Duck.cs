/*
 * Builds a duck of either size, with a body for the physics and a look that follows it smoothly.
 * Swimming drives the body in fixed steps while it is in water, and squeezes the rubber in each
 * frame. A hit reaches it as Broken from the Fragile, upon which it restores that, pushes the
 * spring, splashes and squeaks.
 */
using Game.Combat.Frames;
using Game.Combat.Surroundings;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Swims in little circles where there is water, and squeaks when somebody shoots at it.</summary>
[Resource("Props/Duck")]
sealed class Duck : TemplateTable<float>
{
    /// <summary>Of the largest one, in kilograms: it floats high.</summary>
    const float Mass = 0.75f;

    static readonly ParticleRecipe Drops = new()
    {
        Burst = 26, Life = new(0.5f, 0.9f), Room = new(0.7f, 0, 0.9f), Spread = new(10, 60), Speed = new(2.5f, 5), Fall = 11, IsOnWater = true,
        Colors = [Color.Hex(0xD8F2FF), Color.Hex(0xFFFFFF)], Size = new(0.05f, 0.12f), Opacity = 0.9f,
    };

    /// <summary>The sizes of mother and child.</summary>
    protected override IReadOnlyDictionary<string, float> Rows => new Dictionary<string, float> { ["Large"] = 1, ["Small"] = 0.5f };

    /// <summary>
    /// The scale shrinks shape and colliders, but mass must be given: with the cube of the size,
    /// the small one weighs an eighth, about 0.09. The low centre of mass keeps it upright.
    /// </summary>
    protected override SceneObject Build(string name, float size) => new(name, turn: new(0, Chance.Between(0f, 360), 0), scale: new(size))
    {
        new NetObject(),
        new Body { Mass = Mass * size * size * size, CenterOfMass = new(0, 0.35f, 0), AngularDrag = 0.6f },
        new BoxCollider { Size = DuckModel.Hull, Center = new(0, DuckModel.Hull.Y / 2, 0), Bounciness = 0.3f },
        new SphereCollider { Radius = DuckModel.HeadRadius, Center = DuckModel.Head, Bounciness = 0.3f },
        new NetSyncRigidBody(),
        new SceneRigidObject(),
        new Fragile().As(out var skin),
        new("splash", out var splash) { new Particles { Recipe = Drops, PlaysAtOnce = false } },
        new("look") { new SmoothMotion(), new("rubber", out var rubber) { Model.Of<DuckModel>().Stand() } },
        new Swimming { Skin = skin, Rubber = rubber, Splash = splash, Pitch = 1 / MathF.Sqrt(size) },
    };

    sealed class Swimming : Component
    {
        /// <summary>How it paddles, in metres and in radians per second.</summary>
        const float Pace = 0.25f, Turn = 0.16f;

        /// <summary>
        /// Rests at 0; Squeak pushes it and OnUpdate lets it swing back.
        /// </summary>
        Spring fright = new(60, 2.2f);

        public required Fragile Skin { get; init; }
        public required SceneObject Rubber { get; init; }
        public required SceneObject Splash { get; init; }
        public required float Pitch { get; init; }

        Body Body => field ??= Object.Get<Body>();

        /// <summary>
        /// Skin must be set before this runs. The pair keeps a duck that is switched off and on
        /// from squeaking twice.
        /// </summary>
        protected override void OnEnable() => Skin.Broken += Squeak;
        protected override void OnDisable() => Skin.Broken -= Squeak;

        protected override void OnFixedUpdate()
        {
            // Build adds no FloatObject, so there may be none yet: then, as on dry land, it
            // doesn't paddle.
            if (Object.Find<FloatObject>() is not { inWater: true })
                return;
            // Multiplied by the drag, the push balances it just at Pace. With Turn likewise, the
            // circle has a radius of 0.25 / 0.16, about 1.6 metres.
            Body.Accelerate(Object.Forward * (Pace * Body.Drag));
            Body.AccelerateTurn(Vector3.UnitY * (Turn * Body.AngularDrag));
        }

        protected override void OnUpdate()
        {
            fright.Follow(0, Time.Delta);
            // The limit keeps the height between 0.75 and 1.25; the width changes half as much the
            // other way, so the volume stays nearly the same.
            var squash = Math.Clamp(0.16f * fright.Value, -0.25f, 0.25f);
            Rubber.LocalScale = new(1 - squash / 2, 1 + squash, 1 - squash / 2);
        }

        void Squeak()
        {
            // Restored at each hit, for the next shot is to make it squeak as well.
            Skin.Restore();
            // Negative, so that it is pressed flat first and stretches afterwards.
            fright.Push(-14);
            if (Object.Find<FloatObject>() is { inWater: true } floater)
            {
                // The duck's origin is at the bottom of its hull, so the drops are lifted to the
                // surface before they start.
                Splash.Position = Object.Position with { Y = floater.waterY };
                Splash.Get<Particles>().Play();
            }
            BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: Pitch);
        }
    }
}
