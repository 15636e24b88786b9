/*
 * Launches projectiles on the server and reuses spent ones, keeping a pool for each kind. A launch
 * takes a rested projectile from its pool or copies one from the template, writes the shot's
 * damage into it, and only then hands it the launch command. In each fixed step it also drives
 * ShellWalk.
 */
using Game.Combat.Damages;
using Game.Combat.Shields;

namespace Game.Combat.Projectiles;

/// <summary>Launches projectiles, and keeps those that have exploded for the next shots. Each battle scene has one.</summary>
public partial class NetTankShellManager : BaseNetComponent
{
    readonly Dictionary<ExplosionObjectType, List<CommandAbleExplosionObject>> dicObjectPool = [];

    [field: ThreadStatic] public static NetTankShellManager? instance { get => field.Alive(); private set; }

    /// <summary>Server: launches one.</summary>
    /// <param name="cmdBytes">Its launch, such as a <see cref="ShellCommand"/>.</param>
    /// <param name="damSource">The tank that fires it.</param>
    public void CreateExplosionObject(ExplosionObjectType eType, Payload cmdBytes, SceneObject? damSource, DamageInfo damage)
    {
        if (!Network.RequireServer())
            return;
        if (!dicObjectPool.TryGetValue(eType, out var pool))
            dicObjectPool.Add(eType, pool = []);
        var projectile = FindIdle(pool);
        var isNew = projectile == null;
        projectile ??= Make(eType, pool);
        // The product is cut to a whole number, so 25 at a multiplier of 1.5 gives 37.
        var own = projectile.damage;
        (own.damage, own.ap) = ((int)(damage.damageMulti * damage.damage), damage.ap);
        // Worked out anew from shot and table, as a reused projectile still carries the flag of
        // its last shot.
        own.isRealDamage = damage.isRealDamage || TableReader.ShellPropertiesTable[(int)eType].is_real_damage;
        projectile.InitBytesCommandAndDamSource(cmdBytes, damSource);
        // Spawned once, after its launch is set; a reused one has been spawned at its first shot.
        if (isNew)
            Network.Spawn(projectile.Object);
    }

    /// <summary>After all that it has launched has steered.</summary>
    protected override int Weight => -1;

    protected override void OnCreate() => instance = this;

    protected override void OnFixedUpdate() => ShellWalk.Step();

    static CommandAbleExplosionObject? FindIdle(List<CommandAbleExplosionObject> pool)
    {
        // The first match wins, and destroyed ones are passed over.
        foreach (var projectile in pool)
            if (projectile is { IsDestroyed: false, IsRested: true })
                return projectile;
        return null;
    }

    static CommandAbleExplosionObject Make(ExplosionObjectType eType, List<CommandAbleExplosionObject> pool)
    {
        var template = SourcesLoader.FetchTemplate(eType) ?? throw new InvalidOperationException($"There is no template for {eType}.");
        var made = template.Copy(Scene.Active).Get<CommandAbleExplosionObject>();
        pool.Add(made);
        return made;
    }
}
