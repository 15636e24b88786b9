namespace Game.Battle.Chapters.E8;

/// <summary>A round mat on which one sees how noise spreads: the farther from its middle, the fainter its waves.</summary>
sealed class NoiseMatModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 25, Hem = 1;

    const int Waves = 8;

    static readonly Color Loud = Color.Hex(0xFFF0B4), Quiet = Color.Hex(0xCAA4FF);
    static readonly Paint Border = new(0xFFF3D6, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const float Length = (Radius - Hem) / Waves;
        pen = pen.At(0, 0.03f, 0);
        for (var wave = 0; wave < Waves; wave++)
            pen.In(new Paint(wave % 2 == 0 ? Color.Lerp(Loud, Quiet, MathF.Sqrt((float)wave / Waves)) : Quiet, 0)).Lathe(84, ((wave + 1) * Length, 0), (wave * Length, 0));
        pen.In(Border).Lathe(84, (Radius, 0), (Radius - Hem, 0));
    }
}
