using Game.Battle.Arenas.Bathtub;

namespace Game.Battle.Chapters.E6;

/// <summary>A paper windmill with round sails and a smile, stuck into a bar of soap. It leans back, for one looks down on it.</summary>
sealed class PinwheelModel : Model
{
    public const string Wheel = "wheel";

    const float Lean = 32, Stick = 5.2f, Radius = 3;

    /// <summary>Where the wheel is on its stick, and how it is turned to who looks at it.</summary>
    static readonly Vector3 Axle = new(0, Stick, -0.5f), Facing = new(16, 14, 0);

    static readonly Paint White = new(0xFFFFFF, 0.1f, glow: 0.25f), Button = new(0xFFDC3A, 0.2f, glow: 0.25f), Blush = new(0xFF8A70, 0.1f, glow: 0.2f), Ink = new(0x3A2430, 0.5f);
    static readonly Paint[] Sails = [new(0xFF3C90, 0.15f, glow: 0.2f), new(0xFFD028, 0.15f, glow: 0.36f), White];

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        BathThings.Soap(pen, new(3.6f, 1.5f, 2.8f), seed: 1);
        var stick = pen.At(new(0, 1, 0), turn: new(Lean, 0, 0));
        stick.In(White).Rod(default, new(0, Stick, 0), 0.24f);
        var wheel = stick.Piece(Wheel, Axle, Facing);
        for (var i = 0; i < 2 * Sails.Length; i++)
            DrawSail(wheel.At(default, turn: new(0, 0, 60 * i + 10)).In(Sails[i % Sails.Length]));
        DrawFace(stick.At(Axle, Facing).At(0, 0, -0.75f));
    }

    /// <summary>A round leaf that leads along y. One side is broader, and bends towards who looks at the wheel.</summary>
    static void DrawSail(Pen pen)
    {
        const int Steps = 24;
        const float Half = Radius / 2, Slim = 0.15f, Bend = 0.28f, Thick = 0.12f;
        pen.Convex(0.04f, from i in Enumerable.Range(0, Steps)
                          let way = MathF.SinCos(MathF.Tau * i / Steps)
                          let aside = Half * way.Sin * (way.Sin < 0 ? Slim : 1)
                          from depth in new[] { 0, Thick }
                          select new Vector3(aside, Half * (1 - way.Cos), depth - Bend * aside));
    }

    /// <summary>On the button that holds the sails. It does not turn with them.</summary>
    static void DrawFace(Pen pen)
    {
        pen.In(Button).Egg(default, new(1.05f, 1.05f, 0.5f), segments: 32);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Egg(new(0.36f, 0.2f, -0.44f), new(0.16f, 0.25f, 0.1f), segments: 16);
            side.In(Blush).Egg(new(0.66f, -0.16f, -0.37f), new(0.17f, 0.12f, 0.06f), segments: 14);
        });
        pen.In(Ink).Tube(0.06f, new(-0.3f, -0.2f, -0.48f), new(-0.17f, -0.37f, -0.48f), new(0, -0.43f, -0.48f), new(0.17f, -0.37f, -0.48f), new(0.3f, -0.2f, -0.48f));
    }
}
