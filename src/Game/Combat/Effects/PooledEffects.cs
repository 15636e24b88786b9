using Game.Battlefield.Effects;
using Game.Combat.Missiles;
using Game.Combat.Sounds;

namespace Game.Combat.Effects;

/// <summary>
/// The effects that shells, bombs and missiles ask for by name, one for each level of quality.
/// They are the same: a window draws each as well as its level allows.
/// </summary>
[Resource("2FX")]
sealed class PooledEffects : TemplateTable<Func<string, SceneObject>>
{
    static readonly (string Name, Func<string, SceneObject> Make)[] Effects =
    [
        (ResourcePath.tankShellExplosionFX, name => Burst(name, size: 1, ImpactSounds.SmallExplosion)),
        (ResourcePath.bombExplosionFX, name => Burst(name, size: 1.2f, ImpactSounds.LargeExplosion)),
        (ResourcePath.landMineFX, name => Burst(name, size: 1.2f, ImpactSounds.LargeExplosion)),
        (ResourcePath.missileExplosionFX, name => Burst(name, size: 1.4f, ImpactSounds.LargeExplosion)),
        (ResourcePath.tankShellTrailFX, name => Streak(name, new())),
        (ResourcePath.missileTrailFX, MissileTrail.Build),
    ];

    protected override IReadOnlyDictionary<string, Func<string, SceneObject>> Rows { get; } = (
        from effect in Effects
        from quality in Enum.GetValues<Quality>()
        select (Name: $"{effect.Name}_{(int)quality}", effect.Make)).ToDictionary(row => row.Name, row => row.Make);

    protected override SceneObject Build(string name, Func<string, SceneObject> row) => row(name);

    static SceneObject Burst(string name, float size, Sound sound)
    {
        var burst = Template.Draft("Effects/Explosion");
        (burst.Name, burst.LocalScale) = (name, new(size));
        burst.Remove(burst.Get<EndsItself>()); // it goes back to the pool
        var source = burst.Add(new SoundSource { Sound = sound });
        burst.Add(new PooledFX { audioSource = source, particleSystemCpnt = burst.Get<Particles>(), limitSameSoundPlay = true });
        return burst;
    }

    static SceneObject Streak(string name, ShellTrail trail) => new(name) { trail, new TrailFX { trail = trail } };
}
