namespace Game.Devices.Pickups;

/// <summary>In the colour that plasters have in every first-aid box.</summary>
public sealed class PlasterForAllModel : PlasterModel
{
    private protected override Paint Strap => new(0xF0A878, 0.1f);
}
