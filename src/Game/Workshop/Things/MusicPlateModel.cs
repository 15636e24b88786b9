namespace Game.Workshop.Things;

/// <summary>The disc of a musical box, full of holes, on a block; a flag lies in its middle.</summary>
sealed class MusicPlateModel : Model
{
    /// <summary>How high above the block the foot of the flag is when it is up, and when it lies in the plate, in metres.</summary>
    public const float Up = 0.75f, Down = 0.05f;

    const float Radius = 1.25f, Thickness = 0.07f;

    static readonly Paint Wood = new(0x8E5A3C, 0.1f), Tin = new(0xF2E6CC, 0.35f), Hole = new(0x3B2A22, 0), Enamel = new(0xEFE8D8, 0.3f),
        Brass = new(0xD8A64A, 0.55f), Cloth = new(0xF6F1E4, 0.05f, glow: 0.2f);

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, CMapCommon.RECT_HEIGHT, 0);
        pen.In(Wood).Lathe(36, (Radius + 0.1f, 0), (Radius + 0.1f, 0.03f), (Radius + 0.04f, 0.04f), (0, 0.04f));
        pen.Piece("ring").In(Enamel).Lathe(40, (Radius + 0.04f, 0.03f), (Radius + 0.04f, 0.1f), (Radius - 0.1f, 0.12f), (Radius - 0.1f, 0.05f));
        var plate = pen.At(0, 0.04f, 0);
        plate.In(Tin).Lathe(40, (Radius - 0.08f, 0), (Radius - 0.08f, Thickness), (0, Thickness));
        for (var ring = 0; ring < 7; ring++)
            for (var i = 0; i < 36; i++)
                if (Noise.Pick(ring, i, 5) < 0.3f)
                    plate.At(default, turn: new(0, i * 10, 0)).In(Hole).Box(0.4f + ring * 0.108f, Thickness + 0.004f, 0, 0.06f, 0.012f, 0.05f + 0.012f * ring, 0);
        pen.In(Brass).Disc(new(0, 0.04f + Thickness, 0), Vector3.UnitY, 0.2f, 0.05f, segments: 20);
        var flag = pen.Piece("flag", at: new(0, Up, 0));
        flag.In(Brass).Rod(new(0, -Up + Down, 0), new(0, 0.62f, 0), 0.035f);
        flag.In(Brass).Ball(new(0, 0.64f, 0), 0.06f, segments: 10);
        flag.In(Cloth).Box(0.28f, 0.42f, 0, 0.5f, 0.34f, 0.03f, 0.012f);
    }
}
