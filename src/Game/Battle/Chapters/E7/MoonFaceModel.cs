using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The moon's face, drawn on the ground around the pen: it sleeps, and smiles at what it dreams.</summary>
sealed class MoonFaceModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 9.3f;

    static readonly Paint Crater = new(0xF4B63C, 0.05f, glow: 0.15f), Ink = new(0x6A3A1E, 0), Blush = new(0xFF9A78, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.Spotlight(Radius);
        foreach (var (place, radius) in new[] { (new Vector2(-1.4f, 5.6f), 1.3f), (new(1.7f, 7), 0.7f), (new(7.1f, 0.9f), 0.9f) })
            Spot(pen.In(Crater), place, radius);
        DrawFace(pen.At(1.1f, 0, -1.9f));
    }

    static void DrawFace(Pen pen)
    {
        const float Eye = 1.5f;
        pen.OnBothSides(static side =>
        {
            Spot(side.In(Blush), new(4.2f, -2.6f), 0.95f);
            var eye = side.In(Ink).At(3, 0, 1);
            DrawBow(eye, Eye, 1.25f);
            foreach (var turn in new[] { 0.5f, 0.87f, 1.24f }) // lashes
                eye.Ribbon(far => far * WayTo(turn), Eye, Eye + 0.8f, static far => 0.42f - 0.35f * (far - Eye));
        });
        DrawBow(pen.In(Ink).At(0, 0, -1.5f), 1.7f, 1.1f);
    }

    /// <summary>A line that sags around the pen, with thin ends.</summary>
    /// <param name="half">Of its angle, in radians.</param>
    static void DrawBow(Pen pen, float radius, float half) => pen.Ribbon(turn => radius * WayTo(turn), -half, half, turn => 0.46f * MathF.Sqrt(1.05f - MathF.Pow(turn / half, 4)), steps: 18);

    /// <param name="turn">From straight below on towards x, in radians.</param>
    static Vector2 WayTo(float turn) => new(MathF.Sin(turn), -MathF.Cos(turn));

    static void Spot(Pen pen, Vector2 place, float radius) => pen.At(place.X, 0, place.Y).Round(radius, square: 3, around: 28);
}
