namespace Game.Battle.Arenas.Pyramid;

/// <summary>Ten metres long. It creeps to the left, with its neck up, and leans back, so that one sees it from the side although one looks down on it.</summary>
sealed class SnailModel : Model
{
    /// <summary>How far it leans back, in degrees.</summary>
    const float Lean = 32;

    static readonly Paint Body = new(0xFFB02E, 0.3f), Sole = new(0xFFCB58, 0.2f), Shell = new(0xE8408C, 0.5f), Cream = new(0xFFF4DC, 0.3f),
        White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x3A2A30, 0.5f), Blush = new(0xFF6F61, 0.2f), Mouth = new(0x8A2A34, 0.1f), Tongue = new(0xFF7F94, 0.25f);

    static readonly Vector3 Head = new(-3.6f, 4.1f, -0.3f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0.7f, 0, -1.9f);
        pen.At(Matrix4x4.CreateScale(1, 0.3f, 1) * Matrix4x4.CreateTranslation(0, 0, 0.85f)).In(Sole)
            .Bolster(20, (new(4.4f, 0.4f, 0), 0.2f), (new(2.5f, 0.6f, 0), 0.9f), (new(-2.6f, 0.6f, 0), 1.15f), (new(-3.5f, 0.6f, 0), 1.05f));
        pen = pen.At(default, turn: new(Lean, 0, 0)).At(0, 0.1f, 0.9f);
        pen.In(Body).Bolster(20, (new(4.5f, 0.4f, 0), 0.15f), (new(2.6f, 0.75f, 0), 0.7f), (new(0, 0.9f, 0), 0.9f), (new(-2.3f, 0.95f, 0), 0.95f), (new(-3.4f, 1.8f, 0), 0.95f), (new(-3.6f, 3.6f, -0.1f), 0.9f));
        pen.In(Body).Egg(Head, new(1.42f, 1.36f, 1.36f));
        DrawShell(pen.At(0.35f, 3.8f, 0));
        DrawFace(pen.At(Head, turn: new(0, 16, 0)));
    }

    /// <param name="pen">In the middle of its head. It looks back along z, and up.</param>
    static void DrawFace(Pen pen)
    {
        var cheeks = pen.At(default, turn: new(18, 0, 0));
        foreach (var side in new[] { -1, 1 })
        {
            var eye = new Vector3(0.95f * side, 2.4f, -0.2f);
            pen.In(Body).Taper(0.34f, 0.26f, 12, new(0.5f * side, 0.9f, 0), new(0.7f * side, 1.5f, -0.1f), eye);
            pen.In(White).Ball(eye, 0.82f, segments: 32);
            var pupil = pen.At(eye, turn: new(22, 0, 0));
            pupil.In(Dark).Egg(new(-0.07f * side, 0, -0.62f), new(0.47f, 0.51f, 0.26f), segments: 28);
            pupil.In(White).Ball(new(0.15f, 0.2f, -0.84f), 0.14f, segments: 12);
            cheeks.In(Blush).Ball(new(1.04f * side, 0, -0.82f), 0.27f, segments: 16);
        }
        cheeks.In(Mouth).Egg(new(0, -0.2f, -1.06f), new(0.7f, 0.44f, 0.4f), segments: 28);
        cheeks.In(Tongue).Egg(new(0, -0.38f, -1.23f), new(0.4f, 0.2f, 0.28f), segments: 20);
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
