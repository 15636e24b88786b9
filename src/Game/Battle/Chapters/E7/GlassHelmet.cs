namespace Game.Battle.Chapters.E7;

/// <summary>A ball of glass round a head. It is flat, and before all that is in it, from wherever one looks.</summary>
sealed class GlassHelmet : Component
{
    static readonly ParticleRecipe Glass = new() { Look = ParticleLook.Bubble, Burst = 1, Life = 36000, IsAttached = true, Colors = [Color.Hex(0xC8ECFF)], Size = 1, Opacity = 0.7f, FadeOut = 0 };

    /// <summary>In metres.</summary>
    public required float Radius { get; init; }

    SceneObject glass = null!;

    protected override void OnCreate() => glass = Object.Add(new SceneObject("glass", scale: new(Radius)) { new Particles { Recipe = Glass } });

    protected override void OnLateUpdate()
    {
        if (Camera.Main is { } camera)
            glass.Position = Object.Position + (camera.Object.Position - Object.Position).Normalised() * Radius;
    }
}
