using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>The fastest snail of the house, ten metres long: it rides a skateboard to the right, and laughs back at whoever is behind. It leans over, so that
/// one sees it from the side although one looks down on it.</summary>
sealed class SnailModel : Model
{
    /// <summary>How far it leans back, in degrees.</summary>
    const float Lean = 30;

    /// <summary>How far its front wheels are up in the air, in degrees, and where its rear ones are.</summary>
    const float Wheelie = 8, RearWheels = -2.8f;

    static readonly Paint Body = new(0xFFB626, 0.15f, glow: 0.48f), Belly = new(0xFFE78A, 0.05f, glow: 0.35f), Shell = new(0xEE468F, 0.4f, glow: 0.15f), Cream = new(0xFFF4DC, 0.3f),
        Blush = new(0xFF6FA0, 0.1f, glow: 0.25f), Deck = new(0x66CF34, 0.25f, glow: 0.15f), Dust = new(0xFFFFFF, 0, glow: 0.3f),
        Wheel = new(0xFF8A1E, 0.2f, glow: 0.2f), Hub = new(0xFFF4DC, 0.3f, glow: 0.2f);

    /// <summary>From the middle of its head to its skin.</summary>
    static readonly Vector3 Skull = new(2.05f, 1.8f, 1.75f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0, -1.6f), turn: new(Lean, 0, 0), scale: 0.91f);
        DrawDust(pen.At(-4.6f, 0.3f, -0.3f));
        pen = pen.At(RearWheels, 0, 0).At(default, turn: new(0, 0, Wheelie)).At(-RearWheels, 0, 0);
        DrawBoard(pen.At(0, 0, 1.3f));
        pen = pen.At(0, 1.9f, 1.2f);
        pen.In(Belly).Egg(new(-0.7f, 0.2f, 0), new(3.7f, 0.45f, 1.4f));
        pen.In(Body).Bolster(20, (new(-4.1f, 0.4f, 0), 0.2f), (new(-2.4f, 0.7f, 0), 0.75f), (new(0, 0.95f, 0), 1), (new(1.4f, 1.1f, 0), 1.15f), (new(1.9f, 2.2f, 0), 1.2f), (new(1.6f, 3, 0), 1.1f));
        DrawShell(pen.At(-2.05f, 3.25f, 0.2f).Mirrored());
        DrawHead(pen.At(new(0.95f, 3.35f, -0.9f), turn: new(0, 0, 3)).At(default, turn: new(0, 202, 0)));
    }

    /// <summary>It rolls along x.</summary>
    static void DrawBoard(Pen pen)
    {
        const float Width = 5.2f; // as a share of its height
        pen.In(Deck).At(Matrix4x4.CreateScale(1, 1, Width)).Bolster(20, (new(-5, 2.4f, 0), 0.2f), (new(-4.1f, 1.8f, 0), 0.3f), (new(-2.8f, 1.65f, 0), 0.32f),
            (new(2.8f, 1.65f, 0), 0.32f), (new(4.1f, 1.8f, 0), 0.3f), (new(5, 2.4f, 0), 0.2f));
        foreach (var x in new[] { RearWheels, -RearWheels })
            foreach (var side in new[] { -1, 1 })
            {
                var wheel = pen.Along(new(x, 0.85f, side * 1.4f), new(0, 0, side));
                wheel.In(Wheel).Egg(default, new(0.92f, 0.55f, 0.92f), segments: 24);
                wheel.In(Hub).Dome(new(0, 0.4f, 0), 0.45f, squash: 0.55f);
            }
    }

    /// <summary>A little cloud that its rear wheels leave behind.</summary>
    static void DrawDust(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (0.3f, 0.3f, 0.8f), (-0.6f, 0.75f, 0.6f), (-0.75f, 0, 0.7f), (-1.75f, 0.3f, 0.42f) })
            pen.In(Dust).Ball(new(x, y, 0), size, segments: 16);
    }

    /// <param name="pen">In its middle. It looks along z, and up.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Body).Egg(default, Skull, segments: 40);
        foreach (var side in new[] { -1, 1 })
        {
            var (root, eye) = (new Vector3(0.6f * side, 0.9f, 0), new Vector3(0.94f * side, 2.85f, 0.2f));
            pen.In(Body).Taper(0.62f, 0.5f, 18, root, (root + eye) / 2, eye);
            pen.In(Body).Ball(eye, 0.97f, segments: 28);
            pen.Along(eye + new Vector3(0, 0.1f, 0.3f), new(0.2f, 0.3f, 1)).Eye(0.88f, pupil: 50, segments: 34);
        }
        var face = pen.At(default, turn: new(-16, 0, 0));
        face.OnBothSides(static side => side.In(Blush).OnFront(Skull, 1.5f, 0.05f).Dome(default, 0.4f, squash: 0.4f));
        face.Laugh(Skull, half: 1.2f, height: -0.1f, deep: 1.15f);
    }

    /// <summary>Rolled up from the middle, ever wider, until it opens above the neck.</summary>
    /// <param name="pen">In its middle. One sees its spiral along z.</param>
    static void DrawShell(Pen pen)
    {
        const int Steps = 56;
        const float Turns = 2.7f, Growth = 2.2f, Radius = 2, Thick = 0.45f, Opening = 255;
        (Vector3 Place, float Radius)[] whorl = [.. from step in Enumerable.Range(0, Steps + 1)
            let left = Turns * (Steps - step) / Steps
            let far = Radius * MathF.Pow(Growth, -left)
            let way = MathF.SinCos(float.DegreesToRadians(Opening + 360 * left))
            select (new Vector3(far * way.Cos, far * way.Sin, 0.5f * far - 0.9f), Thick * far)];
        pen.In(Shell).Bolster(16, whorl);
        pen.In(Shell).Ball(new(0, 0, -0.75f), 0.25f);
        pen.In(Cream).Bolster(8, [.. whorl.Skip(10).Select(static ring => (ring.Place - new Vector3(0, 0, 0.92f * ring.Radius), 0.2f * ring.Radius))]);
    }
}
