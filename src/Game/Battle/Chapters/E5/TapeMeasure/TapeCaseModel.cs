namespace Game.Battle.Chapters.E5;

/// <summary>A tape measure in the shape of a chameleon: the tape is its tongue, and comes out to the right. Its tail is rolled up round the red catch. And the hook of the tape.</summary>
sealed class TapeCaseModel : Model
{
    /// <summary>Where nobody can drive, in metres; and how high the tape stands.</summary>
    public static readonly Vector3 Case = new(8, 4.4f, 8);
    public const float Height = 1;

    /// <summary>Metres from the middle of the case to where the tape comes out.</summary>
    public const float Mouth = 4.35f;

    /// <summary>By how many degrees it leans back to be seen from above, how far before the middle it sits, in metres, and how many times as large as its drawing it is.</summary>
    const float Lean = 48, Ahead = 3.6f, Large = 1.2f;

    static readonly Color Green = Color.Hex(0x6CCB3E), Teal = Color.Hex(0x2FB9B0), Violet = Color.Hex(0x9A5BE0);
    static readonly Paint Skin = new(Green, 0.15f, Glow: 0.1f), Belly = new(0xDDF08A, 0.1f, glow: 0.12f), Ridge = new(0xFFA62E, 0.2f, glow: 0.12f),
        Steel = new(0xC3C9CE, 0.55f), Red = new(0xFF3B30, 0.5f, glow: 0.2f),
        White = new(0xFFFFFF, 0.4f, glow: 0.3f), Dark = new(0x2A1C34, 0.5f), Throat = new(0x7A1F38, 0.1f), Blush = new(0xFF9AA0, 0.1f, glow: 0.12f), Tape = new(0xF2CF3A, 0.25f, glow: 0.1f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    /// <summary>It looks against z: x leads to the right, where the tongue goes.</summary>
    protected override void Draw(Pen pen)
    {
        DrawHook(pen.Piece("hook").At(default, scale: 1.8f));
        pen = pen.At(new(0, 0, -Ahead), turn: new(Lean, 0, 0), scale: Large);
        pen.In(Skin).Egg(new(-0.3f, 2.1f, 0.2f), new(1.9f, 2.2f, 1.6f), segments: 36);
        pen.In(Belly).Egg(new(0.2f, 1.8f, -0.5f), new(1.25f, 1.6f, 1.25f), segments: 32);
        foreach (var x in new[] { -0.8f, 1.1f })
            DrawLeg(pen.At(x, 0.4f, -1.4f));
        DrawTail(pen.At(-3.1f, 2.9f, -0.7f));
        DrawHead(pen.At(0.6f, 4.5f, -0.3f));
        DrawTongue(pen.In(Tape));
    }

    /// <summary>Two toes, as if it held on to a branch.</summary>
    static void DrawLeg(Pen pen)
    {
        pen.In(Skin).Bolster(16, (new(0, 1.1f, 0.5f), 0.62f), (new(0, 0.1f, -0.4f), 0.5f));
        foreach (var side in new[] { -1, 1 })
            pen.In(Ridge).Bolster(14, (new(0.15f * side, 0, -0.4f), 0.42f), (new(0.55f * side, -0.15f, -1), 0.36f));
    }

    /// <summary>Rolled up, with rings of other colours.</summary>
    /// <param name="pen">In the middle of the roll.</param>
    static void DrawTail(Pen pen)
    {
        const float Outside = 1.95f, Inside = 0.95f, Start = -1, Turns = 1.3f;
        const int Steps = 16;
        pen.In(Skin).Shaded(static (place, _) => ColorAt(ShareAt(place)))
            .Bolster(18, [(new(2.6f, -1.5f, 0.8f), 0.8f), .. from i in Enumerable.Range(0, Steps + 1)
                let share = (float)i / Steps
                let way = MathF.SinCos(Start - Turns * MathF.Tau * share)
                let far = float.Lerp(Outside, Inside, share)
                select (new Vector3(far * way.Cos, far * way.Sin, -0.3f * share), float.Lerp(0.56f, 0.22f, share))]);
        var button = pen.Along(new(0, 0, 0.2f), -Vector3.UnitZ);
        button.Piece("catch").At(default, scale: Large).In(Red).Lathe(32, (0.68f, 0), (0.68f, 0.5f), (0.55f, 0.72f), (0.3f, 0.84f), (0, 0.87f));

        // How far along the tail: of the turns that pass there, the one that is nearest.
        static float ShareAt(Vector3 place)
        {
            var first = (Start - MathF.Atan2(place.Y, place.X)) / MathF.Tau;
            first -= MathF.Floor(first);
            var far = new Vector2(place.X, place.Y).Length();
            return new[] { first - 1, first, first + 1 }.Select(static turns => turns / Turns).MinBy(share => Math.Abs(far - float.Lerp(Outside, Inside, share)));
        }

        static Color ColorAt(float share) => share < 0.5f ? Color.Lerp(Green, Teal, Math.Max(0, 2 * share)) : Color.Lerp(Teal, Violet, Math.Min(1, 2 * share - 1));
    }

    /// <summary>One eye looks at whoever comes, the other one along the tape.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Bolster(30, (new(-0.4f, 0.5f, 0.3f), 1.6f), (new(-1.6f, 1.5f, 0.6f), 0.75f));
        foreach (var (x, y, size) in new[] { (0.2f, 2.2f, 0.3f), (-0.55f, 2.3f, 0.36f), (-1.3f, 2.3f, 0.4f), (-2.1f, 2.05f, 0.4f), (-2.35f, 1.25f, 0.34f) })
            pen.In(Ridge).Ball(new(x, y, 0.4f), size, segments: 18);
        pen.In(Skin).Bolster(36, (new(-0.5f, 0.1f, 0.2f), 1.85f), (new(1.1f, -0.3f, -0.1f), 1.6f));
        pen.In(Dark).Bolster(10, (new(-1.1f, -0.3f, -1.5f), 0.1f), (new(-0.5f, -0.9f, -1.42f), 0.12f), (new(0.4f, -1.2f, -1.33f), 0.12f),
            (new(1.2f, -1.15f, -1.47f), 0.12f), (new(2, -0.85f, -1.3f), 0.12f), (new(2.5f, -0.3f, -0.95f), 0.1f));
        pen.Along(new(1.25f, -1.25f, -1.36f), new(0.05f, -0.58f, -0.8f)).In(Throat).Egg(default, new(0.85f, 0.12f, 0.5f), segments: 28);
        pen.In(Blush).Egg(new(-1.35f, -0.05f, -1.35f), new(0.4f, 0.28f, 0.2f), segments: 20);
        DrawEye(pen.At(-0.45f, 0.95f, -1.2f), look: new(0.05f, -0.2f, -1));
        DrawEye(pen.At(1.6f, 0.85f, -1.1f), look: new(0.55f, -0.1f, -1));
    }

    static void DrawEye(Pen pen, Vector3 look)
    {
        look = look.Normalised();
        pen.In(Skin).Ball(default, 1.12f, segments: 32);
        pen.In(White).Ball(look * 0.42f, 0.9f, segments: 32);
        pen.In(Dark).Ball(look * 0.9f, 0.52f, segments: 24);
        pen.In(White).Ball(look * 1.3f + new Vector3(-0.16f, 0.24f, 0), 0.14f, segments: 12);
    }

    /// <summary>From the mouth to where the tape goes on, level with the bench.</summary>
    static void DrawTongue(Pen pen)
    {
        (Vector3 Middle, float Half)[] way = [(new(1.5f, 3.3f, -1.6f), 0.22f), (new(2, 3.15f, -2.1f), 0.34f), (new(2.65f, 2.95f, -2), 0.5f),
            (new(3.2f, 2.8f, -1), 0.7f), (new(3.55f, 2.72f, 0.3f), 0.82f), (new(3.75f, 2.72f, 1.5f), 0.85f)];
        foreach (var (start, goal) in way.Zip(way[1..]))
        {
            var back = Vector3.Cross(Vector3.UnitY, start.Middle - goal.Middle).Normalised() * 0.08f;
            pen.Convex(0, from end in new[] { start, goal } from side in new[] { -1, 1 } from share in new[] { 0, 1 } select end.Middle + new Vector3(0, side * end.Half, 0) + share * back);
        }
    }

    static void DrawHook(Pen pen)
    {
        pen.In(Steel).Box(0, 0.6f, 0, 0.16f, 1.2f, 1.5f, 0.04f);
        pen.In(Steel).Box(-0.35f, 1.16f, 0, 0.8f, 0.1f, 1, 0.03f);
        foreach (var z in new[] { -0.25f, 0.25f })
            pen.In(Dark).Disc(new(-0.4f, 1.2f, z), Vector3.UnitY, 0.09f, 0.05f, segments: 10);
    }
}
