/*
 * Draws a fish as the model of a missile and lets it sway as it flies. Draw shapes it once along Z
 * with its head forwards, and Stand adds the moving part to each fish that is set up.
 * MissileKind.Build hangs the motor sound on its marker "tail", so that marker must stay.
 */
using static Game.Presentation.Paints;

namespace Game.Combat.Missiles;

/// <summary>A fish that would rather be somewhere else.</summary>
sealed class FishModel : Model
{
    static readonly Paint Scales = new(0x3FA9D8, 0.5f), Fins = new(0xFF9A3C, 0.3f), Belly = new(0xFFF3D6, 0.3f);

    /// <summary>It swims.</summary>
    public override SceneObject Stand(Color? team = null)
    {
        var fish = base.Stand(team);
        fish.Add(new Wriggle());
        return fish;
    }

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(Scales).Shaded((place, color) => place.Y < -0.04f ? Belly.Color : color).Blob(default, new(0.16f, 0.22f, 0.46f), fineness: 3, dents: 0);
        pen.In(Fins).Slab(0.008f, (0.014f, 0, -0.38f), (0.014f, 0.26f, -0.66f), (0.014f, 0, -0.56f));
        pen.In(Fins).Slab(0.008f, (0.014f, 0, -0.38f), (0.014f, -0.26f, -0.66f), (0.014f, 0, -0.56f));
        pen.In(Fins).Slab(0.008f, (0.014f, 0.19f, 0.14f), (0.014f, 0.36f, -0.12f), (0.014f, 0.17f, -0.2f));
        pen.OnBothSides(side =>
        {
            side.In(Fins).At(new(0.13f, -0.06f, 0.08f), turn: new(0, 0, -35)).Box(0.1f, 0, -0.06f, 0.22f, 0.02f, 0.16f, 0.008f, topDepth: 0.7f);
            side.In(White).Blob(new(0.11f, 0.07f, 0.28f), new(0.06f), dents: 0);
            side.In(Black).Blob(new(0.15f, 0.06f, 0.305f), new(0.03f), dents: 0);
        });
        pen.Mark("tail", at: new(0, 0, -0.5f));
    }

    sealed class Wriggle : Component
    {
        const float Degrees = 16, PerSecond = 2.2f;

        /// <summary>
        /// Whole swings are dropped before the cast to float, so a large clock value does not make
        /// the motion coarse. A quarter through a swing the yaw is 16 degrees, at three quarters
        /// -16. Only the model turns; the missile above it keeps its course.
        /// </summary>
        protected override void OnUpdate() => Object.LocalRotation = Space.Turn(0, Degrees * MathF.Sin((float)(Time.Now * PerSecond % 1) * MathF.Tau));
    }
}
