using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.T1501;

/// <summary>
/// An ostrich with a basketball on its back. The ball lies on the part "arm", which can throw it. The neck is made of six parts, "bead 0" to "bead 5", from the mark
/// "neck root" to the mark "nape" on the part "head": see <see cref="Neck"/>.
/// </summary>
public sealed class T1501Model : TankModel
{
    public const int Beads = 6;

    /// <summary>How far apart the beads are while the neck is at rest, in metres.</summary>
    public const float BeadLength = 0.19f;

    /// <summary>Of the head: its middle above the foot of the turret, its radius, and how far the beak reaches from its middle, in metres.</summary>
    public const float HeadHeight = 0.44f, HeadRadius = 0.24f, Beak = 0.74f;

    /// <summary>The foot of the turret, and the ends of the neck.</summary>
    static readonly Vector3 Seat = new(0, 0.7f, 0.8f), NeckRoot = new(0, 0.72f, 0.16f), Nape = new(0, HeadHeight + 0.08f, -0.17f);

    static readonly Paint Leather = new(0xF07A24, 0.15f), Seam = new(0x2A1C16, 0.1f), Bill = new(0xFFB62E, 0.4f), Ruff = new(0xFFFFFF, 0.05f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.4f,
        Width = 1.6f,
        Deck = 0.66f,
        Belt = 0.48f,
        Wheels = 4,
        WheelRadius = 0.19f,
        Mood = null,
        Bow = 0.3f,
        Nose = 0.9f,
        HasBareTracks = true,
    };

    protected override void DrawOn(Pen hull)
    {
        DrawPlumage(hull);
        DrawArm(hull.Piece("arm", at: new(0, Hull.Deck + 0.07f, 0)));
        hull.In(Ruff).At(NeckRoot).Lathe(18, (0.25f, -0.07f), (0.27f, -0.02f), (0.2f, 0.07f), (0.1f, 0.11f), (0, 0.11f));
        hull.Mark("neck root", at: NeckRoot);
        for (var i = 0; i < Beads; i++)
        {
            var (place, way) = Neck.At(NeckRoot, Vector3.UnitY, Seat + Nape, Vector3.UnitY - Vector3.UnitZ, (i + 0.5f) / Beads);
            var radius = 0.125f - 0.007f * i;
            hull.Piece($"bead {i}", at: place, turn: Space.Degrees(Space.Look(way))).In(i == 2 ? Ruff : Pink).Blob(default, new(radius, radius, 0.115f), dents: 0);
        }
        var head = hull.Piece("turret", at: Seat).Piece("head");
        DrawHead(head.At(0, HeadHeight, 0));
        head.Mark("nape", at: Nape);
        DrawBeak(head.Piece("gun", at: new(0, HeadHeight - 0.06f, 0.16f)));
    }

    /// <summary>Lines of a court, down where the ball lies, wings over the tracks, and a tail.</summary>
    void DrawPlumage(Pen hull)
    {
        hull.In(Cream).Hoop(new(0, Hull.Deck, 0.5f), Vector3.UnitY, 0.2f, 0.014f, 24);
        hull.In(Cream).Box(0, Hull.Deck, 0.5f, 0.84f, 0.02f, 0.028f, 0.004f);
        hull.In(Ruff).Disc(new(0, Hull.Deck - 0.01f, -0.54f), Vector3.UnitY, 0.46f, 0.045f, 20);
        hull.OnBothSides(side =>
        {
            for (var i = 0; i < 4; i++)
            {
                var feather = side.At(new(0.5f + i * 0.03f, Hull.Deck + 0.02f + i * 0.02f, 0.1f - i * 0.26f), turn: new(7, 172 - i * 5, -10));
                feather.In(i % 2 == 0 ? Team : Cream).Slab(0.015f, (0.15f, 0, -0.16f), (0.17f, 0, 0.16f), (0.03f, 0, 0.42f), (0.15f, 0.05f, -0.16f), (0.16f, 0.05f, 0.16f), (0.02f, 0.04f, 0.42f));
            }
            for (var i = 0; i < 2; i++)
                side.In(Ruff).Blob(new(0.12f + i * 0.19f, Hull.Deck + 0.06f - i * 0.02f, -1.08f + i * 0.05f), new(0.13f, 0.1f, 0.17f), dents: 0.16f, seed: i);
        });
    }

    /// <summary>A spoon that is hinged in the middle of the deck.</summary>
    static void DrawArm(Pen arm)
    {
        arm.In(Steel).Rod(new(-0.16f, 0, 0), new(0.16f, 0, 0), 0.05f);
        arm.In(Wood).Box(0, 0, -0.16f, 0.12f, 0.06f, 0.34f, 0.015f);
        arm.In(Wood).At(0, -0.02f, -0.54f).Lathe(18, (0, 0), (0.16f, 0), (0.27f, 0.08f), (0.24f, 0.08f), (0.12f, 0.03f), (0, 0.03f));
        var ball = arm.Piece("ball", at: new(0, 0.33f, -0.54f));
        ball.In(Leather).Ball(default, 0.34f, 22);
        foreach (var axis in new[] { Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ })
            ball.In(Seam).Hoop(default, axis, 0.338f, 0.013f, 26);
    }

    static void DrawHead(Pen head)
    {
        head.In(Team).Along(new(0, 0, -0.24f), Vector3.UnitZ).Lathe(18, (0, 0), (0.15f, 0.03f), (0.23f, 0.14f), (0.24f, 0.28f), (0.17f, 0.46f), (0, 0.5f));
        head.OnBothSides(static side =>
        {
            var eye = side.At(new(0.145f, 0.14f, 0.05f), turn: new(-46, 20, 0));
            eye.In(White).Ball(default, 0.135f, 16);
            eye.In(Black).Disc(new(0, 0, 0.112f), Vector3.UnitZ, 0.074f, 0.026f, 14);
            eye.In(White).Ball(new(-0.024f, 0.028f, 0.138f), 0.018f, 6);
            eye.In(Team).At(default, turn: new(0, 0, 9)).Box(0, 0.125f, -0.01f, 0.25f, 0.05f, 0.17f, 0.02f, topWidth: 0.8f);
        });
        for (var i = 0; i < 3; i++)
            head.In(Cream).At(new(0, 0.2f, -0.03f - i * 0.08f), turn: new(-28 - i * 22, 0, 0)).Box(0, 0.09f, 0, 0.045f, 0.2f - i * 0.02f, 0.07f, 0.018f, topWidth: 0.5f);
    }

    /// <summary>A beak with a bore.</summary>
    static void DrawBeak(Pen beak)
    {
        var bill = beak.Along(default, Vector3.UnitZ);
        bill.In(Bill).Lathe(16, (0.15f, 0), (0.14f, 0.1f), (0.09f, 0.36f), (0.075f, 0.5f), (0.085f, 0.53f), (0.085f, 0.58f), (0.05f, 0.58f));
        beak.In(Black).Disc(new(0, 0, 0.57f), Vector3.UnitZ, 0.055f, 0.012f, 12);
        beak.OnBothSides(static side =>
        {
            side.In(Seam).Box(0.115f, -0.015f, 0.2f, 0.02f, 0.014f, 0.3f, 0.004f);
            side.In(Black).Ball(new(0.055f, 0.092f, 0.2f), 0.018f, 6);
        });
        beak.Mark("gun muzzle", at: new(0, 0, 0.58f));
    }
}
