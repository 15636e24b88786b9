/*
 * Makes a splash of paint at a place in the world: At plays the sound and makes the template by
 * its resource name, and Build puts together a burst of drops and a puddle. The puddle sets its
 * own size from its age and reports through IsOver when its time is up.
 */
using Game.Combat.Paints;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>Blue paint bursts over something, and stays on the ground for a while.</summary>
[Resource("Effects/PaintSplat")]
sealed class PaintSplat : Template
{
    static readonly ParticleRecipe Drops = new()
    {
        Burst = 44, Life = new(0.5f, 0.9f), Room = new(0.5f, 0.3f, 0.5f), Spread = new(5, 75), Speed = new(3, 8), Drag = 1, Fall = 15,
        Colors = [TeamColors.Own, Color.Lerp(TeamColors.Own, Color.White, 0.3f)], Size = new(0.1f, 0.26f), Growth = new(1, 0.6f), FadeOut = 0.15f,
    };

    public static void At(Vector3 place)
    {
        BattlefieldSounds.Splat.PlayAt(place);
        // The name must match the Resource attribute above, and the place is converted from world
        // to scene coordinates.
        Template.Make("Effects/PaintSplat", at: Scene.Active.PointToLocal(place));
    }

    protected override SceneObject Build(string name) => new(name) { new EndsItself(), new Particles { Recipe = Drops }, new Puddle() };

    /// <summary>It spreads on the floor below, and dries.</summary>
    sealed class Puddle : Component, IPassing
    {
        const float Spreading = 0.15f, Wet = 12, Dry = 14;

        readonly SceneObject look = Model.Of<PuddleModel>().Stand();
        double start;

        public bool IsOver => Time.Now > start + Dry;

        protected override void OnCreate()
        {
            start = Time.Now;
            Object.Add(look);
            // The splat may begin in the air, but the puddle belongs on the floor at height 0.
            look.Position = Object.Position with { Y = 0 };
            look.LocalRotation = Space.Turn(0, Chance.Between(0f, 360));
        }

        protected override void OnUpdate()
        {
            var age = (float)(Time.Now - start);
            // Grows to full size in 0.15 seconds, stays so until 12, and shrinks until 14. The
            // lower bound of 0.01 keeps the scale from reaching zero at either end.
            look.LocalScale = new Vector3(1, 0.5f, 1) * Math.Max(0.01f, Ease.Out(Math.Min(1, age / Spreading)) * (1 - Ease.Between(Wet, Dry, age)));
        }
    }
}
