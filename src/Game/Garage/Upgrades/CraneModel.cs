using static Game.Presentation.Paints;

namespace Game.Garage.Upgrades;

/// <summary>A crane from a tin construction set. Its part "jib" turns on the mast; from its end hang the "rope", one metre long, and the "hook" with four slings.</summary>
sealed class CraneModel : Model
{
    /// <summary>Metres: how high the jib is, and how far the hook is from the mast.</summary>
    public const float Height = 2.42f, Reach = 2.33f;

    const float Half = 0.13f, Slings = 0.62f;

    static readonly Paint Tin = new(0xFFC02E, 0.4f), Red = new(0xE8452F, 0.4f), Cord = new(0xE9D6B0, 0.05f);

    protected override void Draw(Pen pen)
    {
        pen.In(Red).Box(0, 0.16f, 0, 0.86f, 0.16f, 0.86f, 0.04f);
        pen.OnBothSides(static side =>
        {
            foreach (var z in new[] { -0.3f, 0.3f })
                side.In(Dark).Disc(new(0.4f, 0.12f, z), Vector3.UnitX, 0.12f, 0.09f);
        });
        Lattice(pen, new(0, 0.22f, 0), Vector3.UnitY, Height - 0.26f, 7);

        var jib = pen.Piece("jib", at: new(0, Height, 0));
        jib.In(Red).Lathe(20, (0.2f, -0.06f), (0.2f, 0.02f), (0, 0.02f));
        jib.In(Red).Box(0.24f, -0.02f, 0.08f, 0.24f, 0.34f, 0.32f, 0.04f);
        jib.In(Glass).Box(0.25f, 0.03f, 0.2f, 0.2f, 0.16f, 0.1f, 0.02f);
        Lattice(jib, new(0, 0.04f, -0.6f), Vector3.UnitZ, Reach + 0.75f, 10);
        jib.In(Steel).Box(0, 0, -0.55f, 0.34f, 0.36f, 0.26f, 0.03f);
        jib.In(Brass).Disc(new(-0.04f, 0, Reach), Vector3.UnitX, 0.1f, 0.08f);

        jib.Piece("rope", at: new(0, 0, Reach)).In(Cord).Rod(default, new(0, -1, 0), 0.016f, segments: 6);
        var hook = jib.Piece("hook", at: new(0, 0, Reach));
        hook.In(Red).Box(0, -0.04f, 0, 0.34f, 0.1f, 0.34f, 0.03f);
        hook.In(Brass).Ball(new(0, 0.03f, 0), 0.075f);
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            hook.In(Cord).Rod(new(x * 0.14f, -0.06f, z * 0.14f), new(x * 0.5f, -Slings, z * 0.56f), 0.013f, segments: 6);
    }

    /// <summary>Four rods with struts between them, as of punched tin.</summary>
    static void Lattice(Pen pen, Vector3 foot, Vector3 direction, float length, int fields)
    {
        var beam = pen.In(Tin).Along(foot, direction);
        (float X, float Z)[] corners = [(-Half, -Half), (Half, -Half), (Half, Half), (-Half, Half)];
        for (var i = 0; i < corners.Length; i++)
        {
            var (one, next) = (corners[i], corners[(i + 1) % corners.Length]);
            beam.Box(one.X, length / 2, one.Z, 0.045f, length, 0.045f, 0.008f);
            for (var field = 0; field < fields; field++)
            {
                var (low, high) = (length * field / fields, length * (field + 1) / fields);
                beam.Rod(new(one.X, field % 2 == 0 ? low : high, one.Z), new(next.X, field % 2 == 0 ? high : low, next.Z), 0.014f, segments: 5);
            }
        }
    }
}
