/*
 * Builds a marker from a model, an endless clip that moves its parts, and particles on a child
 * object.
 */
namespace Game.Ai.Tutorials;

/// <summary>Shows where the player has to go.</summary>
[Resource("Lessons/LocateMark")]
sealed class LocateMark : Template
{
    /// <summary>
    /// Three bobs of 0.8 s fill the 2.4 s, so the pin ends at its starting height; the turns end at
    /// 90 and 180 degrees, so the loop is seamless only if the parts look alike there.
    /// </summary>
    static readonly Clip Beckon = new Clip("beckon") { IsEndless = true }
        .Turn("ring", [(0, default), (2.4f, new(0, 90, 0))], Ease.Linear)
        .Move("pin", [(0, default), (0.4f, new(0, 0.45f, 0)), (0.8f, default), (1.2f, new(0, 0.45f, 0)), (1.6f, default), (2, new(0, 0.45f, 0)), (2.4f, default)])
        .Turn("pin", [(0, default), (2.4f, new(0, 180, 0))], Ease.Linear);

    /// <summary>
    /// The spread follows the model's radius, so resizing the model resizes it too.
    /// </summary>
    static readonly ParticleRecipe Sparkle = new()
    {
        Rate = 9, Life = new(0.9f, 1.6f), Room = new(LocateMarkModel.Radius, 0.1f, LocateMarkModel.Radius), Rise = new(0.5f, 1.1f),
        Look = ParticleLook.Glow, Colors = [Color.Hex(0xFFD45A), Color.Hex(0xFFF1B0)], Size = new(0.05f, 0.1f), Growth = new(1, 0.3f), FadeIn = 0.2f, Shine = 0.8f,
    };

    /// <summary>
    /// The clip player must precede the component that takes it, as its line assigns the variable.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<LocateMarkModel>().Stand(),
        new ClipPlayer { Clips = [Beckon] }.As(out var player),
        new PlaysAtOnce { Player = player },
        new("sparkle") { new Particles { Recipe = Sparkle } },
    };
}
