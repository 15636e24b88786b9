namespace Game.Combat.Turrets;

// Where its player aims. The others see his turret turn there, and can guess whom he means.
public abstract partial class NetTurretLayer
{
    double gazeTime = double.NegativeInfinity;
    Vector3 toldGaze;

    /// <summary>Whoever drives it looks there now. Call it as often as you like.</summary>
    /// <param name="pause">Seconds between two reports, at least.</param>
    /// <param name="least">The degrees that are worth one.</param>
    public void TellGaze(Vector3 dir, float pause = 0.2f, float least = 4)
    {
        if (Time.Now - gazeTime < pause || toldGaze != default && Space.Angle(toldGaze, dir) < least)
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
        SerHasActed = true;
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
