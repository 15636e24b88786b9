/*
 * Turns boxes, lines, icons, pictures and free quads into entries of the quad stream. Box and Line
 * go through Shape, which describes edges by numbers; Icon and Picture go through Show, which lays
 * a piece of a texture on an area. Both skip what is clear, take a quad from the stream, give it
 * back if the plane refuses it, and hand it to Bend if the finish moves points. Quad fills its
 * entry by itself. Place, planes, tint and finish must be set before any of them.
 */
namespace Engine.Desktop.Ui;

// Boxes, lines, icons and free shapes.
partial class UiBrush
{
    /// <summary>Room for the soft edge of a shape, which would be cut off else.</summary>
    const float Edge = 1;

    /// <summary>Where the edges of a shape without soft edges are.</summary>
    const float FarAway = 1000;

    public override void Box(Area area, BoxLook look, float radius, Portion portion)
    {
        if (portion.IsNothing)
            return;
        area = area.Cut(portion.Area);
        // Comes before the box, which is to lie over it. The quad grows by the blur, so that the
        // soft part has room.
        if (look.Shadow > 0)
            Shape(QuadKind.Shadow, area.Shift(new(0, -look.ShadowDrop)), radius, 0, look.Shadow, look.Shadow, look.ShadowColor, look.ShadowColor);
        var (top, border) = (look.Top, look.Border);
        if (top.A > 0 || look.BorderWidth > 0)
            Shape(QuadKind.Box, area, radius, look.BorderWidth, portion.Turn, Edge, top, look.Bottom ?? top, border, look.BorderBottom ?? border);
        // Lies inside the border. A border wider than the radius makes the radius negative, which
        // Shape raises to 0.
        if (look.Glow > 0)
            Shape(QuadKind.Glow, area.Grow(-look.BorderWidth), radius - look.BorderWidth, 0, look.Glow, 0, look.GlowColor, look.GlowColor);
    }

    public override void Line(Vector2 from, Vector2 to, float width, Color color)
    {
        var length = Vector2.Distance(from, to);
        // Without a length there is nothing to divide by, and the line becomes a dot. Both planes
        // turn, as a bending finish reads onCanvas.
        var (before, beforeOnCanvas, direction) = (plane, onCanvas, length > 0 ? (to - from) / length : Vector2.UnitX);
        (plane, onCanvas) = (plane.Along(from, direction), onCanvas.Along(from, direction));
        // Length 10 and width 4 give a box from -2 to 12 with a radius of 2, hence round ends.
        Shape(QuadKind.Box, new(new(-width / 2), new(length + width / 2, width / 2)), width / 2, 0, 1, Edge, color, color);
        (plane, onCanvas) = (before, beforeOnCanvas);
    }

    public override void Quad(Vector2 first, Vector2 second, Vector2 third, Vector2 fourth, Color color, Color? far = null)
    {
        ref var quad = ref quads.Next(atlas.Texture);
        var mask = plane.Mask(first);
        // The mask is kept as a start and two directions, taken from the first, second and fourth
        // corners.
        var (along, upwards) = (plane.Mask(second) - mask, plane.Mask(fourth) - mask);
        (quad.MaskOrigin, quad.MaskUp) = (new(mask, along.X, along.Y), new(upwards, FarAway, FarAway));
        (quad.LeftBottom, quad.RightBottom, quad.RightTop, quad.LeftTop) = (plane.Clip(first), plane.Clip(second), plane.Clip(third), plane.Clip(fourth));
        // All corners count as the centre, with the edges at FarAway, so no side gets soft.
        quad.Extent = default;
        quad.Shape = new(0, 0, Code(QuadKind.Box), 1);
        (quad.Bottom, quad.Top) = (Pack(color), Pack(far ?? color));
    }

    public override void Icon(string name, Area area, Color color, Portion portion)
    {
        if (portion.IsNothing)
            return;
        var (side, scale) = (Math.Min(area.Size.X, area.Size.Y), canvas.IsInScene ? SceneScale(area) : PixelsPerUnit);
        var picture = icons.Get(name, Math.Max(1, (int)MathF.Round(side * scale)));
        if (picture.IsNothing)
            return;
        var (packed, part) = (Pack(color), portion.Area);
        if (IsUpright)
        {
            var centre = Vector3.Transform(new(area.Centre, 0), place.ToWorld);
            // Snapped before it is cut, so that a portion lies on the same pixels as in the whole
            // icon.
            var corner = Snap(new Vector2(centre.X, centre.Y) - picture.Size / 2);
            Show(pixels, new Area(corner, corner + picture.Size).Cut(part), Cut(picture.Area, part), QuadKind.Picture, 0, portion.Turn, packed, packed);
        }
        else
            Show(plane, Area.Around(area.Centre, new(side)).Cut(part), Cut(picture.Area, part), QuadKind.Picture, 0, portion.Turn, packed, packed);
    }

    public override void Picture(Picture picture, Area area, Portion portion)
    {
        if (portion.IsNothing || textureOf(picture) is not { } texture)
            return;
        var (packed, part) = (Pack(Color.White), portion.Area);
        // The portion serves as texture coordinates too, since the picture fills its texture.
        Show(plane, area.Cut(part), new(part.Min, part.Max.X, part.Max.Y), QuadKind.Picture, 0, portion.Turn, packed, packed, texture);
    }

    /// <summary>
    /// Whether the object is neither turned nor scaled by itself, so that it can be laid on whole pixels. While it moves so, it would tremble.
    /// </summary>
    bool IsUpright => !canvas.IsInScene && !Bends && place.ToWorld is { M12: 0, M21: 0, M13: 0, M23: 0 } toWorld && Math.Abs(toWorld.M11 - PixelsPerUnit) < 1e-4f;

    /// <summary>The nearest whole pixel; halves go down, all of them.</summary>
    static Vector2 Snap(Vector2 point) => new(MathF.Floor(point.X + 0.499f), MathF.Floor(point.Y + 0.499f));

    /// <summary>Pixels of a unit where the area is seen now, in coarse steps: an icon is not drawn anew for each step of a tank.</summary>
    float SceneScale(Area area)
    {
        var (one, other) = (ToPixels(new(area.Min.X, area.Centre.Y)), ToPixels(new(area.Max.X, area.Centre.Y)));
        var scale = Vector2.Distance(one, other) / area.Size.X;
        // Rounded up to a power of the root of 2: 3 gives 4. An area without width gives no finite
        // number and takes 1.
        return float.IsFinite(scale) ? MathF.Pow(2, MathF.Ceiling(MathF.Log2(Math.Clamp(scale, 0.25f, 8)) * 2) / 2) : 1;
    }

    Vector2 ToPixels(Vector2 point)
    {
        var clip = plane.Clip(point);
        return new Vector2(clip.X, clip.Y) / clip.W * Screen.Size / 2;
    }

    /// <summary>
    /// The part is in fractions: of a picture from 0.2 to 0.6, the right half is 0.4 to 0.6.
    /// </summary>
    static Vector4 Cut(Vector4 picture, Area part)
    {
        var cut = new Area(new(picture.X, picture.Y), new(picture.Z, picture.W)).Cut(part);
        return new(cut.Min, cut.Max.X, cut.Max.Y);
    }

    /// <summary>
    /// The reach is the softness of a shadow or glow, but the turn of a box. The room widens the
    /// quad and leaves the edges of the shape where they are.
    /// </summary>
    void Shape(QuadKind kind, Area area, float radius, float border, float reach, float room, Color top, Color bottom, Color edgeTop = default,
        Color edgeBottom = default)
    {
        var (above, below, edgeAbove, edgeBelow) = (Pack(top), Pack(bottom), Pack(edgeTop), Pack(edgeBottom));
        if (IsClear(above | below | edgeAbove | edgeBelow))
            return;
        ref var quad = ref quads.Next(atlas.Texture);
        var (half, outer) = (area.Size / 2, area.Grow(room));
        if (!plane.Put(outer, ref quad))
        {
            // Next has already handed out the quad, and without this it would stay in the stream
            // half filled.
            quads.Undo();
            return;
        }
        // Counted from the centre: 100 by 40 with a room of 1 runs from -51, -21 to 51, 21.
        quad.Extent = new(-half.X - room, -half.Y - room, half.X + room, half.Y + room);
        quad.MaskUp += new Vector4(0, 0, half.X, half.Y);
        // A radius of 30 on 100 by 40 becomes 20, half the shorter side.
        quad.Shape = new(Math.Clamp(radius, 0, Math.Min(half.X, half.Y)), border, Code(kind), reach);
        (quad.Top, quad.Bottom, quad.EdgeTop, quad.EdgeBottom) = (above, below, edgeAbove, edgeBelow);
        // Comes last, as the pieces copy the finished quad, and takes the outer area, which the
        // quad covers.
        if (Bends)
            Bend(quad, outer);
    }

    /// <param name="outline">Texels that a distance glyph grows by.</param>
    /// <param name="texture">The atlas, unless given.</param>
    void Show(in Plane where, Area area, Vector4 picture, QuadKind kind, float outline, float turn, uint top, uint bottom, uint? texture = null)
    {
        if (IsClear(top | bottom))
            return;
        ref var quad = ref quads.Next(texture ?? atlas.Texture);
        if (!where.Put(area, ref quad))
        {
            quads.Undo();
            return;
        }
        var half = area.Size / 2;
        quad.Picture = picture;
        quad.Extent = new(-half.X, -half.Y, half.X, half.Y);
        quad.Shape = new(outline, 0, Code(kind), turn);
        (quad.Top, quad.Bottom) = (top, bottom);
        if (Bends)
            Bend(quad, area);
    }

    /// <summary>Whether all of some packed colours leave what is behind as it is: a machine without a graphics card would mix them in all the same.</summary>
    static bool IsClear(uint all) => all >> 24 == 0;

    /// <summary>
    /// The whole number is the kind, the rest the greyness: a kind of 2 at half grey gives 2.2495.
    /// Below 0.5, the rest cannot round up to the next kind.
    /// </summary>
    float Code(QuadKind kind) => (int)kind + Math.Clamp(greyness, 0, 1) * 0.499f;

    uint Pack(Color color)
    {
        // A stain replaces the colour and the tint, but the alphas of all three multiply.
        var shade = stain is { } only ? only * new Vector4(1, 1, 1, color.A * tint.W) : color * tint;
        var parts = Vector4.Min(shade, Vector4.One) * 255 + new Vector4(0.5f);
        // Alpha has to be the top byte, as IsClear and Mix count on it.
        return (uint)parts.X | (uint)parts.Y << 8 | (uint)parts.Z << 16 | (uint)parts.W << 24;
    }
}
