using Game.Presentation.Effects;

namespace Game.Combat.Bombs;

/// <summary>An orange ribbon behind a ball that has been thrown, and puffs of chalk that show its curve for a moment. No light outshines the ball.</summary>
[Resource(ResourcePath.FXRoot + Name)]
sealed class BallTrail : Template
{
    public const string Name = "BallTrail";

    static readonly ParticleRecipe Chalk = new()
    {
        RatePerMetre = 2.2f, Life = new(0.7f, 0.9f), Colors = [Color.Hex(0xFFF3DC)], Size = new(0.15f, 0.2f), Growth = new(1, 0.5f), Opacity = 0.9f, FadeOut = 0.5f,
        Wear = new(0, 0.35f),
    };

    protected override SceneObject Build(string name)
    {
        var (streak, chalk) = (new ShellTrail { Quality = Quality.Low, Color = Color.Hex(0xFF8A2E), Radius = 0.24f }, new Particles { Recipe = Chalk });
        return new(name) { streak, chalk, new TrailFX { trail = streak, particleSystemCpnt = chalk } };
    }
}
