/*
 * Builds the tree with its obstacle, shade, lights and a cloud of snow that waits. Shaking listens
 * to the Fragile: a hit restores it, pushes a spring, starts the snow and rings the bells, and
 * OnUpdate then sways the tree until it is still.
 */
using Game.Presentation.Audio;

namespace Game.Battlefield.Props;

/// <summary>Lights a clearing, so that one finds back to it. Who shoots at it shakes the snow off, and its bells ring.</summary>
[Resource("Props/Fir")]
sealed class Fir : Template
{
    static readonly ParticleRecipe Powder = new()
    {
        Burst = 46, Life = new(0.8f, 1.7f), Room = new(1.6f, 1.6f, 1.6f), Spread = new(20, 110), Speed = new(0.5f, 2), Drag = 1.5f, Fall = 2.5f,
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xE6F0FA)], Size = new(0.12f, 0.3f), Growth = new(0.7f, 1.4f), Opacity = 0.85f, FadeOut = 0.5f,
    };

    protected override SceneObject Build(string name)
    {
        // Made before the list, since Shaking needs its "tree" piece as well as the list the
        // whole.
        var model = Model.Of<FirModel>().Stand();
        return new(name)
        {
            new Obstacle { Size = new(FirModel.Tub, 3, FirModel.Tub) },
            new Fragile().As(out var bark),
            model,
            new("shade", at: new(0.6f, 0, 0.3f)) { new Decal { Color = Color.Hex(0x4A6FA8, 0.5f), Size = new(4.6f), Softness = 0.7f } },
            new("light", at: new(0, 3.4f, 0)) { new PointLight { Color = Color.Hex(0xFFC070), Strength = 3, Radius = 10 } },
            new("star", at: new(0, FirModel.Height, 0)) { new Glow { Color = Color.Hex(0xFFD25A) * 0.5f, Radius = 1.3f } },
            new("snow", at: new(0, 2.4f, 0)) { new Particles { Recipe = Powder, PlaysAtOnce = false }.As(out var snow) },
            new Shaking { Bark = bark, Tree = model.Part("tree"), Snow = snow },
        };
    }

    sealed class Shaking : Component
    {
        /// <summary>
        /// How far the tree leans; its rest is 0.
        /// </summary>
        Spring tilt = new(90, 4);

        public required Fragile Bark { get; init; }
        public required SceneObject Tree { get; init; }
        public required Particles Snow { get; init; }

        protected override void OnEnable() => Bark.Broken += Shake;
        protected override void OnDisable() => Bark.Broken -= Shake;

        protected override void OnUpdate()
        {
            // Value can be 0 right after a push or in mid-swing, so it is not enough to tell that
            // the tree is at rest. The playing snow keeps the spring going meanwhile; without it a
            // swing might never begin.
            if (tilt.Value == 0 && !Snow.IsPlaying)
                return;
            tilt.Follow(0, Time.Delta);
            // Leaning on two axes makes it sway aslant. The tub, the light and the star's glow are
            // not part of this piece and stay.
            Tree.LocalRotation = Space.Turn(tilt.Value * 0.6f, 0, tilt.Value);
        }

        void Shake()
        {
            Bark.Restore();
            tilt.Push(90);
            Snow.Play();
            BattlefieldSounds.Bells.PlayAt(Object.Position);
        }
    }
}
