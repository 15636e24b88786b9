using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>In the middle of a leap a kangaroo laughs, with arms and legs flung wide. The small tank in its pouch hadn't expected that.</summary>
sealed class KangarooModel : Model
{
    /// <summary>The piece that bounces.</summary>
    public const string Kangaroo = "kangaroo";

    const float Large = 1.13f;

    static readonly Paint Fur = new(0xF58E24, 0.1f, glow: 0.22f), Cream = new(0xFFF0D2, 0.1f, glow: 0.2f), Pink = new(0xFF8FA0, 0.1f, glow: 0.15f),
        Ink = new(0x4A2418, 0.5f), Inside = new(0x8A3E14, 0), Pocket = new(0xFFDCA6, 0.1f, glow: 0.15f),
        Blue = new(0x2F86F0, 0.3f, glow: 0.15f), Pale = new(0x58A8FF, 0.3f, glow: 0.15f), Track = new(0x24324E, 0.2f), Link = new(0x6A7A9E, 0.2f),
        Black = new(0x10141E, 0.1f), Shade = new(0x4A3AB0, 0);

    static readonly Vector3 Skull = new(1.8f, 1.5f, 1.45f), Muzzle = new(1.2f, 0.88f, 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.45f, Zenith = 0.1f };

    /// <summary>It leans back, for one looks down on it, and turns to whoever begins beside it. On its own pen it looks along z.</summary>
    protected override void Draw(Pen pen)
    {
        pen.At(-0.6f, 0.03f, -0.6f).At(Matrix4x4.CreateScale(2.9f, 1, 0.8f)).In(Shade).Round(1); // below it, though the sun stands lower: so one sees how high it is
        var kangaroo = pen.Piece(Kangaroo, at: new(0, 5, 5.6f), turn: new(-60, 174, 9)).At(default, scale: Large);
        DrawBody(kangaroo);
        DrawPouch(kangaroo.At(new(0, -0.35f, 1.1f), turn: new(14, 0, 0)));
        DrawHead(kangaroo.At(new(-0.1f, 3.6f, 0.4f), turn: new(0, 0, 8), scale: 1.3f));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Fur).Bolster(26, (new(0, -1, 0), 1.85f), (new(0, 1, 0.05f), 1.4f));
        pen.In(Cream).Bump(new(0, 0.7f, 0.5f), new(1.1f, 1.5f, 1.15f), segments: 22);
        pen.In(Fur).Bolster(14, (new(0.4f, -1.5f, -0.8f), 1), (new(2.6f, -1.7f, -0.9f), 0.78f), (new(4.2f, -0.9f, -0.6f), 0.56f), (new(4.7f, 0.6f, -0.2f), 0.34f));
        DrawLimbs(pen, hand: new(3, 4.1f, 0.6f), foot: new(2.8f, -3.8f, 1.4f), turn: -56);
        DrawLimbs(pen.Mirrored(), hand: new(3.6f, 2, 0.9f), foot: new(3.2f, -2.7f, 1.6f), turn: -84);
    }

    /// <summary>Those on the side of x.</summary>
    /// <param name="turn">Of its foot, in degrees.</param>
    static void DrawLimbs(Pen pen, Vector3 hand, Vector3 foot, float turn)
    {
        var (shoulder, hip) = (new Vector3(0.95f, 1.3f, 0.1f), new Vector3(1.5f, -2.1f, 0.4f));
        var elbow = Vector3.Lerp(shoulder, hand, 0.5f) + new Vector3(0.4f, -0.6f, 0);
        pen.In(Fur).Bolster(14, (shoulder, 0.54f), (elbow, 0.5f), (hand, 0.46f));
        pen.Along(hand + 0.3f * (hand - elbow).Normalised(), Vector3.UnitZ).At(default, turn: new(0, 180, 0)).Paw(0.84f, Fur, Cream);
        pen.In(Fur).Egg(new(1.4f, -1.9f, 0.2f), new(1, 1.15f, 1), segments: 20);
        pen.In(Fur).Bolster(14, (hip, 0.7f), (Vector3.Lerp(hip, foot, 0.65f), 0.56f));
        DrawFoot(pen.At(foot, turn: new(-6, 0, turn)));
    }

    /// <summary>Kangaroos have long ones. It shows its sole along z, and its toes are on top.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Fur).Egg(default, new(0.85f, 1.6f, 0.5f), segments: 22);
        pen.In(Cream).Bump(new(0, -0.4f, 0.2f), new(0.54f, 0.9f, 0.38f));
        for (var toe = -1; toe <= 1; toe++)
            pen.In(Cream).Bump(new(0.44f * toe, 1 - 0.16f * Math.Abs(toe), 0.2f), new(0.2f, 0.26f, 0.28f), segments: 14);
    }

    /// <summary>The pen is in the middle of its opening, from which y leads out.</summary>
    static void DrawPouch(Pen pen)
    {
        const float Wide = 1.6f;
        pen.In(Pocket).Along(default, -Vector3.UnitY).Dome(default, Wide, squash: 1.1f, segments: 28);
        pen.In(Inside).Disc(new(0, -0.15f, 0), Vector3.UnitY, Wide, 0.05f, segments: 20);
        pen.In(Fur).Hoop(default, Vector3.UnitY, Wide, 0.17f, segments: 30);
        DrawChild(pen.At(new(0, 0.1f, 0.42f), turn: new(-16, 0, 5)));
    }

    /// <summary>It looks along z over the edge. Its gun is its mouth: oh!</summary>
    static void DrawChild(Pen pen)
    {
        var muzzle = new Vector3(0, 0.5f, 1.6f);
        pen.In(Blue).Box(0, 0, -0.1f, 1.8f, 1.4f, 1, 0.2f);
        pen.OnBothSides(static side =>
        {
            side.In(Track).Box(1.08f, 0.3f, -0.1f, 0.5f, 1.3f, 1.1f, 0.2f);
            foreach (var height in new[] { 0.35f, 0.7f })
                side.In(Link).Box(1.08f, height, 0.44f, 0.4f, 0.15f, 0.12f);
        });
        pen.In(Pale).Egg(new(0, 0.85f, 0.2f), new(0.95f, 0.85f, 0.75f), segments: 26);
        pen.In(Blue).Rod(new(0, 0.6f, 0.7f), muzzle, 0.24f);
        pen.In(Pale).Along(muzzle, Vector3.UnitZ).Disc(default, Vector3.UnitY, 0.34f, 0.2f, segments: 18);
        pen.In(Black).Along(muzzle, Vector3.UnitZ).Disc(new(0, 0.16f, 0), Vector3.UnitY, 0.22f, 0.06f, segments: 16);
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.42f * side, 1.2f, 0.7f), new(0, 0.05f, 1)).Eye(0.44f, pupil: 60, segments: 20);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        var muzzle = pen.At(0, -0.55f, 1);
        muzzle.In(Cream).Egg(default, Muzzle, segments: 28);
        muzzle.Laugh(Muzzle, 0.9f, 0, 0.72f);
        muzzle.In(Ink).Egg(new(0, 0.5f, 0.8f), new(0.46f, 0.32f, 0.32f), segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Pink).Egg(new(1.45f, -0.45f, 0.8f), new(0.36f, 0.27f, 0.3f), segments: 14);
            var ear = side.At(new(0.9f, 1, -0.1f), turn: new(0, 0, -24), scale: 0.82f);
            ear.In(Fur).Egg(new(0, 1.1f, 0), new(0.66f, 1.35f, 0.3f), segments: 24);
            ear.In(Pink).Bump(new(0, 1.05f, 0.12f), new(0.42f, 1, 0.24f));
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.78f * side, 0.3f, 1), new(-0.4f, -0.08f, 1)).Eye(0.64f);
    }
}
