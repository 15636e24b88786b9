using Game.Tanks.Kit;
using static Game.Presentation.Paints;

namespace Game.Tanks.PuppetTank;

/// <summary>
/// A puppet theatre on tracks: over its roof hangs a wooden cross, and from that a jester. Both are below the part "puppet", which can leave the tank; "flip" is
/// the jester as it turns over, "jester" as it dances. The strings "string 0" to "string 3" hang from the cross "control" down to its "limb 0" to "limb 3".
/// The box "lid" hides "missile 0" and "missile 1".
/// </summary>
public sealed class PuppetTankModel : TankModel
{
    /// <summary>Of strings, and of the cross above the feet of the jester.</summary>
    public const int Strings = 4;
    const float CrossHeight = 1.02f;

    static readonly Paint Motley = new(0xB05CFF, 0.2f), Nose = new(0xE5382F, 0.6f), Thread = new(0xFFF8E0, 0.2f, glow: 0.7f);

    /// <summary>Where the strings begin, and the limbs at which they end, from the feet of the jester.</summary>
    static readonly Vector3[] Tips = [new(-0.78f, 0, 0.14f), new(0.78f, 0, 0.14f), new(-0.46f, 0, -0.42f), new(0.46f, 0, -0.42f)],
        Limbs = [new(-0.37f, 0.47f, 0.04f), new(0.37f, 0.47f, 0.04f), new(-0.1f, 0.13f, 0.09f), new(0.1f, 0.13f, 0.09f)];

    static readonly Vector3 Cross = new(0, CrossHeight, -0.1f);

    public override Hull Hull { get; } = new()
    {
        Length = 2.45f,
        Width = 1.5f,
        Deck = 0.68f,
        WheelRadius = 0.18f,
        Mood = -8,
        Trim = Brass,
    };

    protected override void DrawOn(Pen hull)
    {
        var plate = FrontPlate(hull);
        for (var i = -2; i <= 2; i++)
            plate.In(i % 2 == 0 ? Cream : Motley).At(new(i * 0.15f, 0, 0), turn: new(0, 45, 0)).Box(0, 0, 0, 0.105f, 0.03f, 0.105f, 0.008f);
        var turret = Turret(hull, z: -0.2f, ring: 0.5f);
        turret.In(Team).Welded(1.06f, 1.14f, 0.34f, front: 0.9f, rear: 0.8f, roof: 0.92f);
        DrawStage(turret);
        turret.Gun(new(0, 0.17f, 0.46f), calibre: 0.085f, length: 0.72f, MuzzleTip.Bell, metal: Brass);
        DrawBox(turret);
        turret.In(Steel).Tube(0.04f, new(0, 0.12f, -0.5f), new(0, 0.3f, -0.68f), new(0, 1.05f, -0.68f), new(0, 1.26f, -0.5f), new(0, 1.27f, -0.36f));
        Bead(turret.In(Brass), new(0, 1.27f, -0.36f), 0.07f);
        DrawPuppet(turret.Piece("mount", at: new(0, 0.34f, 0.72f)).Piece("puppet"));
    }

    /// <summary>Curtains on both sides of the gun.</summary>
    static void DrawStage(Pen turret) => turret.OnBothSides(static side =>
    {
        for (var i = 0; i < 4; i++)
            side.In(i % 2 == 0 ? Motley : Cream).Rod(new(0.2f + i * 0.095f, 0, 0.55f - i * 0.02f), new(0.22f + i * 0.085f, 0.35f, 0.5f - i * 0.02f), 0.056f, segments: 8);
        side.In(Brass).Rod(new(0, 0.37f, 0.5f), new(0.56f, 0.37f, 0.44f), 0.03f, segments: 8);
        side.In(Brass).Ball(new(0.57f, 0.37f, 0.44f), 0.05f, 8);
    });

    static void DrawBox(Pen turret)
    {
        turret.In(Wood).Box(0, 0.4f, -0.2f, 0.7f, 0.14f, 0.6f, 0.02f);
        var rack = turret.Piece("rack", at: new(0, 0.44f, -0.2f));
        for (var i = 0; i < 2; i++)
        {
            var side = i == 0 ? -1 : 1;
            PuppetMissileTemplate.DrawMissile(rack.Piece($"missile {i}", at: new(side * 0.16f, 0, 0)), length: 0.54f, radius: 0.07f);
            rack.Mark($"missile {i} origin", at: new(side * 0.16f, 0.04f, 0.3f));
        }
        var lid = turret.Piece("lid", at: new(0, 0.47f, -0.5f));
        lid.In(Plank).Box(0, 0.04f, 0.3f, 0.74f, 0.09f, 0.64f, 0.025f);
        for (var i = 0; i < 2; i++)
            lid.In(i == 0 ? Motley : Yellow).At(new(i * 0.3f - 0.15f, 0.085f, 0.3f), turn: new(0, 45, 0)).Box(0, 0, 0, 0.17f, 0.03f, 0.17f, 0.008f);
    }

    static void DrawPuppet(Pen puppet)
    {
        var control = puppet.Piece("control", at: Cross);
        control.In(Plank).Box(0, 0, -0.28f, 0.13f, 0.06f, 1.3f, 0.02f);
        control.In(Plank).Box(0, 0.045f, 0.14f, 1.68f, 0.05f, 0.13f, 0.02f);
        control.In(Plank).Box(0, 0.045f, -0.42f, 1.04f, 0.05f, 0.13f, 0.02f);
        control.In(Brass).Disc(new(0, 0.06f, 0.14f), Vector3.UnitY, 0.09f, 0.05f, 8);
        control.In(Brass).Disc(new(0, 0.06f, -0.42f), Vector3.UnitY, 0.07f, 0.05f, 8);
        for (var i = 0; i < Strings; i++)
        {
            control.In(Motley).At(Tips[i]).Lathe(6, (0, -0.07f), (0.065f, -0.01f), (0, 0.05f));
            var way = Limbs[i] - Cross - Tips[i];
            control.Piece($"string {i}", at: Tips[i], turn: Space.Degrees(Space.Look(way))).In(Thread).Rod(default, new(0, 0, way.Length()), 0.018f, segments: 6);
        }
        DrawJester(puppet.Piece("flip", at: new(0, 0.35f, 0)).Piece("jester", at: new(0, -0.35f, 0)));
    }

    static void DrawJester(Pen jester)
    {
        jester.In(Team).At(0, 0.18f, 0).Lathe(12, (0.21f, 0), (0.1f, 0.26f), (0, 0.28f));
        jester.In(Yellow).At(0, 0.4f, 0).Lathe(10, (0.19f, 0), (0.17f, 0.03f), (0.06f, 0.06f));
        jester.In(Cream).Ball(new(0, 0.57f, 0), 0.15f, 10);
        Bead(jester.In(Nose), new(0, 0.57f, 0.155f), 0.045f);
        jester.OnBothSides(static side =>
        {
            Bead(side.In(Black), new(0.06f, 0.61f, 0.13f), 0.024f);
            side.In(Pink).Disc(new(0.1f, 0.54f, 0.1f), new(0.6f, -0.1f, 0.75f), 0.035f, 0.012f, 10);
        });
        for (var i = 0; i < 2; i++)
        {
            var (side, cloth) = i == 0 ? (-1, Motley) : (1, Yellow);
            jester.In(cloth).Taper(0.125f, 0.03f, 8, new(side * 0.05f, 0.66f, 0), new(side * 0.17f, 0.82f, -0.02f), new(side * 0.3f, 0.84f, -0.03f), new(side * 0.38f, 0.72f, -0.03f));
            Bead(jester.In(Brass), new(side * 0.39f, 0.69f, -0.03f), 0.058f);
            DrawLimb(jester, $"arm {i}", from: new(side * 0.1f, 0.38f, 0), to: Limbs[i], i, cloth, Cream);
            DrawLimb(jester, $"leg {i}", from: new(side * 0.09f, 0.2f, 0), to: new(side * 0.11f, 0.04f, 0.06f), i + 2, cloth, Brass);
        }
    }

    /// <param name="to">The hand, or the foot.</param>
    /// <param name="number">Of the string that holds it.</param>
    static void DrawLimb(Pen jester, string name, Vector3 from, Vector3 to, int number, Paint cloth, Paint end)
    {
        var limb = jester.Piece(name, at: from);
        limb.In(cloth).Rod(default, to - from, 0.05f, segments: 8);
        Bead(limb.In(end), to - from, 0.062f);
        limb.Mark($"limb {number}", at: Limbs[number] - from);
    }

    /// <summary>A ball so small that nobody sees how simple it is.</summary>
    static void Bead(Pen pen, Vector3 centre, float radius) => pen.At(centre).Lathe(8, (0, -radius), (0.75f * radius, -0.66f * radius), (radius, 0), (0.75f * radius, 0.66f * radius), (0, radius));
}
