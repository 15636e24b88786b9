namespace Engine.Desktop.Drawing;

/// <summary>Collects what one pass draws, so that all that have the same triangles need one call.</summary>
sealed class Batches : IDisposable
{
    readonly Dictionary<GpuMesh, List<Instance>> queues = [];
    readonly List<List<Instance>> lists = []; // in the order of a pass, so that most meshes meet the list again that has grown for them
    readonly InstanceBuffer buffer = new();
    Instance[] all = new Instance[64];

    public bool IsEmpty => queues.Count == 0;

    public void Add(GpuMesh mesh, in Instance instance)
    {
        if (!queues.TryGetValue(mesh, out var queue))
        {
            if (queues.Count == lists.Count)
                lists.Add([]);
            queues[mesh] = queue = lists[queues.Count];
        }
        queue.Add(instance);
    }

    /// <summary>Draws everything with the shader in use, and forgets it.</summary>
    public void Draw()
    {
        if (queues.Count == 0)
            return;
        var count = 0;
        foreach (var queue in queues.Values)
        {
            if (count + queue.Count > all.Length)
                Array.Resize(ref all, (count + queue.Count) * 2);
            queue.CopyTo(all, count);
            count += queue.Count;
        }
        buffer.Set(all.AsSpan(..count));
        var first = 0;
        foreach (var (mesh, queue) in queues)
        {
            mesh.Draw(buffer, first, queue.Count);
            first += queue.Count;
            queue.Clear();
        }
        queues.Clear();
    }

    public void Dispose() => buffer.Dispose();
}
