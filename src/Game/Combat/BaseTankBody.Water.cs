namespace Game.Combat;

// How deep it wades.
public abstract partial class BaseTankBody : ITriggerListener
{
    /// <summary>The height of a hull, in metres.</summary>
    const float HullHeight = 0.9f;

    readonly List<Collider> pools = [];

    /// <summary>The height of the surface that it wades through.</summary>
    public float? WaterLevel => pools.Count == 0 ? null : pools[^1].Bounds.Max.Y;

    /// <summary>How much of it is under water, from 0 to 1.</summary>
    float SubmergedShare => WaterLevel is { } level ? Math.Clamp((level - Object.Position.Y) / HullHeight, 0, 1) : 0;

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
