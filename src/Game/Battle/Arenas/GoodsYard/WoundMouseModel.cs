using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.GoodsYard;

/// <summary>A mouse that a cat has wound up in her wool: only its head, its feet and its tail look out of the ball. It takes it with humour. Its head is a piece of its own, and looks ahead.</summary>
sealed class WoundMouseModel : Model
{
    public const string Head = "head";

    /// <summary>How far it is turned to who stands to its right, in degrees.</summary>
    const float Turn = 8;

    /// <summary>Of the ball, and of a strand of it, in metres.</summary>
    const float Radius = 2, Thick = 0.12f;

    /// <summary>Of the box that it fills, in metres.</summary>
    public static readonly Vector3 Size = new(4.6f, 4, 4);

    public static readonly Paint Wool = new(0xF0428A, 0, glow: 0.2f);

    static readonly Paint Light = new(0xFF6AA6, 0, glow: 0.25f), Fur = new(0xB4ACD8, 0.05f, glow: 0.25f), Pink = new(0xFF9DB8, 0.1f, glow: 0.2f),
        Nose = new(0xFF4F86, 0.4f, glow: 0.2f), Tooth = new(0xFFFFFF, 0.2f, glow: 0.3f);

    /// <summary>From the middle of its head to its fur.</summary>
    static readonly Vector3 Skull = new(1.85f, 1.55f, 1.5f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, Turn, 0));
        DrawBall(pen.At(0, Radius - 0.1f, 0));
        pen.In(Pink).Taper(0.2f, 0.12f, 10, [.. from i in Enumerable.Range(0, 15) let way = MathF.SinCos(2.3f - 0.28f * i) select new Vector3(-2.7f - 1.1f * way.Cos, 0.25f, 0.6f + 0.9f * way.Sin)]);
        pen.OnBothSides(static side => side.At(new(1.1f, 1.1f, 1.95f), turn: new(50, 14, 0)).Paw(0.68f, Fur, Pink));
        DrawHead(pen.Piece(Head, at: new(0, 3.8f, -0.8f), baking: Baking.Flying));
    }

    /// <summary>Wound all over in one direction, and then a few times across.</summary>
    static void DrawBall(Pen pen)
    {
        Wind(pen.Along(default, new(0.6f, 1, 0.2f)), strands: 11, Radius);
        Wind(pen.Along(default, new(-1, 0.6f, 0.3f)), strands: 4, Radius + Thick);
        Wind(pen.Along(default, new(-0.1f, 1, -0.9f)), strands: 3, Radius + 2 * Thick);
    }

    /// <summary>Strands beside each other, around y.</summary>
    static void Wind(Pen pen, int strands, float radius)
    {
        const float Broad = 15.5f; // in degrees
        for (var i = 0; i < strands; i++)
        {
            var middle = (i - (strands - 1) / 2f) * Broad;
            pen.In(i % 2 == 0 ? Wool : Light).Lathe(38, On(middle - Broad / 2, radius - Thick), On(middle, radius), On(middle + Broad / 2, radius - Thick));
        }

        static (float, float) On(float latitude, float radius) => MathF.SinCos(float.DegreesToRadians(latitude)) is var way ? (radius * way.Cos, radius * way.Sin) : default;
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 30);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.75f, 1.3f, -0.2f), turn: new(0, 12, 0));
            ear.In(Fur).Egg(default, new(1.2f, 1.2f, 0.3f), segments: 22);
            ear.In(Pink).Bump(new(0, 0, 0.12f), new(0.86f, 0.86f, 0.26f), segments: 18);
            side.In(Pink).OnFront(Skull, 1.3f, -0.4f).Dome(default, 0.3f, squash: 0.3f, segments: 16);
            side.In(Tooth).At(0.13f, -0.62f, 1.46f).Egg(default, new(0.14f, 0.2f, 0.1f), segments: 12);
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.68f * side, 0.32f, 1), new(0, 0.05f, 1)).Eye(0.62f, pupil: 52, segments: 24);
        pen.Laugh(Skull, half: 0.75f, height: -0.45f, deep: 0.6f);
        pen.In(Nose).Ball(Skull.Front(0, -0.18f) + new Vector3(0, 0, 0.1f), 0.25f, segments: 16);
    }
}
