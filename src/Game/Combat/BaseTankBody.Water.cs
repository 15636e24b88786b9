using Game.Combat.Surroundings;

namespace Game.Combat;

// How deep it wades.
public abstract partial class BaseTankBody : ITriggerListener
{
    /// <summary>The height of a hull, in metres.</summary>
    const float HullHeight = 0.9f;

    /// <summary>What it stands in, once for each of its triggers.</summary>
    readonly List<BaseWaterSurface> waters = [];

    public override float? WaterLevel
    {
        get
        {
            float? highest = null;
            foreach (var water in waters)
                highest = Math.Max(highest ?? float.MinValue, water.WaterY);
            return highest;
        }
    }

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
        if (other.Object.Find<BaseWaterSurface>() is not { } water)
            return;
        waters.Add(water);
        if (waters.Count == 1)
            OnGetInWater();
    }

    void ITriggerListener.OnTriggerExit(Collider other)
    {
        if (other.Object.Find<BaseWaterSurface>() is { } water && waters.Remove(water) && waters.Count == 0)
            OnGetOutWater();
    }
}
