using Game.Combat.Damages;
using Game.Combat.Surroundings;
using Game.Presentation.Effects;

namespace Game.Combat;

// Most drown.
public abstract partial class BaseLifeObject : IWaterFloatObject
{
    /// <summary>Seconds that it holds its breath.</summary>
    const float Breath = 2;

    float totallyInWaterTime;
    WaterBubble? waterBubble;

    /// <summary>Whether it can live under water.</summary>
    public virtual bool CanAliveInWater { get; set; }

    /// <summary>The height of the water that it is in; null on dry ground.</summary>
    public virtual float? WaterLevel => Object.Find<FloatObject>() is { inWater: true } floater ? floater.waterY : null;

    /// <summary>It touches water.</summary>
    public bool inWater { get; private set; }

    /// <summary>Nothing of it is above the water.</summary>
    public bool totallyInWater { get; private set; }

    public virtual void OnGetInWater() => inWater = true;

    public virtual void OnGetOutWater()
    {
        inWater = false;
        OnFloatOutWater();
    }

    public virtual void OnTotallyInWater()
    {
        totallyInWater = true;
        if (CanAliveInWater || !Config.activateFX)
            return;
        waterBubble ??= Template.Make(ResourcePath.waterBubble, parent: Object).Get<WaterBubble>();
        waterBubble.InitWithWaterY(WaterLevel ?? waterBubble.Object.Position.Y);
        waterBubble.StartEmitBubble();
    }

    public virtual void OnFloatOutWater()
    {
        totallyInWater = false;
        waterBubble?.StopEmitBubble();
    }

    /// <summary>Server, every frame.</summary>
    protected virtual void SerUpdate_CheckAliveInWater()
    {
        totallyInWaterTime = totallyInWater && !CanAliveInWater ? totallyInWaterTime + Time.Delta : 0;
        if (totallyInWaterTime > Breath)
            SerApplyDead(DeadType.DrownDead);
    }
}
