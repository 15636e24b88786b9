namespace Game.Combat.Turrets;

// Where its player aims. The others see his turret turn there, and can guess whom he means.
public abstract partial class NetTurretLayer
{
    /// <summary>Seconds between two reports, and the degrees that are worth one.</summary>
    const float GazePause = 0.2f, LeastGaze = 4;

    double gazeTime = double.NegativeInfinity;
    Vector3 toldGaze;

    /// <summary>Whoever drives it looks there now. Call it as often as you like.</summary>
    public void TellGaze(Vector3 dir)
    {
        if (Time.Now - gazeTime < GazePause || toldGaze != default && Space.Angle(toldGaze, dir) < LeastGaze)
            return;
        (gazeTime, toldGaze) = (Time.Now, dir);
        if (Network.IsServer)
            RpcLookTowards(dir);
        else if (IsMine)
            CmdLookTowards(dir);
    }

    [Command(Channel.Unreliable)] public partial void CmdLookTowards(Vector3 dir);
    void OnCmdLookTowards(Vector3 dir)
    {
        turret?.S2C_AITurnTowards(dir);
        RpcLookTowards(dir);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcLookTowards(Vector3 dir);
    void OnRpcLookTowards(Vector3 dir)
    {
        if (!IsLocalPlayer)
            turret?.S2C_AITurnTowards(dir);
    }
}
