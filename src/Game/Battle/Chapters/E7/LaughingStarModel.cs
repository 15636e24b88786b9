using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A star that has bounced off a trampoline, and laughs with joy. It leans back, so that one sees its face from above.</summary>
sealed class LaughingStarModel : Model
{
    /// <summary>From its middle to its tips, in metres.</summary>
    public const float Radius = 3.9f;

    /// <summary>Of its middle, which the face is on, in metres.</summary>
    const float Belly = 2.15f, Thick = 1.25f;

    static readonly Paint Gold = new(0xFFBC1A, 0.25f, glow: 0.4f), Mouth = new(0x7A1E3C, 0.1f), Tongue = new(0xFF7F94, 0.25f, glow: 0.1f), Blush = new(0xFF8A5C, 0.1f, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var star = pen.At(new(0, 3, 0), turn: new(-30, 0, 14)).At(default, turn: new(0, -9, 0));
        DrawBody(star);
        DrawFace(star);
    }

    static void DrawBody(Pen pen)
    {
        const int Tips = 5;
        pen.In(Gold).Egg(default, new(Belly, Thick, Belly));
        for (var tip = 0; tip < Tips; tip++)
            pen.At(Matrix4x4.CreateScale(1, 0.62f, 1) * Matrix4x4.CreateRotationY(MathF.Tau * tip / Tips)).In(Gold).Bolster(18, (new(0, 0, 0.8f), 1.5f), (new(0, 0, 2.2f), 1), (new(0, 0, 3.4f), 0.5f));
    }

    /// <summary>It looks to its left, at whoever has thrown it.</summary>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(OnBelly(0.72f * side, 0.6f) - new Vector3(0, 0.2f, 0), new(-0.3f, 1, -0.1f)).Eye(0.6f);
            pen.In(Blush).Egg(OnBelly(1.5f * side, -0.2f), new(0.4f, 0.18f, 0.32f), segments: 16);
        }
        DrawHalf(pen.In(Mouth), OnBelly(0, -0.25f), new(0.95f, 1, 0.3f));
        DrawHalf(pen.In(Tongue), OnBelly(0, -0.8f), new(0.5f, 0.38f, 0.42f));
    }

    /// <summary>Half an egg, level at its upper end: so mouths are that laugh.</summary>
    static void DrawHalf(Pen pen, Vector3 place, Vector3 size) =>
        pen.Along(place, -Vector3.UnitZ).At(Matrix4x4.CreateScale(size)).Lathe(30, (0, 0), (0.94f, 0), (1, 0.08f), (0.94f, 0.35f), (0.77f, 0.64f), (0.5f, 0.87f), (0.2f, 0.98f), (0, 1));

    static Vector3 OnBelly(float x, float z) => new(x, Thick * MathF.Sqrt(1 - (x * x + z * z) / (Belly * Belly)), z);
}
