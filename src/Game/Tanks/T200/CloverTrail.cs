/*
 * Builds the trail that T200Shell names: a streak, glitter, and a Litter that leaves clover models
 * along the flight. While the streak is enabled, Litter measures the way from the last drop and
 * calls Lose once the gap is wide enough. The loop in OnUpdate then moves, turns and shrinks the
 * clovers by their age, and IsOver holds once none is switched on.
 */
using Game.Presentation.Effects;

namespace Game.Tanks.T200;

/// <summary>Small clovers that a lucky shell loses on its way.</summary>
[Resource(ResourcePath.FXRoot + Name)]
sealed class CloverTrail : Template
{
    public const string Name = "CloverTrail";

    static readonly ParticleRecipe Glitter = new()
    {
        Look = ParticleLook.Glow, RatePerMetre = 5, Life = new(0.25f, 0.5f), Room = new(0.12f), Colors = [Color.Hex(0xFFE27A), Color.Hex(0xB8FF7A)],
        Size = new(0.06f, 0.13f), Growth = new(1, 0.1f), Shine = 0.8f,
    };

    protected override SceneObject Build(string name)
    {
        var (streak, glitter) = (new ShellTrail(), new Particles { Recipe = Glitter });
        return new(name) { streak, glitter, new Litter { Trail = streak }, new TrailFX { trail = streak, particleSystemCpnt = glitter } };
    }

    /// <summary>Drops one after another, and lets each twirl and shrink where it was dropped.</summary>
    sealed class Litter : Component, IPassing
    {
        /// <summary>Metres from one to the next, and seconds that one is there.</summary>
        const float Gap = 0.75f, Life = 0.8f;

        /// <summary>
        /// A ring of slots. An unused one holds a null Clover, which the patterns below treat like
        /// one that is switched off.
        /// </summary>
        readonly Drop[] drops = new Drop[16];
        Vector3 last;
        int next;

        public required ShellTrail Trail { get; init; }

        public bool IsOver => Array.TrueForAll(drops, static drop => drop.Clover is not { IsSwitchedOn: true });

        protected override void OnEnable() => last = Object.Position;

        protected override void OnUpdate()
        {
            // One drop a frame at most: a long step leaves a single clover, not a row of them.
            if (Trail.IsEnabled && Vector3.Distance(Object.Position, last) > Gap)
                Lose();
            foreach (var (clover, place, time) in drops)
            {
                if (clover is not { IsSwitchedOn: true })
                    continue;
                // Age runs from 0 to 1 over Life. At 0.2 s it is 0.25 and the clover is 0.0625 m
                // up, its highest; at 0.5 it is back at its place, and towards 1 it sinks to 0.5 m
                // below.
                var age = (float)(Time.Now - time) / Life;
                clover.SetActive(age < 1);
                (clover.Position, clover.Rotation) = (place + new Vector3(0, 0.5f * age * (1 - 2 * age), 0), Space.Turn(50 * age, 540 * age, 0));
                clover.LocalScale = new(1.3f * (1 - age * age));
            }
        }

        void Lose()
        {
            // Sets no position: the loop in OnUpdate does so right after. After sixteen drops the
            // oldest model is used again, even if its time is not up.
            last = Object.Position;
            var clover = drops[next].Clover
                ?? Object.Add(new SceneObject("clover") { new ModelView { Shape = Clovers.Shapes[next % 2], CastsShadow = false } });
            clover.SetActive(true);
            drops[next] = new(clover, last, Time.Now);
            next = (next + 1) % drops.Length;
        }

        readonly record struct Drop(SceneObject? Clover, Vector3 Place, double Time);
    }
}
