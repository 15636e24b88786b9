/*
 * Bakes the drawn sheets of a model in place. Bake first drops triangles that no ray can leave,
 * then lights the standing sheets, then the other looks, and thins last, so that light is worked
 * out against the triangles before thinning. LeaveOutHidden and Light both send bundles of rays
 * through a TriangleTree, on parallel workers that each write only their own array slot, and hand
 * the result back through Sheet.Replace. Sheets without rays or triangles are passed over and stay
 * as drawn.
 */
using System.Runtime.Intrinsics;

namespace Engine.Modelling;

/// <summary>Finishes the triangles of a model: leaves out what nobody can ever see, and works out the light that stays.</summary>
/// <param name="sheets">All pieces of the model, freshly drawn.</param>
sealed class Baker(Sheet[] sheets)
{
    /// <summary>The disc of the sun is drawn large, for soft shadows.</summary>
    static readonly Rays[] Sunbeam = Rays.Beam(16, 0.1f);

    public void Bake()
    {
        Sheet[] wanted = [.. sheets.Where(sheet => sheet.Baking.Rays > 0 && sheet.Indices.Count > 0)];
        var fixtures = new TriangleTree(wanted.Where(sheet => !sheet.Baking.Moves && sheet.Baking.Darkens));
        // A moving sheet is tested against itself alone, so triangles that only another piece
        // covers are kept.
        foreach (var sheet in wanted)
            LeaveOutHidden(sheet, sheet.Baking.Moves ? new([sheet]) : fixtures);

        Sheet[] standing = [.. wanted.Where(sheet => sheet.StandsInFor == null)];
        // With no corner left the height is 1, as Max would throw on an empty sequence.
        var height = standing.SelectMany(sheet => sheet.Vertices.Select(vertex => Vector3.Transform(vertex.Position, sheet.ToModel).Y)).DefaultIfEmpty(1).Max();
        var model = new TriangleTree(standing.Where(sheet => sheet.Baking.Darkens));
        foreach (var sheet in standing)
            Light(sheet, model, height);
        // Another look is lit as if it had taken its original's place: the original leaves the
        // tree and the look joins it, even if its Darkens is false.
        foreach (var look in wanted.Except(standing))
            Light(look, new(standing.Where(sheet => sheet.Baking.Darkens && sheet != look.StandsInFor).Append(look)), height);
        Parallel.ForEach(wanted.Where(sheet => sheet.IsThinned), Workers.Together, static sheet => Keep(sheet, Thinner.Thin([.. sheet.Vertices], [.. sheet.Indices])));
    }

    static void LeaveOutHidden(Sheet sheet, TriangleTree around)
    {
        var baking = sheet.Baking;
        var vertices = sheet.Vertices.ToArray();
        var indices = sheet.Indices.ToArray();
        var isHidden = new bool[vertices.Length];
        var isKept = new bool[indices.Length / 3];
        // Must finish before the next loop, which reads isHidden for the corners of each triangle.
        Parallel.For(0, vertices.Length, Workers.Together, i => isHidden[i] = IsHidden(vertices[i].Position, vertices[i].Normal));
        Parallel.For(0, isKept.Length, Workers.Together, i => isKept[i] = CanBeSeen(indices[3 * i], indices[3 * i + 1], indices[3 * i + 2]));
        Keep(sheet, indices.Where((_, i) => isKept[i / 3]));

        bool IsHidden(Vector3 point, Vector3 normal)
        {
            point = Vector3.Transform(point + normal * baking.Lift, sheet.ToModel);
            normal = Vector3.TransformNormal(normal, sheet.ToModel);
            foreach (var rays in Rays.Dome(baking.Rays))
                if (around.CountFree(rays.At(point, normal)) > 0)
                    return false;
            return true;
        }

        bool CanBeSeen(int a, int b, int c)
        {
            var (corner, second, third) = (vertices[a].Position, vertices[b].Position - vertices[a].Position, vertices[c].Position - vertices[a].Position);
            // The length is twice the area: triangles with next to none go, even if their corners
            // are open.
            if (Vector3.Cross(second, third).Length() < 1e-8f)
                return false;
            if (!isHidden[a] || !isHidden[b] || !isHidden[c])
                return true;
            // Its corners are buried, but the middle may be open: posts, or plates under a trim.
            var normal = (vertices[a].Normal + vertices[b].Normal + vertices[c].Normal).Normalised();
            var longest = MathF.Max(second.Length(), MathF.Max(third.Length(), (third - second).Length()));
            // Keeps the tested points closer together than Gap: with a longest side of 0.2 and a
            // Gap of 0.07 there are 3 + 2 = 5 steps, so 6 inner points. The least, 3 steps, tests
            // only the centre.
            var steps = 3 + (int)(longest / baking.Gap);
            for (var i = 1; i < steps; i++)
                for (var j = 1; i + j < steps; j++)
                    if (!IsHidden(corner + second * i / steps + third * j / steps, normal))
                        return true;
            return false;
        }
    }

    /// <summary>Drops all other triangles, and the corners that nothing uses any more.</summary>
    static void Keep(Sheet sheet, IEnumerable<int> kept)
    {
        var (vertices, indices) = (new List<Vertex>(), new List<int>());
        var moved = new Dictionary<int, int>();
        foreach (var old in kept)
        {
            // Numbers corners in the order they first appear: kept 7, 2, 7 becomes indices 0, 1, 0
            // with old corners 7 and 2.
            if (moved.TryAdd(old, vertices.Count))
                vertices.Add(sheet.Vertices[old]);
            indices.Add(moved[old]);
        }
        sheet.Replace(vertices, indices);
    }

    static void Light(Sheet sheet, TriangleTree around, float height)
    {
        var baking = sheet.Baking;
        var top = baking.ZenithHeight ?? height;
        var vertices = sheet.Vertices.ToArray();
        Parallel.For(0, vertices.Length, Workers.Together, i =>
        {
            ref var vertex = ref vertices[i];
            var normal = Vector3.TransformNormal(vertex.Normal, sheet.ToModel);
            var point = Vector3.Transform(vertex.Position, sheet.ToModel);
            var (albedo, surface) = (vertex.Albedo, vertex.Surface);
            // With Zenith 0.28 and top 2, a corner at height 0.5 gets 1 - 0.28 * 0.75 = 0.79;
            // below zero it stays at 0.72.
            var paint = surface.Z > 127 || point.Y >= top ? 1 : 1 - baking.Zenith * Math.Clamp(1 - point.Y / top, 0, 1);
            var sky = SkyAbove(point + normal * baking.Lift, normal, baking, around);
            // The paint is multiplied into the colour, so a second run over the same sheet would
            // darken it again.
            vertex.Albedo = new(albedo.X * paint / 255, albedo.Y * paint / 255, albedo.Z * paint / 255, sky);
            if (baking.Sun is { } sun)
                vertex.Surface = surface with { X = (byte)(255 * SunAbove(point + normal * 0.03f, normal, sun, around)) };
        });
        sheet.Replace([.. vertices], sheet.Indices);
    }

    static float SkyAbove(Vector3 point, Vector3 normal, Baking baking, TriangleTree around)
    {
        var way = Vector256<float>.Zero;
        foreach (var dome in Rays.Dome(baking.Rays))
        {
            var rays = dome.At(point, normal);
            var reach = Vector256.Create(baking.Reach);
            // A falling ray ends at height 0: from 0.1 up, with a Y of -0.5, after 0.2. Lanes that
            // do not fall keep the full reach, so their quotient is thrown away.
            if (baking.IsOnGround)
                reach = Vector256.ConditionalSelect(Vector256.LessThan(rays.Y, Vector256<float>.Zero),
                    Vector256.Min(reach, Vector256.Create(MathF.Max(0, point.Y)) / -rays.Y), reach);
            way += around.Reach(rays, reach);
        }
        // The free lengths are compared with the most they could be: 15 of 0.5 * 40 = 20 is a
        // darkness of 0.25, and a Strength of 1.05 leaves about 0.74.
        var darkness = 1 - Vector256.Sum(way) / (baking.Reach * baking.Rays);
        return Math.Clamp(1 - baking.Strength * darkness, baking.Darkest, 1);
    }

    /// <summary>The part of the sun that a point sees.</summary>
    static float SunAbove(Vector3 point, Vector3 normal, Vector3 sun, TriangleTree around) =>
        Vector3.Dot(normal, sun) <= 0 ? 0 : Sunbeam.Sum(rays => around.CountFree(rays.At(point, sun), reach: 60)) / 16f;
}
