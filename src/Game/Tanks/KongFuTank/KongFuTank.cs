using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Skills;

namespace Game.Tanks.KongFuTank;

/// <summary>The Wooden Fighter: fists in place of a gun. Whatever it gives and takes fills its energy, and with that it has one golden move.</summary>
public sealed partial class KongFuTank : SkillTankBody
{
    const int MAX_ENERGY_VALUE = 100;

    /// <summary>What each move of a chain adds, times its place in the chain; and what a hit does that it gives, or takes.</summary>
    const int COMBO_ADD_ENERGY = 3, HitEnergy = 4, InjuryEnergy = 10;

    /// <summary>The golden card costs so much a second.</summary>
    const int Drain = 20;

    /// <summary>The share of a hit by a shell that was fired too near to be boxed.</summary>
    const float Softened = 0.5f;

    static readonly Vector3 FrontPlace = new(0, 0.3f, 0.9f), BackPlace = new(0, 0.3f, 0), FrontSize = new(1.2f, 0.3f, 1.2f);

    float energyModeT;
    SceneObject frontCollider = null!;

    /// <summary>It begins a move, whose name this is the key of; empty if a chain has ended.</summary>
    public event Action<string>? onKongFuTankStartCombo;

    [Sync] public partial int kongFuEnergyValue { get; private set; }

    /// <summary>Whether the golden card can be played.</summary>
    [Sync] public partial bool EnergyMode { get; private set; }

    public BaseKongFu Fighter => field ??= Object.FindBelow<BaseKongFu>(inactive: true)!;

    public override TankType tankType => TankType.KongFuTank;
    public override string HasSpecialHPUI => "HealthStrip3D_KongFuTank";
    public override bool CanBeControl => base.CanBeControl && !Fighter.IsBusy;
    public override bool CanBeAddRangeExplosionForce => false;

    public bool IsFull => kongFuEnergyValue >= MAX_ENERGY_VALUE;

    /// <summary>From 0 to 1.</summary>
    public float KongFuEnergyValuePercent => (float)kongFuEnergyValue / MAX_ENERGY_VALUE;

    /// <summary>What its driver types.</summary>
    ComboTyping Typing => field ??= Object.Get<ComboTyping>();

    /// <param name="times">Which move of its chain it is, from 1 on.</param>
    public void AddComboEnergy(int times) => AddKongFuEnergyValue(times * COMBO_ADD_ENERGY);

    public void AddEnergyOnHitEnemy() => AddKongFuEnergyValue(HitEnergy);

    /// <summary>The golden card has been played.</summary>
    public void SpendEnergy()
    {
        if (Network.IsServer)
            (kongFuEnergyValue, EnergyMode) = (0, false);
    }

    /// <summary>Server: the golden card lies on the table.</summary>
    public void OpenEnergyMode() => (EnergyMode, energyModeT) = (true, 0);

    /// <summary>Server: it comes into the battle with what it has gathered before.</summary>
    public void Restore(int energy, bool isOpen) => (kongFuEnergyValue, EnergyMode) = (energy, isOpen);

    /// <summary>Keeps others at the distance of its fists.</summary>
    public void ActivateFrontCollider(bool open) => frontCollider.LocalPosition = open ? FrontPlace : BackPlace;

    /// <param name="move">Null if the chain has ended.</param>
    public void TellCombo(Move? move) => onKongFuTankStartCombo.Tell(move?.Name ?? "");

    /// <summary>In a chain its keys are moves; what a thumb does, too.</summary>
    public override void JoyStickMove(Vector2 joyDir)
    {
        if (Fighter.State != KongFuState.ComboMode)
            base.JoyStickMove(joyDir);
        else if (InputDevices.IsTouchInUse)
            Typing.OnTankMoveControl(joyDir);
    }

    public override void MLateUpdate()
    {
        base.MLateUpdate();
        if (!Network.IsServer || !EnergyMode || (energyModeT += Time.Delta) <= 1)
            return;
        energyModeT = 0;
        kongFuEnergyValue = Math.Max(0, kongFuEnergyValue - Drain);
        EnergyMode = kongFuEnergyValue > 0;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        frontCollider = Object.Add(new SceneObject("front", at: BackPlace) { new BoxCollider { Size = FrontSize } });
    }

    protected override void OnStart()
    {
        BuffRotateThreshold.BuffAddLimit = BuffSpeed.BuffAddLimit = BuffLimitType.CantAdd;
        base.OnStart();
    }

    protected override int PreProcess_ApplyDamage(Damage d, SceneObject? source)
    {
        using var guard = Injure(Fighter.Softens(d.holderTrans) ? Softened : 1);
        return base.PreProcess_ApplyDamage(d, source);
    }

    protected override void AfterProcess_ApplyDamage(HPModifyInfo info, SceneObject? source)
    {
        base.AfterProcess_ApplyDamage(info, source);
        Fighter.HitsTaken++;
        AddKongFuEnergyValue(InjuryEnergy);
    }

    void AddKongFuEnergyValue(int v)
    {
        if (Network.IsServer && !EnergyMode && Fighter.State != KongFuState.SuperComboMode)
            kongFuEnergyValue = Math.Min(MAX_ENERGY_VALUE, kongFuEnergyValue + v);
    }
}
