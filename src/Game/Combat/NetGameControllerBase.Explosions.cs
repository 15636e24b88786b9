using Game.Presentation.Cameras;

namespace Game.Combat;

// What an explosion does to everything around it, beside the damage.
public abstract partial class NetGameControllerBase
{
    /// <summary>
    /// Something has exploded: where, how far it is felt, in metres, and how fast it throws things, in metres per second. Told on every peer.
    /// </summary>
    [field: ThreadStatic] public static event Action<Vector3, float, float>? onAreaExplosionFx;

    /// <summary>Server: lets all feel an explosion.</summary>
    public void SerBroadcastAreaExplosionFx(Vector3 position, float range, float force)
    {
        if (!Network.RequireServer())
            return;
        ProcessPlayAreaExplosionFx(position, range, force);
        RpcPlayAreaExplosionFx(position, range, force);
    }

    [ClientCall(SkipHost = true)] public partial void RpcPlayAreaExplosionFx(Vector3 position, float range, float force);
    void OnRpcPlayAreaExplosionFx(Vector3 position, float range, float force) => ProcessPlayAreaExplosionFx(position, range, force);

    static void ProcessPlayAreaExplosionFx(Vector3 position, float range, float force)
    {
        onAreaExplosionFx.Tell(position, range, force);
        if (Config.activateFX)
            CameraController.instance.Alive()?.ShakeCamera();
    }
}
