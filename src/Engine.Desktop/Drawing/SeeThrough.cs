using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>Draws things through which one sees others: the farthest first, and of each only what is nearest.</summary>
sealed class SeeThrough : IDisposable
{
    readonly List<(float Distance, GpuMesh Mesh, Instance Instance)> things = [];
    readonly List<Instance> instances = [];
    readonly InstanceBuffer buffer = new();

    public bool IsEmpty => things.Count == 0;

    /// <summary>Whether one of them needs the shader for what glows, burns or dissolves.</summary>
    public bool IsSpecial { get; private set; }

    public void Add(float distance, GpuMesh mesh, in Instance instance, bool isSpecial)
    {
        things.Add((distance, mesh, instance));
        IsSpecial |= isSpecial;
    }

    /// <summary>Draws everything with the shader in use, and forgets it.</summary>
    public void Draw()
    {
        things.Sort(static (one, other) => other.Distance.CompareTo(one.Distance));
        foreach (var thing in things)
            instances.Add(thing.Instance);
        buffer.Set(CollectionsMarshal.AsSpan(instances));
        for (var i = 0; i < things.Count; i++)
        {
            Rlgl.ColorMask(false, false, false, false);
            things[i].Mesh.Draw(buffer, i, 1);
            Rlgl.ColorMask(true, true, true, true);
            things[i].Mesh.Draw(buffer, i, 1);
        }
        things.Clear();
        instances.Clear();
        IsSpecial = false;
    }

    public void Dispose() => buffer.Dispose();
}
