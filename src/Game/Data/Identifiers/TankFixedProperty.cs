namespace Game.Data.Identifiers;

/// <summary>What stays as the tank came.</summary>
public enum TankFixedProperty
{
    Speed,
    CD,
    BouncingRate,
}
