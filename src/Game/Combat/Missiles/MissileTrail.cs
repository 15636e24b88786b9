using Game.Combat.Effects;
using Game.Presentation.Effects;

namespace Game.Combat.Missiles;

/// <summary>What a missile leaves in the air: a short flame, and white smoke that winds round its way like a spring.</summary>
static class MissileTrail
{
    static readonly ParticleRecipe Flame = new()
    {
        Look = ParticleLook.Flame, Rate = 26, Life = new(0.07f, 0.11f), IsAttached = true, Direction = -Vector3.UnitZ, Spread = new(0, 8),
        Colors = [Blast.Orange, Blast.Gold], Size = new(0.16f, 0.22f), Length = new(0.7f, 1.1f), FadeOut = 0.6f, Shine = 1,
    };

    static readonly ParticleRecipe Smoke = new()
    {
        Rate = 75, Life = new(0.9f, 1.5f), Speed = new(0, 0.15f), Spread = new(0, 180), Drag = 2, Rise = 0.15f,
        Colors = [Color.Hex(0xFFFFFF), Color.Hex(0xF1EBDF)], Size = new(0.12f, 0.17f), Growth = new(0.6f, 1.9f), Opacity = 0.9f, FadeOut = 0.6f,
        Wear = new(0.05f, 0.9f), Heat = 0.05f,
    };

    public static SceneObject Build(string name)
    {
        var streak = new ShellTrail { Radius = 0.08f };
        var flame = new Particles { Recipe = Flame };
        return new(name)
        {
            streak,
            flame,
            new("curl") { new Curl(), new Particles { Recipe = Smoke } },
            new TrailFX { trail = streak, particleSystemCpnt = flame },
        };
    }

    /// <summary>Lets the smoke come out of a place that runs round the tail.</summary>
    sealed class Curl : Component
    {
        const float Radius = 0.17f, TurnsPerSecond = 5.5f;

        protected override int Weight => 1;

        protected override void OnLateUpdate()
        {
            var (sin, cos) = MathF.SinCos((float)(Time.Now * TurnsPerSecond % 1) * MathF.Tau);
            Object.LocalPosition = new Vector3(cos, sin, 0) * Radius;
        }
    }
}
