/*
 * Draws the bee's striped body, its face and two wings. The body runs along z, with the face set
 * on its front end. The wings are pieces of their own, whose names Bumblebee looks up in order to
 * beat them; both come from DrawWing, the left one mirrored.
 */
namespace Game.Battle.Arenas.WindowBox;

/// <summary>Of felt, four metres long. It looks ahead, and a little up.</summary>
sealed class BumblebeeModel : Model
{
    const float Half = 1.9f, Radius = 1.35f;

    static readonly Paint Yellow = new(0xFFC533, 0.05f), Brown = new(0x4A3530, 0.05f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x241E26, 0.6f),
        Blush = new(0xF09A80, 0), Wing = new(0xE4F4FA, 0.3f, glow: 0.25f);

    protected override void Draw(Pen pen)
    {
        var body = pen.Along(new(0, 1.5f, 0), Vector3.UnitZ);
        const int Stripes = 6;
        // Each stripe takes the outline at its start, middle and end, so neighbours meet in one
        // ring: stripe 0 ends and stripe 1 begins at a share of 1/6.
        for (var i = 0; i < Stripes; i++)
            body.In(i % 2 == 0 ? Brown : Yellow).Lathe(44, [.. Enumerable.Range(0, 3).Select(step => Round((i + step / 2f) / Stripes))]);
        var face = pen.At(new(0, 1.65f, 1.55f), turn: new(-22, 0, 0));
        face.In(Yellow).Ball(default, 1.08f, segments: 40);
        face.OnBothSides(static half =>
        {
            half.In(White).Ball(new(0.45f, 0.3f, 0.72f), 0.42f, segments: 24);
            half.In(Dark).Ball(new(0.45f, 0.38f, 0.96f), 0.26f, segments: 18);
            half.In(Blush).Ball(new(0.78f, -0.18f, 0.62f), 0.2f, segments: 12);
            half.In(Brown).Taper(0.08f, 0.06f, 8, new(0.3f, 0.85f, 0.3f), new(0.5f, 1.4f, 0.5f), new(0.75f, 1.65f, 0.85f));
            half.In(Brown).Ball(new(0.78f, 1.68f, 0.9f), 0.17f, segments: 12);
        });
        DrawWing(pen.Piece("right wing", at: new(0.4f, 2.7f, 0.1f)));
        DrawWing(pen.Piece("left wing", at: new(-0.4f, 2.7f, 0.1f)).Mirrored());

        // An ellipse by its share of the length: 0 gives radius 0 at -1.9, and 0.5 gives 1.35 at
        // 0. Max keeps the root from a negative number, which would give NaN.
        static (float, float) Round(float share) => (Radius * MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow(2 * share - 1, 2))), Half * (2 * share - 1));
    }

    static void DrawWing(Pen pen)
    {
        pen.At(new(1.15f, 0.1f, -0.3f), turn: new(0, 25, 8)).At(Matrix4x4.CreateScale(1.3f, 0.07f, 0.75f)).In(Wing).Ball(default, 1, segments: 28);
        pen.At(new(0.8f, 0, -1.2f), turn: new(0, 50, 8)).At(Matrix4x4.CreateScale(0.85f, 0.07f, 0.5f)).In(Wing).Ball(default, 1, segments: 24);
    }
}
