namespace Game.Battlefield.Props;

/// <summary>A red pennant on a pole with a golden knob.</summary>
public sealed class FlagModel : Model
{
    const float Height = 3.2f;

    static readonly Paint Pole = new(0xE9D3A8, 0.2f), Gold = new(0xF3C24B, 0.6f);

    /// <summary>Cloth lets light through.</summary>
    protected override Baking Baking => Baking.Toy with { Darkest = 0.75f };

    protected override void Draw(Pen pen)
    {
        const int Strips = 10;
        const float Length = 1.5f, Breadth = 0.8f;
        pen.In(Pole).Rod(default, new(0, Height, 0), 0.06f, 0.045f);
        pen.In(Gold).Ball(new(0, Height + 0.06f, 0), 0.11f);
        pen.In(Gold).Disc(default, Vector3.UnitY, 0.18f, 0.1f);
        for (var side = -1; side <= 1; side += 2)
        {
            var corners = new int[Strips + 1, 2];
            for (var i = 0; i <= Strips; i++)
            {
                var share = (float)i / Strips;
                var cloth = pen.In(new Paint(share is > 0.35f and < 0.55f ? 0xFFF3DCu : 0xEE4230u, 0.05f, sway: 0.22f * share));
                var (middle, half) = (Height - 0.15f - Breadth / 2 - 0.12f * share, Breadth / 2 * (1 - 0.85f * share));
                for (var k = 0; k < 2; k++)
                    corners[i, k] = cloth.Corner(new(0.05f + share * Length, middle + (k == 0 ? half : -half), 0.12f * MathF.Sin(share * 7) + side * 0.008f),
                        new(0, 0.3f, side));
            }
            for (var i = 0; i < Strips; i++)
                if (side < 0)
                    pen.Quad(corners[i, 1], corners[i, 0], corners[i + 1, 0], corners[i + 1, 1]);
                else
                    pen.Quad(corners[i, 0], corners[i, 1], corners[i + 1, 1], corners[i + 1, 0]);
        }
    }
}
