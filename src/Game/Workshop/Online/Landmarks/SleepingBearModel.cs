using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Of plush, with a night cap. It lies on its back on a pillow as long as itself, all fours from it, and its face looks up at whoever looks down on it.</summary>
sealed class SleepingBearModel : Model
{
    public const string Back = "back", Belly = "belly", Head = "head", Arm = "arm", Eyes = "eyes";

    /// <summary>How far it leans back as long as it sleeps, in degrees.</summary>
    public const float Lean = 66;

    /// <summary>Metres from the middle of its head to a cheek, to its crown, and to its face.</summary>
    static readonly Vector3 Skull = new(1.62f, 1.36f, 1.2f);

    /// <summary>Half its breadth, its height above its hem, and half its length, in metres.</summary>
    static readonly Vector3 Pillow = new(2.7f, 0.95f, 3.2f);

    static readonly Vector3 Shoulder = new(1.15f, 1.85f, 0.1f);

    static readonly Paint Plush = new(0xE39A50, 0, glow: 0.1f), Light = new(0xFFE3B4, 0, glow: 0.16f), Pink = new(0xFF8FA0, 0.05f, glow: 0.15f), Dark = new(0x3B2226, 0.4f), White = new(0xFFFFFF, 0.3f, glow: 0.25f),
        Cap = new(0x3F6FD8, 0, glow: 0.08f), Cloth = new(0x86C8FF, 0, glow: 0.08f), Hem = new(0xFFF6E0, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.12f, Darkest = 0.45f };

    protected override void Draw(Pen pen)
    {
        DrawPillow(pen.At(0, 0.36f, -0.7f));
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(16, (new(0.7f, 1.5f, 0.5f), 0.66f), (new(1.4f, 1.5f, 1.75f), 0.56f));
            side.At(new(1.55f, 1.75f, 2.15f), turn: new(44, 14, 0)).Paw(0.86f, Plush, Pink);
        });
        var back = pen.Piece(Back, at: new(0, 1.45f, 0.6f), turn: new(-Lean, 0, 0));
        var belly = back.Piece(Belly, at: new(0, 0.95f, 0.1f));
        belly.In(Plush).Egg(default, new(1.45f, 1.5f, 1.1f), segments: 36);
        belly.In(Light).Egg(new(0, -0.08f, 0.42f), new(1.05f, 1.12f, 0.84f), segments: 36);
        back.In(Plush).Bolster(16, (Shoulder with { X = -Shoulder.X }, 0.5f), (new(-2.1f, 2, 0.3f), 0.46f), (new(-2.55f, 2.7f, 0.4f), 0.42f));
        back.At(new(-2.65f, 3.1f, 0.5f), turn: new(98, 0, 0)).At(default, turn: new(0, 14, 0)).Paw(0.7f, Plush, Pink);
        var arm = back.Piece(Arm, at: Shoulder);
        arm.In(Plush).Bolster(16, (default, 0.5f), (new(0.9f, -0.4f, 0.25f), 0.46f), (new(1.35f, -0.95f, 0.35f), 0.42f));
        arm.At(new(1.55f, -1.25f, 0.5f), turn: new(98, 0, 0)).At(default, turn: new(0, -145, 0)).Paw(0.7f, Plush, Pink);
        DrawHead(back.Piece(Head, at: new(0, 2.1f, 0.2f)));
    }

    /// <summary>Its hem runs round its middle, where the pen is.</summary>
    static void DrawPillow(Pen pen)
    {
        const int Corners = 48, Steps = 8;
        pen.At(Matrix4x4.CreateScale(Pillow)).In(Cloth).Lathe(Corners, static (angle, _) => Square(angle),
            [(0.8f, -0.4f), .. from step in Enumerable.Range(0, Steps + 1) let share = 1 - MathF.Pow((float)step / Steps, 1.6f) select (share, Puff(share))]);
        pen.In(Hem).Tube(0.1f, [.. from corner in Enumerable.Range(0, Corners + 1) select OnPillow(MathF.Tau * corner / Corners, 1)]);
        foreach (var (angle, share) in new[] { (3.9f, 0.72f), (3.2f, 0.68f), (2.45f, 0.74f), (1.57f, 0.72f), (0.7f, 0.74f) })
        {
            const float Little = 0.05f;
            var place = OnPillow(angle, share);
            var up = Vector3.Cross(OnPillow(angle + Little, share) - place, OnPillow(angle, share + Little) - place);
            pen.Along(place, up).At(0, 0.05f, 0).In(Hem).Star(0.42f, square: 1);
        }
    }

    /// <param name="angle">From x on towards z, in radians.</param>
    /// <param name="share">Of the way from its middle to its hem.</param>
    static Vector3 OnPillow(float angle, float share) => new Vector3(MathF.Cos(angle) * share * Square(angle), Puff(share), MathF.Sin(angle) * share * Square(angle)) * Pillow;

    static float Puff(float share) => MathF.Sqrt(1 - share * share * share);

    /// <summary>Four corners that stick out.</summary>
    static float Square(float angle)
    {
        var (sine, cosine) = MathF.SinCos(angle);
        return (0.92f + 0.32f * sine * sine * cosine * cosine) * MathF.Pow(MathF.Pow(sine, 6) + MathF.Pow(cosine, 6), -1 / 6f);
    }

    static void DrawHead(Pen pen)
    {
        pen = pen.At(new(0, 1.05f, 0.1f), turn: new(10, 0, 8));
        pen.In(Plush).Egg(default, Skull, segments: 36);
        pen.In(Light).Egg(new(0, -0.42f, 0.98f), new(0.74f, 0.54f, 0.5f), segments: 24);
        pen.In(Dark).Egg(new(0, -0.2f, 1.45f), new(0.3f, 0.21f, 0.16f), segments: 18);
        pen.In(Dark).Egg(new(0, -0.62f, 1.4f), new(0.17f, 0.15f, 0.08f), segments: 14); // it snores
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Egg(new(1.32f, 1.02f, -0.1f), new(0.58f, 0.58f, 0.32f), segments: 22);
            side.In(Pink).Egg(new(1.34f, 1.02f, 0.12f), new(0.36f, 0.36f, 0.16f), segments: 18);
            side.In(Pink).Egg(Skull.Front(1.08f, -0.38f), new(0.3f, 0.2f, 0.12f), segments: 14);
            side.In(Dark).Tube(0.075f, [.. from step in Enumerable.Range(-4, 9) let part = step / 4f select Skull.Front(0.72f + 0.34f * part, 0.02f + 0.22f * part * part)]); // an eye that is shut
        });
        pen.Piece(Eyes).OnBothSides(static side =>
        {
            side.In(White).Egg(Skull.Front(0.72f, 0.16f), new(0.42f, 0.46f, 0.24f), segments: 20);
            side.In(Dark).Egg(Skull.Front(0.68f, 0.12f) + new Vector3(0, 0, 0.14f), new(0.24f, 0.27f, 0.16f), segments: 16);
        });
        DrawCap(pen.At(new(-0.1f, 0.88f, -0.1f), turn: new(-6, 0, 6)));
    }

    /// <summary>Its end hangs down on one side.</summary>
    static void DrawCap(Pen pen)
    {
        const int Stripes = 5;
        for (var i = 0; i < Stripes; i++)
            pen.In(i % 2 == 0 ? Cap : Hem).Lathe(24, (Wide(i), 0.24f * i), (Wide(i + 1), 0.24f * (i + 1)));
        pen.In(Hem).Hoop(new(0, 0.05f, 0), Vector3.UnitY, 1.06f, 0.24f, segments: 28);
        pen.In(Cap).Bolster(14, (new(0, 1.1f, 0), 0.45f), (new(-0.8f, 1.35f, 0.1f), 0.32f), (new(-1.6f, 0.95f, 0.25f), 0.18f));
        pen.In(Hem).Blob(new(-1.85f, 0.65f, 0.3f), new(0.42f), fineness: 3, dents: 0.1f);

        static float Wide(int ring) => 1.08f - 0.13f * ring;
    }
}
