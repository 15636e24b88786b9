namespace Game.Presentation.Effects;

/// <summary>The air that goes out of a thing under water. The bubbles burst at the surface.</summary>
public sealed class WaterBubble : Component
{
    /// <summary>How far a bubble comes out of the water before it bursts, in metres. Players see nothing of it before.</summary>
    const float Bulge = 0.1f;

    public required Particles Bubbles { get; init; }
    public required SoundSource Sound { get; init; }

    /// <summary>Tells it the height of the water around it.</summary>
    public void InitWithWaterY(float y) => Bubbles.Ceiling = y + Bulge;

    public void StartEmitBubble()
    {
        Bubbles.Play();
        if (!Sound.IsPlaying)
            Sound.Play();
    }

    public void StopEmitBubble() => Bubbles.Stop();
}
