using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A tap of gold in the shape of a seahorse, as tall as a house beside a toy. It looks to the right and towards the viewer, its snout is the spout, and its crown the handle.</summary>
sealed class SeahorseTapModel : Model
{
    public const string Handle = "handle";

    /// <summary>Degrees by which its snout points ahead of straight down.</summary>
    public const float Aim = 45;

    /// <summary>Where the water comes out.</summary>
    public static readonly Vector3 Mouth = new(4.1f, 8.4f, 0);

    /// <summary>How its handle stands on its head.</summary>
    public static readonly Quaternion HandleTurn = Space.Turn(-30, 0, 8);

    /// <summary>The middle of its head, and how large that is, in metres.</summary>
    static readonly Vector3 Head = new(0.3f, 9.6f, 0), Skull = new(1.65f, 1.5f, 1.4f);

    /// <summary>How many ribs and grooves its belly has, its tail, and each turn of that.</summary>
    const int Trunk = 12, Curl = 36, Turn = 22;

    /// <summary>Of its upper end, in metres.</summary>
    const float Neck = 8.5f;

    /// <summary>The middle of its tail.</summary>
    static readonly Vector3 Coil = new(0.6f, 2.65f, 0);

    static readonly Paint Gold = new(0xFFB116, 0.5f, glow: 0.16f), Bronze = new(0xC87A14, 0.4f, glow: 0.1f), Fin = new(0x16C2B4, 0.35f, glow: 0.15f),
        Porcelain = new(0xFFFFFF, 0.4f, glow: 0.15f), Dark = new(0x4A2410, 0.3f), Blush = new(0xFF7E5C, 0.1f, glow: 0.1f);

    static readonly Color Shine = Color.Hex(0xFFF2A8);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.1f, Darkest = 0.55f };

    protected override void Draw(Pen pen)
    {
        DrawFin(pen.At(-1.7f, 6, 0));
        pen.In(Gold).Shaded(Polish).Bolster(24, [.. Spine()]);
        pen.In(Gold).Egg(Head, Skull, segments: 36);
        pen.In(Gold).Bolster(20, (new(1.3f, 9.3f, 0), 0.95f), (new(2.7f, 9.3f, 0), 0.62f), (new(3.5f, 8.95f, 0), 0.56f), (Mouth + new Vector3(-0.2f, 0.2f, 0), 0.55f));
        var spout = pen.At(Mouth, turn: new(0, 0, Aim));
        spout.In(Gold).Lathe(28, (0.5f, 0.1f), (0.5f, 0), (0.84f, 0), (0.86f, 0.4f), (0.6f, 0.65f));
        spout.In(Bronze).Disc(new(0, 0.12f, 0), -Vector3.UnitY, 0.5f, 0.02f, segments: 20);
        DrawFace(pen);
        DrawHandle(pen.Piece(Handle, at: Head + new Vector3(-0.35f, 2.1f, 0)));
    }

    /// <summary>From its neck down its belly, and into a curl on the right. It has ribs.</summary>
    static IEnumerable<(Vector3 Place, float Radius)> Spine()
    {
        for (var i = 0; i < Trunk; i++)
        {
            var (share, rib) = ((float)i / Trunk, i % 2 == 0 ? 1.06f : 0.9f);
            yield return (new(MiddleOf(share), float.Lerp(Neck, Coil.Y, share), 0), rib * (float.Lerp(0.85f, 0.68f, share) + 0.75f * MathF.Sin(MathF.PI * share)));
        }
        for (var i = 0; i <= Curl; i++)
        {
            var (share, rib) = ((float)i / Curl, i % 2 == 0 ? 1.06f : 0.9f);
            var (up, aside) = MathF.SinCos(MathF.PI + MathF.Tau * i / Turn);
            yield return (Coil + float.Lerp(2.05f, 0.2f, share) * new Vector3(aside, up, 0), rib * float.Lerp(0.68f, 0.26f, share));
        }
    }

    /// <summary>How far aside its trunk is, by the share of the way down that.</summary>
    static float MiddleOf(float share) => float.Lerp(-0.4f, -1.45f, share) + 0.5f * MathF.Sin(MathF.PI * share);

    /// <summary>It is darker between the ribs, and a streak of light runs down its trunk.</summary>
    static Color Polish(Vector3 place, Color gold)
    {
        var down = (Neck - place.Y) / (Neck - Coil.Y);
        var isCurl = place.Y < Coil.Y || place.X > -0.2f && place.Y < Coil.Y + 2;
        var rib = isCurl ? (MathF.Atan2(place.Y - Coil.Y, place.X - Coil.X) - MathF.PI) / MathF.Tau * Turn : down * Trunk;
        var light = isCurl || place.Z > 0 ? 0 : Math.Clamp(1.3f - 2.4f * MathF.Abs(place.X - MiddleOf(down) + 0.35f), 0, 0.8f);
        return Color.Lerp(Color.Lerp(gold, Bronze.Color, 0.3f - 0.3f * MathF.Cos(MathF.PI * rib)), Shine, light);
    }

    /// <summary>On its back.</summary>
    static void DrawFin(Pen pen)
    {
        for (var ray = -2; ray < 3; ray++)
        {
            var (up, aside) = MathF.SinCos(0.42f * ray);
            pen.In(Fin).Bolster(12, (new(0, 0.35f * ray, 0), 0.3f), (new Vector3(-aside * 1.9f, up * 1.9f, 0), 0.42f));
        }
    }

    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.Along(Head + new Vector3(0.85f * side + 0.15f, 0.5f, -0.95f), new(0.22f, 0.16f, -0.96f)).Eye(0.86f);
        pen.In(Blush).Egg(OnHead(-0.95f, -0.55f), new(0.34f, 0.26f, 0.14f), segments: 14);
        pen.In(Dark).Tube(0.1f, [.. from i in Enumerable.Range(-4, 9) select OnHead(0.15f + 0.17f * i, 0.03f * i * i - 0.95f)]);
    }

    /// <param name="pen">In its hub, with y out of its middle.</param>
    static void DrawHandle(Pen pen)
    {
        pen.In(Gold).Rod(new(0, -1.2f, 0), default, 0.36f, segments: 14);
        pen.In(Gold).Ball(default, 0.62f, segments: 18);
        for (var i = 0; i < 4; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.PI / 2 + 0.4f);
            var tip = new Vector3(cosine, 0, sine) * 1.5f;
            pen.In(Gold).Rod(default, tip, 0.22f, 0.28f, segments: 10);
            pen.In(Porcelain).Ball(tip, 0.42f, segments: 14);
        }
        pen.In(Fin).Dome(new(0, 0.35f, 0), 0.46f, squash: 0.6f, segments: 16);
    }

    /// <summary>On the side of its head that the viewer sees, so many metres from the middle.</summary>
    static Vector3 OnHead(float aside, float up) =>
        Head + new Vector3(aside, up, -Skull.Z * MathF.Sqrt(Math.Max(0, 1 - aside * aside / (Skull.X * Skull.X) - up * up / (Skull.Y * Skull.Y))));
}
