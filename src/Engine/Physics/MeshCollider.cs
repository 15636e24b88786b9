using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>
/// Has the shape of a mesh. Its triangles can only be touched from outside, and are meant for slopes and other parts of the scene;
/// give bodies the hull, which is much faster and has an inside.
/// </summary>
public sealed class MeshCollider : Collider
{
    /// <summary>Set it again after its triangles have changed.</summary>
    public required Mesh Mesh
    {
        get;
        set
        {
            field = value;
            Reshape();
        }
    }

    /// <summary>Takes the tightest shape around the mesh that has no dents.</summary>
    public bool IsHull { get; set => Change(ref field, value); }

    private protected override bool IsConvex => IsHull;

    internal override void Weigh(out JSymmetricMatrix inertia, out JVector center, out float mass)
    {
        if (IsHull)
        {
            base.Weigh(out inertia, out center, out mass);
            return;
        }
        var bounds = Bounds.None; // triangles have no inside: the box around them has to do
        foreach (var shape in Shapes)
        {
            shape.CalculateBoundingBox(JQuaternion.Identity, JVector.Zero, out var box);
            bounds = bounds.With(new Bounds(box.Min, box.Max));
        }
        var whole = new PlacedShape(this, new BoxShape(Vector3.Max(bounds.Size, new(0.001f))));
        whole.Place(bounds.Center, Quaternion.Identity);
        whole.CalculateMassInertia(out inertia, out center, out mass);
    }

    private protected override RigidBodyShape[] Make(Placement placement)
    {
        var corners = Array.ConvertAll(Mesh.Vertices, vertex => (JVector)(vertex.Position * placement.Scale));
        if (IsHull)
            return [new PlacedShape(this, new PointCloudShape(corners.AsSpan()))];
        var offset = placement.At - (BodyNow?.MassOffset ?? default);
        var triangles = new JTriangle[Mesh.Indices.Length / 3];
        for (var i = 0; i < triangles.Length; i++) // the solver has them the other way round
            triangles[i] = new(At(3 * i), At(3 * i + 2), At(3 * i + 1));
        var mesh = new TriangleMesh(triangles.AsSpan(), ignoreDegenerated: true);
        return [.. Enumerable.Range(0, mesh.Indices.Length).Select(index => new MeshTriangle(this, mesh, index))];

        JVector At(int index) => offset + Vector3.Transform(corners[Mesh.Indices[index]], placement.Turn);
    }
}
