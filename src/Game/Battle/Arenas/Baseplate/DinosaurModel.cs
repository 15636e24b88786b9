using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A dinosaur that has come into the town and taken a brick of it. It faces whoever looks along z, and leans back, for one looks down on it.</summary>
sealed class DinosaurModel : Model
{
    const float Lean = 44;

    static readonly Paint Skin = new(0xFF7A28, 0.25f, glow: 0.12f), Belly = new(0xFFE3A0, 0.2f, glow: 0.08f), Spike = new(0x4B3FC8, 0.3f, glow: 0.1f), Mouth = new(0x9C2340, 0.2f), Tongue = new(0xFF7C94, 0.4f, glow: 0.1f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x241C2C, 0.6f), Brick = new(0xFFD21E, 0.3f, glow: 0.14f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0, -3.2f), turn: new(0, 180, 0), scale: 0.78f);
        pen.OnBothSides(DrawLeg);
        DrawTail(pen);
        DrawBody(pen.At(default, turn: new(-Lean, 0, 0)));
    }

    static void DrawLeg(Pen pen)
    {
        pen.In(Skin).Egg(new(2, 1.5f, -0.3f), new(1.2f, 1.6f, 1.6f));
        pen.In(Skin).Egg(new(2.3f, 0.6f, 1.3f), new(1.15f, 0.75f, 1.6f));
        for (var toe = -1; toe <= 1; toe++)
            pen.In(White).Ball(new(2.3f + 0.68f * toe, 0.5f, 2.75f - 0.25f * toe * toe), 0.36f);
    }

    static void DrawTail(Pen pen)
    {
        (Vector3 Place, float Radius)[] spine = [(new(-0.6f, 1.5f, -1.8f), 1.5f), (new(-2.9f, 1.2f, -2.2f), 1.15f), (new(-4.6f, 1.1f, -1.5f), 0.8f), (new(-5.5f, 1.4f, -0.2f), 0.5f), (new(-5.6f, 2, 0.9f), 0.2f)];
        pen.In(Skin).Bolster(20, spine);
        foreach (var (place, radius) in spine[1..^1])
            pen.In(Spike).Rod(place + new Vector3(0, 0.7f * radius, -0.3f * radius), place + new Vector3(-0.3f, 2.1f, -0.9f) * radius, 0.65f * radius, endRadius: 0.05f, segments: 12);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Bolster(30, (new(0, 2.4f, 0), 2.35f), (new(0, 4.1f, 0), 1.8f), (new(0, 5.2f, 0.1f), 1.5f));
        pen.In(Belly).Bolster(24, (new(0, 2.4f, 0.8f), 1.85f), (new(0, 4.1f, 0.65f), 1.35f));
        pen.At(new(0.25f, 2.1f, 2.9f), turn: new(45, 0, 0), scale: 1.3f).In(Brick).Brick(2, 2);
        pen.OnBothSides(static side => side.In(Skin).Bolster(14, (new(1.4f, 4.3f, 0.7f), 0.55f), (new(2.5f, 3.3f, 1.7f), 0.52f), (new(1.4f, 2.2f, 3.8f), 0.5f)));
        DrawHead(pen.At(new(0, 5.7f, 0.2f), turn: new(14, 22, 5), scale: 1.3f));
    }

    /// <summary>The pen is at its neck.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, 0), new(1.75f, 1.5f, 1.5f));
        pen.In(Skin).Egg(new(0, 0.95f, 1.5f), new(1.6f, 0.8f, 1.6f));
        pen.In(Mouth).Egg(new(0, 0.15f, 1), new(1.4f, 0.9f, 1.5f));
        pen.In(Tongue).Egg(new(0, -0.35f, 1.75f), new(0.75f, 0.3f, 1));
        pen.In(Skin).Egg(new(0, -0.75f, 1.1f), new(1.4f, 0.5f, 1.65f));
        for (var tooth = -3; tooth <= 3; tooth++)
            if (MathF.SinCos(tooth * 0.42f) is var way)
                pen.In(White).Rod(new(1.42f * way.Sin, 0.6f, 1.5f + 1.4f * way.Cos), new(1.36f * way.Sin, 0, 1.5f + 1.35f * way.Cos), 0.25f, endRadius: 0.04f);
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.88f, 2.15f, 0.75f), 0.8f, segments: 24);
            side.In(Dark).Ball(new(0.82f, 2.15f, 1.22f), 0.46f, segments: 20);
            side.In(White).Ball(new(0.98f, 2.38f, 1.6f), 0.13f, segments: 10);
            side.In(Dark).Ball(new(0.42f, 1.45f, 2.72f), 0.15f, segments: 10);
            side.In(Spike).Rod(new(1.2f, 2, -0.5f), new(2.3f, 3.1f, -0.8f), 0.55f, endRadius: 0.05f, segments: 12);
        });
        pen.In(Spike).Rod(new(0, 2.3f, -0.3f), new(0, 3.6f, -0.6f), 0.65f, endRadius: 0.05f, segments: 12);
    }
}
