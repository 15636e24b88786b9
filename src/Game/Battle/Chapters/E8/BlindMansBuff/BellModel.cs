namespace Game.Battle.Chapters.E8;

/// <summary>A round bell, as sleighs and cats wear them, but as large as a tank. It lies on its side.</summary>
sealed class BellModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 0.75f;

    static readonly Paint Gold = new(0xFFC93C, 0.5f, glow: 0.25f), Band = new(0x2F80D0, 0.3f), Dark = new(0x4A2A18, 0.1f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.In(Gold).Ball(default, Radius, segments: 26);
        pen.In(Band).Hoop(default, Vector3.UnitZ, Radius, 0.08f, segments: 30);
        pen.In(Gold).Hoop(new(0, 0, Radius + 0.1f), Vector3.UnitX, 0.16f, 0.05f, segments: 14);
        pen.In(Dark).Taper(0.055f, 0.055f, 6, [.. from i in Enumerable.Range(0, 8) select At(i * 9 - 10)]); // its slit looks at who looks from above
        pen.In(Dark).Disc(At(55), At(55), 0.15f, 0.03f, segments: 16);

        static Vector3 At(float degrees) => MathF.SinCos(float.DegreesToRadians(degrees)) is var way ? new Vector3(0, way.Sin, -way.Cos) * Radius : default;
    }
}
