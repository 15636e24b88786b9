using Game.Combat.Projectiles;

namespace Game.Battle.Peers;

/// <summary>
/// A red box where the server has let a projectile explode, for those who work on shells: they switch on <see cref="TankNetWorkManager.ShellDebugProperty"/>,
/// on the server and where they want to see it. It goes by itself.
/// </summary>
sealed class ShellBox : VComponent
{
    /// <summary>Seconds.</summary>
    const float Stay = 3;

    static readonly Color Red = new(1, 0, 0, 0.35f);

    [field: ThreadStatic] static Mesh Cube => field ??= MakeCube();

    /// <summary>Server: this one explodes now.</summary>
    public static void Tell(ExplosionObject shell)
    {
        if (!TankNetWorkManager.ShellDebugProperty.V || shell.colider?.Bounds is not { IsNone: false } box)
            return;
        var message = new ShellDebugMessage(box.Center, Quaternion.Identity, box.Size);
        Network.SendToAll(message);
        if (!Network.IsClient)
            OnRecvShellDebug(message);
    }

    public static void OnRecvShellDebug(ShellDebugMessage message)
    {
        if (TankNetWorkManager.ShellDebugProperty.V)
            Scene.Active.Add(new SceneObject("shell box", at: message.pos, scale: message.size)
            {
                new ModelView { Shape = Cube, Color = Red, CastsShadow = false },
                new ShellBox(),
            }).LocalRotation = message.rot;
    }

    protected override void OnStart() => After(Stay, () => Object.Destroy());

    static Mesh MakeCube()
    {
        var pen = new Pen(detail: 0).In(new Paint(0xFFFFFF, gloss: 0, glow: 0.5f));
        pen.Box(default, Vector3.One, chamfer: 0);
        return pen.ToMesh();
    }
}
