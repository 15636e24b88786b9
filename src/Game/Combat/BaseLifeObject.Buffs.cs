/*
 * Keeps the list of shown buffs and tells listeners when one comes or goes. On the server, adding
 * or removing changes the list there and then calls the clients, which make the same change.
 * Running out is different: UpdateBuffs counts down the local list and sends nothing.
 */
using Game.Combat.Buffs;

namespace Game.Combat;

// The buffs that players see above it. What they do is up to the properties that they change.
public abstract partial class BaseLifeObject : IBuffHolder
{
    int buffID;

    public event Action<BuffInfo>? onAddBuffInfo;

    /// <summary>The one with this number is over.</summary>
    public event Action<int>? onRemoveBuffInfo;

    /// <summary>Oldest first.</summary>
    public List<BuffInfo> buffInfoPool { get; } = [];

    public virtual int RequestBuffID() => buffID++;

    public virtual void SendAddBuff(BuffInfo info)
    {
        if (!Network.IsServer)
            return;
        DoAddBuff(info);
        RpcSendAddBuff(info);
    }

    public virtual void SendRemoveBuff(int id)
    {
        if (!Network.IsServer)
            return;
        DoRemoveBuff(id);
        RpcSendRemoveBuff(id);
    }

    [ClientCall(SkipHost = true)] public partial void RpcSendAddBuff(BuffInfo info);
    void OnRpcSendAddBuff(BuffInfo info) => DoAddBuff(info);

    [ClientCall(SkipHost = true)] public partial void RpcSendRemoveBuff(int id);
    void OnRpcSendRemoveBuff(int id) => DoRemoveBuff(id);

    void DoAddBuff(BuffInfo info)
    {
        buffInfoPool.Add(info);
        onAddBuffInfo.Tell(info);
    }

    void DoRemoveBuff(int id)
    {
        if (buffInfoPool.FindLastIndex(info => info.buffID == id) is >= 0 and var index)
            buffInfoPool.RemoveAt(index);
        // Told even if the list has no such buff, for instance because its time ran out here
        // first, so listeners must bear an unknown number.
        onRemoveBuffInfo.Tell(id);
    }

    void UpdateBuffs()
    {
        if (buffInfoPool.Count == 0)
            return;
        // Listeners hear of the ended buffs only after the loop, so they may change the list
        // themselves.
        using var _ = VListPool<int>.Rent(out var over);
        // Backwards, so that a removal does not shift entries still to be visited.
        for (var i = buffInfoPool.Count - 1; i >= 0; i--)
        {
            var info = buffInfoPool[i];
            info.duration -= Time.Delta;
            buffInfoPool[i] = info;
            // Exactly 0 still counts as running: with 0.5 left and steps of 0.25, it ends on the
            // third update.
            if (info.duration >= 0)
                continue;
            buffInfoPool.RemoveAt(i);
            over.Add(info.buffID);
        }
        foreach (var id in over)
            onRemoveBuffInfo.Tell(id);
    }
}
