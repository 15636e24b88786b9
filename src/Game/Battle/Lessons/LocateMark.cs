/*
 * Builds the mark from the ring model, a looping clip and sparkles spread over the same radius.
 * The clip finds the model's pieces by name, so "ring" and "wedge 0" to "wedge 3" must match what
 * LocateMarkModel draws.
 */
namespace Game.Battle.Lessons;

/// <summary>Shows where the player has to go.</summary>
[Resource("Lessons/LocateMark")]
sealed class LocateMark : Template
{
    /// <summary>
    /// In 1.6 seconds the ring turns 60 degrees, twice the 30 between studs, so the repeat shows no
    /// jump.
    /// </summary>
    static readonly Clip Beckon = Point(new Clip("beckon") { IsEndless = true }.Turn("ring", [(0, default), (1.6f, new(0, 60, 0))], Ease.Linear));

    static readonly ParticleRecipe Sparkle = new()
    {
        Rate = 9, Life = new(0.9f, 1.6f), Room = new(LocateMarkModel.Radius, 0.1f, LocateMarkModel.Radius), Rise = new(0.5f, 1.1f),
        Look = ParticleLook.Glow, Colors = [Color.Hex(0xFFD45A), Color.Hex(0xFFF1B0)], Size = new(0.05f, 0.1f), Growth = new(1, 0.3f), FadeIn = 0.2f,
        Shine = 0.8f,
    };

    protected override SceneObject Build(string name) => new(name)
    {
        Model.Of<LocateMarkModel>().Stand(),
        new ClipPlayer { Clips = [Beckon], PlaysAtOnce = true },
        new("sparkle") { new Particles { Recipe = Sparkle } },
    };

    /// <summary>The wedges push inwards, all at once.</summary>
    static Clip Point(Clip clip)
    {
        // Two pushes of 0.8 seconds, ending at the first offset so that the loop closes.
        for (var side = 0; side < 4; side++)
            clip.Move($"wedge {side}", [(0, new(0, 0, 0.22f)), (0.5f, new(0, 0, -0.12f)), (0.8f, new(0, 0, 0.22f)), (1.3f, new(0, 0, -0.12f)), (1.6f, new(0, 0, 0.22f))]);
        return clip;
    }
}
