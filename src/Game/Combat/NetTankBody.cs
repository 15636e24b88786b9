using Game.Account;
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Equipment;
using Game.Combat.Frames;
using Game.Combat.RunningGear;
using Game.Combat.Surroundings;
using Game.Combat.Turrets;

namespace Game.Combat;

/// <summary>
/// A tank that moves in the same way on all peers. One of them drives it: see <see cref="BaseCampObject.IsHeldObject"/>. It tells the others each step
/// as a record with the number of its frame, and they follow two frames behind.
/// </summary>
public partial class NetTankBody : NetTurretLayer
{
    /// <summary>Frames between two looks whether it has fallen off the map, and the height at which it has where there is no <see cref="Tabletop"/>.</summary>
    const int CHECK_DROP_AIR_INTERVAL = 20;
    const float DEFAULT_EXPLODE_DOWN_Y = -20;

    int checkDropCount;

    /// <summary>The one that the player at this device drives, as long as it lives.</summary>
    public static NetTankBody? Player => localCampObject is NetTankBody { hp: > 0 } player ? player : null;

    /// <summary>The sprung hull, which carries what is seen of it.</summary>
    public SceneObject? DumperBodyTrans => field ??= Object.FindBelow<DamperBody>(inactive: true)?.Object;

    /// <summary>Whether it is too big for what others fit through.</summary>
    public bool IsGiant => Object.Layer == Layer.TankBig;

    /// <summary>Which buffs the tank takes from cubes and from others.</summary>
    public virtual BuffLimitType TankBuffLimitType => BuffLimitType.NoLimit;

    /// <param name="positive">Whether the buff is good for the tank.</param>
    public bool IfCanAddBuffType(bool positive) => TankBuffLimitType.Allows(positive);

    /// <summary>Below this height a tank is lost.</summary>
    public virtual float GetDropY() => Tabletop.Instance?.DropY ?? DEFAULT_EXPLODE_DOWN_Y;

    public override void MUpdate()
    {
        base.MUpdate();
        updateCalled = true;
        if (Network.IsServer)
            CheckDrop();
    }

    public override void MFixedUpdate()
    {
        base.MFixedUpdate();
        CountFrame();
        if (IsHeldObject)
        {
            Drive();
            ReportFrame();
        }
        else
        {
            Follow();
            if (Network.IsServer)
                WatchDriver();
        }
        if (Network.IsServer)
            Rescue();
    }

    /// <summary>On a battle server, the computer drives whatever no player does.</summary>
    protected override void OnServerStart()
    {
        base.OnServerStart();
        if (AppController.Type == ApplicationType.FightServer && !controledByPlayer && Object.Find<NPCTankController>() == null)
            NetGameControllerBase.instance?.GiveToComputer(this);
    }

    protected override void OnStart()
    {
        Object.Find<TankCpntController>()?.LoadComponent(tankBattleData.cpntID);
        UnpackWear();
        base.OnStart();
        seenFrame = NetFrame.CurrentFrame;
        Rest();
        guard.Reset(Object);
        stood = stoodBefore = Object.Position;
        Object.Add(new Reporter());
    }

    protected override void OnLocalPlayerStart()
    {
        base.OnLocalPlayerStart();
        TellFrame();
    }

    protected override void OnDead()
    {
        base.OnDead();
        IsMoving = false;
    }

    void CheckDrop()
    {
        if (hp <= 0 || ++checkDropCount <= CHECK_DROP_AIR_INTERVAL)
            return;
        checkDropCount = 0;
        if (!totallyInWater && Object.Position.Y < GetDropY())
            SerApplyDead(DeadType.FallDead);
    }
}
