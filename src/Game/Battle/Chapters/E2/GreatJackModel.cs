using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// Jack in a box of his own, as tall as five tanks: one sees his spring, and the crank that lets him out. He looks up at whoever plays here, and may hold something in
/// his hand.
/// </summary>
partial class GreatJackModel : Model
{
    /// <summary>What tanks bump against, in metres: his box with its lid and its crank, and what he leans over.</summary>
    public static readonly Vector3 Room = new(Side + 1, 4, Side + 2 * Back);

    /// <summary>Of his box: how wide it is, how high, and how far it stands before the middle, in metres.</summary>
    const float Side = 2.6f, High = 1.4f, Back = 0.8f;

    static readonly Paint Box = new(0x7A48C8, 0.25f), Rim = new(0xFFC933, 0.3f), Inside = new(0x33223E, 0),
        Lining = new(0xFFC933, 0, glow: 0.8f), Star = new(0xFFF6E4, 0, glow: 0.9f), Steel = new(0xD3DDE8, 0.7f, glow: 0.1f), Wood = new(0xF3D9A4, 0.2f);

    /// <summary>Where his neck is, from the middle of his box.</summary>
    static readonly Vector3 Neck = new(0, 3.3f, 1.5f);

    /// <summary>How many times as large his head is as that of a man.</summary>
    const float Head = 1.16f;

    /// <summary>Degrees by which he turns it towards what he holds, or has thrown.</summary>
    const float Glance = -26;

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.14f, Darkest = 0.5f };

    /// <summary>How he differs from others of his kind.</summary>
    /// <param name="Left">His cap and his jerkin on this side.</param>
    /// <param name="Hand">The left one, from his neck.</param>
    /// <param name="Gaze">From the middle of each eye to its pupil.</param>
    protected sealed record Outfit(Paint Left, Paint Right, Paint Box, Vector3 Hand, Vector2 Gaze);

    protected virtual Outfit Wear { get; } = new(Purple, Green, Box, Hand: new(-2.9f, 1.8f, 0.75f), Gaze: new(-0.12f, 0.08f));

    /// <summary>What else he has.</summary>
    /// <param name="jack">In his neck. He looks along its z.</param>
    protected virtual void DrawOwn(Pen jack) { }

    protected sealed override void Draw(Pen pen)
    {
        var box = pen.At(0, 0, -Back);
        DrawBox(box);
        DrawCrank(box.At(Side / 2, High * 0.55f, 0));
        DrawSpring(box, new(0, High - 0.2f, 0.1f), Neck - new Vector3(0, 0.5f, 0.5f));
        var jack = box.At(Neck, turn: new(-45, 186, 0));
        DrawBody(jack);
        DrawHead(jack.At(new(0, 0.25f, 0), turn: new(0, Glance, 0), scale: Head));
        DrawOwn(jack);
    }

    /// <summary>With its lid thrown open.</summary>
    void DrawBox(Pen pen)
    {
        const float Edge = 0.3f, Half = Side / 2;
        pen.In(Wear.Box).Box(0, High / 2, 0, Side - 0.1f, High - 0.1f, Side - 0.1f, 0.05f);
        pen.In(Inside).Box(0, High - 0.04f, 0, Side - 0.5f, 0.03f, Side - 0.5f, 0);
        for (var side = 0; side < 4; side++)
        {
            var wall = pen.At(default, turn: new(0, side * 90, 0));
            wall.In(Wear.Box).Box(0, High, Edge / 2 - Half, Side, 0.2f, Edge, 0.06f);
            wall.In(Rim).Box(Half - 0.1f, High / 2 + 0.04f, 0.1f - Half, 0.36f, High + 0.2f, 0.36f, 0.08f);
        }
        var lid = pen.At(new(-Half, High + 0.1f, 0), turn: new(0, 0, 30));
        lid.In(Wear.Box).Box(0, Half, 0, 0.16f, Side, Side, 0.05f);
        lid.In(Lining).Box(0.06f, Half, 0, 0.1f, Side - 0.5f, Side - 0.5f, 0.03f);
        lid.Along(new(0.12f, Half, 0), Vector3.UnitX).At(default, turn: new(0, 36, 0)).In(Star).Star(0.85f);
    }

    /// <param name="pen">On the side of the box, whose outside is to its right.</param>
    static void DrawCrank(Pen pen)
    {
        Vector3 axle = new(0.3f, 0, 0), grip = new(0.34f, 0.45f, -0.75f);
        pen.In(Steel).Tube(0.12f, default, axle, grip);
        pen.In(Wood).Rod(grip, grip + new Vector3(0.55f, 0, 0), 0.18f, 0.22f, segments: 18);
        pen.In(Rim).Disc(default, Vector3.UnitX, 0.34f, 0.08f, segments: 20);
    }

    static void DrawSpring(Pen pen, Vector3 foot, Vector3 top)
    {
        const int Turns = 4, Steps = 16;
        const float Radius = 0.68f;
        var coil = pen.Along(foot, top - foot);
        var length = Vector3.Distance(foot, top);
        coil.In(Steel).Taper(0.1f, 0.1f, 10, [.. from i in Enumerable.Range(0, Turns * Steps + 1) let way = MathF.SinCos(MathF.Tau * i / Steps)
            select new Vector3(way.Cos * Radius, length * i / (Turns * Steps), way.Sin * Radius)]);
    }
}
