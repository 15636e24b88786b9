using Game.Account;
using Game.Combat.Turrets;
using Game.Data.Scenes;

namespace Game.Combat.Equipment;

/// <summary>
/// Gives a new tank its numbers: what its player has made of it and chosen for it or, for the computer's tanks, what was written here. It lies beside the body.
/// </summary>
public sealed partial class TankPropertySetter : BaseNetComponent
{
    static readonly TankProperty[] Properties = [TankProperty.Health, TankProperty.Armor, TankProperty.Damage, TankProperty.InnerDefence];

    NetTankBody tank = null!;
    BaseTurret? turret;
    bool isWritten;

    /// <summary>How good the computer is that drives it.</summary>
    public BTAILevel btaiLevel { get; set; }

    public string setNickName { get; set; } = "";

    /// <summary>Hit points. Once somebody has written them, the numbers here count wherever the tank fights, online too.</summary>
    public int setHp { get; set => (field, isWritten) = (value, true); } = 3000;

    public int setArmor { get; set; }
    public int setShellDamage { get; set; } = 200;

    /// <summary>See <see cref="Damages.Damage.ap"/>.</summary>
    public int setShellAp { get; set; }

    /// <summary>Metres per second.</summary>
    public float setSpeed { get; set; } = 1;

    /// <summary>Metres.</summary>
    public float setTurretViewDistance { get; set; } = 20;

    /// <summary>Where it came into the battle, and how it stood.</summary>
    public Vector3 revivePos { get; private set; }

    /// <inheritdoc cref="revivePos"/>
    public Quaternion reviveRot { get; private set; }

    /// <summary>Takes over what a designer has written for another tank.</summary>
    public void TakeFrom(TankPropertySetter other)
    {
        (btaiLevel, setNickName, setHp, setArmor) = (other.btaiLevel, other.setNickName, other.setHp, other.setArmor);
        (setShellDamage, setShellAp, setSpeed, setTurretViewDistance) = (other.setShellDamage, other.setShellAp, other.setSpeed, other.setTurretViewDistance);
    }

    protected override void OnCreate()
    {
        (revivePos, reviveRot) = (Object.Position, Object.Rotation);
        (tank, turret) = (Object.Get<NetTankBody>(), Object.FindBelow<BaseTurret>());
    }

    protected override void OnServerStart()
    {
        if (isWritten && !tank.controledByPlayer && !SceneFacts.Here.IsShow)
            FitAsWritten();
        else if (AppController.Type == ApplicationType.FightServer || SceneFacts.Here.IsOnline)
            ServerInit_OL();
        else if (tank.controledByPlayer)
            InitSA_Player();
        else
            InitSA_AI();
    }

    protected override void OnClientStart()
    {
        if (!Network.IsServer)
            CSInit_Common_ByTankBattleData();
    }

    void ServerInit_OL()
    {
        foreach (var property in Properties)
            Tool_SetTankProperty(property, tank.GetTankPropertyValue_OL(tank.tankType, property));
        tank.Wear?.Hit(tank);
        CSInit_Common_ByTankBattleData();
    }

    void InitSA_Player()
    {
        if (SceneFacts.Here.IsShow)
            return;
        if (SceneFacts.Here.IsBuilt && CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.SelfReviewMode)
            FitForReview();
        else
            FitAsOwned();
        CSInit_Common_ByTankBattleData();
    }

    /// <summary>Whoever proves that his map can be won has what everybody has.</summary>
    void FitForReview()
    {
        Tool_SetTankProperty(TankProperty.Health, 3000);
        Tool_SetTankProperty(TankProperty.Armor, 0);
        Tool_SetTankProperty(TankProperty.Damage, 1000);
        Tool_SetTankProperty(TankProperty.InnerDefence, 0);
        tank.InitSABattleData(new() { shellType = ExplosionObjectType.HE });
    }

    /// <summary>Who does not have the tank gets a new one, to try it out.</summary>
    void FitAsOwned()
    {
        var (type, owned) = (tank.tankType, PlayerData.Singleton.TryGetOneTankData((int)tank.tankType, out var found) ? found : new());
        foreach (var property in Properties)
            Tool_SetTankProperty(property, owned.tank_id == 0 ? tank.GetTankPropertyValue_OL(type, property) : tank.GetTankPropertyValue_SA(type, property, 0));
        tank.InitSABattleData(new(
            skill1: tank.Skills.Count > 0 ? owned.skill1 : 0,
            skill2: tank.Skills.Count > 1 ? owned.skill2 : 0,
            tankOrigionLevel: owned.tank_level,
            fullUpgraded: owned.tank_id != 0 && CommonTool.IfTankFullUpgraded(owned),
            rankIndex: -1,
            shellType: BaseTankBody.GetTankSelectedShell(type),
            shellType_second: BaseTankBody.GetTankSelectedShell_Second(type),
            trackID: LocalDBCtrl.GetTankSelectedTrackID(type),
            paintID: LocalDBCtrl.GetTankSelectedPaintID(type),
            cpntID: LocalDBCtrl.GetTankSelectedCpntID(type)));
    }

    void InitSA_AI()
    {
        if (SceneFacts.Here.IsShow)
            tank.SerAPI_InitHP(100);
        if (SceneFacts.Here.CanPause)
            FitAsWritten();
    }

    void FitAsWritten()
    {
        tank.nickName = setNickName;
        tank.SerAPI_InitHP(setHp);
        tank.armor = setArmor;
        tank.BuffSpeed.BaseV = setSpeed;
        if (turret == null)
            return;
        (turret.shellDamage.damage, turret.shellDamage.ap) = (setShellDamage, setShellAp);
        turret.ViewFieldDistance = setTurretViewDistance;
    }
}
