using Game.Ai;
using Game.Battle.Levels;
using Game.Battlefield.Ballroom;
using Game.Combat;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// The player dances: he keeps just ahead of a beam, and has its light at his back. Whoever follows him looks into it, and blinks. Gold dust shows that he is in step.
/// </summary>
sealed class InStep : VComponent
{
    /// <summary>Metres that he may be ahead, and that he goes with the light until it is a dance.</summary>
    const float Lead = 3.5f, Steps = 1.2f;

    /// <summary>Seconds for which they then blink, and how many times as much a hit does to them.</summary>
    const float Blink = 1.2f, Weakness = 3;

    static readonly ParticleRecipe Gold = new()
    {
        Look = ParticleLook.Glow, Rate = 60, Duration = 0.6f, Life = new(0.5f, 1.1f), Room = new(1.8f, 0.3f, 1.8f), Rise = 1.6f, Spread = new(0, 60), Speed = new(0.5f, 2.5f),
        Colors = [Color.Hex(0xFFD25A), Color.Hex(0xFFF4DC)], Size = new(0.2f, 0.45f), FadeOut = 0.5f, Shine = 1,
    };

    Turntable ball = null!;
    float danced;
    Vector3? last;

    protected override void OnStart() => ball = Scene.Find<Turntable>()!;

    protected override void OnFixedUpdate()
    {
        if (NetTankBody.Player is not { Object.Position: var place } player)
        {
            (danced, last) = (0, null);
            return;
        }
        var (before, way) = (danced, Vector3.Cross(Vector3.UnitY, place - ball.Object.Position).Normalised());
        danced = ball.Lead(place) < Lead ? Math.Max(0, danced + Vector3.Dot(place - (last ?? place), way)) : 0;
        last = place;
        if (danced < Steps)
            return;
        if (before < Steps)
            BattlefieldSounds.Bells.PlayAt(player.Object.Position);
        if ((int)danced != (int)before)
            player.Object.Add(new SceneObject("gold") { new EndsItself(), new Particles { Recipe = Gold } });
        foreach (var enemy in GameOverDetector.Instance!.Enemies)
            if (enemy.Object.Find<BTTankController>() is { IsAwake: true, target: { } target } && target == player)
                enemy.Object.Add(new Dazzled { Seconds = Blink, Weakness = Weakness });
    }
}
