using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The head of somebody with three eyes, pressed flat. Each eye looks elsewhere, and stars stand around his bump. He leans back, for one looks down on him.</summary>
sealed class MoonManModel : Model
{
    public const string Stars = "stars";

    const float Lean = 58, Aside = 26;

    /// <summary>The radius of the crater out of which he looks, in metres.</summary>
    const float Crater = 4.5f;

    /// <summary>From its middle to its skin, along each axis, in metres.</summary>
    static readonly Vector3 Skull = new(4.4f, 3, 3);

    static readonly Paint Skin = new(0x1FD6B8, 0.25f, glow: 0.1f), Dark = new(0x0FA794, 0.25f, glow: 0.05f), Pink = new(0xFF6FA6, 0.3f, glow: 0.15f), Lemon = new(0xFFDC3A, 0.1f, glow: 0.6f),
        Rim = new(0xB4A8FF, 0.1f, glow: 0.15f), Hole = new(0x3A2490, 0), Plaster = new(0xFFF0D2, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0), scale: 0.95f);
        pen.In(Hole).Disc(default, Vector3.UnitY, Crater, 0.05f, segments: 40);
        pen.In(Rim).At(0, 0.1f, 0).Ring(Crater, 0.6f, 0.5f);
        pen.OnBothSides(static side => side.In(Skin).Egg(new(3.3f, 0.9f, 2.7f), new(0.95f, 0.7f, 0.8f), segments: 20)); // his hands
        var head = pen.At(new(0, 1.6f, 0), turn: new(0, Aside, 0)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, 0, -20));
        head.In(Skin).Egg(default, Skull, segments: 44);
        DrawFace(head);
        head.OnBothSides(static side =>
        {
            side.In(Dark).Taper(0.24f, 0.2f, 10, new(3.5f, 1.4f, 0), new(4.4f, 2.2f, 0.1f), new(4.9f, 1.7f, 0.3f));
            side.In(Lemon).Ball(new(5, 1.5f, 0.4f), 0.6f, segments: 20);
        });
        var bump = head.At(0, 2.9f, 0.6f);
        bump.In(Pink).Egg(default, new(1.1f, 1.4f, 1.1f), segments: 26);
        foreach (var turn in new[] { 45, -45 })
            bump.Along(new(0, 0.4f, 1), new(0, 0.3f, 1)).At(default, turn: new(0, turn, 0)).In(Plaster).Box(0, 0.02f, 0, 1.2f, 0.2f, 0.4f, 0.08f);
        DrawStars(head.Piece(Stars, at: new(0, 4, 0.6f), turn: new(20, 0, 0)));
    }

    static void DrawFace(Pen pen)
    {
        foreach (var (x, y, look) in new[] { (-2, 0.6f, new Vector3(0.35f, 0.3f, 1)), (0, 0.95f, new(0, -0.35f, 1)), (2, 0.6f, new(0.35f, 0.35f, 1)) })
            pen.Along(Skull.Front(x, y) * 0.9f, look).Eye(1.1f, pupil: 58);
        pen.Laugh(Skull, half: 2, height: -0.8f, deep: 1.2f);
        pen.OnBothSides(static side => side.In(Pink).OnFront(Skull, 3.1f, -0.7f).Dome(default, 0.55f, squash: 0.25f, segments: 16));
    }

    /// <summary>They look where he does.</summary>
    static void DrawStars(Pen pen)
    {
        const int Count = 5;
        const float Radius = 2.5f;
        for (var i = 0; i < Count; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + 0.75f) / Count);
            pen.Along(new(Radius * cosine, 0, Radius * sine), Vector3.UnitZ).In(Lemon).Star(0.7f, square: 2);
        }
    }
}
