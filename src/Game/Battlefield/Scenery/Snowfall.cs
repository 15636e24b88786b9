using Game.Presentation.Cameras;

namespace Game.Battlefield.Scenery;

/// <summary>Snow falls wherever the player looks.</summary>
public sealed class Snowfall : Component
{
    /// <summary>Metres over the ground at which one begins to see it.</summary>
    const float Height = 8;

    static readonly ParticleRecipe Flakes = new()
    {
        Look = ParticleLook.Glow, Rate = 60, Life = new(4.5f, 6), Room = new(19, 0.5f, 14), Rise = new(-2, -1.3f),
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xDCE8FF)], Size = new(0.07f, 0.14f), Opacity = 0.85f, FadeIn = 0.1f, FadeOut = 0.2f, Shine = 0.25f,
    };

    SceneObject? rig;

    protected override void OnCreate() => Object.Add(new Particles { Recipe = Flakes });

    protected override void OnLateUpdate()
    {
        rig ??= Scene.Find<SmoothFollow>()?.Object;
        if (rig != null)
            Object.Position = rig.Position + new Vector3(0, Height, 2);
    }
}
