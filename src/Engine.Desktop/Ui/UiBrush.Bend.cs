/*
 * Cuts a finished quad into a grid of pieces and lets the finish move their corners. Shape and
 * Show call Bend once a quad is complete; it takes that quad back and adds pieces made from a
 * copy. Points go from the graphic to its canvas, through the finish, and on to clip space. The
 * two planes for this come from PrepareToBend, which needs the canvas and the place to be set
 * before.
 */
namespace Engine.Desktop.Ui;

// Graphics whose finish moves points: they are cut into pieces, and each corner goes where the finish wants it.
partial class UiBrush
{
    /// <summary>Units of a piece. Smaller ones bend more softly.</summary>
    const float Piece = 40;

    const int MostPieces = 12;

    /// <summary>Takes points from the graphic to its canvas, and from there to clip space.</summary>
    Plane onCanvas, canvasPlane;

    bool Bends => finish is { Bends: true };

    void PrepareToBend()
    {
        Matrix4x4.Invert(canvas.Object.ToWorld, out var worldToCanvas);
        // No mask here: the pieces take theirs from the whole quad.
        onCanvas = new(place.ToWorld, worldToCanvas, null);
        canvasPlane = new(canvas.Object.ToWorld, worldToClip, null);
    }

    /// <summary>Replaces the quad that was made last by its bent pieces.</summary>
    void Bend(Quad whole, Area area)
    {
        quads.Undo();
        // 100 units make 3 columns, 1000 would make 25 and get 12, and a width of zero still gets
        // one.
        var columns = Math.Clamp((int)MathF.Ceiling(area.Size.X / Piece), 1, MostPieces);
        var rows = Math.Clamp((int)MathF.Ceiling(area.Size.Y / Piece), 1, MostPieces);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
                AddPiece(whole, area, new(new Vector2(column, row) / new Vector2(columns, rows), new Vector2(column + 1, row + 1) / new Vector2(columns, rows)));
    }

    void AddPiece(in Quad whole, Area area, Area part)
    {
        var piece = area.Cut(part);
        // One alpha, taken at the centre, serves the whole piece.
        var alpha = finish!.AlphaAt(CanvasPoint(piece.Centre));
        if (alpha <= 0)
            return;
        ref var quad = ref quads.Next(quads.Texture);
        // What is not set below, such as the kind and the radius, stays that of the whole.
        quad = whole;
        (quad.LeftBottom, quad.RightBottom) = (Corner(piece.Min), Corner(new(piece.Max.X, piece.Min.Y)));
        (quad.LeftTop, quad.RightTop) = (Corner(new(piece.Min.X, piece.Max.Y)), Corner(piece.Max));
        (quad.Picture, quad.Extent) = (Cut(whole.Picture, part), Cut(whole.Extent, part));
        var (along, upwards) = (new Vector2(whole.MaskOrigin.Z, whole.MaskOrigin.W), new Vector2(whole.MaskUp.X, whole.MaskUp.Y));
        // With two columns, the second starts half of along further on, and its own along is half
        // as long.
        var start = new Vector2(whole.MaskOrigin.X, whole.MaskOrigin.Y) + along * part.Min.X + upwards * part.Min.Y;
        quad.MaskOrigin = new(start, along.X * part.Size.X, along.Y * part.Size.X);
        (quad.MaskUp.X, quad.MaskUp.Y) = (upwards.X * part.Size.Y, upwards.Y * part.Size.Y);
        (quad.Top, quad.Bottom) = (Mix(whole.Bottom, whole.Top, part.Max.Y, alpha), Mix(whole.Bottom, whole.Top, part.Min.Y, alpha));
        (quad.EdgeTop, quad.EdgeBottom) = (Mix(whole.EdgeBottom, whole.EdgeTop, part.Max.Y, alpha), Mix(whole.EdgeBottom, whole.EdgeTop, part.Min.Y, alpha));
    }

    /// <summary>
    /// Clip ends on the canvas here, as the second matrix of onCanvas leads there.
    /// </summary>
    Vector2 CanvasPoint(Vector2 point) => onCanvas.Clip(point) is var place ? new(place.X, place.Y) : default;

    Vector4 Corner(Vector2 point) => canvasPlane.Clip(finish!.Move(CanvasPoint(point)));

    static uint Mix(uint from, uint to, float part, float alpha)
    {
        var mixed = 0u;
        for (var shift = 0; shift < 32; shift += 8)
        {
            var (one, other) = ((float)(from >> shift & 255), (float)(to >> shift & 255));
            // Only the top byte is alpha: 255 at an alpha of 0.5 gives 127.5, rounded to 128.
            mixed |= (uint)((one + (other - one) * part) * (shift == 24 ? alpha : 1) + 0.5f) << shift;
        }
        return mixed;
    }
}
