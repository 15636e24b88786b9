using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>A lifeguard's high chair of which one leg is gnawed into an hourglass. The garden gnome on it, in a swimming ring, notices just now. Both lean back, for one looks down on them.</summary>
sealed class GnawedChairModel : Model
{
    /// <summary>The chair turns about the foot that holds best, and its gnome with it.</summary>
    public const string Chair = "chair", WavingArm = "arm";

    /// <summary>In degrees.</summary>
    const float Lean = 44;

    /// <summary>How high one sits, and half as thick as a leg is, in metres.</summary>
    const float Seat = 4.7f, Thick = 0.62f;

    /// <summary>How large the gnome is, as a share of what is drawn.</summary>
    const float Small = 0.8f;

    /// <summary>How far the foot that holds best is from the middle, and how high the other leg is gnawed, in metres.</summary>
    const float SafeFoot = -2.35f, Gnawed = 2.45f;

    /// <summary>From the middle of each to its skin, in metres.</summary>
    static readonly Vector3 Head = new(1.9f, 1.65f, 1.6f), Beard = new(1.75f, 1.35f, 1.25f);

    static readonly Paint Felt = new(0x9A4FE0, 0.2f, glow: 0.1f), Skin = new(0xFFAE78, 0.1f, glow: 0.12f), Nose = new(0xFF7E6A, 0.35f, glow: 0.12f), Hair = new(0xFFFDF6, 0.1f, glow: 0.3f),
        Blue = new(0x2F7BE8, 0.2f, glow: 0.1f), White = new(0xFFFFFF, 0.2f, glow: 0.2f), Yellow = new(0xFFD02E, 0.4f, glow: 0.2f),
        Throat = new(0x7A1B35, 0.2f), Sweat = new(0x2FB4FF, 0.6f, glow: 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0)).At(default, turn: new(-Lean, 0, 0)); // z is towards whoever looks, and x to his left
        pen = pen.Piece(Chair, at: new(SafeFoot, 0, 0)).At(-SafeFoot, 0, 0);
        DrawChair(pen);
        DrawGnome(pen.At(new(0, Seat + 0.1f, 0), turn: new(0, 0, -5), scale: Small));
    }

    static void DrawChair(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.In(BeaverModel.Lacquer).Rod(new(2.3f, -1, -0.8f), new(1.9f, Seat + 2.6f, -1.3f), 0.36f, segments: 14);
            side.In(BeaverModel.Lacquer).Box(new(1.24f, Seat, 0), new(2.46f, 0.5f, 2.8f), chamfer: 0.1f);
        });
        pen.In(BeaverModel.Lacquer).Box(new(0, Seat + 1.9f, -1.2f), new(4.6f, 1.1f, 0.3f), chamfer: 0.1f);
        pen.In(BeaverModel.Lacquer).Rod(new(-2.2f, 0.75f, 0.7f), new(2.2f, 0.75f, 0.7f), 0.24f, segments: 12);
        pen.In(BeaverModel.Lacquer).Rod(new(SafeFoot, -0.3f, 0.8f), new(-1.8f, Seat, 0.8f), Thick, segments: 18);
        BeaverModel.DrawGnawed(pen.Along(new(-SafeFoot, -0.3f, 0.8f), new(-0.55f, Seat + 0.3f, 0)).At(0, Gnawed, 0), Thick, half: 1.5f, down: Gnawed, up: Seat - Gnawed + 0.15f);
    }

    static void DrawGnome(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(10, (new(0.7f, 0.7f, 0.9f), 0.62f), (new(0.95f, 0.6f, 2.3f), 0.56f), (new(0.95f, 0, 2.8f), 0.46f));
            DrawFoot(side.Along(new(1, -0.4f, 3), new(0.15f, 0.2f, 1)).At(default, turn: new(0, 180, 0), scale: 0.85f));
        });
        DrawSuit(pen.At(0, 1.9f, 0));
        DrawRing(pen.At(new(0, 1.55f, 0), turn: new(24, 0, 0)));
        DrawArm(pen.Piece(WavingArm, at: new(-1.3f, 2.9f, 0.1f)).At(default, scale: Small), new(-1.2f, 0.1f, 0.3f), new(-1.9f, 1.4f, 0.5f), fingers: 12);
        DrawArm(pen.At(1.3f, 2.9f, 0.1f), new(1.2f, 0.1f, 0.3f), new(1.9f, 1.4f, 0.5f), fingers: -12);
        DrawHead(pen.At(new(0, 4.2f, 0.4f), turn: new(-8, 8, -4), scale: 1.3f));
    }

    /// <summary>Its sole looks along y, and its toes are towards -z.</summary>
    static void DrawFoot(Pen pen)
    {
        pen.In(Skin).Egg(default, new(0.78f, 0.45f, 1.05f), segments: 16);
        pen.In(Nose).Egg(new(0, 0.06f, 0.12f), new(0.44f, 0.5f, 0.64f), segments: 12);
        foreach (var toe in Enumerable.Range(-2, 5))
            pen.In(Skin).Along(new(0.36f * toe, 0.08f, 0.1f * toe * toe - 1.05f), -Vector3.UnitZ).Dome(default, 0.27f, latitude: -30, segments: 8);
    }

    /// <summary>Around its middle, with stripes with clean edges. The ring hides the lower ones.</summary>
    static void DrawSuit(Pen pen)
    {
        const int Stripes = 15;
        for (var stripe = Stripes / 2 - 1; stripe < Stripes; stripe++)
            pen.In(stripe % 2 == 0 ? Blue : White).Lathe(24, On(stripe), On(stripe + 1));

        static (float, float) On(int stripe)
        {
            var up = MathF.SinCos(MathF.PI * ((float)stripe / Stripes - 0.5f));
            return (1.7f * up.Cos, 1.75f * up.Sin);
        }
    }

    static void DrawRing(Pen pen)
    {
        const float Radius = 2, Tube = 0.66f;
        pen.In(Yellow).Ring(Radius, Tube, segments: 32, steps: 8);
    }

    /// <param name="pen">In his shoulder.</param>
    /// <param name="fingers">Degrees by which they lean to the left.</param>
    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand, float fingers)
    {
        pen.In(Skin).Bolster(10, (default, 0.5f), (elbow, 0.45f), (hand, 0.38f));
        pen.In(Blue).Bolster(12, (default, 0.62f), (0.35f * elbow, 0.6f));
        pen = pen.At(hand + new Vector3(0, 0.3f, 0.1f), turn: new(0, 0, fingers));
        pen.In(Skin).Egg(default, new(0.56f, 0.52f, 0.4f), segments: 14);
        foreach (var spread in new[] { -75, -28, 8, 44 })
            pen.At(default, turn: new(0, 0, spread)).In(Skin).Bolster(8, (new(0, 0.4f, 0), 0.21f), (new(0, 0.78f, 0), 0.2f));
    }

    /// <summary>He looks down at the gnawed leg.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Head, segments: 22);
        var beard = pen.At(0, -1.35f, 0.45f);
        beard.In(Hair).Egg(default, Beard, segments: 22);
        beard.In(Throat).Bump(new(0, -0.35f, 1.1f), new(0.5f, 0.56f, 0.3f));
        pen.In(Nose).Ball(new(0, -0.4f, 1.75f), 0.46f, segments: 16);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Ball(new(1.95f, -0.1f, 0), 0.4f, segments: 12);
            side.In(Hair).Egg(new(1.5f, -0.75f, 0.4f), new(0.5f, 0.8f, 0.75f), segments: 14);
            side.In(Hair).Bolster(10, (new(0.25f, -0.86f, 1.72f), 0.26f), (new(0.95f, -1.02f, 1.55f), 0.3f), (new(1.5f, -1.4f, 1.25f), 0.14f));
        });
        foreach (var eye in new[] { -0.78f, 0.78f })
            pen.Along(new(eye, 0.5f, 1.2f), new(0.95f, -0.42f, 1)).Eye(0.8f, pupil: 58, segments: 22);
        pen.At(new(-2.3f, 2.2f, 0), turn: new(0, 0, 30), scale: 0.8f).In(Sweat).Drop();
        pen.At(new(2.3f, 2.2f, 0), turn: new(0, 0, -30), scale: 0.8f).In(Sweat).Drop();
        DrawHat(pen.At(new(0, 1.25f, -0.3f), turn: new(-14, 0, 0)));
    }

    /// <summary>Its tip nods to one side.</summary>
    static void DrawHat(Pen pen)
    {
        const int Steps = 9;
        pen.In(Felt).Taper(1.7f, 0.14f, 24, [.. from step in Enumerable.Range(0, Steps + 1) let up = (float)step / Steps select new Vector3(-1.6f * up * up * up, 2.1f * up - 0.7f * up * up * up, -0.2f * up)]);
        pen.In(Felt).Ring(1.62f, 0.3f, high: 0.34f, segments: 28, steps: 7);
    }
}
