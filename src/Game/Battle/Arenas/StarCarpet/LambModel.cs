/*
 * Builds a lamb in mid-leap over a low fence, in a frame that is first turned half round and then
 * leant back. The fence is drawn straight into that frame and the lamb into the piece named by
 * Leap, so a clip can move the lamb while the fence stays put. Wool, skin, hooves and head come
 * from SheepModel, and a change there shows here too.
 */
namespace Game.Battle.Arenas.StarCarpet;

/// <summary>Whoever can't sleep counts these. It leaps over a fence along x, and looks along -z at whoever counts; both lean back, for one looks down on them.</summary>
sealed class LambModel : Model
{
    /// <summary>What rises and sinks.</summary>
    public const string Leap = "leap";

    const float Lean = 42;

    static readonly Paint Cap = new(0xFF6FA4, 0.1f, glow: 0.1f), Wood = new(0xFFD75E, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0), scale: 0.78f).At(default, turn: new(-Lean, 0, 0));
        DrawFence(pen);
        // The body turns by -70 degrees and the head back by 52, which leaves it 18 from the
        // front.
        var lamb = pen.Piece(Leap, at: new(-0.1f, 4.1f, 0.5f)).At(default, turn: new(0, -70, 0), scale: 0.9f).At(default, turn: new(-8, 0, 0));
        SheepModel.DrawWool(lamb, new(1.1f, 1.05f, 1.45f), lockSize: 0.42f);
        lamb.In(SheepModel.Wool).Ball(new(0, 0.35f, -1.9f), 0.4f);
        lamb.OnBothSides(static side =>
        {
            DrawLeg(side, new(0.55f, -0.65f, 0.9f), new(0.7f, -0.95f, 2.2f));
            DrawLeg(side, new(0.55f, -0.65f, -0.9f), new(0.7f, -1.15f, -2.1f));
        });
        SheepModel.DrawHead(lamb.At(new(0.2f, 0.95f, 1.7f), turn: new(0, 52, 0), scale: 0.6f), Cap);
    }

    static void DrawLeg(Pen pen, Vector3 hip, Vector3 hoof)
    {
        pen.In(SheepModel.Skin).Bolster(12, (hip, 0.36f), (hoof, 0.28f));
        // Hoof minus hip is the leg's own direction, so the hoof follows however the leg is flung.
        SheepModel.DrawHoof(pen.Along(hoof, hoof - hip).At(default, scale: 0.52f));
    }

    static void DrawFence(Pen pen)
    {
        foreach (var height in new[] { 0.6f, 1.5f })
            pen.In(Wood).Box(0, height, -0.2f, 4.8f, 0.32f, 0.2f, 0.05f);
        for (var i = -2; i <= 2; i++)
            pen.At(i, 0, 0).In(Wood).Slab(0.05f, (0.32f, 0, -0.1f), (0.32f, 1.9f, -0.1f), (0, 2.3f, -0.1f), (0.32f, 0, 0.15f), (0.32f, 1.9f, 0.15f), (0, 2.3f, 0.15f));
    }
}
