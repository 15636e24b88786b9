using Game.Combat.Skills;

namespace Game.Tanks.T34;

/// <summary>The Backpacker. What its first skill is, says the module on its back. With the second it burns all its fuel at once.</summary>
public sealed partial class T34Tank : SkillTankBody
{
    /// <summary>The next shell is a special one, or it is not.</summary>
    public event Action<bool>? onAPHEShellStateChanged;

    /// <inheritdoc cref="onAPHEShellStateChanged"/>
    [Sync] public partial bool apheShell { get; private set; }
    partial void OnapheShellChanged(bool old, bool now) => onAPHEShellStateChanged.Tell(now);

    /// <summary>What its fuel makes of its speed.</summary>
    public float t34TankSpeed
    {
        get;
        set
        {
            field = value;
            UpdateT34Speed();
        }
    } = 1;

    public override TankType tankType => TankType.T34;
    public override string HasSpecialHPUI => "HealthStrip3D_T34";
    public override float RotateThresholdOriginV => 20;
    public override bool CanAliveInWater => Module is { CanWalkInWater: true };

    BaseT34Cpnt? Module => (turret as T34Turret)?.t34_XComponent;

    /// <summary>Its module has another speed now, or its fuel.</summary>
    public void UpdateT34Speed() => InternalSpeedMulti = t34TankSpeed * (Module?.CpntSpeedMulti ?? 1);

    /// <summary>Server.</summary>
    public void SerSetApHEShellStateChanged(bool s)
    {
        if (Network.RequireServer() && apheShell != s)
            apheShell = s;
    }
}
