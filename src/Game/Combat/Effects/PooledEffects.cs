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
        (ResourcePath.tankShellExplosionFX, name => Burst(name, size: 1)),
        (ResourcePath.bombExplosionFX, name => Burst(name, size: 1.2f)),
        (ResourcePath.landMineFX, name => Burst(name, size: 1.2f)),
        (ResourcePath.missileExplosionFX, name => Burst(name, size: 1.4f)),
        (ResourcePath.tankShellTrailFX, name => new(name) { new ShellTrail() }),
        (ResourcePath.missileTrailFX, name => new(name) { new ShellTrail { Radius = 0.12f } }),
    ];

    protected override IReadOnlyDictionary<string, Func<string, SceneObject>> Rows { get; } = (
        from effect in Effects
        from quality in Enum.GetValues<Quality>()
        select (Name: $"{effect.Name}_{(int)quality}", effect.Make)).ToDictionary(row => row.Name, row => row.Make);

    protected override SceneObject Build(string name, Func<string, SceneObject> row) => row(name);

    static SceneObject Burst(string name, float size)
    {
        var burst = Template.Draft("Effects/Explosion");
        (burst.Name, burst.LocalScale) = (name, new(size));
        return burst;
    }
}
