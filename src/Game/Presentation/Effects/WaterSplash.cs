namespace Game.Presentation.Effects;

/// <summary>What is heard of something that falls into water.</summary>
public sealed class WaterSplash : Component
{
    /// <summary>Metres per second: whatever falls so fast makes the largest splash.</summary>
    const float Fast = 10;

    public required SoundSource Sound { get; init; }

    /// <summary>Lets it be heard, and makes the splash as large as the fall.</summary>
    /// <param name="inWaterSpeed">Metres per second.</param>
    public void InitWithInWaterSpeed(float inWaterSpeed)
    {
        Sound.Volume = Math.Clamp(inWaterSpeed / Fast, 0, 1);
        Object.LocalScale = new(float.Lerp(0.35f, 1, Sound.Volume));
        Sound.Play();
    }
}
