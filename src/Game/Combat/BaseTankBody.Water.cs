namespace Game.Combat;

// How deep it wades.
public abstract partial class BaseTankBody : ITriggerListener
{
    /// <summary>The height of a hull, in metres.</summary>
    const float HullHeight = 0.9f;

    readonly List<Collider> pools = [];

    /// <summary>How much of it is under water, from 0 to 1.</summary>
    float SubmergedShare => pools.Count == 0 ? 0 : Math.Clamp((pools[^1].Bounds.Max.Y - Object.Position.Y) / HullHeight, 0, 1);

    void CheckDepth()
    {
        const float NearlyAll = 0.99f;
        if (SubmergedShare >= NearlyAll == totallyInWater)
            return;
        if (totallyInWater)
            OnFloatOutWater();
        else
            OnTotallyInWater();
    }

    void ITriggerListener.OnTriggerEnter(Collider other)
    {
        if (other.Object.Layer != Layer.Water)
            return;
        pools.Add(other);
        if (pools.Count == 1)
            OnGetInWater();
    }

    void ITriggerListener.OnTriggerExit(Collider other)
    {
        if (pools.Remove(other) && pools.Count == 0)
            OnGetOutWater();
    }
}
