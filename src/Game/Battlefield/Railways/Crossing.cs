using Game.Presentation.Audio;

namespace Game.Battlefield.Railways;

/// <summary>Where a road crosses the rails: before a train comes, lamps blink, a bell rings and the arms come down. They give way to whoever does not care.</summary>
[Resource("Props/Crossing")]
sealed class Crossing : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Model.Of<CrossingModel>().Stand();
        return new(name) { look, new Keeper { Look = look } };
    }

    sealed class Keeper : Component
    {
        /// <summary>Metres of rails from which on a train is announced.</summary>
        const float Notice = 13;

        /// <summary>Seconds from one lamp to the other, and until the arms are down.</summary>
        const float Beat = 0.38f, Lowering = 0.7f;

        /// <summary>How far the arms are raised, in degrees.</summary>
        const float Raised = 76;

        static readonly Color Red = Color.Hex(0xFF3A22);

        readonly List<Glow> lamps = [];
        SceneObject[] arms = [];
        Rails? rails;
        float place, down;
        int beats;
        bool isComing;
        double nextBeat;

        public required SceneObject Look { get; init; }

        protected override void OnStart()
        {
            rails = Scene.Find<Rails>();
            place = rails?.Track.Nearest(Object.Position) ?? 0;
            arms = Array.ConvertAll(CrossingModel.Arms, Look.Part);
            foreach (var pair in CrossingModel.Lamps)
                foreach (var side in new[] { -0.28f, 0.28f })
                    lamps.Add(Look.Part(pair).Add(new SceneObject("lamp", at: new(side, 0, 0))).Add(new Glow { Color = Red, Radius = 0.7f }));
        }

        protected override void OnUpdate()
        {
            var wasComing = isComing;
            isComing = rails != null && rails.WayTo(place) is var way && way < rails.Track.Length && (way < Notice || way > rails.Track.Length - 1.5f);
            down = Math.Clamp(down + (isComing ? 1 : -1) * Time.Delta / Lowering, 0, 1);
            foreach (var arm in arms)
                arm.LocalRotation = Space.Turn(0, 0, Raised * (1 - Ease.Smooth(down)));
            if (isComing && !wasComing)
                BattlefieldSounds.Bells.PlayAt(Object.Position);
            if (isComing && Time.Now >= nextBeat)
            {
                (nextBeat, beats) = (Time.Now + Beat, beats + 1);
                BattlefieldSounds.Ratchet.PlayAt(Object.Position);
            }
            for (var i = 0; i < lamps.Count; i++)
                lamps[i].IsEnabled = isComing && (i + beats) % 2 == 0;
        }
    }
}
