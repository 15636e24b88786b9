using static Game.Presentation.Paints;

namespace Game.Tanks.T70;

/// <summary>Three little ghosts rise whenever their object becomes active. They sway, look round, and are gone.</summary>
sealed class Ghosts : Component
{
    const int Count = 3;

    /// <summary>Seconds until the first one comes, from one to the next, and for which each is there.</summary>
    const float Delay = 0.25f, Gap = 0.18f, Life = 1.7f;

    /// <summary>Metres per second up, and metres that they sway to each side and stand apart.</summary>
    const float Rise = 1.5f, Sway = 0.16f, Apart = 0.7f;

    /// <summary>How many times as large as drawn they are.</summary>
    const float Size = 1.5f;

    readonly List<SceneObject> ghosts = [];
    double start;

    protected override void OnCreate()
    {
        for (var i = 0; i < Count; i++)
            ghosts.Add(Object.Add(Model.Of<GhostModel>().Stand()));
    }

    protected override void OnEnable()
    {
        start = Time.Now;
        foreach (var ghost in ghosts)
            ghost.SetActive(false);
    }

    protected override void OnLateUpdate()
    {
        for (var i = 0; i < Count; i++)
        {
            var age = (float)(Time.Now - start) - Delay - i * Gap;
            ghosts[i].SetActive(age is > 0 and < Life);
            if (!ghosts[i].IsActive)
                continue;
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Count);
            var size = Size * Ease.Spring(Math.Min(1, age / 0.4f)) * (1 - Ease.Between(Life - 0.35f, Life, age));
            ghosts[i].LocalPosition = new(sin * Apart + Sway * MathF.Sin(5 * age + i), 0.5f + Rise * age, cos * Apart);
            ghosts[i].LocalRotation = Space.Turn(0, 180 + 35 * MathF.Sin(4 * age + 2 * i));
            ghosts[i].LocalScale = new(Math.Max(0.01f, size));
        }
    }

    /// <summary>A sheet with two eyes.</summary>
    sealed class GhostModel : Model
    {
        static readonly Paint Sheet = new(0xF2EAFF, 0.1f, glow: 0.45f);

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            pen.In(Sheet).Lathe(16, static (angle, height) => 1 + 0.16f * MathF.Sin(5 * angle) * Math.Max(0, 0.2f - height) * 5, (0.23f, 0), (0.2f, 0.16f), (0.19f, 0.3f),
                (0.14f, 0.42f), (0.06f, 0.48f), (0, 0.49f));
            pen.OnBothSides(static side => side.In(Black).Ball(new(0.07f, 0.32f, 0.16f), 0.04f, 8));
            pen.In(Black).Ball(new(0, 0.22f, 0.18f), 0.03f, 8);
        }
    }
}
