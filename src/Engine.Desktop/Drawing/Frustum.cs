namespace Engine.Desktop.Drawing;

/// <summary>The part of the world that a view can show.</summary>
readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 toClip)
    {
        var x = new Vector4(toClip.M11, toClip.M21, toClip.M31, toClip.M41);
        var y = new Vector4(toClip.M12, toClip.M22, toClip.M32, toClip.M42);
        var z = new Vector4(toClip.M13, toClip.M23, toClip.M33, toClip.M43);
        var w = new Vector4(toClip.M14, toClip.M24, toClip.M34, toClip.M44);
        (left, right, bottom, top, near, far) = (w + x, w - x, w + y, w - y, w + z, w - z);
    }

    /// <summary>Whether some of a box may be inside. Near the corners it says yes too often.</summary>
    public bool Sees(in Bounds box) =>
        Reaches(left, box) && Reaches(right, box) && Reaches(bottom, box) && Reaches(top, box) && Reaches(near, box) && Reaches(far, box);

    /// <summary>Whether the corner that lies farthest inwards is inside.</summary>
    static bool Reaches(in Vector4 plane, in Bounds box) =>
        (plane.X > 0 ? box.Max.X : box.Min.X) * plane.X +
        (plane.Y > 0 ? box.Max.Y : box.Min.Y) * plane.Y +
        (plane.Z > 0 ? box.Max.Z : box.Min.Z) * plane.Z + plane.W >= 0;
}
