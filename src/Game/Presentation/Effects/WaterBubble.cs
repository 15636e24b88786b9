namespace Game.Presentation.Effects;

/// <summary>The air that goes out of a thing under water. The bubbles burst at the surface.</summary>
public sealed class WaterBubble : Component
{
    /// <summary>How far a bubble comes out of the water before it bursts, in metres. Players see nothing of it before.</summary>
    const float Bulge = 0.1f;

    public required Particles Bubbles { get; init; }
    public required SoundSource Sound { get; init; }

    public void StartEmitBubble()
    {
        Bubbles.Ceiling = FindSurface() + Bulge;
        Bubbles.Play();
        if (!Sound.IsPlaying)
            Sound.Play();
    }

    public void StopEmitBubble() => Bubbles.Stop();

    /// <summary>The height of the water around it; its own, if there is none.</summary>
    float FindSurface()
    {
        using var _ = VListPool<Collider>.Rent(out var around);
        World.FindInSphere(Object.Position, 0.1f, around, Layer.Water);
        var height = Object.Position.Y;
        foreach (var water in around)
            height = Math.Max(height, water.Bounds.Max.Y);
        return height;
    }
}
