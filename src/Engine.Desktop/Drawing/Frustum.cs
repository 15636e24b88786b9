namespace Engine.Desktop.Drawing;

/// <summary>The part of the world that a view can show.</summary>
readonly struct Frustum
{
    readonly Vector4 near, far;

    public Frustum(in Matrix4x4 toClip)
    {
        var x = new Vector4(toClip.M11, toClip.M21, toClip.M31, toClip.M41);
        var y = new Vector4(toClip.M12, toClip.M22, toClip.M32, toClip.M42);
        var z = new Vector4(toClip.M13, toClip.M23, toClip.M33, toClip.M43);
        var w = new Vector4(toClip.M14, toClip.M24, toClip.M34, toClip.M44);
        (Left, Right, Bottom, Top, near, far) = (InMetres(w + x), InMetres(w - x), InMetres(w + y), InMetres(w - y), w + z, w - z);
        Matrix4x4.Invert(toClip, out var toWorld);
        var eye = Vector4.Transform(new Vector4(0, 0, -1, 0), toWorld);
        Eye = eye.W > 0 ? eye / eye.W : eye;
    }

    /// <summary>From where one looks; without perspective the way there, with a last part of 0.</summary>
    public Vector4 Eye { get; }

    /// <summary>The planes at the sides of the picture. A point in one of them, with a last part of 1, gives 0; one inside as many metres as it is away.</summary>
    public Vector4 Left { get; }
    public Vector4 Right { get; }
    public Vector4 Bottom { get; }
    public Vector4 Top { get; }

    /// <summary>Whether some of a box may be inside. Near the corners it says yes too often.</summary>
    public bool Sees(in Bounds box) =>
        Reaches(Left, box) && Reaches(Right, box) && Reaches(Bottom, box) && Reaches(Top, box) && Reaches(near, box) && Reaches(far, box);

    /// <summary>The part of a box that may be in the picture, if that shows nothing but what lies below the eye; else all of it.</summary>
    public Bounds Cut(in Bounds box)
    {
        var shown = Bounds.None;
        for (var corner = 0; corner < 4; corner++) // of the picture
        {
            var (side, end) = (corner % 2 == 0 ? Left : Right, corner < 2 ? Bottom : Top);
            var way = Vector3.Cross(new(side.X, side.Y, side.Z), new(end.X, end.Y, end.Z));
            way *= MathF.Sign(Vector3.Dot(way, new(near.X, near.Y, near.Z)));
            if (Eye.W == 0 || way.Y >= 0 || Eye.Y <= box.Max.Y)
                return box;
            shown = shown.With(Along(way, box.Min.Y)).With(Along(way, box.Max.Y));
        }
        return new(Vector3.Max(box.Min, shown.Min), Vector3.Min(box.Max, shown.Max));
    }

    Vector3 Along(Vector3 way, float height) => new Vector3(Eye.X, Eye.Y, Eye.Z) + way * ((height - Eye.Y) / way.Y);

    static Vector4 InMetres(in Vector4 plane) => plane / new Vector3(plane.X, plane.Y, plane.Z).Length();

    /// <summary>Whether the corner that lies farthest inwards is inside.</summary>
    static bool Reaches(in Vector4 plane, in Bounds box) =>
        (plane.X > 0 ? box.Max.X : box.Min.X) * plane.X +
        (plane.Y > 0 ? box.Max.Y : box.Min.Y) * plane.Y +
        (plane.Z > 0 ? box.Max.Z : box.Min.Z) * plane.Z + plane.W >= 0;
}
