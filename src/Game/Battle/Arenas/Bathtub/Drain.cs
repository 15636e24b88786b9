using Game.Devices.Forces;
using Game.Devices.Tides;
using Game.Presentation.Audio;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>
/// The drain of the bathtub: its plug hops aside, and the water goes away in a whirl, with a gurgle. Before the tap runs, the plug hops back.
/// </summary>
[Resource("Arenas/Drain")]
sealed class Drain : Template
{
    /// <summary>How much larger the whirl is than that of a small drain.</summary>
    const float Size = 2.8f;

    protected override SceneObject Build(string name) => new(name)
    {
        new("whirl", out var whirl, scale: new(Size, 1, Size), active: false)
        {
            new("slow") { new Spinner { rotateSpeed = -130 }, Model.Of<WhirlModel>().Stand() },
            new("fast", turn: new(0, 36, 0), scale: new(0.6f, 1, 0.6f)) { new Spinner { rotateSpeed = -260 }, Model.Of<WhirlModel>().Stand() },
        },
        new("plug", out var plug) { Model.Of<PlugModel>().Stand() },
        new SoundSource { Sound = BattlefieldSounds.EmptyTub, Is3D = false, Volume = 0.5f }.As(out var sound),
        new Emptying { Whirl = whirl, Plug = plug, Sound = sound },
    };

    sealed class Emptying : Component
    {
        /// <summary>Seconds of a hop, and metres that the plug goes aside and up.</summary>
        const float Hop = 0.7f, Aside = 3.1f, Up = 2.4f;

        const float Opens = Tide.Low + Tide.Rising + Tide.High - Hop, Closes = Tide.Low - 4;

        public required SceneObject Whirl { get; init; }
        public required SceneObject Plug { get; init; }
        public required SoundSource Sound { get; init; }

        /// <summary>Its own place where no tide comes.</summary>
        SceneObject Water => field ??= Scene.Find<Tide>()?.Object ?? Object;
        List<ModelView> Foam => field ??= Whirl.FindAllBelow<ModelView>(inactive: true);

        protected override void OnUpdate()
        {
            var clock = Tide.Clock;
            var away = 1 - Math.Clamp((clock - Closes) / Hop, 0, 1) + Math.Clamp((clock - Opens) / Hop, 0, 1);
            Plug.LocalPosition = new(Aside * away, Up * 4 * away * (1 - away), 0);
            Plug.LocalRotation = Space.Turn(0, 0, -360 * away);
            var isRunning = clock > Opens + Hop / 2 && Water.Position.Y > 0.08f;
            if (isRunning && !Whirl.IsSwitchedOn)
                Sound.Play();
            Whirl.SetActive(isRunning);
            Whirl.Position = Water.Position;
            foreach (var arm in Foam)
                arm.Color = Color.White.Fade(0.6f * Ease.Between(Opens, Opens + 3 * Hop, clock));
        }
    }
}
