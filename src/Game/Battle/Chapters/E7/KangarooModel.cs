using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>High above its trampoline a kangaroo laughs, with both arms up. A small tank peeps out of its pouch, unless it is a joey.</summary>
sealed class KangarooModel : Model
{
    /// <summary>The piece that bounces.</summary>
    public const string Kangaroo = "kangaroo";

    /// <summary>Of the trampoline, in metres.</summary>
    public const float Radius = 2.6f;

    const float Height = 0.7f, Large = 0.78f;

    static readonly Paint Fur = new(0xF58E24, 0.1f, glow: 0.22f), Cream = new(0xFFF0D2, 0.1f, glow: 0.2f), Pink = new(0xFF8FA0, 0.1f, glow: 0.15f), Ink = new(0x4A2418, 0.5f), Inside = new(0x8A3E14, 0), Pocket = new(0xFFDCA6, 0.1f, glow: 0.15f),
        Blue = new(0x2F86F0, 0.3f, glow: 0.15f), Pale = new(0x58A8FF, 0.3f, glow: 0.15f), Track = new(0x24324E, 0.2f), Link = new(0x6A7A9E, 0.2f), White = new(0xFFFFFF, 0.2f, glow: 0.2f);

    /// <summary>Of a trampoline. The shade is what the cloth looks like below the kangaroo.</summary>
    static readonly (Paint Cloth, Paint Cushion, Paint Skirt, Color Shade)
        Sea = (new(0x38B4F0, 0.1f, glow: 0.1f), new(0x2F62D8, 0.1f, glow: 0.1f), new(0x2A3A8A, 0.1f), Color.Hex(0x0F3272)),
        Candy = (new(0xFF9CC8, 0.1f, glow: 0.1f), new(0xF04E9C, 0.1f, glow: 0.1f), new(0x9A2A6E, 0.1f), Color.Hex(0x8A2260));

    static readonly Vector3 Skull = new(1.75f, 1.5f, 1.45f), Muzzle = new(1.2f, 0.88f, 1);

    /// <summary>Whether it is a child: it has a larger head, no pouch, and looks to its mother on the left.</summary>
    public bool IsJoey { get; init; }

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.45f, Zenith = 0.1f };

    /// <summary>It leans back, for one looks down on it, and turns to whoever begins beside it. On its own pen it looks along z.</summary>
    protected override void Draw(Pen pen)
    {
        DrawTrampoline(pen);
        var side = IsJoey ? -1 : 1;
        var kangaroo = pen.Piece(Kangaroo, at: new(1.1f * side, 4, 3.6f), turn: new(-48, 180 - 8 * side, 16 * side)).At(Matrix4x4.CreateScale(Large * side, Large, Large));
        DrawBody(kangaroo);
        if (IsJoey)
            kangaroo.In(Cream).Bump(new(0, -0.65f, 0.85f), new(1.2f, 1.4f, 1.2f), segments: 22);
        else
            DrawPouch(kangaroo.At(new(0, -0.75f, 1.05f), turn: new(12, 0, 0)));
        DrawHead(kangaroo.At(new(0, IsJoey ? 3.6f : 3.45f, 0.4f), turn: new(0, 0, -5), scale: IsJoey ? 1.5f : 1.25f));
    }

    /// <summary>Its cloth hangs on springs, and is darker below the kangaroo.</summary>
    void DrawTrampoline(Pen pen)
    {
        const int Springs = 20;
        const float Taut = 0.74f; // how large the cloth is, as a share of the whole
        var (cloth, cushion, skirt, shade) = IsJoey ? Candy : Sea;
        pen.In(skirt).Lathe(40, (Radius, -1), (Radius, Height - 0.15f), (0, Height - 0.15f));
        pen.In(cushion).Hoop(new(0, Height, 0), Vector3.UnitY, Radius, 0.36f, segments: 48);
        pen = pen.At(0, Height, 0);
        pen.In(cloth).Shaded((place, color) => Color.Lerp(shade, color, Ease.Between(0.15f, 0.6f, place.Length() / Radius))).Round(Radius * Taut, square: 0.4f);
        for (var spring = 0; spring < Springs; spring++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * spring / Springs);
            var way = new Vector3(cosine, 0, sine) * Radius;
            pen.In(White).Rod(way * (Taut - 0.03f), way * 0.92f, 0.08f, segments: 6);
        }
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(26, (new(0, -0.9f, 0), 1.85f), (new(0, 1.1f, 0.05f), 1.35f));
        pen.In(Cream).Bump(new(0, 0.45f, 0.5f), new(1.1f, 1.6f, 1.2f), segments: 22);
        pen.In(Fur).Bolster(14, (new(0.4f, -1.9f, -0.8f), 0.95f), (new(2.5f, -2.8f, -1), 0.75f), (new(4.2f, -2.2f, -0.6f), 0.55f), (new(4.8f, -0.8f, -0.2f), 0.34f));
        DrawArm(pen, elbow: new(2.2f, 1, 0.4f), hand: new(3.2f, 1.6f, 0.6f));
        DrawArm(pen.Mirrored(), elbow: new(2.15f, 1.45f, 0.4f), hand: new(2.85f, 2.8f, 0.6f));
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Egg(new(1.55f, -1.7f, 0.2f), new(0.9f, 1.15f, 1), segments: 20);
            side.In(Fur).Bolster(14, (new(1.5f, -2.2f, 0.4f), 0.62f), (new(1.75f, -2.9f, 1.2f), 0.5f));
            DrawFoot(side.At(new(1.9f, -3, 1.7f), turn: new(-6, 0, -24)));
        });
    }

    /// <summary>Kangaroos have long ones. It shows its sole along z, and its toes are on top.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Fur).Egg(default, new(0.8f, 1.4f, 0.5f), segments: 22);
        pen.In(Cream).Bump(new(0, -0.35f, 0.2f), new(0.52f, 0.8f, 0.38f));
        for (var toe = -1; toe <= 1; toe++)
            pen.In(Cream).Bump(new(0.42f * toe, 0.85f - 0.14f * Math.Abs(toe), 0.2f), new(0.19f, 0.24f, 0.28f), segments: 14);
    }

    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand)
    {
        pen.In(Fur).Bolster(14, (new(0.95f, 1.2f, 0.1f), 0.52f), (elbow, 0.49f), (hand, 0.46f));
        pen.Along(hand + 0.3f * (hand - elbow).Normalised(), Vector3.UnitZ).At(default, turn: new(0, 180, 0)).Paw(0.78f, Fur, Cream);
    }

    /// <summary>The pen is in the middle of its opening, from which y leads out.</summary>
    static void DrawPouch(Pen pen)
    {
        const float Wide = 1.4f;
        pen.In(Pocket).Along(default, -Vector3.UnitY).Dome(default, Wide, squash: 1.15f, segments: 26);
        pen.In(Inside).Disc(new(0, -0.15f, 0), Vector3.UnitY, Wide, 0.05f, segments: 20);
        pen.In(Fur).Hoop(default, Vector3.UnitY, Wide, 0.14f, segments: 28);
        DrawChild(pen.At(new(0, 0.7f, 0.15f), turn: new(-12, 0, 6)));
    }

    /// <summary>It stands on its tail, and shows its turret.</summary>
    static void DrawChild(Pen pen)
    {
        pen.In(Blue).Box(0, 0, 0, 1.5f, 1.8f, 0.7f, 0.12f);
        pen.OnBothSides(static side =>
        {
            side.In(Track).Box(0.93f, 0, 0, 0.46f, 2.1f, 0.85f, 0.16f);
            for (var link = 0; link < 3; link++)
                side.In(Link).Box(0.93f, 0.75f - 0.42f * link, 0.4f, 0.36f, 0.14f, 0.12f);
        });
        pen.In(Pale).Egg(new(0, 0.15f, 0.4f), new(0.7f, 0.66f, 0.5f), segments: 24);
        pen.In(Blue).Rod(new(0, 0.6f, 0.5f), new(0, 1.75f, 0.6f), 0.17f);
        pen.In(Track).Rod(new(0, 1.6f, 0.59f), new(0, 1.95f, 0.62f), 0.23f);
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.3f * side, 0.25f, 0.78f), new(0, 0.1f, 1)).Eye(0.27f, segments: 16);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        var muzzle = pen.At(0, -0.55f, 1);
        muzzle.In(Cream).Egg(default, Muzzle, segments: 28);
        muzzle.Laugh(Muzzle, 0.8f, -0.02f, 0.62f);
        muzzle.In(Ink).Egg(new(0, 0.5f, 0.8f), new(0.46f, 0.32f, 0.32f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Pink).Egg(new(1.4f, -0.45f, 0.8f), new(0.36f, 0.27f, 0.3f), segments: 14);
            var ear = side.At(new(0.85f, 1.1f, -0.1f), turn: new(0, 0, -17), scale: 0.9f);
            ear.In(Fur).Egg(new(0, 1.2f, 0), new(0.56f, 1.5f, 0.3f), segments: 24);
            ear.In(Pink).Bump(new(0, 1.15f, 0.12f), new(0.34f, 1.1f, 0.24f));
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.78f * side, 0.38f, 1), new(-0.35f, -0.05f, 1)).Eye(0.62f);
    }
}
