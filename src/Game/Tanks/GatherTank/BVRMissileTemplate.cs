using Game.Combat.Missiles;

namespace Game.Tanks.GatherTank;

/// <summary>It drops out of its drawer, and is soon very fast. It does not turn to anybody: who is in its way is hit.</summary>
[Resource("1ExplosionObjects/0CommonType/BVRMissile")]
sealed class BVRMissileTemplate : Template
{
    static readonly MissileKind Kind = new(new MissileModel(0.8f, 0.07f, Presentation.Paints.Yellow), static () => new HomingMissile { acceleratForce = 10 });

    protected override SceneObject Build(string name) => Kind.Build(name);
}
