/*
 * Builds the flame, glow and soot that FuelTanks hangs beside each drum as it starts to burn. It
 * ends by itself, and FuelTanks destroys the last one when its own routine ends, even if that is
 * early.
 */
using Game.Combat.Effects;

namespace Game.Tanks.T34;

/// <summary>What a drum does for its tank: a long flame behind it, for as long as the fuel lasts.</summary>
[Resource(Path)]
sealed class BurningFuel : Template
{
    public const string Path = "Effects/BurningFuel";

    /// <summary>
    /// The duration is that of one drum, so flame and extra speed last equally long.
    /// </summary>
    static readonly ParticleRecipe Flame = RocketFlame.Recipe with
    {
        Duration = FuelTanks.USE_FUEL_TANK_TIME_INTERVAL,
        Rate = 50,
        Spread = new(0, 12),
        Size = new(0.18f, 0.28f),
        Length = new(1, 1.9f),
    };

    /// <summary>
    /// Counted by the metre and not by the second, so the trail is equally dense at any speed.
    /// </summary>
    static readonly ParticleRecipe Soot = new()
    {
        RatePerMetre = 3, Duration = FuelTanks.USE_FUEL_TANK_TIME_INTERVAL, Life = new(0.5f, 0.9f), Room = new(0.2f, 0.05f, 0.1f), Speed = new(0.4f, 1.2f), Rise = 0.7f,
        Colors = [Color.Hex(0x6C6D6E), Color.Hex(0x9A9B9C)], Size = new(0.16f, 0.28f), Growth = new(0.5f, 1.7f), Opacity = 0.8f, Heat = new(0.05f, 0.2f), Wear = new(0.1f, 0.95f),
    };

    /// <summary>
    /// The half turn makes the flame point backwards.
    /// </summary>
    protected override SceneObject Build(string name) => new(name, turn: new(8, 180, 0))
    {
        new EndsItself(),
        new Glow { Color = Color.Hex(0xFF8A20), Radius = 0.9f },
        new Particles { Recipe = Flame },
        new Particles { Recipe = Soot },
    };
}
