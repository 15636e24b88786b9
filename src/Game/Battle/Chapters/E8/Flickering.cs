namespace Game.Battle.Chapters.E8;

/// <summary>The light here is that of a candle: it is never quite still.</summary>
sealed class Flickering : Component
{
    /// <summary>The share of its strength that comes and goes, and how fast, in hollows per second.</summary>
    const float Share = 0.16f, Pace = 3;

    PointLight light = null!;
    float strength, shift;

    protected override void OnStart() => (light, strength, shift) = (Object.Get<PointLight>(), Object.Get<PointLight>().Strength, Object.Position.X * 3.7f);
    protected override void OnUpdate() => light.Strength = strength * (1 - Share * Noise.Smooth(new((float)(Time.Now * Pace % 1000), shift, 0)));
}
