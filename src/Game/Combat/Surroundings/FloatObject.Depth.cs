using Game.Presentation.Effects;

namespace Game.Combat.Surroundings;

// How deep it lies, and what one sees of that.
public sealed partial class FloatObject
{
    /// <summary>Metres per second: who gets into the water more slowly, or the water under him, does not splash.</summary>
    const float Soft = 0.6f;

    void UpdatePercent()
    {
        var (wasUnder, isAtStart) = (InWaterPercent >= Nearly, alreadyInWaterAtStart && hasNotCallSetInWater);
        InWaterPercent = MeasurePercent();
        var isUnder = InWaterPercent >= Nearly;
        if (isUnder == wasUnder)
            return;
        if (!isAtStart || wasUnder)
            Foam(bigFoam: true);
        if (isUnder)
            fo?.OnTotallyInWater();
        else
            fo?.OnFloatOutWater();
    }

    /// <summary>Of a ball it is the share of its volume, of all else that of its height.</summary>
    float MeasurePercent()
    {
        var bounds = Bounds.None;
        foreach (var collider in Colliders)
            if (collider.IsActive)
                bounds = bounds.With(collider.Bounds);
        if (bounds.IsNone)
            return 0;
        var share = Math.Clamp((waterY - bounds.Min.Y) / bounds.Size.Y, 0, 1);
        return IsBall ? share * share * (3 - 2 * share) : share;
    }

    void Splash()
    {
        if (Config.activateFX && rBody.Velocity.Length() is > Soft and var speed)
            Template.Make(ResourcePath.waterSplash, at: Object.Position with { Y = waterY }).Get<WaterSplash>().InitWithInWaterSpeed(speed);
    }

    void Foam(bool bigFoam)
    {
        if (!Config.activateFX || FXPoolController.instance.Alive()?.FetchFX("WaterFoam") is not WaterFoam foam)
            return;
        foam.Object.Position = Object.Position;
        foam.InitWithWaterY(waterY, bigFoam);
        foam.PlayPooledFX(ifAutoRecycle: true);
    }
}
