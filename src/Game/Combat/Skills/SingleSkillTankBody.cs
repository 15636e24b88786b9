using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Frames;

namespace Game.Combat.Skills;

/// <summary>
/// A tank with a skill. The model packs what the skill needs to know in <see cref="InterActivateFirstSkill"/>, and does it in
/// <see cref="ExecuteFirstSkillCommand"/>, which runs on all peers in the same frame. The server's cooldown decides.
/// </summary>
public abstract partial class SingleSkillTankBody : NetTankBody
{
    /// <summary>An order for a frame that is farther ahead than this is no honest one.</summary>
    const int FarthestAhead = 50;

    SkillOrder first;

    public TimeCD firstSkillCD { get; init; } = new();

    /// <summary>The values of this type of tank.</summary>
    protected TankPropertiesTableData tankTableData => field ??= TableReader.TankPropertiesTable[(int)tankType];

    /// <summary>Its player wants the skill. Without effect while it cools down.</summary>
    /// <param name="touchPos">Where he points, in pixels.</param>
    public void ActivateFirstSkill(Vector2 touchPos)
    {
        if (firstSkillCD is { Enable: true, FinishedCD: true })
            InterActivateFirstSkill(touchPos);
    }

    /// <summary>A lesson lets it happen, even if the player may not use it yet.</summary>
    public void ShowFirstSkill(Vector2 touchPos) => InterActivateFirstSkill(touchPos);

    /// <summary>
    /// Packs the order and sends it with <see cref="CmdCreateFirstSkillCmdWrapper"/>, for this frame or for <see cref="NetFrame.TurretDelayedFrame"/>.
    /// </summary>
    protected abstract void InterActivateFirstSkill(Vector2 touchPos);

    /// <summary>Does it, on every peer.</summary>
    protected abstract void ExecuteFirstSkillCommand(Payload fCmdBytes);

    /// <summary>Sets the skill up for a level, before the battle.</summary>
    public abstract void SetSkill1Property(int level);

    /// <summary>Asks the server for the skill.</summary>
    /// <param name="f">The frame after which it happens.</param>
    [Command] public partial void CmdCreateFirstSkillCmdWrapper(Payload cmdBytes, int f);
    void OnCmdCreateFirstSkillCmdWrapper(Payload cmdBytes, int f) => SerCreateFirstSkillCmd(cmdBytes, f);

    /// <summary>Server: lets it happen, unless it cools down.</summary>
    public void SerCreateFirstSkillCmd(Payload cmdBytes, int f)
    {
        if (!Network.RequireServer() || !MayStart(firstSkillCD, f))
            return;
        firstSkillCD.StartCoolDown();
        SerFirstSkillControl(cmdBytes, f);
    }

    /// <summary>Server: tells all. A model that does not trust the order checks it here first.</summary>
    protected virtual void SerFirstSkillControl(Payload cmdBytes, int f)
    {
        first.Set(cmdBytes, f);
        RpcCreateFirstSkillCmd(cmdBytes, f);
    }

    [ClientCall(SkipHost = true)] public partial void RpcCreateFirstSkillCmd(Payload cmdBytes, int f);
    void OnRpcCreateFirstSkillCmd(Payload cmdBytes, int f)
    {
        firstSkillCD.StartCoolDown();
        first.Set(cmdBytes, f);
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        CheckAndExecuteFirstSkillCommand();
    }

    protected virtual void CheckAndExecuteFirstSkillCommand()
    {
        if (first.TryTake(NetFrame.CurrentFrame, out var bytes))
            ExecuteFirstSkillCommand(bytes);
    }

    protected void SetSkill1CDByLevel(int level) =>
        firstSkillCD.SetTotalCDTime(ValueAlgorithm.Algorithm_CDBy_Max_Min_Level(tankTableData.skill1_max_cd, tankTableData.skill1_cd, level));

    protected float GetSkill1Value() => tankTableData.skill1_value;
    protected float GetSkill1ValueD() => tankTableData.skill1_value_d;

    protected int GetSkill1Damage(int level) =>
        ValueAlgorithm.Algorithm_ValueBy_Base_D_Level((int)tankTableData.skill1_value, (int)tankTableData.skill1_value_d, level);

    /// <summary>Server: whether a skill may begin. A client is not believed that it has looked itself whether skills are allowed now.</summary>
    protected bool MayStart(TimeCD cooldown, int frame) => hp > 0 && cooldown.FinishedCD && frame <= NetFrame.CurrentFrame + FarthestAhead
        && (OtherOwner == null || cooldown.Enable && BaseTankController.tankControllerTrigger);
}
