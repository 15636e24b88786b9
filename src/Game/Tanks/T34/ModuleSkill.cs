using Game.Combat.Skills;

namespace Game.Tanks.T34;

/// <summary>The Backpacker lets the module on its turret do what that can.</summary>
public sealed class ModuleSkill : Skill<Place, ModuleDeed>
{
    int level;
    Routine? work;

    public required T34Turret Gun { get; init; }

    BaseT34Cpnt? Module => Tank.turret == Gun ? Gun.t34_XComponent : null;

    /// <summary>A module can need a longer pause than others. It is mounted later than the level is known.</summary>
    public override void SetLevel(int level)
    {
        this.level = level;
        base.SetLevel(level);
        if (Module is { } module && TableReader.TankComponentTable.GetValueOrDefault(module.CpntID)?.extra_param_f1 is > 0 and var share)
            Cooldown.SetTotalCDTime(Cooldown.totalCDTime * share);
    }

    protected override bool GoesOn => IsAtWork;

    protected override Place Aim(Vector2 touch) => new(Tank.PointAt(touch).from);

    protected override bool Allows(ref Place order)
    {
        order.at = Pointing.Nearer(order.at, Tank.Object.Position);
        return Module != null;
    }

    protected override ModuleDeed Answer(in Place order) => new(order.at, (order.at - Gun.Object.Position).Normalised(), !HasChanged);

    protected override void Do(in ModuleDeed deed)
    {
        HasChanged = deed.isOpen;
        if (Module is { } module)
            work = Run(module.Use(deed, level));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Gun.onModuleChanged += Change;
    }

    /// <summary>Who joins later finds its snorkel up.</summary>
    protected override void OnStart()
    {
        if (HasChanged)
            Module?.Stand(true);
    }

    void Change()
    {
        work?.Stop();
        if (Tank.turret == Gun)
            SetLevel(level);
    }
}
