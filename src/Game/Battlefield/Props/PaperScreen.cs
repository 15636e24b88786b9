/*
 * Builds a screen that blocks its gap until light has burnt it, and lets Paper steer the obstacle,
 * the trigger, the ash and the look. Each event of the trigger runs Warm, which adds the time of a
 * frame to heat. Once heat has reached Patience, OnUpdate carries the burning on by itself, with
 * or without light, and finally hides the look and makes the obstacle vanish. A shell only pushes
 * the spring that turns the look.
 */
using Game.Combat.Lasers;
using Game.Combat.Projectiles;
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Closes a gap of one cell. Shells only make it rustle: what opens it is a beam of light, which burns it in a moment.</summary>
[Resource("Props/PaperScreen")]
sealed class PaperScreen : Template
{
    static readonly ParticleRecipe Ash = new()
    {
        Rate = 30, Life = new(0.8f, 1.8f), Room = new(1.3f, 0.8f, 0.1f), Spread = new(0, 60), Speed = new(0.3f, 1.2f), Rise = new(0.8f, 1.8f),
        Look = ParticleLook.Glow, Colors = [Color.Hex(0xFF9A2E), Color.Hex(0xFFD070)], Size = new(0.08f, 0.2f), Growth = new(1, 0.2f), Shine = 1,
    };

    protected override SceneObject Build(string name) => new(name, tag: "LaserTrigger")
    {
        new Obstacle { Size = new(PaperScreenModel.Width, PaperScreenModel.Height, 0.5f) }.As(out var board),
        new LaserTrigger().As(out var face),
        new("ash", at: new(0, 1, 0)) { new Particles { Recipe = Ash, PlaysAtOnce = false }.As(out var ash) },
        new("look", out var look) { Model.Of<PaperScreenModel>().Stand() },
        new Paper { Board = board, Face = face, Look = look, Ash = ash },
    };

    sealed class Paper : Component, IContactListener
    {
        /// <summary>Seconds of light until it burns by itself, and until it is gone then.</summary>
        const float Patience = 0.3f, Duration = 1.1f;

        Spring flutter = new(260, 5);
        /// <summary>
        /// Heat is in seconds and never falls, so short moments of light add up. Burnt is the share
        /// of Duration that has passed, from 0 to 1.
        /// </summary>
        float heat, burnt;

        public required Obstacle Board { get; init; }
        public required LaserTrigger Face { get; init; }
        public required SceneObject Look { get; init; }
        public required Particles Ash { get; init; }

        /// <summary>
        /// Sought at first use and then kept. Look needs a ModelView somewhere below it.
        /// </summary>
        Material Material => field ??= Look.FindBelow<ModelView>()!.OwnMaterial;

        void IContactListener.OnContactBegin(in Contact contact)
        {
            if (contact.Other.Object.Find<IShell>() == null)
                return;
            flutter.Push(160);
            BattlefieldSounds.Rustle.PlayAt(Object.Position);
        }

        protected override void OnEnable() => Face.events += Warm;
        protected override void OnDisable() => Face.events -= Warm;

        protected override void OnUpdate()
        {
            flutter.Follow(0, Time.Delta);
            Look.LocalRotation = Space.Turn(flutter.Value, 0);
            Material.Soot = Math.Min(1, heat / Patience);
            // The second test lets the ending below run only once, as this component sits beside
            // Look and not under it.
            if (heat < Patience || burnt >= 1)
                return;
            burnt += Time.Delta / Duration;
            Material.Dissolved = burnt;
            if (burnt < 1)
                return;
            Ash.Stop();
            Look.SetActive(false);
            Board.Vanish();
        }

        void Warm()
        {
            // The sum is made inside the test, and only one call can take it past Patience: so ash
            // and sound start once, and later calls leave at the first half.
            if (heat >= Patience || (heat += Time.Delta) < Patience)
                return;
            Ash.Play();
            BattlefieldSounds.PaperBurns.PlayAt(Object.Position);
        }
    }
}
