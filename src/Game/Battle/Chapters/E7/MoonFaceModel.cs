namespace Game.Battle.Chapters.E7;

/// <summary>What the moon laughs with, around whoever begins on its tongue: nose, cheeks and an open mouth. Its eyes are <see cref="MoonEyeModel"/>.</summary>
sealed class MoonFaceModel : Model
{
    /// <summary>Where its nose stands, and of the box round it, in metres.</summary>
    public static readonly Vector3 Nose = new(0, 0, 5.6f), NoseSize = new(3, 2, 2.6f);

    static readonly Paint Red = new(0xFF7A4A, 0.35f, glow: 0.2f), Blush = new(0xFF8A78, 0.1f, glow: 0.15f), Plum = new(0x6A2A56, 0.05f), Tongue = new(0xFF7F94, 0.1f, glow: 0.1f), Tooth = new(0xFFFDF4, 0.3f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.7f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.In(Red).Egg(Nose + new Vector3(0, 0.7f, 0), new(1.75f, 1.6f, 1.5f), segments: 40);
        pen.In(Tooth).Egg(Nose + new Vector3(-0.55f, 2.05f, -0.5f), new(0.34f, 0.16f, 0.24f), segments: 18); // it shines
        pen.OnBothSides(static side => side.In(Blush).At(Matrix4x4.CreateScale(1.9f, 0.12f, 1.5f) * Matrix4x4.CreateTranslation(7.6f, 0, 2.4f)).Dome(default, 1, segments: 36));
        DrawMouth(pen.At(0, 0, 2));
    }

    /// <summary>One drives across it: only its lip is a little higher than the cheese.</summary>
    static void DrawMouth(Pen pen)
    {
        const float Wide = 5.4f, Teeth = 0.95f;
        DrawBetween(pen.In(Plum), Wide, Chin, Lip);
        DrawBetween(pen.At(0, 0.014f, 0).In(Tongue), 2.9f, static x => Chin(x) + 0.1f, static x => 1.5f * Bow(x / 2.9f) - 3);
        DrawBetween(pen.At(0, 0.028f, 0).In(Tooth), Wide * 0.86f, static x => Lip(x) - Teeth * MathF.Sqrt(Bow(x / Wide)), Lip);
        pen.In(Plum).Tube(0.2f, [.. Steps(Wide).Select(static x => new Vector3(x, 0, Lip(x)))]);
        pen.In(Plum).Tube(0.2f, [.. Steps(Wide).Select(static x => new Vector3(x, 0, Chin(x)))]);

        static float Bow(float share) => MathF.Sqrt(Math.Max(0, 1 - share * share));
        static float Lip(float x) => 0.7f - 0.9f * Bow(x / Wide);
        static float Chin(float x) => 0.7f - 4.7f * Bow(x / Wide);
    }

    /// <summary>A flat sheet.</summary>
    /// <param name="half">How far it reaches to both sides, in metres.</param>
    /// <param name="near">Where it begins, by how far aside; and <paramref name="far"/> where it ends.</param>
    static void DrawBetween(Pen pen, float half, Func<float, float> near, Func<float, float> far)
    {
        (int Near, int Far)[] corners = [.. Steps(half).Select(x => (pen.Corner(new(x, 0.014f, near(x)), Vector3.UnitY), pen.Corner(new(x, 0.014f, far(x)), Vector3.UnitY)))];
        foreach (var (left, right) in corners.Zip(corners.Skip(1)))
            pen.Quad(left.Far, left.Near, right.Near, right.Far);
    }

    /// <summary>From the left to the right, closer together where an arc is steep.</summary>
    static IEnumerable<float> Steps(float half) => from i in Enumerable.Range(0, 29) select -half * MathF.Cos(MathF.PI * i / 28);
}
