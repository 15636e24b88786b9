using Game.Combat;
using Game.Combat.Turrets;
using Game.Tanks.T50;

namespace Game.Battle.Chapters.E5;

/// <summary>A magnet that wears the gun of everybody who falls. It stays at home until it has some, or somebody disturbs it.</summary>
sealed class Collector : VComponent
{
    const int Room = 5;

    /// <summary>Seconds for which a gun flies to it, and how many metres before it that comes down: then it jumps onto its roof.</summary>
    const float Flight = 1.4f, Ahead = 1.4f;

    /// <summary>How fast one slides after it that has come down too far away, in metres per second.</summary>
    const float Slide = 6;

    /// <summary>With so many guns it comes, or when the player is so near, in metres.</summary>
    const int Enough = 3;
    const float Disturbing = 9;

    /// <summary>It also comes when less than this share of its hit points is left: one keg it forgives.</summary>
    const float Patience = 0.8f;

    IDisposable? still;

    public NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    /// <summary>Whether the player has seen what he does with kegs.</summary>
    public bool HasHugged { get; set; }

    /// <summary>Whether there is room for another gun.</summary>
    public bool HasRoom => Tank.turret is T50Turret { turrets.Count: < Room };

    /// <summary>Where a gun comes down that it wants.</summary>
    public Vector3 Place => Object.Position + Object.Forward * Ahead;

    protected override void OnStart()
    {
        Object.FindBelow<T50Turret>()!.Room = Room;
        still = Tank.HoldStill();
        Object.Part("turret").Add(new SceneObject("magnet", at: new(0, 0.5f, -0.9f)) { Model.Of<WornMagnetModel>().Stand() });
    }

    protected override void OnEnable() => BaseLifeObject.onDeadGlobal += OnDead;
    protected override void OnDisable() => BaseLifeObject.onDeadGlobal -= OnDead;

    protected override void OnFixedUpdate()
    {
        if (still != null && (Tank.HPPercent < Patience || Tank.turret is T50Turret { turrets.Count: >= Enough }
            || BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Object.Position) < Disturbing))
        {
            still.Dispose();
            still = null;
        }
        if (Tank.hp > 0 && HasRoom)
            foreach (var gun in FlyOffedTurret.flyOffedTurretList)
                if (gun.HasLanded)
                    gun.Object.Position += ((Object.Position - gun.Object.Position) with { Y = 0 }).Normalised() * (Slide * Time.Step);
    }

    void OnDead(BaseLifeObject life)
    {
        if (Tank.hp > 0 && life is NetTankBody { controledByPlayer: false } fallen && fallen != Tank && fallen.Object.FindBelow<BaseTurret>(inactive: true) is { Separable: true })
            FlyOffedTurret.KnockOff(fallen, Place, Flight);
    }
}
