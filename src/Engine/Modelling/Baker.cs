namespace Engine.Modelling;

/// <summary>Finishes the triangles of a model: leaves out what nobody can ever see, and works out the light that stays.</summary>
/// <param name="sheets">All pieces of the model, freshly drawn.</param>
sealed class Baker(Sheet[] sheets)
{
    const int RaysToTheSun = 12;

    public void Bake()
    {
        Sheet[] wanted = [.. sheets.Where(sheet => sheet.Baking.Rays > 0 && sheet.Indices.Count > 0)];
        var fixtures = new TriangleTree(wanted.Where(sheet => !sheet.Baking.Moves && sheet.Baking.Darkens));
        foreach (var sheet in wanted)
            LeaveOutHidden(sheet, sheet.Baking.Moves ? new([sheet]) : fixtures);

        Sheet[] standing = [.. wanted.Where(sheet => sheet.StandsInFor == null)];
        var height = standing.SelectMany(sheet => sheet.Vertices.Select(vertex => Vector3.Transform(vertex.Position, sheet.ToModel).Y)).DefaultIfEmpty(1).Max();
        var model = new TriangleTree(standing.Where(sheet => sheet.Baking.Darkens));
        foreach (var sheet in standing)
            Light(sheet, model, height);
        foreach (var look in wanted.Except(standing))
            Light(look, new(standing.Where(sheet => sheet.Baking.Darkens && sheet != look.StandsInFor).Append(look)), height);
    }

    static void LeaveOutHidden(Sheet sheet, TriangleTree around)
    {
        var baking = sheet.Baking;
        var vertices = sheet.Vertices.ToArray();
        var indices = sheet.Indices.ToArray();
        var isHidden = new bool[vertices.Length];
        var isKept = new bool[indices.Length / 3];
        Parallel.For(0, vertices.Length, i => isHidden[i] = IsHidden(vertices[i].Position, vertices[i].Normal));
        Parallel.For(0, isKept.Length, i => isKept[i] = CanBeSeen(indices[3 * i], indices[3 * i + 1], indices[3 * i + 2]));
        Keep(sheet, isKept);

        bool IsHidden(Vector3 point, Vector3 normal)
        {
            point = Vector3.Transform(point + normal * baking.Lift, sheet.ToModel);
            normal = Vector3.TransformNormal(normal, sheet.ToModel);
            for (var k = 0; k < baking.Rays; k++)
                if (around.IsFree(point, Ray(normal, k, baking.Rays)))
                    return false;
            return true;
        }

        bool CanBeSeen(int a, int b, int c)
        {
            var (corner, second, third) = (vertices[a].Position, vertices[b].Position - vertices[a].Position, vertices[c].Position - vertices[a].Position);
            if (Vector3.Cross(second, third).Length() < 1e-8f)
                return false;
            if (!isHidden[a] || !isHidden[b] || !isHidden[c])
                return true;
            // Its corners are buried, but the middle may be open: posts, or plates under a trim.
            var normal = (vertices[a].Normal + vertices[b].Normal + vertices[c].Normal).Normalised();
            var longest = MathF.Max(second.Length(), MathF.Max(third.Length(), (third - second).Length()));
            var steps = 3 + (int)(longest / baking.Gap);
            for (var i = 1; i < steps; i++)
                for (var j = 1; i + j < steps; j++)
                    if (!IsHidden(corner + second * i / steps + third * j / steps, normal))
                        return true;
            return false;
        }
    }

    /// <summary>Drops the other triangles, and the corners that nothing uses any more.</summary>
    static void Keep(Sheet sheet, bool[] isKept)
    {
        var (vertices, indices) = (new List<Vertex>(), new List<int>());
        var moved = new Dictionary<int, int>();
        for (var i = 0; i < sheet.Indices.Count; i++)
        {
            var old = sheet.Indices[i];
            if (!isKept[i / 3])
                continue;
            if (moved.TryAdd(old, vertices.Count))
                vertices.Add(sheet.Vertices[old]);
            indices.Add(moved[old]);
        }
        sheet.Replace(vertices, indices);
    }

    static void Light(Sheet sheet, TriangleTree around, float height)
    {
        var baking = sheet.Baking;
        var vertices = sheet.Vertices.ToArray();
        Parallel.For(0, vertices.Length, i =>
        {
            ref var vertex = ref vertices[i];
            var normal = Vector3.TransformNormal(vertex.Normal, sheet.ToModel);
            var point = Vector3.Transform(vertex.Position, sheet.ToModel);
            var (albedo, surface) = (vertex.Albedo, vertex.Surface);
            var paint = surface.Z > 127 ? 1 : 1 - baking.Zenith * Math.Clamp(1 - point.Y / (baking.ZenithHeight ?? height), 0, 1);
            var sky = albedo.W < 255 ? albedo.W / 255f : SkyAbove(point + normal * baking.Lift, normal, baking, around);
            vertex.Albedo = new(albedo.X * paint / 255, albedo.Y * paint / 255, albedo.Z * paint / 255, sky);
            if (baking.Sun is { } sun)
                vertex.Surface = surface with { X = (byte)(255 * SunAbove(point + normal * 0.03f, normal, sun, around)) };
        });
        sheet.Replace([.. vertices], sheet.Indices);
    }

    static float SkyAbove(Vector3 point, Vector3 normal, Baking baking, TriangleTree around)
    {
        var darkness = 0f;
        for (var k = 0; k < baking.Rays; k++)
        {
            var ray = Ray(normal, k, baking.Rays);
            var reach = baking.IsOnGround && ray.Y < 0 ? MathF.Min(baking.Reach, MathF.Max(0, point.Y) / -ray.Y) : baking.Reach;
            darkness += 1 - around.Hit(point, ray, reach) / baking.Reach;
        }
        return Math.Clamp(1 - baking.Strength * darkness / baking.Rays, baking.Darkest, 1);
    }

    /// <summary>The part of the sun's disc that a point sees. The disc is drawn large, for soft shadows.</summary>
    static float SunAbove(Vector3 point, Vector3 normal, Vector3 sun, TriangleTree around)
    {
        if (Vector3.Dot(normal, sun) <= 0)
            return 0;
        var (right, up) = Sides(sun);
        var free = 0;
        for (var k = 0; k < RaysToTheSun; k++)
        {
            var (sine, cosine) = MathF.SinCos(k * 2.4f);
            var radius = 0.1f * MathF.Sqrt((k + 0.5f) / RaysToTheSun);
            if (around.IsFree(point, Vector3.Normalize(sun + radius * (right * cosine + up * sine)), 60))
                free++;
        }
        return (float)free / RaysToTheSun;
    }

    /// <summary>One of some rays from a surface, denser where they count more: straight up from it.</summary>
    static Vector3 Ray(Vector3 normal, int number, int count)
    {
        var (right, up) = Sides(normal);
        var part = (number + 0.5f) / count;
        var (sine, cosine) = MathF.SinCos(number * 2.399963f); // the golden angle spreads them evenly
        return MathF.Sqrt(part) * (right * cosine + up * sine) + normal * MathF.Sqrt(1 - part);
    }

    static (Vector3 Right, Vector3 Up) Sides(Vector3 normal)
    {
        var right = Vector3.Cross(normal, MathF.Abs(normal.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY).Normalised();
        return (right, Vector3.Cross(normal, right));
    }
}
