namespace Game.Combat.Surroundings;

/// <summary>What wants to know how deep it is in the water.</summary>
public interface IWaterFloatObject : IMortal
{
    void OnGetInWater();
    void OnGetOutWater();

    /// <summary>Nothing of it is above the water any more.</summary>
    void OnTotallyInWater();

    /// <summary>A part of it is above the water again.</summary>
    void OnFloatOutWater();
}
