using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>A koala that laughs out of a plump plane, which it flies. It faces z, and leans back, for one looks down on it.</summary>
sealed class FlyingKoalaModel : Model
{
    /// <summary>The piece that glides: all of it.</summary>
    public const string Flight = "flight";

    /// <summary>On the nose of the plane. It turns around z.</summary>
    public const string Propeller = "propeller";

    /// <summary>Where it flies: a little behind the place that tanks keep clear of, so that one sees all of it.</summary>
    static readonly Vector3 Aloft = new(0.7f, 2.6f, -0.7f);

    /// <summary>Degrees by which the plane climbs, and turns to whoever begins beside it.</summary>
    const float Climb = 22, Turn = 6;

    /// <summary>Metres from the middle of its head to a cheek, to its crown, and to its face.</summary>
    static readonly Vector3 Skull = new(2.3f, 2.05f, 1.75f);

    static readonly Paint Fur = new(0x9C9CBE, 0, glow: 0.18f), Fluff = new(0xFFFFFF, 0, glow: 0.34f), Pink = new(0xFF8FA8, 0, glow: 0.2f), Dark = new(0x2C2434, 0.6f),
        Leather = new(0x8A4A2A, 0.3f, glow: 0.1f), Glass = new(0x8FE4F4, 0.8f, glow: 0.35f),
        Yellow = new(0xFFCB24, 0.3f, glow: 0.26f), Orange = new(0xFF9430, 0.3f, glow: 0.2f), White = new(0xFFFFFF, 0.2f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var flight = pen.Piece(Flight, at: Aloft).At(default, turn: new(0, Turn, 0), scale: 0.85f);
        DrawPlane(flight.At(default, turn: new(-Climb, 0, -7)));
        DrawKoala(flight.At(new(0, 1.5f, -0.6f), turn: new(-Climb, 0, 0)));
    }

    /// <param name="pen">In the middle of its body. It flies along z.</param>
    static void DrawPlane(Pen pen)
    {
        const float Span = 4.2f, Thick = 0.2f;
        pen.In(Yellow).Bolster(32, (new(0, 0.5f, -4.4f), 0.4f), (new(0, 0.1f, -1.5f), 1.6f), (new(0, 0, 0.8f), 1.75f), (new(0, 0, 1.9f), 1.5f));
        pen.At(0, -0.3f, 0.5f).At(Matrix4x4.CreateScale(1, Thick, 1)).In(Yellow).Bolster(28, (new(-Span, 0.9f / Thick, 0), 1.15f), (default, 1.6f), (new(Span, 0.9f / Thick, 0), 1.15f));
        pen.In(White).Rod(new(0, 0, 2.2f), new(0, 0, 3.1f), 1.5f, 1.25f, segments: 32);
        var propeller = pen.Piece(Propeller, at: new(0, 0, 3.2f));
        propeller.In(Orange).Egg(default, new(0.55f, 0.55f, 0.7f), segments: 22);
        foreach (var side in new[] { -1, 1 })
            propeller.At(Matrix4x4.CreateScale(1, 1, 0.25f)).In(Orange).Bolster(16, (new(side * 0.5f, 0, 0), 0.28f), (new(side * 1.9f, 0, 0), 0.5f));
    }

    /// <param name="pen">In its seat.</param>
    static void DrawKoala(Pen pen)
    {
        pen.In(Orange).At(0, 0, 0.1f).Ring(1.65f, 0.3f);
        pen.In(Fur).Egg(new(0, 0.5f, 0), new(1.45f, 1.5f, 1.3f), segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(1, 1, 0.2f), 0.6f), (new(2.1f, 0.9f, 0.7f), 0.6f));
            side.At(new(2.1f, 0.6f, 1.3f), turn: new(40, 0, 0)).In(Fur).Egg(default, new(0.75f, 0.6f, 0.75f), segments: 20);
        });
        DrawHead(pen.At(new(0, 3.1f, 0.2f), turn: new(-24, 10, -12), scale: 1.22f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        pen.Laugh(Skull, half: 1.2f, height: -0.8f, deep: 0.9f);
        pen.In(Dark).Bump(new(0, -0.25f, 1.62f), new(0.42f, 0.52f, 0.42f), segments: 22);
        pen.OnBothSides(static side =>
        {
            side.OnFront(Skull, 1.62f, -0.62f).In(Pink).Dome(default, 0.4f, squash: 0.2f, segments: 18);
            DrawEar(side.At(new(2.35f, 0.95f, -0.1f), turn: new(0, 10, 0)));
        });
        foreach (var eye in new[] { -0.95f, 0.95f })
            pen.Along(new(eye, 0.25f, 1.12f), new(0.1f * eye, 0.02f, 1)).Eye(0.84f, pupil: 56);
        DrawCap(pen);
    }

    /// <summary>Two tufts of fluff, one in the other. It faces z.</summary>
    static void DrawEar(Pen pen)
    {
        var ear = pen.Along(default, Vector3.UnitZ);
        Tuft(ear.In(Fur), 1.5f, 0.55f);
        Tuft(ear.At(0, 0.3f, 0).In(Fluff), 1, 0.4f);

        static void Tuft(Pen pen, float radius, float thick) =>
            pen.Lathe(72, static (angle, _) => 0.92f + 0.14f * MathF.Abs(MathF.Sin(4 * angle)), (radius, 0), (0.88f * radius, 0.65f * thick), (0.5f * radius, 0.95f * thick), (0, thick));
    }

    /// <summary>An aviator's, with the goggles pushed up.</summary>
    static void DrawCap(Pen pen)
    {
        var cap = pen.At(Matrix4x4.CreateScale(Skull * 1.06f)).Along(default, new(0, 1, -0.35f));
        cap.In(Leather).Dome(default, 1, latitude: 14, segments: 40);
        pen.OnBothSides(static side =>
        {
            var lens = side.Along(new(0.62f, 1.62f, 1.1f), new(0.2f, 0.8f, 1));
            lens.In(White).Hoop(default, Vector3.UnitY, 0.5f, 0.14f, segments: 24);
            lens.In(Glass).Dome(default, 0.46f, squash: 0.4f, segments: 22);
        });
    }
}
