using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Swims in little circles, and squeaks when somebody shoots at it.</summary>
[Resource("Props/Duck")]
sealed class Duck : TemplateTable<float>
{
    /// <summary>How deep it lies below the bank of a pool, in metres.</summary>
    const float Depth = 0.42f;

    static readonly ParticleRecipe Drops = new()
    {
        Burst = 26, Life = new(0.5f, 0.9f), Room = new(0.7f, 0, 0.9f), Spread = new(10, 60), Speed = new(2.5f, 5), Fall = 11, IsOnWater = true,
        Colors = [Color.Hex(0xD8F2FF), Color.Hex(0xFFFFFF)], Size = new(0.05f, 0.12f), Opacity = 0.9f,
    };

    /// <summary>The sizes of mother and child.</summary>
    protected override IReadOnlyDictionary<string, float> Rows => new Dictionary<string, float> { ["Large"] = 1, ["Small"] = 0.5f };

    protected override SceneObject Build(string name, float size) => new(name, at: new(0, -Depth * size, 0), scale: new(size))
    {
        new Body { IsKinematic = true },
        new BoxCollider { Size = DuckModel.Size, Center = new(0, DuckModel.Size.Y / 2, 0) },
        new Fragile().As(out var skin),
        new("splash", at: new(0, Depth, 0)) { new Particles { Recipe = Drops, PlaysAtOnce = false }.As(out var drops) },
        new("look", out var look) { Model.Of<DuckModel>().Stand() },
        new Swimming { Skin = skin, Look = look, Drops = drops, Pitch = 1 / MathF.Sqrt(size) },
    };

    sealed class Swimming : Component
    {
        /// <summary>The radius of its circle in metres, and degrees a second on it.</summary>
        const float Radius = 1.4f, Pace = 9;

        Spring fright = new(60, 2.2f);
        float seconds = Chance.Between(0f, 10), spin;

        public required Fragile Skin { get; init; }
        public required SceneObject Look { get; init; }
        public required Particles Drops { get; init; }
        public required float Pitch { get; init; }

        protected override void OnEnable() => Skin.Broken += Squeak;
        protected override void OnDisable() => Skin.Broken -= Squeak;

        protected override void OnUpdate()
        {
            seconds += Time.Delta;
            fright.Follow(0, Time.Delta);
            spin *= MathF.Exp(-1.5f * Time.Delta);
            var angle = seconds * Pace;
            var height = 0.1f * fright.Value - 0.05f * MathF.Sin(seconds * 1.9f);
            Look.LocalPosition = Vector3.Transform(new(Radius, 0, 0), Space.Turn(0, angle)) + new Vector3(-Radius, height, 0);
            Look.LocalRotation = Space.Turn(3 * MathF.Sin(seconds * 1.3f), angle + spin, 3 * MathF.Sin(seconds * 1.7f) + 14 * fright.Value);
        }

        void Squeak()
        {
            Skin.Restore();
            fright.Push(9);
            spin += 360;
            Drops.Play();
            BattlefieldSounds.Squeak.PlayAt(Object.Position, pitch: Pitch);
        }
    }
}
