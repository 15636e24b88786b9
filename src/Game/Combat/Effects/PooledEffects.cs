/*
 * Makes the effects that are taken from a pool, under names that end in the number of a quality.
 * Effects lists what there is; Rows crosses it with the values of Quality, and Build runs the
 * maker found under the name. Bursts start from the draft of another template, lose what would end
 * them, are thinned, and get a sound and a PooledFX. Trails are built on their own and do not pass
 * through Thin.
 */
using Game.Combat.Missiles;
using Game.Combat.Sounds;
using Game.Presentation.Audio;
using Game.Presentation.Effects;

namespace Game.Combat.Effects;

/// <summary>The effects that shells, bombs and missiles ask for by name, one for each level of quality: the lower, the less of everything.</summary>
[Resource("2FX")]
sealed class PooledEffects : TemplateTable<Func<string, SceneObject>>
{
    /// <summary>
    /// An entry here gets a row for each quality by itself. The missile's trail is the same at all
    /// of them.
    /// </summary>
    static readonly (string Name, Func<string, Quality, SceneObject> Make)[] Effects =
    [
        (ResourcePath.tankShellExplosionFX, (name, quality) => Burst(name, quality, "Effects/Explosion", ImpactSounds.SmallExplosion)),
        (ResourcePath.shellHitFX, (name, quality) => Burst(name, quality, "Effects/ShellHit", ImpactSounds.Steel)),
        (ResourcePath.shellStrikeFX, (name, quality) => Burst(name, quality, "Effects/Strike", ImpactSounds.Earth)),
        (ResourcePath.bombExplosionFX, (name, quality) => Burst(name, quality, "Effects/Explosion", ImpactSounds.LargeExplosion, size: 1.2f)),
        (ResourcePath.landMineFX, (name, quality) => Burst(name, quality, "Effects/Snap", BattlefieldSounds.Mousetrap)),
        (ResourcePath.missileExplosionFX, (name, quality) => Burst(name, quality, "Effects/Explosion", ImpactSounds.LargeExplosion, size: 1.4f)),
        (ResourcePath.tankShellTrailFX, (name, quality) => Streak(name, new() { Quality = quality })),
        (ResourcePath.missileTrailFX, (name, _) => MissileTrail.Build(name)),
    ];

    /// <summary>
    /// The number is the value of the enum, so renumbering Quality changes the names that callers
    /// must ask for.
    /// </summary>
    protected override IReadOnlyDictionary<string, Func<string, SceneObject>> Rows { get; } = new Dictionary<string, Func<string, SceneObject>>(
        from effect in Effects
        from quality in Enum.GetValues<Quality>()
        select KeyValuePair.Create<string, Func<string, SceneObject>>($"{effect.Name}_{(int)quality}", name => effect.Make(name, quality)));

    protected override SceneObject Build(string name, Func<string, SceneObject> row) => row(name);

    /// <summary>
    /// The size scales the whole object, so 1.4 makes a burst of three metres about 4.2 wide.
    /// </summary>
    static SceneObject Burst(string name, Quality quality, string look, Sound sound, float size = 1)
    {
        var burst = Template.Draft(look);
        (burst.Name, burst.LocalScale) = (name, new(size));
        burst.Remove(burst.Get<EndsItself>()); // it goes back to the pool
        Thin(burst, quality);
        var source = burst.Add(new SoundSource { Sound = sound });
        burst.Add(new PooledFX { audioSource = source, particleSystemCpnt = burst.Get<Particles>(), limitSameSoundPlay = true });
        return burst;
    }

    /// <summary>Leaves out what a weak machine would have to draw without much being seen of it.</summary>
    static void Thin(SceneObject effect, Quality quality)
    {
        // A Fireball of 24 puffs keeps 17 at medium quality (16.8 rounded up) and 11 at low
        // (10.8).
        var share = quality switch { Quality.High => 1, Quality.Medium => 0.7f, _ => 0.45f };
        // Rounding up keeps a burst of one, such as a ring or a glow, at one. The recipe is copied
        // by "with" because the static one is shared with other effects. Only bursts shrink; a
        // steady Rate stays as it is.
        foreach (var part in effect.FindAllBelow<Particles>(inactive: true))
            part.Recipe = part.Recipe with { Burst = (int)MathF.Ceiling(part.Recipe.Burst * share) };
        if (quality == Quality.Low && effect.Find<Debris>() is { } debris)
            effect.Remove(debris);
    }

    /// <summary>
    /// The trail is both a part of the object and what TrailFX works on, so both must get the same
    /// instance.
    /// </summary>
    static SceneObject Streak(string name, ShellTrail trail) => new(name) { trail, new TrailFX { trail = trail } };
}
