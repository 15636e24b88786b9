using System.Collections.Concurrent;
using System.Runtime.Intrinsics;

namespace Engine.Modelling;

/// <summary>Eight rays from one point, which the processor follows all at once. Their directions have length 1.</summary>
readonly record struct Rays(Vector3 From, Vector256<float> X, Vector256<float> Y, Vector256<float> Z)
{
    static readonly ConcurrentDictionary<int, Rays[]> Domes = new();

    /// <summary>Rays all around z, denser where they count more: straight along it.</summary>
    /// <param name="count">How many; a multiple of eight.</param>
    public static Rays[] Dome(int count) => Domes.GetOrAdd(count, MakeDome);

    /// <summary>Slightly spread rays along z, over a disc of the given radius one metre away.</summary>
    public static Rays[] Beam(int count, float radius) => Pack(Spiral(count).Select(turn => new Vector3(turn * radius, 1)));

    /// <summary>The same rays from elsewhere, with their z along another direction.</summary>
    public Rays At(Vector3 from, Vector3 direction)
    {
        var right = Vector3.Cross(direction, MathF.Abs(direction.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY).Normalised();
        var up = Vector3.Cross(direction, right);
        return new(from, X * right.X + Y * up.X + Z * direction.X, X * right.Y + Y * up.Y + Z * direction.Y, X * right.Z + Y * up.Z + Z * direction.Z);
    }

    static Rays[] MakeDome(int count) => Pack(Spiral(count).Select(turn => new Vector3(turn, MathF.Sqrt(1 - turn.LengthSquared()))));

    /// <summary>Points spread evenly over a disc of radius 1.</summary>
    static IEnumerable<Vector2> Spiral(int count)
    {
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.399963f); // the golden angle never repeats itself
            yield return new Vector2(cosine, sine) * MathF.Sqrt((i + 0.5f) / count);
        }
    }

    /// <summary>Puts neighbours together: they meet the same things.</summary>
    static Rays[] Pack(IEnumerable<Vector3> directions) => [.. directions.Select(Vector3.Normalize).OrderBy(ray => MathF.Atan2(ray.Y, ray.X)).Chunk(8)
        .Select(eight => new Rays(default, Lanes(eight, ray => ray.X), Lanes(eight, ray => ray.Y), Lanes(eight, ray => ray.Z)))];

    static Vector256<float> Lanes(Vector3[] rays, Func<Vector3, float> part) => Vector256.Create([.. rays.Select(part)]);
}
