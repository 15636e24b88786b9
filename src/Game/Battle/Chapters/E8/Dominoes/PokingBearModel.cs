using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// Of plush, with a paper hat, and as tall as a house beside a toy. It is about to push the first domino with a great finger, and looks forward to it.
/// It leans back, for one looks down on it.
/// </summary>
sealed class PokingBearModel : Model
{
    /// <summary>The one with the finger.</summary>
    const string Arm = "arm";

    /// <summary>It almost does it, again and again.</summary>
    public static readonly Clip Daring = new Clip("daring") { IsEndless = true }
        .Move(Arm, [(0, default), (0.5f, new(-0.1f, 0.25f, -0.45f)), (1, default), (1.3f, new(-0.06f, 0.15f, -0.27f)), (1.6f, default), (2.6f, default)]);

    /// <summary>What tanks bump against, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 5);

    /// <summary>Where the domino stands that it pushes, from its own place.</summary>
    public static readonly Vector3 Domino = new(-4.1f, 0, -0.9f);

    const float Lean = 48;

    /// <summary>As they are drawn: towards whoever looks at it, and x to his left.</summary>
    static readonly Vector3 Shoulder = new(1.2f, 2.3f, -1), Fingertip = new(3.9f, 3.6f, 0.75f);

    static readonly Vector3 Skull = new(2, 1.8f, 1.6f), Muzzle = new(1.2f, 0.9f, 0.8f);

    static readonly Paint Plush = new(0xF29A38, 0.02f, glow: 0.14f), Light = new(0xFFE9BE, 0.02f, glow: 0.2f), Glove = new(0xFFFFFF, 0.05f, glow: 0.3f),
        Dark = new(0x3A211C, 0.5f), Pink = new(0xFF7F9A, 0.1f, glow: 0.15f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0));
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(14, (new(0.9f, 0.8f, 0), 0.85f), (new(1.35f, 0.8f, 1.1f), 0.75f));
            side.Along(new(1.45f, 0.9f, 1.7f), new(0.12f, 0.8f, 0.75f)).Paw(0.95f, Plush, Pink);
        });
        var body = pen.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0));
        body.In(Plush).Egg(new(0, 1.2f, 0), new(1.75f, 1.75f, 1.4f), segments: 24);
        body.In(Light).Egg(new(0, 1, 0.5f), new(1.25f, 1.3f, 1.1f), segments: 24);
        body.In(Plush).Bolster(14, (new(-1.3f, 2.2f, 0), 0.62f), (new(-2.2f, 1.2f, -0.1f), 0.6f), (new(-1.5f, 0.4f, -1), 0.55f)); // behind its back
        DrawHead(body.At(new(0, 3.9f, 0.5f), turn: new(0, 8, -6)));
        DrawArm(pen.Piece(Arm, at: Shoulder), Fingertip - Shoulder);
    }

    /// <param name="pen">In its shoulder.</param>
    /// <param name="tip">Of its finger.</param>
    static void DrawArm(Pen pen, Vector3 tip)
    {
        var hand = new Vector3(1.95f, 1.7f, -0.2f);
        var way = (tip - hand).Normalised();
        pen.In(Plush).Bolster(14, (default, 0.62f), (new(1.3f, 0.5f, 0), 0.6f), (hand, 0.5f));
        pen = pen.In(Glove);
        pen.Egg(hand, new(0.8f, 0.75f, 0.75f), segments: 20);
        pen.Bolster(14, (hand + new Vector3(0.3f, 0, 0), 0.42f), (tip - 0.36f * way, 0.36f));
        pen.Bolster(10, (hand + new Vector3(0.3f, 0.2f, 0), 0.34f), (hand + new Vector3(1, 0.6f, 0.1f), 0.3f)); // its thumb
        foreach (var aside in new[] { -0.2f, -0.62f }) // the other fingers are shut
            pen.Bolster(10, (hand + new Vector3(aside, 0.3f, 0.2f), 0.34f), (hand + new Vector3(aside, 0.1f, 0) + 0.75f * way, 0.32f));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(default, Skull, segments: 30);
        var muzzle = pen.At(0, -0.7f, 1.15f);
        muzzle.In(Light).Egg(default, Muzzle, segments: 26);
        muzzle.In(Dark).Egg(new(0, 0.55f, 0.62f), new(0.42f, 0.3f, 0.28f), segments: 18);
        muzzle.Laugh(Muzzle, half: 0.95f, height: 0, deep: 0.72f);
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Egg(new(1.6f, 1.5f, -0.1f), new(0.75f, 0.75f, 0.4f), segments: 20);
            side.In(Pink).Bump(new(1.6f, 1.5f, 0.16f), new(0.46f, 0.46f, 0.24f), segments: 14);
            side.OnFront(Skull, 1.6f, -0.3f).In(Pink).Dome(default, 0.4f, squash: 0.3f);
        });
        foreach (var eye in new[] { -0.8f, 0.8f }) // both on the domino
        {
            pen.In(Dark).Bolster(10, (new(eye - 0.45f, 1.6f, 1.05f), 0.1f), (new(eye, 1.72f, 1), 0.13f), (new(eye + 0.45f, 1.6f, 1.05f), 0.1f));
            pen.Along(new(eye, 0.55f, 1), new(0.7f, -0.35f, 1)).Eye(0.8f, pupil: 55, segments: 24);
        }
        PaperHatModel.DrawOn(pen.At(new(0, 1.55f, -0.2f), turn: new(-6, 0, 4), scale: 1.9f), 1);
    }
}
