using Game.Combat;
using Game.Combat.RunningGear;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E4;

/// <summary>Gives a tank the wings of a moth. They beat as long as it lives.</summary>
sealed class Wings : VComponent
{
    /// <summary>Beats in a second, and degrees: how high they are held, and how far they go up and down.</summary>
    const float Beat = 2.6f, Held = 24, Stroke = 34;

    static readonly ParticleRecipe Dust = new()
    {
        Look = ParticleLook.Glow, Rate = 7, Life = new(0.6f, 1.3f), Room = new(1.6f, 0.3f, 1), Rise = new(-0.5f, 0.1f),
        Colors = [Color.Hex(0xE8D9B0), Color.Hex(0xBFA878)], Size = new(0.05f, 0.12f), FadeOut = 0.6f, Shine = 0.6f,
    };

    float phase;
    BaseLifeObject tank = null!;
    SceneObject wings = null!, left = null!, right = null!;

    protected override void OnStart()
    {
        (tank, phase) = (Object.Get<BaseLifeObject>(), Chance.Next());
        wings = Object.FindBelow<DamperBody>()!.Object.Add(new SceneObject("wings", at: new(0, 0.72f, -0.5f))
        {
            Model.Of<WingsModel>().Stand(),
            new Particles { Recipe = Dust },
            new SoundSource { Sound = HouseSounds.Wings },
        });
        (left, right) = (wings.Part("left"), wings.Part("right"));
    }

    protected override void OnLateUpdate()
    {
        if (!Screen.IsWatched)
            return;
        if (tank.hp <= 0)
        {
            wings.Destroy();
            Object.Remove(this);
            return;
        }
        phase += Beat * Time.Delta;
        var lift = Held + Stroke * MathF.Sin(phase * MathF.Tau);
        (left.LocalRotation, right.LocalRotation) = (Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -float.DegreesToRadians(lift)),
            Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(lift)));
    }
}
