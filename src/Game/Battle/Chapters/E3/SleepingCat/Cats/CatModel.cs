namespace Game.Battle.Chapters.E3.Cats;

/// <summary>
/// A red tabby of felt who sleeps on the floor: her head rests on it, her body leads off to the right and her tail back to the front. Her origin is where her
/// chin lies. Every tank is a mouse to her.
/// </summary>
sealed partial class CatModel : Model
{
    /// <summary>So many pieces lie between her shoulder and the paw that strikes: they can be drawn apart.</summary>
    public const int Joints = 6;

    /// <summary>Metres: where the arm begins that strikes, and where both paws rest.</summary>
    public static readonly Vector3 Shoulder = new(2, 1.2f, 1.2f), RestingPaw = new(4.9f, 0, -3.6f), OtherPaw = new(-4.5f, 0, -3);

    /// <summary>From her neck to her haunch, and from there to where the tip of her tail begins, with half the thickness.</summary>
    public static readonly (Vector3 Place, float Radius)[] Spine =
    [
        (new(0.4f, 1.9f, 1.4f), 2.1f), (new(2.6f, 2.2f, 4.6f), 2.9f), (new(6.6f, 2.3f, 6.6f), 3.2f), (new(10.8f, 2.4f, 5.6f), 3.5f), (new(13, 2.1f, 2.6f), 2.9f),
    ],
    Tail =
    [
        (new(13.8f, 0.9f, 1.4f), 1), (new(16.2f, 0.85f, -1.6f), 0.95f), (new(16.2f, 0.8f, -5.6f), 0.9f), (new(13, 0.8f, -8.4f), 0.85f), (new(9, 0.75f, -8.8f), 0.8f),
    ];

    /// <summary>Her milk stands where nobody would find out of the corner behind her back; and how wide it is, in metres.</summary>
    public static readonly Vector3 Bowl = new(-0.4f, 0, 8.6f);
    public const float BowlWidth = 3.6f;

    /// <summary>How flat she lies.</summary>
    const float Flatness = 0.82f;

    static readonly Paint Fur = new(0xE2904A, 0.02f), White = new(0xFFF3DF, 0.02f), Pink = new(0xF2A0A0, 0.12f), Dark = new(0x4A2A22, 0.1f);
    static readonly Color Stripe = Color.Hex(0xA04A1C), Belly = Color.Hex(0xFBD9A6);

    protected override Baking Baking => Baking.Toy with { Reach = 1.6f, Zenith = 0.2f, ZenithHeight = 4, Rays = 24 };

    protected override void Draw(Pen pen)
    {
        DrawBody(pen.Piece("body"));
        DrawHead(pen.Piece("head", at: new(0, 1.75f, -0.4f), turn: new(-60, 180, 0)));
        DrawTail(pen);
        DrawBowl(pen.Piece("bowl", at: Bowl));
        for (var i = 0; i < Joints; i++)
            DrawJoint(pen.Piece($"arm {i}", at: Vector3.Lerp(Shoulder, RestingPaw, (i + 0.5f) / Joints), baking: Baking.None));
        DrawPaw(pen.Piece("paw", at: RestingPaw, turn: new(0, 180, 0)));

        var other = pen.Piece("other arm", at: new(-2, 0.9f, -0.6f), turn: new(0, 226, 0)); // it looks along the arm
        other.Shaded(Ringed).In(Fur).Bolster(20, (new(0, 0, -0.5f), 1), (new(0, -0.05f, 1.2f), 0.92f), (new(0, -0.1f, 2.4f), 0.88f));
        DrawPaw(other.Piece("other paw", at: new(0, -0.45f, 3.5f)).At(default, scale: 1.12f)); // it lies on something
    }

    static void DrawBody(Pen pen)
    {
        var flat = pen.At(Matrix4x4.CreateScale(1, Flatness, 1));
        flat.Shaded(static (place, fur) => Coat(place, fur, Along(Spine, place), place.Y)).In(Fur).Bolster(44, Spine);
        var hip = flat.Shaded(static (place, fur) => Coat(place, fur, Vector3.Distance(place, new(11.2f, 3.2f, 1)) * 0.9f, place.Y));
        hip.In(Fur).Bolster(32, (new(11.4f, 1.8f, 3), 2.5f), (new(10.6f, 1.6f, 1), 2.1f));
        DrawPaw(pen.At(new(9.4f, 0, -1.2f), turn: new(0, 196, 0), scale: 0.95f)); // a hind foot
        pen.In(Fur).Bolster(18, (new(10.4f, 0.9f, 1.4f), 0.9f), (new(9.7f, 0.75f, -0.4f), 0.8f));
    }

    static void DrawTail(Pen pen)
    {
        var tail = pen.Piece("tail").Shaded(static (place, fur) => Coat(place, fur, Along(Tail, place), 3));
        tail.In(Fur).Bolster(20, Tail);
        var tip = pen.Piece("tail tip", at: Tail[^1].Place);
        tip.Shaded(Ringed).In(Fur).Bolster(18, (default, 0.8f), (new(-1.5f, 0, 0.2f), 0.76f));
        tip.In(White).Bolster(18, (new(-1.7f, 0, 0.25f), 0.77f), (new(-2.7f, 0.05f, 0.8f), 0.62f));
    }

    static void DrawBowl(Pen pen)
    {
        const float Radius = BowlWidth / 2;
        pen.In(new Paint(0x4C86C6, 0.4f)).Lathe(40, (Radius * 0.75f, 0), (Radius * 0.8f, 0.1f), (Radius, 1), (Radius * 0.94f, 1.05f), (Radius * 0.86f, 0.8f));
        pen.In(new Paint(0xFFFDF6, 0.45f)).Disc(new(0, 0.72f, 0), Vector3.UnitY, Radius * 0.9f, 0.1f, 40);
    }

    /// <summary>A metre of her arm, with a soft stripe across, and darker where it turns away; it grows longer and thinner as she likes.</summary>
    static void DrawJoint(Pen pen) =>
        pen.Shaded(static (place, fur) => Color.Lerp(fur, Stripe, Math.Abs(place.Y) < 0.1f ? 0.7f : 0) * (1 - 0.22f * place.X * place.X))
            .In(Fur).Lathe(20, (0, -0.54f), (1, -0.54f), (1, -0.28f), (1, 0), (1, 0.28f), (1, 0.54f), (0, 0.54f));

    /// <summary>It looks ahead, and its soft pads lie on the ground.</summary>
    static void DrawPaw(Pen pen)
    {
        pen.In(White).Blob(new(0, 0.82f, 0), new(1.45f, 0.82f, 1.5f), fineness: 3, dents: 0.03f);
        pen.In(Pink).Blob(new(0, 0.14f, -0.1f), new(0.72f, 0.2f, 0.6f), fineness: 2, dents: 0);
        for (var i = 0; i < 4; i++)
        {
            var (x, z) = ((i - 1.5f) * 0.72f, i is 1 or 2 ? 1.32f : 1);
            pen.In(White).Blob(new(x, 0.62f, z), new(0.5f, 0.6f, 0.62f), fineness: 2, dents: 0);
            pen.In(Pink).Blob(new(x, 0.1f, z + 0.05f), new(0.26f, 0.14f, 0.32f), fineness: 1, dents: 0);
        }
    }

    static Color Ringed(Vector3 place, Color fur) => Coat(place, fur, Math.Abs(place.X) + Math.Abs(place.Z), 3);

    /// <param name="along">Metres along the way that her stripes cross.</param>
    /// <param name="height">Her belly is light.</param>
    static Color Coat(Vector3 place, Color fur, float along, float height)
    {
        var wave = MathF.Sin(along * 2.5f + 1.6f * Noise.Smooth(place * 0.6f));
        var striped = Color.Lerp(fur, Stripe, 0.9f * Math.Clamp(wave * 3 - 0.9f, 0, 1) * Math.Clamp(height - 1.2f, 0, 1));
        return Color.Lerp(striped, Belly, Math.Clamp(0.9f - height, 0, 1)) * (0.93f + 0.14f * Noise.Smooth(place * 4));
    }

    /// <summary>How far along a way the nearest point to a place is, in metres.</summary>
    static float Along((Vector3 Place, float Radius)[] way, Vector3 place)
    {
        var (best, found, length) = (float.MaxValue, 0f, 0f);
        for (var i = 0; i + 1 < way.Length; i++)
        {
            var (from, part) = (way[i].Place with { Y = 0 }, (way[i + 1].Place - way[i].Place) with { Y = 0 });
            var share = Math.Clamp(Vector3.Dot(place with { Y = 0 } - from, part) / part.LengthSquared(), 0, 1);
            var distance = Vector3.Distance(from + part * share, place with { Y = 0 });
            if (distance < best)
                (best, found) = (distance, length + part.Length() * share);
            length += part.Length();
        }
        return found;
    }
}
