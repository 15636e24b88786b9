namespace Engine.Effects;

/// <summary>All effects that one camera sees in one frame, as quads: first the marks on the ground in their order, then what is
/// in the air, the farthest first. Its memory is used again for each frame.</summary>
sealed class EffectBatch
{
    /// <summary>Lifts marks off the ground, in metres: towards the eye, so that they fit rough ground too.</summary>
    internal const float Lift = 0.12f;

    readonly QuadList marks = new(), air = new(), all = new();
    float[] depths = new float[256];
    int[] order = new int[256];
    View view;

    /// <summary>The share of the particles of a crowd that are shown: fewer on slow machines.</summary>
    public float Density { get; private set; }

    /// <summary>Four corners for each quad, in the order in which they must be drawn.</summary>
    public ReadOnlySpan<EffectVertex> Vertices => all.Vertices;

    /// <summary>The first of <see cref="Vertices"/>: what lies on the ground.</summary>
    public ReadOnlySpan<EffectVertex> Marks => all.Vertices[..(marks.Count * 4)];

    /// <summary>The rest of them: what is in the air.</summary>
    public ReadOnlySpan<EffectVertex> Air => all.Vertices[(marks.Count * 4)..];

    /// <summary>Collects what the scene shows now.</summary>
    public void Gather(in View view)
    {
        this.view = view;
        Density = view.Quality switch { Quality.Low => 0.5f, Quality.Medium => 0.75f, _ => 1 };
        marks.Clear();
        air.Clear();
        foreach (var particles in Particles.All)
            particles.Advance(); // those that came late in the frame would miss their first moment
        foreach (var decal in Decal.All)
            if (view.Shows(decal.Object))
                decal.Draw(this);
        foreach (var cone in LightCone.All)
            if (view.Shows(cone.Object))
                cone.Draw(this);
        foreach (var band in GroundBand.All)
            if (view.Shows(band.Object))
                band.Draw(this);
        foreach (var line in Line.All)
            if (view.Shows(line.Object))
                line.Draw(this);
        foreach (var glow in Glow.All)
            if (view.Shows(glow.Object))
                glow.Draw(this);
        Trace.DrawAll(this, view);
        Sort();
    }

    /// <param name="wear">How ragged it is, from 0 to 1.</param>
    /// <param name="heat">From 0, smoke, to 1, white fire.</param>
    /// <param name="ground">The height into which it melts.</param>
    public void Puff(Vector3 place, float radius, Color color, float wear, float heat, float shine, int seed, float ground) =>
        Face(place, radius, new(-1, -1, ground), new(1, 1, ground), color, Look(EffectShape.Puff, seed, wear, heat, shine));

    public void Light(Vector3 place, float radius, Color color)
    {
        var nearer = 0.8f * radius / Math.Max(Vector3.Distance(place, view.Eye), 2 * radius); // or the ground would cut it in half
        place = Vector3.Lerp(place, view.Eye, nearer);
        Face(place, radius * (1 - nearer), new(-1, -1, 0), new(1, 1, 0), color, Look(EffectShape.Light, 0, 0, 0, 1));
    }

    public void Bubble(Vector3 place, float radius, Color color) =>
        Face(place, radius, new(-1, -1, 0), new(1, 1, 0), color, Look(EffectShape.Bubble, 0, 0, 0, 0.5f));

    /// <summary>A line that always shows its breadth.</summary>
    /// <param name="along">Where its two ends lie on a longer band: -1 is the faint end, 0.7 the full light and 1 the tip.</param>
    /// <param name="white">How white its middle is.</param>
    public void Band(Vector3 from, Vector3 to, float halfWidth, Color color, Vector2 along, float white, float shine)
    {
        var side = Side(to - from, from) * halfWidth;
        Band(from, side, color, to, side, color, along, white, shine);
    }

    /// <summary>One link of a band that bends.</summary>
    public void Band(Vector3 from, Vector3 fromSide, Color fromColor, Vector3 to, Vector3 toSide, Color toColor, Vector2 along, float white, float shine)
    {
        if (!view.Reaches((from + to) / 2, Vector3.Distance(from, to)))
            return;
        var look = Look(EffectShape.Band, 0, white, 0, shine);
        air.Add(
            Corner(from - fromSide, new(along.X, -1, 0), fromColor, look), Corner(to - toSide, new(along.Y, -1, 0), toColor, look),
            Corner(to + toSide, new(along.Y, 1, 0), toColor, look), Corner(from + fromSide, new(along.X, 1, 0), fromColor, look));
        NoteDepth(to);
    }

    /// <param name="white">How white its heart is.</param>
    public void Flame(Vector3 root, Vector3 tip, float halfWidth, Color color, float white, int seed)
    {
        if (!view.Reaches((root + tip) / 2, Vector3.Distance(root, tip)))
            return;
        var side = Side(tip - root, root) * halfWidth;
        var look = Look(EffectShape.Flame, seed, white, 0, 0.2f);
        air.Add(
            Corner(root - side, new(-1, -1, 0), color, look), Corner(tip - side, new(1, -1, 0), color, look),
            Corner(tip + side, new(1, 1, 0), color, look), Corner(root + side, new(-1, 1, 0), color, look));
        NoteDepth(root);
    }

    /// <param name="hollow">The share of its radius that is empty.</param>
    public void Ring(Vector3 place, float radius, float hollow, Color color, float shine) =>
        Lay(place, new(radius, 0, 0), new(0, 0, radius), color, Look(EffectShape.Ring, 0, hollow, 0, shine));

    /// <summary>A spot on the ground.</summary>
    /// <param name="right">Half its size, as <paramref name="forward"/>.</param>
    /// <param name="softness">The share of it that is edge.</param>
    /// <param name="rough">How much its edge strays.</param>
    /// <param name="square">From 0, a circle, to 1, a square.</param>
    public void Stain(Vector3 place, Vector3 right, Vector3 forward, Color color, float softness, float rough, float square) =>
        Lay(place, right, forward, color, Look(EffectShape.Stain, 0, 1 - softness, rough, square));

    /// <summary>A part of such a spot. Its corners tell where on the whole they lie, from -1 to 1 to the right and forward.</summary>
    public void Stain((Vector3 Place, Vector2 Spot, Color Color) first, (Vector3 Place, Vector2 Spot, Color Color) second,
        (Vector3 Place, Vector2 Spot, Color Color) third, (Vector3 Place, Vector2 Spot, Color Color) fourth, float softness, float rough, float square)
    {
        if (!view.Reaches((first.Place + third.Place) / 2, Vector3.Distance(first.Place, third.Place)))
            return;
        var look = Look(EffectShape.Stain, 0, 1 - softness, rough, square);
        marks.Add(Lie(first), Lie(second), Lie(third), Lie(fourth));

        EffectVertex Lie((Vector3 Place, Vector2 Spot, Color Color) corner) => Corner(Raise(corner.Place), new(corner.Spot, 0), corner.Color, look);
    }

    /// <summary>One link of a ribbon on the ground.</summary>
    /// <param name="along">Metres from the ribbon's start to the two ends.</param>
    /// <param name="bars">How clearly it is made of the bars that the links of a track press into the ground, from 0 to 1.</param>
    public void Print(Vector3 from, Vector3 fromSide, Color fromColor, Vector3 to, Vector3 toSide, Color toColor, Vector2 along, float bars)
    {
        if (!view.Reaches((from + to) / 2, Vector3.Distance(from, to)))
            return;
        var look = Look(EffectShape.Print, 0, bars, 0, 0);
        marks.Add(
            Corner(Raise(from - fromSide), new(along.X, -1, 0), fromColor, look), Corner(Raise(to - toSide), new(along.Y, -1, 0), toColor, look),
            Corner(Raise(to + toSide), new(along.Y, 1, 0), toColor, look), Corner(Raise(from + fromSide), new(along.X, 1, 0), fromColor, look));
    }

    /// <summary>The direction across a line, as the eye sees it.</summary>
    public Vector3 Side(Vector3 along, Vector3 at) => Vector3.Cross(along, at - view.Eye).Normalised();

    void Face(Vector3 place, float radius, Vector3 low, Vector3 high, Color color, Bytes4 look)
    {
        if (!view.Reaches(place, radius))
            return;
        var (x, y) = (view.Right * radius, view.Up * radius);
        air.Add(
            Corner(place - x - y, low, color, look), Corner(place + x - y, low with { X = high.X }, color, look),
            Corner(place + x + y, high, color, look), Corner(place - x + y, low with { Y = high.Y }, color, look));
        NoteDepth(place);
    }

    void Lay(Vector3 place, Vector3 x, Vector3 z, Color color, Bytes4 look)
    {
        if (!view.Reaches(place, x.Length() + z.Length()))
            return;
        marks.Add(
            Corner(Raise(place - x - z), new(-1, -1, 0), color, look), Corner(Raise(place + x - z), new(1, -1, 0), color, look),
            Corner(Raise(place + x + z), new(1, 1, 0), color, look), Corner(Raise(place - x + z), new(-1, 1, 0), color, look));
    }

    Vector3 Raise(Vector3 point) => point + (view.Eye - point).Normalised() * Lift;

    void NoteDepth(Vector3 place)
    {
        if (air.Count > depths.Length)
        {
            Array.Resize(ref depths, depths.Length * 2);
            Array.Resize(ref order, depths.Length);
        }
        depths[air.Count - 1] = -Vector3.Dot(place - view.Eye, view.Forward);
    }

    void Sort()
    {
        var count = air.Count;
        for (var i = 0; i < count; i++)
            order[i] = i;
        Array.Sort(depths, order, 0, count);
        all.Clear();
        all.Add(marks.Vertices);
        for (var i = 0; i < count; i++)
            all.Add(air[order[i]]);
    }

    static EffectVertex Corner(Vector3 position, Vector3 spot, Color color, Bytes4 look) => new()
    {
        Position = position,
        Spot = spot,
        Color = new(color.R, color.G, color.B, color.A),
        Look = look,
    };

    static Bytes4 Look(EffectShape shape, int seed, float first, float second, float shine) =>
        new(((int)shape + (seed & 31) * 8) / 255f, first, second, shine);
}
