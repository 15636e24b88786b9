using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Desktop.Drawing;

/// <summary>
/// Finds those of many triangles that a view can show: they face it, and lie in the picture. Of most scenery that is a quarter.
/// A driver without a graphics card needs fifty times as long to find out the same.
/// </summary>
sealed class TriangleSieve
{
    /// <summary>By how much a triangle may turn its back and still count as seen, for what numbers lose: metres for each metre to the eye.</summary>
    const float Margin = 0.0001f;

    /// <summary>Triangles that are looked at together.</summary>
    static readonly int Width = Vector256<float>.Count;

    /// <summary>
    /// For each so many triangles: the planes in which they lie, then the middles and radii of balls around them. What the wind turns by so many times the
    /// <see cref="Margin"/> has a plane so many times shorter.
    /// </summary>
    readonly Vector256<float>[] facts;

    readonly Bounds bounds = Bounds.None;

    /// <summary>The three indices of each.</summary>
    readonly ulong[] corners;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // most of it is done before the first picture
    public TriangleSieve(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
    {
        corners = new ulong[indices.Length / 3];
        facts = new Vector256<float>[(corners.Length + Width - 1) / Width * 8];
        var numbers = MemoryMarshal.Cast<Vector256<float>, float>(facts.AsSpan());
        for (var i = 0; i < corners.Length; i++)
        {
            var (one, two, three) = (indices[3 * i], indices[3 * i + 1], indices[3 * i + 2]);
            corners[i] = one | (ulong)two << 16 | (ulong)three << 32;
            ref readonly var first = ref vertices[one];
            ref readonly var second = ref vertices[two];
            ref readonly var third = ref vertices[three];
            bounds = bounds.With(first.Position).With(second.Position).With(third.Position);
            var outwards = Vector3.Cross(third.Position - first.Position, second.Position - first.Position);
            var middle = (first.Position + second.Position + third.Position) / 3;
            var radius = MathF.Max(Vector3.Distance(middle, first.Position), MathF.Max(Vector3.Distance(middle, second.Position), Vector3.Distance(middle, third.Position)));
            var (reach, turn) = Sway(first, second, third, outwards.Length());
            outwards = outwards.Normalised();
            var plane = new Vector4(outwards, reach - Vector3.Dot(outwards, first.Position)) * (Margin / MathF.Max(Margin, turn));
            ReadOnlySpan<float> all = [plane.X, plane.Y, plane.Z, plane.W, middle.X, middle.Y, middle.Z, radius + reach];
            for (var fact = 0; fact < all.Length; fact++)
                numbers[(i / Width * all.Length + fact) * Width + i % Width] = all[fact];
        }
    }

    /// <summary>How many indices there are at most, with room to write four at once.</summary>
    public int Room => corners.Length * 3 + 1;

    /// <summary>Writes the indices of those that can be seen, in their order.</summary>
    /// <param name="seen">Has <see cref="Room"/>.</param>
    /// <returns>How many indices that are.</returns>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public int Sift(in Frustum frustum, Span<ushort> seen)
    {
        var (eye, left, right, bottom, top) = (frustum.Eye, frustum.Left, frustum.Right, frustum.Bottom, frustum.Top);
        var away = (new Vector3(eye.X, eye.Y, eye.Z) - eye.W * bounds.Center).Length() + eye.W * bounds.Size.Length() / 2;
        var least = Vector256.Create(-Margin * away);
        var count = 0;
        for (var i = 0; i < corners.Length; i += Width)
        {
            var block = facts.AsSpan(i / Width * 8, 8);
            var (x, y, z, radius) = (block[4], block[5], block[6], block[7]);
            var isSeen = Vector256.GreaterThan(block[0] * eye.X + block[1] * eye.Y + block[2] * eye.Z + block[3] * eye.W, least)
                & Reach(left) & Reach(right) & Reach(bottom) & Reach(top);
            for (var bits = isSeen.ExtractMostSignificantBits(); bits != 0; bits &= bits - 1, count += 3)
                if (i + BitOperations.TrailingZeroCount(bits) is var triangle && triangle < corners.Length)
                    Unsafe.WriteUnaligned(ref Unsafe.As<ushort, byte>(ref seen[count]), corners[triangle]);
                else
                    return count;

            Vector256<float> Reach(in Vector4 side) =>
                Vector256.GreaterThan(x * side.X + y * side.Y + z * side.Z + radius, Vector256.Create(-side.W));
        }
        return count;
    }

    /// <summary>What the wind can do to a triangle, see wind.glsl.</summary>
    /// <param name="size">Twice its area.</param>
    /// <returns>How many metres it moves at most, and by how much it turns, as a sine.</returns>
    static (float Reach, float Turn) Sway(in Vertex first, in Vertex second, in Vertex third, float size)
    {
        const float Ripple = 0.8f; // the share of its reach by which the wind moves differently what is a metre farther on
        var reach = Math.Max(first.Surface.W, Math.Max(second.Surface.W, third.Surface.W)) * MathF.Sqrt(2) / 255;
        if (reach == 0)
            return default;
        var (one, other) = (Vector3.Distance(first.Position, second.Position), Vector3.Distance(first.Position, third.Position));
        var (bent, otherBent) = (Bend(first, second, one), Bend(first, third, other));
        return (reach, (one * otherBent + other * bent + bent * otherBent) / size);

        float Bend(in Vertex from, in Vertex to, float distance) => Math.Abs(from.Surface.W - to.Surface.W) * MathF.Sqrt(2) / 255 + reach * Ripple * distance;
    }
}
