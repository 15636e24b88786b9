namespace Game.Battle.Chapters.E5;

/// <summary>A factory of tanks, built upon the walls to both sides of a belt: a hall with a face that watches its work, two chimneys, a press over the belt, and a lamp for each tank that is still to come. They come out to the right.</summary>
sealed class FactoryModel : Model
{
    public const int Lamps = 6;

    /// <summary>Metres above the belt: of the press at rest, and of the mouths of the chimneys.</summary>
    public const float Press = 3.1f, Chimney = 4.9f;

    /// <summary>Where they stand, in metres.</summary>
    public static readonly Vector3[] Chimneys = [new(-7.6f, 0, 4.4f), new(-4.6f, 0, 4.4f)];

    static readonly Paint Body = new(0xE8923C, 0.3f), Dark = new(0x3A3C44, 0.15f), Lit = new(0xFFE27A, 0.2f, glow: 1), Out = new(0x5A5048, 0.2f), Plaster = new(0xF8E8C8, 0.03f), Roof = new(0x84597C, 0.08f);

    protected override void Draw(Pen pen)
    {
        DrawHall(pen);
        DrawSign(pen.At(-4.8f, 0, -3));
        foreach (var side in new[] { -1, 1 })
            pen.In(Body).Box(0, 2.7f, side * 2.9f, 2, 1.6f, 1.8f, 0.3f);
        pen.In(Body).Box(0, 3.8f, 0, 2, 1, 8, 0.4f);
        for (var i = 0; i < Lamps; i++)
        {
            var place = new Vector3(0, 4.28f, 1.15f * (i - (Lamps - 1) / 2f));
            pen.In(Dark).Disc(place, Vector3.UnitY, 0.54f, 0.1f, segments: 28);
            pen.Piece($"lit {i}", at: place + new Vector3(0, 0.08f, 0)).In(Lit).Dome(default, 0.42f, segments: 24);
            pen.Piece($"out {i}", at: place + new Vector3(0, 0.08f, 0)).In(Out).Dome(default, 0.42f, segments: 24);
        }
        foreach (var foot in Chimneys)
        {
            pen.In(Roof).At(foot).Lathe(18, (0.85f, 2), (0.7f, Chimney - 0.5f), (0.85f, Chimney - 0.4f), (0.85f, Chimney), (0.55f, Chimney), (0.55f, Chimney - 0.6f), (0, Chimney - 0.6f));
            pen.In(Body).At(foot).Lathe(18, (0.85f, Chimney - 0.4f), (0.87f, Chimney - 0.38f), (0.87f, Chimney + 0.02f), (0.55f, Chimney + 0.02f));
        }
        var press = pen.Piece("press", at: new(-2.4f, Press, 0));
        press.In(Body).Disc(new(0, -0.2f, 0), Vector3.UnitY, 1.1f, 0.5f, segments: 36);
        press.In(Body).Rod(default, new(0, 1, 0), 0.5f, segments: 16);
        press.In(Body).Lathe(36, (0.8f, 0.8f), (0.92f, 0.95f), (0.92f, 1.2f), (0.75f, 1.4f), (0, 1.48f));
    }

    /// <summary>Behind the belt, and it has a face: two eyes on its forehead, and teeth over the belt.</summary>
    static void DrawHall(Pen pen)
    {
        const float Left = -9.1f, Right = -0.9f, Front = 1.42f, Brow = 2.1f, Top = 3.9f;
        pen.In(Roof).Convex(0.3f, from x in new[] { Left, Right } from corner in new Vector2[] { new(Front, 0), new(Front, Brow), new(3.8f, Top), new(4.7f, Top), new(4.7f, 0) } select new Vector3(x, corner.Y, corner.X));
        for (var x = Left + 0.8f; x < -4; x += 1.1f)
            pen.In(Plaster).Box(x, Brow - 0.6f, Front, 0.85f, 1.1f, 0.3f, 0.1f);
        foreach (var x in new[] { -7.95f, -5.75f })
        {
            var eye = pen.Along(new(x, (Brow + Top) / 2, (Front + 3.8f) / 2), new(0, 1, -1));
            eye.In(Lit).Dome(default, 1, squash: 0.4f, segments: 32);
            eye.In(Dark).Dome(new(0.4f, 0.22f, -0.35f), 0.5f, squash: 0.55f, segments: 24); // on what rides out
        }
    }

    /// <summary>A flat roof before the belt. It says what they make.</summary>
    static void DrawSign(Pen pen)
    {
        pen.In(Roof).Box(0, 2.4f, 0, 8.6f, 1, 3.1f, 0.3f);
        var tank = pen.At(0.2f, 2.92f, 0).In(Plaster);
        foreach (var side in new[] { -1, 1 })
            tank.Box(-0.6f, 0, side * 0.95f, 3, 0.02f, 0.42f, 0);
        tank.Box(-0.6f, 0, 0, 2.5f, 0.02f, 1.2f, 0);
        pen.In(Roof).Disc(new(-0.6f, 2.94f, 0), Vector3.UnitY, 0.44f, 0.02f, segments: 18);
        tank.Box(1.6f, 0, 0, 2, 0.02f, 0.3f, 0);
    }
}
