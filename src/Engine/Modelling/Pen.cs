namespace Engine.Modelling;

/// <summary>
/// Draws solids in one paint, at one place. Pens never change: <see cref="In(Paint)"/>, <see cref="At(float, float, float)"/> and the like give another
/// one that draws on the same piece, so that <c>pen.At(0, 1, 0).In(Steel).Box(…)</c> leaves nothing to put back.
/// </summary>
public sealed partial record Pen
{
    readonly Sheet sheet;
    Paint paint = new(Color.White);
    Matrix4x4 place = Matrix4x4.Identity, normalPlace = Matrix4x4.Identity, toShade;
    bool isMirrored;
    Func<Vector3, Color, Color>? shade;

    /// <summary>Draws a mesh of its own: see <see cref="ToMesh"/>.</summary>
    /// <param name="detail">0 for the closest look, 1 for battles, 2 for far away.</param>
    public Pen(int detail = 0) : this(new Sheet("", null, default, Quaternion.Identity, Baking.None, detail, isSketch: false)) { }

    internal Pen(Sheet sheet) => this.sheet = sheet;

    /// <summary>0 for the closest look, 1 for battles, 2 for far away. All solids heed it; ask only to leave out whole groups of them.</summary>
    public int Detail => sheet.Detail;

    /// <summary>Where it is on its piece.</summary>
    public Vector3 Place => place.Translation;

    public Pen In(Paint paint) => this with { paint = paint };

    /// <param name="rgb">As <c>0xRRGGBB</c>.</param>
    public Pen In(uint rgb, float gloss = 0.15f, float team = 0) => In(new Paint(rgb, gloss, team));

    /// <summary>Moves the pen, as this one measures.</summary>
    public Pen At(float x, float y, float z) => At(new Vector3(x, y, z));

    /// <param name="turn">Pitch, yaw and roll, in degrees.</param>
    public Pen At(Vector3 place, Vector3 turn = default, float scale = 1) =>
        At(Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(Space.Turn(turn)) * Matrix4x4.CreateTranslation(place));

    /// <summary>Moves, turns, stretches or mirrors the pen.</summary>
    public Pen At(in Matrix4x4 change)
    {
        var place = change * this.place;
        Matrix4x4.Invert(place, out var back);
        return this with { place = place, normalPlace = Matrix4x4.Transpose(back), isMirrored = place.GetDeterminant() < 0 };
    }

    /// <summary>Puts the pen at a point, with its y along a direction: for what is turned or built up along it.</summary>
    public Pen Along(Vector3 foot, Vector3 direction)
    {
        var y = direction.Normalised();
        var x = Vector3.Cross(y, MathF.Abs(y.Z) > 0.9f ? Vector3.UnitY : Vector3.UnitZ).Normalised();
        var z = Vector3.Cross(x, y);
        return At(new Matrix4x4(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, foot.X, foot.Y, foot.Z, 1));
    }

    /// <summary>A pen for which left is right.</summary>
    public Pen Mirrored() => At(Matrix4x4.CreateScale(-1, 1, 1));

    /// <summary>Draws the right half of something, and its mirror image on the left.</summary>
    public void OnBothSides(Action<Pen> draw)
    {
        draw(this);
        draw(Mirrored());
    }

    /// <summary>Lets the colour depend on the place.</summary>
    /// <param name="shade">Gets a point as this pen measures it, and the colour of the paint.</param>
    public Pen Shaded(Func<Vector3, Color, Color>? shade)
    {
        Matrix4x4.Invert(place, out var toShade);
        return this with { shade = shade, toShade = toShade };
    }

    /// <summary>Starts a piece that can move by itself, hung on this one where the pen is.</summary>
    /// <param name="turn">Pitch, yaw and roll, in degrees.</param>
    /// <param name="baking">That of the piece it hangs on, unless given.</param>
    public Pen Piece(string name, Vector3 at = default, Vector3 turn = default, Baking? baking = null) => new(AddPiece(name, at, turn, baking));

    /// <summary>Marks a place for others to find, such as a muzzle. It is a piece on which nothing is drawn.</summary>
    public void Mark(string name, Vector3 at = default, Vector3 turn = default) => AddPiece(name, at, turn, null);

    /// <summary>Draws another look of this piece, such as a track moved on by half a link. It is shown by <see cref="ModelPiece.Looks"/>.</summary>
    public Pen OtherLook()
    {
        var look = new Sheet(sheet.Name, sheet.Parent, sheet.At, sheet.Turn, sheet.Baking, sheet.Detail, sheet.IsSketch) { StandsInFor = sheet };
        sheet.Children.Add(look);
        return new(look);
    }

    /// <summary>Adds a corner, and answers its number.</summary>
    public int Corner(Vector3 point, Vector3 normal)
    {
        if (IsSketching())
            return 0;
        point = Vector3.Transform(point, place);
        var color = shade == null ? paint.Color : shade(Vector3.Transform(point, toShade), paint.Color);
        sheet.Vertices.Add(new()
        {
            Position = point,
            Normal = Vector3.TransformNormal(normal, normalPlace).Normalised(),
            Albedo = new(color.R, color.G, color.B, 1),
            Surface = paint.Surface,
        });
        return sheet.Vertices.Count - 1;
    }

    /// <summary>Joins three corners, counter-clockwise as seen from outside.</summary>
    public void Triangle(int a, int b, int c)
    {
        if (!IsSketching())
            sheet.Indices.AddRange(isMirrored ? [a, c, b] : [a, b, c]);
    }

    public void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>What has been drawn so far, as it is: nothing is baked.</summary>
    public Mesh ToMesh() => new Mesh().Set([.. sheet.Vertices], [.. sheet.Indices]);

    Sheet AddPiece(string name, Vector3 at, Vector3 turn, Baking? baking)
    {
        if (isMirrored || !Matrix4x4.Decompose(place, out _, out var rotation, out _))
            throw new InvalidOperationException($"\"{name}\": a mirrored pen starts no pieces.");
        var piece = new Sheet(name, sheet, Vector3.Transform(at, place), rotation * Space.Turn(turn), baking ?? sheet.Baking, sheet.Detail, sheet.IsSketch);
        sheet.Children.Add(piece);
        return piece;
    }

    /// <summary>Notes that the piece has a shape, and answers whether to leave it at that.</summary>
    bool IsSketching()
    {
        sheet.HasShape = true;
        return sheet.IsSketch;
    }
}
