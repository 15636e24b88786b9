using System.Collections.Concurrent;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Engine.Modelling;

/// <summary>Makes the triangles of models on worker threads, once for the whole process, and keeps them on disk for the next start.</summary>
public static class Bakery
{
    /// <summary>Part of every key: a new one makes old results void.</summary>
    const int Version = 1;

    static readonly ConcurrentDictionary<(Model, int Detail), bool> Open = new();

    /// <summary>Whether all that has been asked for is there.</summary>
    public static bool IsIdle => Open.IsEmpty;

    /// <summary>How many models are still on their way.</summary>
    public static int Waiting => Open.Count;

    /// <summary>The finished triangles of a piece, or null while they are on their way.</summary>
    /// <param name="detail">0 for the closest look, 1 for battles, 2 for far away and weak machines.</param>
    public static Mesh? Get(ModelPiece piece, int detail) =>
        piece.Model.Baked(detail) is { IsCompletedSuccessfully: true } baked ? baked.Result[piece.Index] : null;

    /// <summary>The finest triangles of a piece that are finished by now, or null. It bakes nothing.</summary>
    public static Mesh? GetAny(ModelPiece piece) => piece.Model.Finished?[piece.Index];

    /// <summary>Whether a piece can be drawn at this detail. If not, it comes before all that nobody looks at yet.</summary>
    public static bool Hurry(ModelPiece piece, int detail)
    {
        var baking = piece.Model.Baked(detail);
        if (!baking.IsCompleted)
            Workers.Hurry(baking);
        return baking.IsCompleted;
    }

    /// <summary>Begins to bake all that a scene will show first, for whoever knows what comes next.</summary>
    public static void Prepare(SceneObject tree)
    {
        var detail = Screen.Quality == Quality.Low ? 2 : 1;
        foreach (var view in tree.FindAllBelow<ModelView>(inactive: true))
            if (view.Shape is ModelPiece piece)
                _ = piece.Model.Baked(detail);
    }

    /// <summary>Begins to bake a model.</summary>
    internal static Task<Mesh[]> Order(Model model, int detail)
    {
        Open[(model, detail)] = true;
        return Workers.Run(() =>
        {
            try
            {
                var sheets = model.Draft(detail);
                if (sheets.Length != model.Pieces.Count)
                    throw new InvalidOperationException($"At detail {detail} it has {sheets.Length} pieces, else {model.Pieces.Count}.");
                return Bake(sheets);
            }
            catch (Exception error)
            {
                Log.Error($"{model.GetType().Name} cannot be drawn.", error);
                throw;
            }
            finally
            {
                Open.TryRemove((model, detail), out _);
            }
        });
    }

    internal static Mesh[] Bake(Sheet[] sheets)
    {
        foreach (var sheet in sheets)
            sheet.Weld();
        var key = KeyOf(sheets);
        if (BakeStore.Load("models", key) is { } kept)
            return Read(kept, sheets);
        new Baker(sheets).Bake();
        Mesh[] meshes = [.. sheets.Select(sheet => sheet.ToMesh([.. sheet.Vertices], [.. sheet.Indices]))];
        BakeStore.Save("models", key, Write(meshes));
        return meshes;
    }

    static byte[] KeyOf(Sheet[] sheets)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(BitConverter.GetBytes(Version));
        foreach (var sheet in sheets)
        {
            hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(sheet.Vertices)));
            hash.AppendData(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(sheet.Indices)));
            hash.AppendData(MemoryMarshal.AsBytes([sheet.ToModel]));
            hash.AppendData(System.Text.Encoding.UTF8.GetBytes($"{sheet.Baking} {Array.IndexOf(sheets, sheet.StandsInFor)}{(sheet.IsThinned ? " thinned" : "")}"));
        }
        return hash.GetHashAndReset();
    }

    static byte[] Write(Mesh[] meshes)
    {
        using var bytes = new MemoryStream();
        foreach (var mesh in meshes)
        {
            bytes.Write(MemoryMarshal.AsBytes([mesh.Vertices.Length, mesh.Indices.Length]));
            bytes.Write(MemoryMarshal.AsBytes<Vertex>(mesh.Vertices));
            bytes.Write(MemoryMarshal.AsBytes<int>(mesh.Indices));
        }
        return bytes.ToArray();
    }

    static Mesh[] Read(ReadOnlySpan<byte> bytes, Sheet[] sheets)
    {
        var meshes = new Mesh[sheets.Length];
        for (var i = 0; i < meshes.Length; i++)
        {
            var (vertices, indices) = (new Vertex[MemoryMarshal.Read<int>(bytes)], new int[MemoryMarshal.Read<int>(bytes[4..])]);
            bytes = Fill(MemoryMarshal.AsBytes(vertices.AsSpan()), bytes[8..]);
            bytes = Fill(MemoryMarshal.AsBytes(indices.AsSpan()), bytes);
            meshes[i] = sheets[i].ToMesh(vertices, indices);
        }
        return meshes;
    }

    static ReadOnlySpan<byte> Fill(Span<byte> to, ReadOnlySpan<byte> from)
    {
        from[..to.Length].CopyTo(to);
        return from[to.Length..];
    }
}
