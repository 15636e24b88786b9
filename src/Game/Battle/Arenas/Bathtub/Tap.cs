using Game.Devices.Tides;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>The tap of the bathtub: it is turned on before the water rises, and off when the tub is full.</summary>
[Resource("Arenas/Tap")]
sealed class Tap : Template
{
    const float Size = 0.7f;

    /// <summary>It has never been quite tight: how thick the water is that always runs, compared with that of an open tap.</summary>
    const float Trickle = 0.6f;

    /// <summary>How deep the water falls, as the tap measures.</summary>
    const float Depth = TapModel.MouthHeight + (TubModel.ShelfHeight - Tub.EndHeight) / Size;

    /// <summary>Beside those who start in the middle of their end: it stands whole in their first picture.</summary>
    protected override SceneObject Build(string name) => new(name, at: new(-33.3f, TubModel.ShelfHeight, -7.6f), turn: new(0, -24, 0), scale: new(Size))
    {
        new("brass", out var brass) { Model.Of<TapModel>().Stand() },
        Jet.Build<StreamModel>(at: TapModel.Mouth, length: Depth, out var jet),
        new("trickle", at: TapModel.Mouth, scale: new(Trickle, Depth / StreamModel.Length, Trickle)) { Model.Of<StreamModel>().Stand() },
        new("splash", at: TapModel.Mouth - new Vector3(0, Depth - 0.04f, 0)) { new Particles { Recipe = Jet.Ripples }, new Particles { Recipe = Jet.Froth } },
        new Plumber { Brass = brass, Jet = jet },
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
}
