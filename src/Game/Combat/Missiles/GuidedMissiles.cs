/*
 * Maps the names of guided types to MissileKind rows, whose factories make a HomingMissile or a
 * subclass with its own settings. MissileKind.Build calls the factory for each template, so
 * templates do not share a component. A setting that a row leaves out keeps its default, such as 4
 * metres per second squared of acceleration.
 */
using static Game.Combat.Missiles.MissileShapes;
using static Game.Presentation.Paints;

namespace Game.Combat.Missiles;

/// <summary>What flies low, and turns to its target.</summary>
[Resource("1ExplosionObjects/4GuidedMissileType")]
sealed class GuidedMissiles : MissileTable
{
    protected override IReadOnlyDictionary<string, MissileKind> Rows => Kinds;

    /// <summary>
    /// HE_AIR_GM bursts once it draws away from a target that it came within 2 m of, where a plain
    /// HomingMissile loses its motor and falls. AGILE_GM turns up to 8 degrees a step at 10 m/s, a
    /// plain one 4.
    /// </summary>
    static readonly IReadOnlyDictionary<string, MissileKind> Kinds = new Dictionary<string, MissileKind>
    {
        [nameof(GuidedMissileType.SGM)] = new(Slim(Yellow), () => new HomingMissile()),
        [nameof(GuidedMissileType.HE_GM)] = new(Fat(Red), () => new HomingMissile()),
        [nameof(GuidedMissileType.AP_GM)] = new(Slim(Steel, Spike), () => new HomingMissile()),
        [nameof(GuidedMissileType.RC_S_GM)] = new(Slim(Yellow, Aerial), RemoteControlled),
        [nameof(GuidedMissileType.RC_HE_GM)] = new(Fat(Red, Aerial), RemoteControlled),
        [nameof(GuidedMissileType.RC_AP_GM)] = new(Slim(Steel, pen => { Spike(pen); Aerial(pen); }), RemoteControlled),
        [nameof(GuidedMissileType.HE_AIR_GM)] = new(Fat(Sky, Shield), () => new HomingMissile { isAirBomb = true }),
        [nameof(GuidedMissileType.L_GM)] = new(Slim(Beam, Lenses), () => new LaserHomingMissile(), () => LaserMissiles.Beams(new(0, 70, 0), new(0, -70, 0))),
        [nameof(GuidedMissileType.MOYU_GM)] = new(new FishModel(), () => new HomingMissile { acceleratForce = 1.5f }),
        [nameof(GuidedMissileType.NANO_GM)] = new(Slim(Green, Cross), () => new HomingMissile()),
        [nameof(GuidedMissileType.AGILE_GM)] = new(Slim(Violet, Wings), () => new AgileHomingMissile { agileFactor = 0.8f }),
    };

    /// <summary>
    /// Any value but None also keeps the motor running behind the target, so its shooter can still
    /// aim it anew.
    /// </summary>
    static HomingMissile RemoteControlled() => new() { rcControllable = RCMissileControllerType.OnlySelf };
    static MissileModel Slim(Paint nose, Action<Pen>? extras = null) => new(1.05f, 0.13f, nose, extras);
    static MissileModel Fat(Paint nose, Action<Pen>? extras = null) => new(0.95f, 0.17f, nose, extras);
}
