/*
 * Builds the two effects of a landing fist from one table, in which a row's flag tells whether it
 * is the heavy one. Both share the recipes for stars, ring and splinters; the heavy one enlarges
 * them and adds a flash, chips and a sweep along the ground.
 */
using Game.Combat.Effects;
using Parts = Game.Combat.Effects.Parts;

namespace Game.Tanks.KongFuTank;

/// <summary>A wooden fist lands, and looks back along its way: stars, and a ring of air. The last of a move also shakes the dust off all that is near.</summary>
[Resource("Effects/Knock")]
sealed class KnockTemplate : TemplateTable<bool>
{
    /// <summary>
    /// The last part of each path has to match a key in Rows.
    /// </summary>
    public const string Light = "Effects/Knock/light", Heavy = "Effects/Knock/heavy";

    static readonly ParticleRecipe Star = Blast.Star with { Burst = 7, Colors = [Color.Hex(0xFFE9A8)], Size = new(0.1f, 0.17f), Length = new(0.5f, 0.95f) },
        Ring = Blast.Shock with { Size = 0.85f, Life = 0.2f },
        Splinters = Blast.Sparks with { Burst = 6, Direction = Vector3.UnitZ, Spread = new(20, 80), Speed = new(4, 8) };

    protected override IReadOnlyDictionary<string, bool> Rows { get; } = new Dictionary<string, bool> { ["light"] = false, ["heavy"] = true };

    /// <summary>
    /// A with changes only what it names: heavy splinters go from 6 to 22 and from speed 4–8 to
    /// 7–14, but keep direction and spread.
    /// </summary>
    protected override SceneObject Build(string name, bool isHeavy) => isHeavy
        ? new(name)
        {
            new EndsItself(),
            new Flash { Color = Blast.Cream, Strength = 3, Radius = 5, Seconds = 0.16f },
            new Particles { Recipe = Star with { Burst = 11, Life = new(0.1f, 0.16f), Size = new(0.2f, 0.34f), Length = new(1.1f, 2) } },
            new Particles { Recipe = Ring with { Size = 2.6f, Life = 0.32f } },
            new Particles { Recipe = Splinters with { Burst = 22, Speed = new(7, 14) } },
            new Debris { Shapes = Parts.Chips, Count = 7, Speed = new(4, 8) },
            new("ground", at: new(0, -0.7f, 0)) { new Particles { Recipe = Blast.Sweep } },
        }
        : new(name) { new EndsItself(), new Particles { Recipe = Star }, new Particles { Recipe = Ring }, new Particles { Recipe = Splinters } };
}
