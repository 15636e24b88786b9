using Game.Battle.Levels;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E7;

/// <summary>The hidden cube lives in the <see cref="Burrow"/>, too. It looks out for a moment, and golden light in the hole tells where before.</summary>
sealed class ShyCube : VComponent
{
    /// <summary>Seconds: for which it is away, shines before it comes, and looks out; and in which it leaps out, or is gone.</summary>
    const float Away = 4, Shining = 1.6f, Out = 3, Leaping = 0.3f;

    /// <summary>How small it is while it is away.</summary>
    const float Tiny = 0.01f;

    static readonly ParticleRecipe Gold = new()
    {
        Look = ParticleLook.Glow, Rate = 34, Duration = Shining, Life = new(0.5f, 1.1f), Room = new(1.1f, 0, 1.1f), Speed = new(1.5f, 3.5f),
        Colors = [Color.Hex(0xFFD25A), Color.Hex(0xFFF0B8)], Size = new(0.18f, 0.34f), Growth = new(0.4f, 1), FadeIn = 0.2f, Shine = 1,
    };

    protected override void OnStart()
    {
        if (Scene.Find<CubeBonus>() is { } cube) // else the player has it already
            Run(Live(cube.Object, cube.Object.Get<Collider>(), Scene.Find<Burrow>()!));
    }

    IEnumerator<Wait> Live(SceneObject cube, Collider reach, Burrow burrow)
    {
        for (; !CubeBonus.gotCubeBonus;)
        {
            (cube.LocalScale, reach.IsEnabled) = (new(Tiny), false);
            yield return Wait.Seconds(Away);
            var hole = cube.Position = burrow.Move(this);
            Scene.Active.Add(new SceneObject("gold", at: hole) { new EndsItself(), new Particles { Recipe = Gold } });
            yield return Wait.Seconds(Shining);
            reach.IsEnabled = true;
            BattlefieldSounds.Spring.PlayAt(hole, pitch: 1.6f);
            for (var age = 0f; age < Out && !CubeBonus.gotCubeBonus; age += Time.Step)
            {
                cube.LocalScale = new(Math.Max(Tiny, Ease.Spring(Math.Min(1, age / Leaping)) * Math.Min(1, (Out - age) / Leaping)));
                yield return Wait.Step;
            }
            burrow.Leave(this);
        }
    }
}
