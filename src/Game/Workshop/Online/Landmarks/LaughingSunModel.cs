using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Printed on the floor, over the mats on which tanks begin.</summary>
sealed class LaughingSunModel : Model
{
    /// <summary>Metres from its middle to the end of its face, and of its rays.</summary>
    const float Face = 3.25f, Far = 4.3f;

    const int Rays = 10;

    static readonly Paint Rim = new(0xFFF8E4, 0, glow: 0.2f), Flame = new(0xFF9E2C, 0, glow: 0.15f), Gold = new(0xFFD040, 0, glow: 0.2f), Dark = new(0x5A2A30, 0),
        Cheek = new(0xFF9A6A, 0, glow: 0.15f), Tongue = new(0xFF8FA8, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    /// <summary>The upper pieces come first: what they hide then costs nothing.</summary>
    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.07f, 0);
        pen.OnBothSides(static side =>
        {
            side.At(1.25f, 0.016f, 0.35f).In(Dark).Ribbon(static angle => new Vector2(-0.68f * MathF.Cos(angle), 0.85f * MathF.Sin(angle)), 0, MathF.PI, 0.36f, steps: 14); // it laughs tears
            side.At(2.2f, 0.012f, -0.3f).At(Matrix4x4.CreateScale(1, 1, 0.75f)).In(Cheek).Round(0.52f, square: 9);
        });
        pen.At(0, 0.016f, -1.45f).At(Matrix4x4.CreateScale(1, 1, 0.6f)).In(Tongue).Round(0.72f, square: 9);
        pen.At(new(0, 0.012f, -0.45f), turn: new(0, 180, 0)).In(Dark).Round(1.55f, share: 0.5f, square: 9);
        pen.At(0, 0.008f, 0).In(Gold).Round(Face, square: 9);
        pen.At(0, 0.004f, 0).In(Flame).Patch(RayAt, square: 9, around: 12 * Rays);
        pen.In(Rim).Patch(static angle => RayAt(angle) + 0.24f, square: 9, around: 12 * Rays);
    }

    /// <summary>They are as soft as flames.</summary>
    static float RayAt(float angle) => Far - 0.4f + 0.4f * MathF.Cos(Rays * angle);
}
