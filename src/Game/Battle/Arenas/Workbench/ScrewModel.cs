namespace Game.Battle.Arenas.Workbench;

/// <summary>Of brass, with a cross in its head. It lies along x.</summary>
sealed class ScrewModel : Model
{
    /// <summary>Metres from end to end, and the radius at both of them.</summary>
    public const float Length = 2.4f, Head = 0.62f, Foot = 0.2f;

    static readonly Paint Brass = new(0xE0B04C, 0.55f), Dark = new(0x6A4E22, 0.2f);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        var screw = pen.Along(new(-Length / 2, Head, 0), Vector3.UnitX);
        screw.In(Brass).Lathe(28, (0, 0), (Head * 0.9f, 0), (Head, 0.06f), (Head, 0.2f), (0.33f, 0.48f));
        const float Thread = 0.16f;
        for (var at = 0.48f; at < Length - 0.35f; at += Thread)
        {
            var radius = float.Lerp(0.36f, Foot, at / Length);
            screw.In(Brass).Lathe(20, (radius * 0.72f, at), (radius, at + Thread / 2), (radius * 0.72f, at + Thread));
        }
        screw.In(Brass).Lathe(16, (Foot * 0.8f, Length - 0.38f), (0, Length));
        foreach (var turn in new[] { 0, 90 })
            screw.At(new(0, -0.005f, 0), turn: new(0, turn, 0)).In(Dark).Box(0, 0, 0, 0.8f, 0.02f, 0.15f, 0);
    }
}
