/*
 * Works out a tank's properties from its table row and the levels set here, and hands them to the
 * TankPropertySetter on the same object. The shell goes to the turret found below it. Both happen
 * once at the start; after that, a changed level or shell number has no effect until its key is
 * pressed.
 */
using Game.Combat;
using Game.Combat.Equipment;
using Game.Combat.Turrets;

namespace Game.DevTools.Trials;

/// <summary>Gives a tank the numbers of any level, and any shell: H takes the levels over anew, J the shell. It lies beside the body, on the server.</summary>
sealed class TestModePropertySetter : Component
{
    /// <summary>Levels of each property that a level of the tank is worth.</summary>
    const int PerTankLevel = 5;

    NetTankBody tankBody = null!;
    /// <summary>
    /// Null when no turret lies below; SetShell then changes nothing.
    /// </summary>
    BaseTurret? turret;

    public int tankLevel { get; set; }
    public int hpLevel { get; set; }
    public int armorLevel { get; set; }
    public int damageLevel { get; set; }
    public int innerDefenseLevel { get; set; }
    public int skill1Level { get; set; }
    public int skill2Level { get; set; }
    /// <summary>
    /// Added to health after the levels are counted, so it is plain points and not multiplied by
    /// the step.
    /// </summary>
    public int extraHP { get; set; }

    /// <summary>
    /// These numbers are cast to ExplosionObjectType without a check, so each must be a value of
    /// that enum; 0 leaves the turret as it is.
    /// </summary>
    public int tankShellType { get; set; } = 1000;
    public int artilleryShellType { get; set; } = 2000;
    public int ballisticMissileType { get; set; } = 3000;
    public int guidedMissileType { get; set; } = 4000;
    public int laserType { get; set; } = 5000;
    public int heavyShellType { get; set; } = 6000;

    /// <summary>For which of the six it fires the chosen one.</summary>
    public WeaponType wtype { get; set; } = WeaponType.TankShellType;

    protected override void OnStart()
    {
        (tankBody, turret) = (Object.Get<NetTankBody>(), Object.FindBelow<BaseTurret>());
        // Needs tankBody, so the lookup above must come first.
        SetProperties();
        SetShell();
    }

    protected override void OnUpdate()
    {
        if (InputDevices.WasPressed(Key.H))
            SetProperties();
        if (InputDevices.WasPressed(Key.J))
            SetShell();
    }

    /// <summary>
    /// Each value is computed from the table's first number, not from the current one, so repeated
    /// presses do not add up. With hpLevel 3, tankLevel 2 and extraHP 50, health is first + step *
    /// (3 + 2 * 5) + 50, that is 13 steps and 50 points.
    /// </summary>
    void SetProperties()
    {
        var setter = Object.Get<TankPropertySetter>();
        var row = TableReader.TankPropertiesTable[(int)tankBody.tankType];
        foreach (var property in BaseTankBody.GetTankPropertiesByTankType(tankBody.tankType))
        {
            var (first, step) = row.GrowthOf(property);
            setter.Tool_SetTankProperty(property, first + step * (OwnLevel(property) + tankLevel * PerTankLevel) + (property == TankProperty.Health ? extraHP : 0));
        }
        setter.Tool_SetTankFixedProperties();
    }

    /// <summary>
    /// The last arm takes whatever is not named above it, so a further property would silently
    /// follow skill2Level.
    /// </summary>
    int OwnLevel(TankProperty property) => property switch
    {
        TankProperty.Health => hpLevel,
        TankProperty.Armor => armorLevel,
        TankProperty.Damage => damageLevel,
        TankProperty.InnerDefence => innerDefenseLevel,
        TankProperty.Skill1 => skill1Level,
        _ => skill2Level,
    };

    void SetShell()
    {
        var shell = wtype switch
        {
            WeaponType.TankShellType => tankShellType,
            WeaponType.ArtilleryShellType => artilleryShellType,
            WeaponType.BallisticMissileType => ballisticMissileType,
            WeaponType.GuidedMissileType => guidedMissileType,
            WeaponType.LaserType => laserType,
            WeaponType.HeavyShellType => heavyShellType,
            _ => 0,
        };
        // 0 also comes from a wtype outside the six; the turret then keeps the shell it has.
        if (shell != 0)
            turret?.shellType = (ExplosionObjectType)shell;
    }
}
