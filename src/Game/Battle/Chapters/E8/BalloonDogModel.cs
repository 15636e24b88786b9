using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>Twisted from one long balloon. It backs away from something sharp on its right, and stares at that.</summary>
sealed class BalloonDogModel : Model
{
    public const string Body = "body";

    /// <summary>Degrees by which it leans back, for one looks down on it.</summary>
    const float Lean = 45;

    static readonly Paint Rubber = new(0xFF4298, 0.5f, glow: 0.45f), Twist = new(0xD81C7C, 0.4f, glow: 0.15f), Shine = new(0xFFFFFF, 0.3f, glow: 0.8f), Dark = new(0x4A1038, 0.4f);

    /// <summary>Where it has been twisted, as one sees it: x to the right, y up, z to whoever looks.</summary>
    static readonly Vector3 Hip = new(-1.75f, 2.3f, 0), Shoulder = new(0.75f, 3, 0), Nape = new(-0.1f, 4.65f, 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var dog = pen.Piece(Body).At(Matrix4x4.CreateScale(1, 1, -1)).At(default, turn: new(-Lean, 0, 0));
        foreach (var (twist, foot, side) in new[] { (Hip, -0.6f, -1), (Shoulder, 2.2f, -1), (Hip, -2.1f, 1), (Shoulder, 1.7f, 1) })
            DrawPart(dog, twist + new Vector3(0, -0.1f, 0.4f * side), OnFloor(foot, 0.1f + 0.65f * side), 0.58f);
        DrawPart(dog, Hip, Shoulder, 0.92f);
        DrawPart(dog, Shoulder, Nape, 0.62f);
        DrawPart(dog, Hip, new(-3.2f, 4, 0), 0.42f);
        foreach (var twist in new[] { Hip, Shoulder, Nape })
            dog.In(Twist).Ball(twist, 0.4f);
        DrawHead(dog.At(Nape));
    }

    static void DrawHead(Pen pen)
    {
        DrawPart(pen, default, new(-1.9f, 0.75f, -0.3f), 0.5f);
        DrawPart(pen, default, new(-0.95f, 2.05f, -0.1f), 0.5f);
        DrawPart(pen, default, new(2.5f, 0.05f, 0.2f), 0.8f);
        pen.Along(new(2.42f, 0.05f, 0.2f), Vector3.UnitX).In(Twist).Lathe(12, (0.12f, 0), (0.3f, 0.3f), (0, 0.34f)); // where it was blown up
        foreach (var (eye, size) in new[] { (new Vector3(0.4f, 0.87f, 0.25f), 0.64f), (new(1.42f, 0.82f, 0.25f), 0.58f) })
            pen.Along(eye, new(0.85f, 0.12f, 0.9f)).Eye(size, pupil: 67);
        pen.In(Dark).Tube(0.08f, [.. from step in Enumerable.Range(0, 13) select new Vector3(0.9f + 0.1f * step, -0.43f + 0.1f * MathF.Sin(1.57f * step), 0.93f - 0.002f * step * step)]); // its lips tremble
    }

    /// <summary>The end of a leg that stands on the floor.</summary>
    static Vector3 OnFloor(float x, float z) => new(x, -z * MathF.Tan(float.DegreesToRadians(Lean)) + 0.1f, z);

    /// <summary>One part of the balloon, with the light of a lamp on it.</summary>
    static void DrawPart(Pen pen, Vector3 from, Vector3 to, float radius)
    {
        const int Rings = 9;
        var (way, length) = ((to - from).Normalised(), Vector3.Distance(from, to));
        pen.Along(from, way).In(Rubber).Lathe(20, [.. from ring in Enumerable.Range(0, Rings + 1)
            let along = -MathF.Cos(MathF.PI * ring / Rings)
            select (radius * MathF.Sqrt(1 - MathF.Pow(MathF.Abs(along), 3.4f)), length * (1 + along) / 2)]);
        var lamp = new Vector3(-0.45f, 0.55f, 1);
        var up = (lamp - way * Vector3.Dot(lamp, way)).Normalised() * radius * 0.95f;
        pen.Along(from + up + way * length * 0.48f, way).In(Shine).Lathe(10, (0, 0), (0.14f * radius, 0.1f), (0.14f * radius, 0.34f * length - 0.1f), (0, 0.34f * length));
    }
}
