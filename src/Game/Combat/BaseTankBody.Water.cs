using Game.Combat.Surroundings;

namespace Game.Combat;

// How deep it wades.
public abstract partial class BaseTankBody : ITriggerListener
{
    /// <summary>The height of a hull, in metres.</summary>
    const float HullHeight = 0.9f;

    /// <summary>What it stands in, with the last step in which it has felt that. Nobody would tell it of a way out if it folds away what was in there.</summary>
    readonly Dictionary<BaseWaterSurface, int> waters = [];

    public override float? WaterLevel
    {
        get
        {
            float? highest = null;
            foreach (var water in waters.Keys)
                highest = Math.Max(highest ?? float.MinValue, water.WaterY);
            return highest;
        }
    }

    /// <summary>How much of it is under water, from 0 to 1.</summary>
    float SubmergedShare => WaterLevel is { } level ? Math.Clamp((level - Object.Position.Y) / HullHeight, 0, 1) : 0;

    void CheckDepth()
    {
        const float NearlyAll = 0.99f;
        foreach (var (water, step) in waters)
            if (step < Time.StepCount - 1 && waters.Remove(water) && waters.Count == 0) // allowed while one goes through
                OnGetOutWater();
        if (SubmergedShare >= NearlyAll == totallyInWater)
            return;
        if (totallyInWater)
            OnFloatOutWater();
        else
            OnTotallyInWater();
    }

    void ITriggerListener.OnTriggerEnter(Collider other) => Feel(other);
    void ITriggerListener.OnTriggerStay(Collider other) => Feel(other);

    void Feel(Collider other)
    {
        if (other.Object.Find<BaseWaterSurface>() is not { } water)
            return;
        waters[water] = Time.StepCount;
        if (!inWater)
            OnGetInWater();
    }
}
