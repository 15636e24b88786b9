using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Ten metres long, and laughing with its mouth full. It creeps to the left, with its neck up, and leans back, so that one sees it from the side although one looks down on it.</summary>
sealed class SnailModel : Model
{
    /// <summary>How far it leans back, in degrees.</summary>
    const float Lean = 32;

    static readonly Paint Body = new(0xFFBC22, 0.25f, glow: 0.25f), Spot = new(0xFF8A1E, 0.2f, glow: 0.1f), Belly = new(0xFFE78A, 0.05f, glow: 0.4f), Shell = new(0xE8408C, 0.5f), Cream = new(0xFFF4DC, 0.3f),
        Blush = new(0xFF6FA0, 0.1f, glow: 0.25f), Leaf = new(0x3FAE2C, 0.15f, glow: 0.15f), Vein = new(0xE6F7B0, 0.1f, glow: 0.2f);

    /// <summary>Its middle, and from there to its skin.</summary>
    static readonly Vector3 Head = new(-3.95f, 4.2f, -0.3f), Skull = new(1.68f, 1.5f, 1.5f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0.7f, 0, -1.9f);
        DrawSole(pen.At(Matrix4x4.CreateScale(1, 0.3f, 1) * Matrix4x4.CreateTranslation(0, 0, 0.85f)));
        pen = pen.At(default, turn: new(Lean, 0, 0)).At(0, 0.1f, 0.9f);
        pen.In(Body).Bolster(20, (new(4.5f, 0.4f, 0), 0.15f), (new(2.6f, 0.75f, 0), 0.7f), (new(0, 0.9f, 0), 0.9f), (new(-2.3f, 0.95f, 0), 0.95f), (new(-3.6f, 1.8f, 0), 0.98f), (new(-3.9f, 3.6f, -0.1f), 0.9f));
        foreach (var (x, y) in new[] { (-3.2f, 0.7f), (-3.6f, 1.25f), (-3.8f, 1.85f), (-3.9f, 2.45f) })
            pen.In(Belly).Egg(new(x, y, -0.42f), new(0.84f, 0.42f, 0.74f), segments: 22);
        foreach (var (x, y, thick, size) in new[] { (-1.7f, 0.95f, 0.94f, 0.3f), (2.3f, 0.8f, 0.75f, 0.24f), (3.1f, 0.66f, 0.54f, 0.18f) })
            pen.Along(new Vector3(x, y, 0) + thick * new Vector3(0, 0.35f, -0.93f), new(0, 0.35f, -0.93f)).In(Spot).Dome(default, size, squash: 0.25f);
        DrawShell(pen.At(0.35f, 3.8f, 0));
        DrawHead(pen.At(Head, turn: new(0, 196, 0)));
    }

    /// <summary>Its edge lies in soft folds.</summary>
    static void DrawSole(Pen pen)
    {
        const int Folds = 7, Steps = 6; // for each of them
        pen.In(Belly).Bolster(16, [.. from step in Enumerable.Range(0, Folds * Steps + 1)
            let share = (float)step / (Folds * Steps)
            select (new Vector3(4.3f - 7.9f * share, 0.6f, 0), 0.2f + 1.05f * MathF.Pow(share, 0.45f) - 0.08f * MathF.Cos(MathF.Tau * step / Steps))]);
    }

    /// <param name="pen">In its middle. It looks along z, and up.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Body).Egg(default, Skull);
        foreach (var side in new[] { -1, 1 })
        {
            var eye = new Vector3(1.02f * side, 2.5f, 0.2f);
            pen.In(Body).Taper(0.4f, 0.3f, 12, new(0.6f * side, 0.9f, 0), new(0.8f * side, 1.5f, 0.1f), eye);
            pen.Along(eye, new(0.28f, 0.34f, 1)).Eye(0.94f, pupil: 53, segments: 36);
        }
        var face = pen.At(default, turn: new(-18, 0, 0));
        face.OnBothSides(static side => side.In(Blush).OnFront(Skull, 1.2f, 0.3f).Dome(default, 0.38f, squash: 0.4f));
        face.Laugh(Skull, half: 0.95f, height: 0, deep: 0.95f);
        DrawBite(face.At(new(0.62f, -0.4f, 1.3f), turn: new(0, -14, -6), scale: 0.85f));
    }

    /// <summary>What it is chewing: the tip of a leaf, which sticks out along x.</summary>
    static void DrawBite(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(1, 1, 0.2f)).In(Leaf).Bolster(14, (default, 0.3f), (new(0.8f, 0, 0), 0.52f), (new(1.75f, 0.1f, 0), 0.06f));
        pen.In(Vein).Taper(0.08f, 0.03f, 6, new(0, 0, 0.1f), new(0.8f, 0, 0.13f), new(1.6f, 0.08f, 0.05f));
    }

    /// <summary>Rolled up from the middle, ever wider, until it opens above the neck.</summary>
    /// <param name="pen">In its middle. One sees its spiral along z.</param>
    static void DrawShell(Pen pen)
    {
        const int Steps = 56;
        const float Turns = 2.7f, Growth = 2.2f, Radius = 2.15f, Thick = 0.45f, Opening = 255;
        (Vector3 Place, float Radius)[] whorl = [.. from step in Enumerable.Range(0, Steps + 1)
            let left = Turns * (Steps - step) / Steps
            let far = Radius * MathF.Pow(Growth, -left)
            let way = MathF.SinCos(float.DegreesToRadians(Opening + 360 * left))
            select (new Vector3(far * way.Cos, far * way.Sin, 0.5f * far - 0.9f), Thick * far)];
        pen.In(Shell).Bolster(16, whorl);
        pen.In(Cream).Bolster(8, [.. whorl.Skip(10).Select(static ring => (ring.Place - new Vector3(0, 0, 0.92f * ring.Radius), 0.2f * ring.Radius))]);
    }
}
