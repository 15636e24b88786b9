/*
 * Holds the recipe for a rocket's steady flame, attached so that it moves with the rocket; at 40 a
 * second and lives of about 0.1 seconds, some four tongues overlap.
 */
namespace Game.Combat.Effects;

/// <summary>What drives a rocket, along the object's forward.</summary>
static class RocketFlame
{
    public static readonly ParticleRecipe Recipe = new()
    {
        Look = ParticleLook.Flame, Rate = 40, Life = new(0.08f, 0.12f), IsAttached = true, Direction = Vector3.UnitZ, Spread = new(0, 8),
        Colors = [Color.Hex(0xFF8A20), Color.Hex(0xFFB040)], Size = new(0.12f, 0.17f), Length = new(0.6f, 0.95f), Growth = new(1, 0.7f), FadeOut = 0.5f,
        Shine = 1,
    };
}
