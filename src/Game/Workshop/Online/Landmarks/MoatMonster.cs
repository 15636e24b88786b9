using Game.Battlefield.Props;
using Game.Combat.Driving;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Lives in the moat. It rises and sinks a little, and looks after whoever is near. Three shells make it cross: see <see cref="Monsters.Tantrum"/>.</summary>
[Resource("Arenas/MoatMonster")]
sealed class MoatMonster : Template
{
    /// <summary>Metres: how far the water is below the ground beside it.</summary>
    const float Water = -0.5f;

    /// <summary>Metres above its foot: over its head.</summary>
    const float Height = 8;

    protected override SceneObject Build(string name)
    {
        var look = Model.Of<MoatMonsterModel>().Stand();
        return new(name, at: new(0, Water, 0))
        {
            new Obstacle { Size = new(7, 4.5f, 6) },
            new Fragile { Hits = MoatMonsterPlace.Shells, HeedsPlayersOnly = true }.As(out var skin),
            new Forgetful { Skin = skin },
            new Bullseye { Height = 1.5f, Beside = 4, IsSpent = () => skin.IsBroken },
            look,
            new Curious { Head = look.Part(MoatMonsterModel.Neck), Most = 14 }.As(out var eyes),
            Tally.Above(Height, out var tally),
            new MoatMonsterPlace { Neck = look.Part(MoatMonsterModel.Neck), Flame = look.Part(MoatMonsterModel.Flame), Skin = skin, Eyes = eyes, Tally = tally },
            new Floats { Look = look },
        };
    }

    sealed class Floats : Component
    {
        /// <summary>How it rises and sinks, in metres and in radians per second.</summary>
        const float Height = 0.16f, Pace = 1.1f;

        public required SceneObject Look { get; init; }

        protected override void OnUpdate() => Look.LocalPosition = new(0, Height * MathF.Sin((float)Time.Now * Pace), 0);
    }
}
