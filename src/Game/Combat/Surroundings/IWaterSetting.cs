namespace Game.Combat.Surroundings;

/// <summary>Glides through water in its own way. See <see cref="Body.Drag"/> for the values.</summary>
public interface IWaterSetting
{
    float InWaterDrag { get; }
    float InWaterAngularDrag { get; }
}
