using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>A star has come down to the moon for a nap: it lies in a crater, with a cap on its tip and a pillow under it. It leans back, so that one sees its face from above.</summary>
sealed class SleepingStarModel : Model
{
    /// <summary>Of the crater, in metres.</summary>
    public const float Radius = 4.2f;

    /// <summary>Of its middle, which the face is on, in metres.</summary>
    const float Belly = 2.05f, Thick = 1.2f;

    static readonly Paint Rim = new(0xF2DDA4, 0.05f), Hollow = new(0x7048A8, 0), Gold = new(0xFFCC28, 0.25f, glow: 0.35f), Ink = new(0x4A2440, 0.3f), Blush = new(0xFF7F7A, 0.1f, glow: 0.15f),
        Linen = new(0xE4ECFF, 0, glow: 0.1f), Cap = new(0x22B4C4, 0.05f, glow: 0.1f), White = new(0xFFFFFF, 0.05f, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Rim).Lathe(44, (Radius + 0.2f, -0.3f), (Radius, 0.25f), (Radius - 0.3f, 0.4f), (Radius - 0.6f, 0.3f), (Radius - 0.75f, 0));
        pen.At(0, 0.06f, 0).In(Hollow).Round(Radius - 0.5f);
        var star = pen.At(new(0, 1.75f, 0.1f), turn: new(-28, 0, 14)).At(default, turn: new(0, -9, 0));
        star.In(Linen).Egg(new(0, -1.1f, 1.7f), new(3.1f, 0.9f, 1.7f));
        DrawStar(star);
        DrawFace(star);
        DrawCap(star);
    }

    static void DrawStar(Pen pen)
    {
        const int Tips = 5;
        pen.In(Gold).Egg(default, new(Belly, Thick, Belly));
        for (var tip = 0; tip < Tips; tip++)
            pen.At(Matrix4x4.CreateScale(1, 0.62f, 1) * Matrix4x4.CreateRotationY(MathF.Tau * tip / Tips)).In(Gold).Bolster(18, (new(0, 0, 0.8f), 1.45f), (new(0, 0, 2.2f), 0.95f), (new(0, 0, 3.3f), 0.45f));
    }

    static void DrawFace(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Tube(0.14f, [.. Curve(0.85f, 0.6f, half: 0.5f, deep: 0.36f)]);
            side.In(Blush).Egg(OnBelly(1.35f, -0.25f), new(0.4f, 0.18f, 0.34f), segments: 16);
        });
        pen.In(Ink).Tube(0.13f, [.. Curve(0, -0.2f, half: 0.5f, deep: 0.36f)]);
    }

    /// <summary>It hangs between its ends, as closed eyes and smiles do.</summary>
    static IEnumerable<Vector3> Curve(float x, float z, float half, float deep) =>
        from i in Enumerable.Range(-4, 9) let share = i / 4f select OnBelly(x + half * share, z - deep * (1 - share * share));

    static Vector3 OnBelly(float x, float z) => new(x, Thick * MathF.Sqrt(1 - (x * x + z * z) / (Belly * Belly)), z);

    /// <summary>Its end has fallen aside.</summary>
    static void DrawCap(Pen pen)
    {
        pen.In(Cap).Bolster(18, (new(0, 0.05f, 2.6f), 0.98f), (new(0.15f, 0.15f, 3.5f), 0.78f), (new(1.1f, 0.3f, 4.1f), 0.5f), (new(2.2f, 0.35f, 3.5f), 0.26f));
        pen.In(White).Hoop(new(0, 0, 2.25f), Vector3.UnitZ, 0.95f, 0.26f, segments: 28);
        pen.In(White).Ball(new(2.4f, 0.4f, 3.1f), 0.46f, segments: 18);
    }
}
