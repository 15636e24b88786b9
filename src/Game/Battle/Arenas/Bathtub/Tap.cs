using Game.Devices.Tides;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>The tap of the bathtub: it is turned on before the water rises, and off when the tub is full.</summary>
[Resource("Arenas/Tap")]
sealed class Tap : Template
{
    static readonly Color[] White = [Color.White, Color.Hex(0xD8F2FA)];

    /// <summary>What a drop leaves: it spreads over the tiles.</summary>
    static readonly ParticleRecipe Rings = new()
    {
        Look = ParticleLook.Ring, Burst = 1, Life = 2.6f, IsOnWater = true, Colors = [Color.Hex(0x2E7F92)], Size = 4.6f, Growth = new(0.08f, 1), Drag = 1.5f,
        Opacity = 0.75f, FadeOut = 0.7f, Wear = new(0.86f, 0.95f),
    };

    static readonly ParticleRecipe Splash = new()
    {
        Burst = 9, Life = new(0.25f, 0.45f), Spread = new(15, 50), Speed = new(2, 4), Fall = 17, IsOnWater = true, Colors = White, Size = new(0.07f, 0.15f), FadeOut = 0.2f, Wear = new(0, 0.2f),
    };

    const float Size = 0.7f;

    /// <summary>How deep a drop falls, as the tap measures.</summary>
    const float Depth = TapModel.MouthHeight + (TubModel.ShelfHeight - Tub.EndHeight) / Size;

    /// <summary>Beside those who start in the middle of their end: it stands whole in their first picture.</summary>
    protected override SceneObject Build(string name) => new(name, at: new(-33.3f, TubModel.ShelfHeight, -7.6f), turn: new(0, -24, 0), scale: new(Size))
    {
        new("brass", out var brass) { Model.Of<TapModel>().Stand() },
        Jet.Build(at: TapModel.Mouth, length: Depth, out var jet),
        new("drop", out var drop, at: TapModel.Mouth, active: false) { Model.Of<DropModel>().Stand() },
        new("rings", at: TapModel.Mouth - new Vector3(0, Depth - 0.04f, 0))
        {
            new Particles { Recipe = Rings, PlaysAtOnce = false }.As(out var rings),
            new Particles { Recipe = Splash, PlaysAtOnce = false }.As(out var spray),
        },
        new Plumber { Brass = brass, Jet = jet },
        new Dripping { Drop = drop, Rings = rings, Splash = spray },
    };

    sealed class Plumber : Component
    {
        /// <summary>Seconds for which the handles turn.</summary>
        const float Turning = 1.2f;

        const float On = Tide.Low - Turning - Jet.Fall, Off = Tide.Low + Tide.Rising;

        public required SceneObject Brass { get; init; }
        public required Jet Jet { get; init; }

        SceneObject Hot => field ??= Brass.FindNamed("hot")!;
        SceneObject Cold => field ??= Brass.FindNamed("cold")!;

        protected override void OnUpdate()
        {
            var clock = Tide.Clock;
            var open = Ease.Between(On, On + Turning, clock) - Ease.Between(Off, Off + Turning, clock);
            Hot.LocalRotation = Space.Turn(0, 0, 250 * open);
            Cold.LocalRotation = Space.Turn(0, 0, -290 * open);
            Jet.IsOpen = clock is > On + Turning / 2 and < Off + Turning / 2;
        }
    }

    /// <summary>It has never been quite tight: while it is off, a drop falls every other second.</summary>
    sealed class Dripping : Component
    {
        /// <summary>Seconds: from drop to drop, for how long one grows, and for how long it falls.</summary>
        const float Round = 1.5f, Growing = 0.8f, Fall = 0.6f;

        public required SceneObject Drop { get; init; }
        public required Particles Rings { get; init; }
        public required Particles Splash { get; init; }

        bool isFalling;

        protected override void OnUpdate()
        {
            var (clock, isOff) = ((Tide.Clock + 1) % Round, Tide.Clock is < Tide.Low - 3 or > Tide.Low + Tide.Rising + 3);
            var fallen = Math.Clamp((clock - Growing) / Fall, 0, 1);
            Drop.SetActive(isOff && fallen < 1);
            Drop.LocalPosition = TapModel.Mouth - new Vector3(0, fallen * fallen * Depth, 0);
            Drop.LocalScale = new(Ease.Out(Math.Min(1, clock / Growing)));
            if (isFalling && fallen is 0 or 1)
            {
                Rings.Play();
                Splash.Play();
            }
            isFalling = isOff && fallen is > 0 and < 1;
        }
    }

    sealed class DropModel : Model
    {
        protected override Baking Baking => Baking.None;

        protected override void Draw(Pen pen) => pen.In(new Paint(0xBFEFF6, 0.5f, glow: 0.25f)).Lathe(14, (0, -0.24f), (0.15f, -0.2f), (0.22f, -0.06f), (0.17f, 0.12f), (0.06f, 0.34f), (0, 0.45f));
    }
}
