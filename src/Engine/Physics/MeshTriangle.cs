using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>One triangle of a mesh collider.</summary>
sealed class MeshTriangle(Collider owner, TriangleMesh mesh, int index) : TriangleShape(mesh, index)
{
    public Collider Owner => owner;

    /// <summary>Unlike the solver's own test, it also hits the edges: no ray slips through between two triangles.</summary>
    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        const float tolerance = 1e-4f;
        ref readonly var corners = ref Mesh.Indices[Index];
        Vector3 a = Mesh.Vertices[corners.IndexA], ab = (Vector3)Mesh.Vertices[corners.IndexB] - a, ac = (Vector3)Mesh.Vertices[corners.IndexC] - a;
        (normal, lambda) = (default, float.MaxValue);

        var face = Vector3.Cross(ab, ac);
        var approach = -Vector3.Dot(direction, face);
        if (approach <= 0) // seen from behind, or along the face
            return false;
        var fromA = origin - a;
        var distance = Vector3.Dot(fromA, face) / approach;
        var across = Vector3.Cross(fromA, direction);
        var (alongAb, alongAc) = (Vector3.Dot(ac, across) / approach, -Vector3.Dot(ab, across) / approach);
        if (distance < 0 || alongAb < -tolerance || alongAc < -tolerance || alongAb + alongAc > 1 + tolerance)
            return false;
        (normal, lambda) = (face.Normalised(), distance);
        return true;
    }
}
