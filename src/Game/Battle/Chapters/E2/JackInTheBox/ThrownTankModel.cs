using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>A plump tank as blue as the player's, with goggles and a scarf. It flies to the right, laughs, and leans back, for one looks down on it.</summary>
sealed class ThrownTankModel : Model
{
    /// <summary>The piece that flies: all of it.</summary>
    public const string Flight = "flight";

    const float Aside = 14, Lean = 50, Climb = 16, Large = 0.98f;

    static readonly Vector3 Aloft = new(-1.7f, 4, -2.9f);

    /// <summary>Metres from the middle of its hull to a side, to its deck, and to its face.</summary>
    static readonly Vector3 Hull = new(2.2f, 1.9f, 1.7f);

    static readonly Paint Blue = new(0x2C8CFF, 0.25f, glow: 0.2f), Deep = new(0x1C66D8, 0.25f, glow: 0.15f), Rubber = new(0x30365A, 0.1f, glow: 0.06f), Tread = new(0x55608C, 0.1f, glow: 0.08f),
        Yellow = new(0xFFD030, 0.2f, glow: 0.25f), White = new(0xFFFFFF, 0.1f, glow: 0.3f), Violet = new(0x8A4FD8, 0.05f, glow: 0.2f), Pink = new(0xFF8FB8, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var tank = pen.Piece(Flight, at: Aloft).At(default, turn: new(0, 180 + Aside, 0)).At(default, turn: new(-Lean, 0, -Climb), scale: Large); // x goes to the viewer's left
        tank.In(Blue).Egg(default, Hull, segments: 36);
        tank.OnBothSides(static side => DrawTrack(side.At(1.75f, -1.15f, -0.1f)));
        DrawFace(tank);
        DrawTurret(tank.At(0, 1.6f, -0.3f));
    }

    static void DrawFace(Pen pen)
    {
        pen.Laugh(Hull, half: 1.2f, height: -0.3f, deep: 1);
        pen.OnBothSides(static side => side.OnFront(Hull, 1.6f, -0.25f).In(Pink).Dome(default, 0.32f, squash: 0.2f, segments: 16));
        foreach (var eye in new[] { -0.86f, 0.86f })
        {
            var glass = pen.Along(new(eye, 0.66f, 1.2f), new(0.12f * eye, 0.14f, 1));
            glass.Eye(0.8f, pupil: 52);
            glass.In(Yellow).Hoop(new(0, 0.12f, 0), Vector3.UnitY, 0.86f, 0.17f, segments: 30);
        }
    }

    /// <summary>With its gun it points where it flies; its scarf points back.</summary>
    /// <param name="pen">On its deck.</param>
    static void DrawTurret(Pen pen)
    {
        pen.In(Blue).Lathe(30, (1.35f, 0), (1.3f, 0.5f), (1, 0.95f), (0.5f, 1.15f), (0, 1.2f));
        pen.In(Deep).Rod(new(-0.8f, 0.6f, 0.3f), new(-2.5f, 1.3f, 0.6f), 0.3f, segments: 18);
        pen.In(Deep).Rod(new(-2.3f, 1.22f, 0.57f), new(-2.85f, 1.44f, 0.66f), 0.42f, segments: 20);
        pen.In(Violet).At(0, 0.18f, 0).Ring(1.4f, 0.28f);
        pen.In(Violet).At(Matrix4x4.CreateScale(1, 1, 0.4f))
            .Bolster(16, [.. from i in Enumerable.Range(0, 10) select (new Vector3(1.1f + 0.36f * i, 0.3f + 0.3f * MathF.Sin(0.8f * i), 0), 0.3f + 0.03f * i)]);
    }

    /// <param name="pen">In its middle. It runs along z.</param>
    static void DrawTrack(Pen pen)
    {
        const int Treads = 11;
        const float Half = 0.48f, Radius = 0.95f, Long = 0.9f;
        pen.In(Rubber).Prism([.. from i in Enumerable.Range(0, 24) let way = MathF.SinCos(MathF.Tau * (i + 0.5f) / 24)
            select new Vector2(way.Cos * Radius + Long * MathF.Sign(way.Cos), way.Sin * Radius)], static _ => Half, 0.14f);
        for (var i = 0; i < Treads; i++)
            if (MathF.SinCos(MathF.PI * (i + 0.5f) / Treads - MathF.PI / 2) is var way)
                pen.Along(new(0, way.Sin * Radius, way.Cos * Radius + Long), new(0, way.Sin, way.Cos)).In(Tread).Box(0, 0, 0, 2 * Half - 0.06f, 0.3f, 0.1f, 0.05f);
        foreach (var wheel in new[] { -Long, Long })
            pen.In(Yellow).Disc(new(Half - 0.05f, 0, wheel), Vector3.UnitX, 0.7f, 0.2f, segments: 22);
    }
}
