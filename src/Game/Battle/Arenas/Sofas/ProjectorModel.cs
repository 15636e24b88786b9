using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>It shows a film, and has two reels for ears and its lens for a nose. Its head looks along z.</summary>
sealed class ProjectorModel : Model
{
    public const string Head = "head", LeftReel = "left reel", RightReel = "right reel";

    static readonly Paint Body = new(0xFFA62E, 0.1f, glow: 0.3f), Dark = new(0x3F2390, 0.2f, glow: 0.1f), White = new(0xFFF8EC, 0.2f, glow: 0.3f), Light = new(0xFFFBE0, 0.5f, glow: 1),
        Blush = new(0xFF7F9C, 0.1f, glow: 0.2f);

    /// <summary>Of its case: how wide, deep and high it is, in metres.</summary>
    static readonly Vector3 Case = new(4, 2.2f, 3.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.65f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side => side.In(Dark).Bolster(14, (new(0.8f, 0.9f, 0.4f), 0.4f), (new(1, 0.4f, 1.3f), 0.42f)));
        var body = pen.Piece(Head, at: new(0, 1.9f, 0), baking: Baking.Flying);
        body.At(new(0, 0, -Case.Y / 2), turn: new(90, 0, 0)).In(Body).Cushion(Case, bend: 0.8f);
        foreach (var (name, side) in new[] { (LeftReel, -1), (RightReel, 1) })
            DrawReel(body.Piece(name, at: new(1.38f * side, 2.2f, -0.2f), turn: new(90, 0, 0)));
        var face = body.At(0, 0, Case.Y / 2);
        face.OnBothSides(static side =>
        {
            side.Along(new(0.88f, 0.55f, -0.25f), new(0.05f, 0.08f, 1)).Eye(0.72f, pupil: 50);
            side.In(Blush).Egg(new(1.52f, -0.36f, -0.04f), new(0.3f, 0.24f, 0.1f), segments: 16);
        });
        Vector3 flat = new(4, 4, 0.3f);
        face.At(0, 0, 0.02f - flat.Z).Laugh(flat, half: 0.9f, height: -0.52f, deep: 0.75f);
        var lens = face.Along(new(0, 0, -0.1f), new(0.1f, 0.05f, 1));
        lens.In(Dark).Lathe(28, (0.36f, 0), (0.36f, 0.4f), (0.52f, 0.45f), (0.52f, 0.8f), (0.42f, 0.8f));
        lens.In(Light).Lathe(28, (0.43f, 0.74f), (0.26f, 0.84f), (0, 0.87f));
    }

    /// <summary>Lies around y, and shows its holes.</summary>
    static void DrawReel(Pen pen)
    {
        pen.In(Dark).Lathe(36, (0, -0.22f), (1.15f, -0.22f), (1.15f, 0.16f));
        pen.In(White).Lathe(36, (1.26f, 0.1f), (1.31f, 0.18f), (1.26f, 0.26f), (0, 0.26f));
        for (var i = 0; i < 5; i++)
            if (MathF.SinCos(MathF.Tau * i / 5) is var way)
                pen.At(0.76f * way.Sin, 0.28f, 0.76f * way.Cos).In(Dark).Lathe(18, (0.31f, 0), (0, 0));
        pen.In(Dark).Dome(new(0, 0.26f, 0), 0.22f, squash: 0.4f);
    }
}
