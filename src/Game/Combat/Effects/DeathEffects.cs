using Game.Combat.Deaths;
using Game.Combat.Sounds;

namespace Game.Combat.Effects;

/// <summary>The ends of tanks that <see cref="DeadController"/> asks for by name.</summary>
[Resource("7OtherFX")]
sealed class DeathEffects : TemplateTable<string>
{
    protected override IReadOnlyDictionary<string, string> Rows { get; } = new Dictionary<string, string>
    {
        ["DeadFX"] = "Effects/TankDeath",
        ["DeadFX_Fall"] = "Effects/TankFall",
    };

    protected override SceneObject Build(string name, string row)
    {
        var look = Template.Draft(row);
        look.LocalPosition = new(0, -DeadFX.Height, 0); // it stands on the ground
        look.Remove(look.Get<EndsItself>()); // it goes back to the pool
        return new(name)
        {
            new SoundSource { Sound = ImpactSounds.LargeExplosion }.As(out var sound),
            new DeadFX { audioSource = sound, particleSystemCpnt = look.Get<Particles>() },
            look,
        };
    }
}
