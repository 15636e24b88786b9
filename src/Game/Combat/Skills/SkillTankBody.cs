using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Frames;

namespace Game.Combat.Skills;

/// <summary>A tank with two skills. The second works like the first: see <see cref="SingleSkillTankBody"/>.</summary>
public abstract partial class SkillTankBody : SingleSkillTankBody
{
    SkillOrder second;

    public TimeCD secondSkillCD { get; init; } = new();

    /// <inheritdoc cref="SingleSkillTankBody.ActivateFirstSkill"/>
    public void ActivateSecondSkill(Vector2 touchPos)
    {
        if (secondSkillCD is { Enable: true, FinishedCD: true })
            InterActivateSecondSkill(touchPos);
    }

    /// <inheritdoc cref="SingleSkillTankBody.ShowFirstSkill"/>
    public void ShowSecondSkill(Vector2 touchPos) => InterActivateSecondSkill(touchPos);

    protected abstract void InterActivateSecondSkill(Vector2 touchPos);

    protected abstract void ExecuteSecondSkillCommand(Payload sCmdBytes);

    /// <summary>Sets the skill up for a level, before the battle.</summary>
    public virtual void SetSkill2Property(int level) { }

    /// <inheritdoc cref="SingleSkillTankBody.CmdCreateFirstSkillCmdWrapper"/>
    [Command] public partial void CmdCreateSecondSkillCmdWrapper(Payload cmdBytes, int f);
    void OnCmdCreateSecondSkillCmdWrapper(Payload cmdBytes, int f) => SerCreateSecondSkillCmd(cmdBytes, f);

    /// <inheritdoc cref="SingleSkillTankBody.SerCreateFirstSkillCmd"/>
    public void SerCreateSecondSkillCmd(Payload cmdBytes, int f)
    {
        if (!Network.RequireServer() || !MayStart(secondSkillCD, f))
            return;
        secondSkillCD.StartCoolDown();
        SerSecondSkillControl(cmdBytes, f);
    }

    /// <inheritdoc cref="SingleSkillTankBody.SerFirstSkillControl"/>
    protected virtual void SerSecondSkillControl(Payload cmdBytes, int f)
    {
        second.Set(cmdBytes, f);
        RpcCreateSecondSkillCmd(cmdBytes, f);
    }

    [ClientCall(SkipHost = true)] public partial void RpcCreateSecondSkillCmd(Payload cmdBytes, int f);
    void OnRpcCreateSecondSkillCmd(Payload cmdBytes, int f)
    {
        secondSkillCD.StartCoolDown();
        second.Set(cmdBytes, f);
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        CheckAndExecuteSecondSkillCommand();
    }

    protected virtual void CheckAndExecuteSecondSkillCommand()
    {
        if (second.TryTake(NetFrame.CurrentFrame, out var bytes))
            ExecuteSecondSkillCommand(bytes);
    }

    protected void SetSkill2CDByLevel(int level) =>
        secondSkillCD.SetTotalCDTime(ValueAlgorithm.Algorithm_CDBy_Max_Min_Level(tankTableData.skill2_max_cd, tankTableData.skill2_cd, level));

    protected float GetSkill2Value() => tankTableData.skill2_value;
    protected float GetSkill2ValueD() => tankTableData.skill2_value_d;

    protected int GetSkill2Damage(int level) =>
        ValueAlgorithm.Algorithm_ValueBy_Base_D_Level((int)tankTableData.skill2_value, (int)tankTableData.skill2_value_d, level);
}
