namespace Game.Presentation.Effects;

/// <summary>The foam where something gets into water, out of it, or under it.</summary>
public sealed class WaterFoam : PooledFX
{
    /// <summary>Metres above the water.</summary>
    const float Above = 0.1f;

    /// <summary>Puts it on the surface, over or under where it is.</summary>
    public void InitWithWaterY(float waterY, bool bigFoam)
    {
        Object.Position = Object.Position with { Y = waterY + Above };
        Size = bigFoam ? 1 : 0.5f;
    }
}
