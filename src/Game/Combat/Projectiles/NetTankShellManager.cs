using Game.Combat.Damages;

namespace Game.Combat.Projectiles;

/// <summary>Launches projectiles, and keeps those that have exploded for the next shots. Each battle scene has one.</summary>
public partial class NetTankShellManager : BaseNetComponent
{
    public static NetTankShellManager? instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static NetTankShellManager? Current { get; set; }

    /// <summary>Server: launches one.</summary>
    /// <param name="cmdBytes">Its launch, such as a <see cref="ShellCommand"/>.</param>
    /// <param name="damSource">The tank that fires it.</param>
    public void CreateExplosionObject(ExplosionObjectType eType, Payload cmdBytes, SceneObject? damSource, DamageInfo damage) => Network.RequireServer();

    protected override void OnCreate() => instance = this;
}
