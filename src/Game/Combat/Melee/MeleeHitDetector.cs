using Game.Combat.Damages;
using Game.Combat.Surroundings;

namespace Game.Combat.Melee;

/// <summary>The reach of a fist or a beak: a trigger that knows which enemies stand in it, so that a blow hits all of them.</summary>
public class MeleeHitDetector : VComponent, ITriggerListener
{
    NetTankBody? ownerTankBody;

    /// <summary>What has come in of enemies and has not gone out again. Nobody tells of what is switched off or destroyed in there.</summary>
    readonly HashSet<Collider> entered = [];

    /// <param name="owner">Whose it is. Without one it knows nobody.</param>
    public void InitMeleeDetector(NetTankBody owner) => ownerTankBody = owner;

    public void ClearEnteredTanks() => entered.Clear();

    /// <summary>Adds the enemies in reach that live to a list, each once.</summary>
    public void GetEnteredTanks(List<BaseTankBody> into)
    {
        entered.RemoveWhere(static part => !part.IsActive);
        foreach (var part in entered)
            if (BaseTankBody.Of(part) is { hp: > 0 } tank && !into.Contains(tank))
                into.Add(tank);
    }

    /// <summary>Server: the blow lands on all in reach.</summary>
    public void ApplyDamage(Damage dam, SceneObject? source)
    {
        using var _ = VListPool<BaseTankBody>.Rent(out var tanks);
        GetEnteredTanks(tanks);
        foreach (var tank in tanks)
            tank.SerAPI_ApplyDamage(dam, source);
    }

    /// <summary>Server: the blow hits the blocks of a map straight ahead, unless something that can move is in front of them.</summary>
    /// <param name="col">How far it reaches: to its front face.</param>
    /// <param name="fwdTrans">From where, and in which direction.</param>
    public static void CheckHitBricks(BoxCollider? col, SceneObject? fwdTrans)
    {
        if (col == null || fwdTrans == null)
            return;
        var reach = fwdTrans.Scale.Z * (col.Center.Z + col.Size.Z / 2);
        if (!World.Ray(fwdTrans.Position, fwdTrans.Forward, out var hit, Layer.Default, reach, triggers: false) || hit.Body != null)
            return;
        using var _ = VListPool<IConstruct_QuadObject>.Rent(out var blocks);
        hit.Object.FindAllAbove(blocks);
        foreach (var block in blocks)
            block.OnHitByKongFuPunch(hit);
    }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (BaseTankBody.Of(other) is { } tank && ownerTankBody.Alive() is { } owner && tank != owner && owner.IsRealHostile(tank))
            entered.Add(other);
    }

    void ITriggerListener.OnTriggerExit(Collider other) => entered.Remove(other);
}
