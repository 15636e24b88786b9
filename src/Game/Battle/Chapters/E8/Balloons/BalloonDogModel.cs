using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>Twisted from one long balloon. It backs away from something sharp on its right, and stares at that.</summary>
sealed class BalloonDogModel : Model
{
    public const string Body = "body";

    /// <summary>Degrees by which it leans back, for one looks down on it.</summary>
    const float Lean = 45;

    static readonly Paint Rubber = new(0xFF4298, 0.5f, glow: 0.34f), Twist = new(0xD81C7C, 0.4f, glow: 0.15f), Shine = new(0xFFFFFF, 0.3f, glow: 0.8f),
        Dark = new(0x4A1038, 0.4f), Sweat = new(0x4CC8FF, 0.6f, glow: 0.5f);

    /// <summary>Where it has been twisted, as one sees it: x to the right, y up, z to whoever looks.</summary>
    static readonly Vector3 Hip = new(-1.9f, 2.3f, 0), Shoulder = new(1, 2.5f, 0), Nape = new(0.3f, 4.1f, 0.1f), Tail = new(-2.8f, 3.75f, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var dog = pen.Piece(Body).At(Matrix4x4.CreateScale(1, 1, -1)).At(default, turn: new(-Lean, 0, 0), scale: 1.1f);
        foreach (var (twist, foot, side) in new[] { (Hip, -1.1f, -1), (Shoulder, 2.4f, -1), (Hip, -3, 1), (Shoulder, 0.5f, 1) })
            DrawPart(dog, twist + new Vector3(0, -0.1f, 0.3f * side), OnFloor(foot, 0.1f + 0.35f * side), 0.52f);
        DrawPart(dog, Hip, Shoulder, 0.78f);
        DrawPart(dog, Shoulder, Nape, 0.52f);
        DrawPart(dog, Hip, Tail, 0.36f);
        dog.Along(Tail, Tail - Hip).In(Twist).Lathe(12, (0.1f, -0.05f), (0.27f, 0.3f), (0, 0.34f)); // where it was blown up
        foreach (var twist in new[] { Hip, Shoulder, Nape })
            dog.In(Twist).Ball(twist, 0.4f);
        DrawHead(dog.At(Nape));
    }

    static void DrawHead(Pen pen)
    {
        DrawPart(pen, default, new(-1.9f, 0.95f, -0.3f), 0.46f);
        DrawPart(pen, default, new(-0.75f, 2.05f, -0.1f), 0.46f);
        DrawPart(pen, default, new(2.5f, 0.05f, 0.2f), 0.72f);
        pen.In(Dark).Ball(new(2.45f, 0.25f, 0.3f), 0.32f);
        foreach (var (eye, size) in new[] { (new Vector3(0.3f, 0.75f, 0.3f), 0.56f), (new(1.2f, 0.72f, 0.3f), 0.52f) })
            pen.Along(eye, new(0.75f, 0.12f, 0.9f)).Eye(size, pupil: 48);
        // its lips tremble
        pen.In(Dark).Tube(0.07f, [.. from step in Enumerable.Range(0, 25)
            select new Vector3(1.05f + 0.045f * step, -0.17f + 0.08f * MathF.Sin(0.785f * step), 0.9f - 0.0003f * step * step)]);
        pen.Along(new(1.45f, 1.65f, 0.3f), new(0.45f, 1, 0)).In(Sweat).Drop();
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
            select (radius * MathF.Sqrt(1 - MathF.Pow(MathF.Abs(along), 2.8f)), length * (1 + along) / 2)]);
        var lamp = new Vector3(-0.45f, 0.55f, 1);
        var up = (lamp - way * Vector3.Dot(lamp, way)).Normalised() * radius * 0.95f;
        pen.Along(from + up + way * length * 0.62f, way).In(Shine).Egg(default, new(0.15f * radius, 0.15f * length, 0.15f * radius), segments: 10);
    }
}
