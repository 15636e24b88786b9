namespace Engine.Desktop.Ui;

/// <summary>A flat place to draw on: how its units lie in clip space, and in the mask that cuts it.</summary>
readonly struct Plane
{
    readonly Vector4 right, up, origin;
    readonly Vector2 maskRight, maskUp, maskOrigin;

    /// <param name="toWorld">From the plane's units.</param>
    /// <param name="toMask">From the world to the mask, whose sides are at -1 and 1; null without a mask.</param>
    public Plane(in Matrix4x4 toWorld, in Matrix4x4 toClip, in Matrix4x4? toMask)
    {
        var clip = toWorld * toClip;
        (right, up, origin) = (new(clip.M11, clip.M12, clip.M13, clip.M14), new(clip.M21, clip.M22, clip.M23, clip.M24),
            new(clip.M41, clip.M42, clip.M43, clip.M44));
        if (toMask is not { } worldToMask)
            return;
        var mask = toWorld * worldToMask;
        (maskRight, maskUp, maskOrigin) = (new(mask.M11, mask.M12), new(mask.M21, mask.M22), new(mask.M41, mask.M42));
    }

    Plane(Vector4 right, Vector4 up, Vector4 origin, Vector2 maskRight, Vector2 maskUp, Vector2 maskOrigin) =>
        (this.right, this.up, this.origin, this.maskRight, this.maskUp, this.maskOrigin) = (right, up, origin, maskRight, maskUp, maskOrigin);

    public Vector4 Clip(Vector2 point) => origin + right * point.X + up * point.Y;

    public Vector2 Mask(Vector2 point) => maskOrigin + maskRight * point.X + maskUp * point.Y;

    /// <summary>Puts an upright rectangle into a quad.</summary>
    /// <returns>False if the mask cuts all of it off.</returns>
    public bool Put(Area area, ref Quad quad)
    {
        var size = area.Size;
        var (mask, along, upwards) = (Mask(area.Min), maskRight * size.X, maskUp * size.Y);
        if (IsBeyond(mask.X, along.X, upwards.X) || IsBeyond(mask.Y, along.Y, upwards.Y))
            return false;
        var (corner, toRight, toTop) = (Clip(area.Min), right * size.X, up * size.Y);
        (quad.LeftBottom, quad.RightBottom) = (corner, corner + toRight);
        (quad.LeftTop, quad.RightTop) = (corner + toTop, corner + toTop + toRight);
        quad.MaskOrigin = new(mask, along.X, along.Y);
        quad.MaskUp = new(upwards, 0, 0);
        return true;
    }

    /// <summary>The same place, turned so that its x axis runs from one point to another, with the first at zero.</summary>
    public Plane Along(Vector2 from, Vector2 direction)
    {
        var side = new Vector2(-direction.Y, direction.X);
        return new(
            right * direction.X + up * direction.Y, right * side.X + up * side.Y, Clip(from),
            maskRight * direction.X + maskUp * direction.Y, maskRight * side.X + maskUp * side.Y, Mask(from));
    }

    static bool IsBeyond(float start, float along, float upwards)
    {
        var (least, most) = (start + Math.Min(along, 0) + Math.Min(upwards, 0), start + Math.Max(along, 0) + Math.Max(upwards, 0));
        return least > 1 || most < -1;
    }
}
