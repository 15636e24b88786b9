/*
 * Maps the names of ballistic types to MissileKind rows: a model, a factory for the component that
 * flies it and, in the cluster and laser rows, a loader for what it carries. The rows hold
 * factories because MissileKind.Build calls them for each template it writes. Rows that set
 * nothing fly with the defaults of BallisticMissile.
 */
using Game.Combat.Clusters;
using static Game.Combat.Missiles.MissileShapes;
using static Game.Presentation.Paints;

namespace Game.Combat.Missiles;

/// <summary>What flies up and comes down.</summary>
[Resource("1ExplosionObjects/3BallisticMissileType")]
sealed class BallisticMissiles : MissileTable
{
    protected override IReadOnlyDictionary<string, MissileKind> Rows => Kinds;

    /// <summary>
    /// HIGH_BM flies over at 14 m and 18 m/s instead of 8 m and 14 m/s. The pitch of 90 turns the
    /// first beam of L_BM straight down in level flight.
    /// </summary>
    static readonly IReadOnlyDictionary<string, MissileKind> Kinds = new Dictionary<string, MissileKind>
    {
        [nameof(BallisticMissileType.SBM)] = new(Slim(Yellow), () => new BallisticMissile()),
        [nameof(BallisticMissileType.HE_BM)] = new(new MissileModel(1.3f, 0.185f, Red), () => new BallisticMissile()),
        [nameof(BallisticMissileType.AP_BM)] = new(Slim(Steel, Spike), () => new BallisticMissile()),
        [nameof(BallisticMissileType.HIGH_BM)] = new(new MissileModel(1.7f, 0.125f, Sky), () => new BallisticMissile { relatieveFlyHeight = 14, speed = 18 }),
        [nameof(BallisticMissileType.CLUSTER_BM)] = new(new MissileModel(1.3f, 0.15f, Pink, Eggs), () => new ClusterBallisticMissile(),
            () => Bomblets.Handful()),
        [nameof(BallisticMissileType.L_BM)] = new(Slim(Beam, Lenses), () => new LaserBallisticMissile(),
            () => LaserMissiles.Beams(new(90, 0, 0), new(55, 65, 0), new(55, -65, 0))),
        [nameof(BallisticMissileType.SHIELD_BOOST_BM)] = new(Slim(Violet, Shield), () => new ShieldBoostBallisticMissile()),
    };

    static MissileModel Slim(Paint nose, Action<Pen>? extras = null) => new(1.38f, 0.145f, nose, extras);
}
