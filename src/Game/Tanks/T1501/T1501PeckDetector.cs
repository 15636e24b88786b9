using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Melee;

namespace Game.Tanks.T1501;

/// <summary>
/// The reach of the beak. With a beak of steel, each peck forwards hurts who stands there, and breaks blocks. Whom it pushes along gives way, and feels little:
/// a peck wants a run-up.
/// </summary>
public sealed class T1501PeckDetector : Component
{
    /// <summary>How straight ahead the head has to go: the cosine of the angle.</summary>
    const float PECK_ALIGN_THRESHOLD = 0.7f;

    /// <summary>The share of its damage that reaches somebody whom the peck before has hit, too.</summary>
    const float Pushed = 0.25f;

    readonly HashSet<BaseTankBody> pushed = [];

    /// <summary>As large as a peck. Nothing touches it.</summary>
    public required BoxCollider peckCollider { get; init; }

    /// <summary>What a peck does; null if it is only for show.</summary>
    public Damage? peckDamage { get; set; }

    public bool enableTankDamage { get; set; }
    public bool enableBrickDamage { get; set; }

    NetTankBody? Tank => Object.FindAbove<NetTankBody>();

    /// <summary>The head has gone on by so much. What that does to somebody, the server decides; all see it.</summary>
    public void CheckPeckDamage(Vector3 snapDelta)
    {
        if (peckDamage == null || snapDelta.LengthSquared() < 0.0001f)
        {
            DLogModule.L(() => $"[T1501Peck] 帧{NetFrame.CurrentFrame} 跳过：peckDamage为空或snapDelta过小 (snapDelta={snapDelta})");
            return;
        }
        var ahead = (Object.Forward with { Y = 0 }).Normalised();
        if (Vector3.Dot(snapDelta.Normalised(), ahead) < PECK_ALIGN_THRESHOLD)
        {
            pushed.Clear();
            return;
        }
        if (enableTankDamage && Tank is { } own)
            Strike(own, peckDamage, ahead);
        if (enableBrickDamage)
            MeleeHitDetector.CheckHitBricks(peckCollider, Object);
    }

    void Strike(NetTankBody own, Damage damage, Vector3 ahead)
    {
        using var _ = VListPool<Collider>.Rent(out var near);
        using var __ = VListPool<BaseTankBody>.Rent(out var victims);
        World.FindInBox(Object.PointToWorld(peckCollider.Center), peckCollider.Size, Object.Rotation, near, triggers: false);
        foreach (var part in near)
            if (BaseTankBody.Of(part) is { hp: > 0 } tank && tank != own && own.IsRealHostile(tank) && !victims.Contains(tank))
                victims.Add(tank);
        foreach (var victim in victims)
        {
            T1501Sounds.Hit.PlayAt(victim.Center);
            if (Config.activateFX)
                Template.Make("Effects/ShellHit", at: Object.PointToWorld(peckCollider.Center), turn: Space.Degrees(Space.Look(-ahead)));
            damage.oneTimeExtra_multi = pushed.Contains(victim) ? Pushed : 1;
            if (Network.IsServer)
                victim.SerAPI_ApplyDamage(damage, own.Object);
        }
        pushed.Clear();
        pushed.UnionWith(victims);
    }
}
