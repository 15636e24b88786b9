using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>An oval rug with a scalloped edge and dots, with room for a great guest and her cake side by side.</summary>
sealed class PartyRugModel : Model
{
    const int Scallops = 36;

    /// <summary>From one row of dots to the next, and how large a dot is, in metres.</summary>
    const float Row = 1.9f, Dot = 0.42f;

    /// <summary>Half of its width and of its depth, in metres, within the hem.</summary>
    static readonly Vector2 Reach = new(12, 6.6f);

    /// <summary>From the lowest to the uppermost: how far each layer reaches beyond that, in metres, and its colour.</summary>
    static readonly (float More, uint Color)[] Layers = [(1.1f, 0xFFF3D6), (0.6f, 0x22AFC0), (0.15f, 0xFFF3D6), (0, 0x4CCFD2)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, (more, color)) in Layers.Index())
            pen.At(0, 0.045f + 0.012f * layer, 0).In(new Paint(color, 0, glow: 0.15f))
                .Patch(angle => RimAt(angle) + more + (layer == 0 ? 0.4f * MathF.Abs(MathF.Sin(angle * Scallops / 2)) : 0), square: 9, around: 8 * Scallops);
        var dots = pen.In(new Paint(0x6CDCDC, 0, glow: 0.15f));
        for (var z = -3; z <= 3; z++)
            for (var x = -6.5f + z % 2 * 0.5f; x <= 7; x++)
                if ((new Vector2(x, z) * Row / (Reach - new Vector2(2 * Dot))).Length() < 1)
                    dots.At(x * Row, 0.045f + 0.012f * Layers.Length, z * Row).Round(Dot, square: 9, around: 16);
    }

    /// <summary>How far the oval reaches in a direction, in metres.</summary>
    static float RimAt(float angle)
    {
        var (sine, cosine) = MathF.SinCos(angle);
        return 1 / (new Vector2(cosine, sine) / Reach).Length();
    }
}
