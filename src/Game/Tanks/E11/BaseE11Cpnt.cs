using Game.Combat;
using Game.Combat.Equipment;

namespace Game.Tanks.E11;

/// <summary>A drum for the gun of the E11. It turns on with each shot, and is loaded shell by shell.</summary>
public sealed class BaseE11Cpnt : BaseTankCpnt
{
    E11Turret? myTurret;
    float drumAngle, drumRotateTime, drumStartAngle, drumEndAngle;
    bool rotatingDrum;

    /// <summary>Whether the last shell of each round is a heavy one.</summary>
    public bool enableHeavyShellRound { get; init; }

    /// <summary>How many shots make a round.</summary>
    public int heavyShellRoundIndex { get; init; } = 4;

    /// <summary>Seconds.</summary>
    public float drumRotateDuration { get; init; } = 0.3f;

    SceneObject DrumTransform => Object.Parent!;

    public override void Init(NetTankBody? tankBody)
    {
        base.Init(tankBody);
        if (tankBody?.turret is not E11Turret turret)
            return;
        myTurret = turret;
        turret.SetCpnt(this);
        turret.fireCD.isDumMag = true;
        if (TableReader.TankComponentTable.TryGetValue(CpntID, out var row) && row.extra_param_i1 > 0)
        {
            turret.fireCD.SetMagCDTimeAndCount(row.extra_param_i1, row.extra_param_f1);
            drumAngle = 360f / row.extra_param_i1;
        }
        turret.onFireRoundIndexChanged += TurnOn;
    }

    public override bool TryGetSecondShellType(out WeaponType weaponType)
    {
        weaponType = WeaponType.HeavyShellType;
        return enableHeavyShellRound;
    }

    protected override void OnLateUpdate()
    {
        if (!rotatingDrum)
            return;
        drumRotateTime += Time.Delta;
        var share = Math.Min(1, drumRotateTime / drumRotateDuration);
        rotatingDrum = share < 1;
        DrumTransform.LocalRotation = Space.Turn(0, float.Lerp(drumStartAngle, drumEndAngle, VTool_Tank.SmoothLerp01(share)));
    }

    protected override void OnDestroy() => myTurret?.onFireRoundIndexChanged -= TurnOn;

    void TurnOn(int shot) => (drumRotateTime, drumStartAngle, drumEndAngle, rotatingDrum) = (0, drumAngle * shot, drumAngle * (shot + 1), true);
}
