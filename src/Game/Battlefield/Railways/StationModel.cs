/*
 * Draws the station in one pass from boxes, rods and discs: platform, walls and roof about the
 * origin, then the clock gable at the front, towards negative Z. The gable and the clock each have
 * a pen of their own, so their parts are measured from there and move with it.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Railways;

/// <summary>A wooden station with a clock, as large as a shoe box. Its front looks back, to who comes from below.</summary>
sealed class StationModel : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 6, Depth = 2.6f, Height = 2.4f;

    static readonly Paint Wall = new(0xF3DFB4, 0.1f), Beam = new(0xB3683C, 0.1f), Roof = new(0x3F7F88, 0.2f), Ridge = new(0xE8C25A, 0.3f),
        Door = new(0xC8412F, 0.2f), Glass = new(0xFFE9A8, 0.4f, glow: 0.35f),
        Face = new(0xFFFDF4, 0.2f, glow: 0.2f), Hand = new(0x24262C, 0.2f), Floor = new(0xCDB892, 0.05f);

    protected override void Draw(Pen pen)
    {
        const float Half = Depth / 2, Plank = 0.72f;
        for (var i = 0; i < 12; i++)
            pen.At((i - 5.5f) * Plank, 0.05f, -0.5f).In(i % 2 == 0 ? Floor : new Paint(Floor.Color * 0.84f, 0.05f)).Sheet(Plank, Depth + 2.6f);
        // The wall ends at 1.7, above the eaves at 1.6, yet stays hidden: over its face, 1.1 from
        // the middle, the roof is still about 1.79 high.
        pen.In(Wall).Box(0, 0.85f, 0, Width - 0.5f, 1.7f, Depth - 0.4f, 0.05f);
        Vector2[] side = [new(Half + 0.15f, 1.6f), new(0, Height), new(-Half - 0.15f, 1.6f)];
        pen.In(Roof).Prism(side, static _ => Width / 2, 0.06f);
        pen.In(Ridge).Box(0, Height, 0, Width + 0.1f, 0.12f, 0.2f, 0.03f);
        // The ribs start at 1.68, where the roof is about 1.63 high, so they lie on it and do not
        // sink in.
        for (var i = 0; i < 8; i++)
            foreach (var slope in new[] { -1, 1 })
                pen.In(new Paint(Roof.Color * 0.8f, 0.2f)).Rod(new((i - 3.5f) * 0.72f, 1.68f, slope * (Half + 0.1f)), new((i - 3.5f) * 0.72f, Height + 0.03f, 0), 0.035f, segments: 6);
        var gable = pen.At(0, 0, -Half + 0.1f);
        gable.In(Wall).Box(0, 1.3f, -0.1f, 1.7f, 2.6f, 0.5f, 0.04f);
        gable.In(Door).Slab(0.04f, (1.1f, 2.5f, -0.5f), (1.1f, 2.5f, 0.5f), (0, 3.2f, -0.5f), (0, 3.2f, 0.5f));
        var clock = gable.At(new(0, 2.95f, -0.42f), turn: new(-38, 0, 0)); // whoever looks down from far above can read it
        clock.In(Ridge).Disc(default, Vector3.UnitY, 0.72f, 0.1f, segments: 28);
        clock.In(Face).Disc(new(0, 0.07f, 0), Vector3.UnitY, 0.6f, 0.06f, segments: 28);
        // The box reaches from -0.03 to 0.43 along Z, so the hand turns about its end and not its
        // middle. The shorter one lies 0.01 higher, so their tops never share a plane.
        clock.In(Hand).At(default, turn: new(0, 35, 0)).Box(0, 0.15f, 0.2f, 0.08f, 0.03f, 0.46f, 0.01f);
        clock.In(Hand).At(default, turn: new(0, -70, 0)).Box(0, 0.16f, 0.14f, 0.1f, 0.03f, 0.32f, 0.01f);
        gable.In(Door).Box(0, 0.6f, -0.34f, 0.7f, 1.2f, 0.06f, 0.02f);
        // Their middle lies on the face of the wall at -1.1, so half of their thickness stands
        // out.
        foreach (var place in new[] { -2.1f, -1.35f, 1.35f, 2.1f })
            pen.In(Glass).Box(place, 0.95f, -Half + 0.2f, 0.46f, 0.6f, 0.06f, 0.02f);
        foreach (var end in new[] { -1, 1 })
            pen.In(Beam).Box(end * (Width / 2 - 0.3f), 0.85f, -Half + 0.2f, 0.14f, 1.7f, 0.1f, 0.02f);
    }
}
