namespace Engine.Modelling;

/// <summary>The triangles of one piece while it is drawn, and the sheets of the pieces that hang on it.</summary>
/// <param name="isSketch">Whether only the pieces are wanted, and triangles are left out.</param>
sealed class Sheet(string name, Sheet? parent, Vector3 at, Quaternion turn, Baking baking, int detail, bool isSketch)
{
    public string Name => name;
    public Sheet? Parent => parent;
    public Vector3 At => at;
    public Quaternion Turn => turn;
    public Baking Baking => baking;
    public int Detail => detail;
    public bool IsSketch => isSketch;

    /// <summary>Whether corners are left out that hardly show: in what stands still, on weak machines.</summary>
    public bool IsThinned => detail == Model.Details - 1 && baking.Sun != null;

    /// <summary>Whether something is drawn on it, even if only sketched.</summary>
    public bool HasShape { get; set; }

    /// <summary>The piece that it can take the place of, if it is no part of the standing model.</summary>
    public Sheet? StandsInFor { get; init; }

    public List<Sheet> Children { get; } = [];
    public List<Vertex> Vertices { get; private set; } = [];
    public List<int> Indices { get; private set; } = [];

    /// <summary>From this piece into the model.</summary>
    public Matrix4x4 ToModel { get; } =
        Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(at) * (parent?.ToModel ?? Matrix4x4.Identity);

    /// <summary>This one and all below it, parents first.</summary>
    public IEnumerable<Sheet> All => Children.SelectMany(child => child.All).Prepend(this);

    public void Replace(List<Vertex> vertices, List<int> indices) => (Vertices, Indices) = (vertices, indices);

    /// <summary>Makes a mesh of what has become of the triangles.</summary>
    public Mesh ToMesh(Vertex[] vertices, int[] indices) => new Mesh { IsScenery = baking.Sun != null }.Set(vertices, indices);

    /// <summary>Joins corners that are the same in everything.</summary>
    public void Weld()
    {
        var places = new Dictionary<Vertex, int>();
        var vertices = new List<Vertex>();
        var moved = Vertices.ConvertAll(vertex =>
        {
            if (places.TryAdd(vertex, vertices.Count))
                vertices.Add(vertex);
            return places[vertex];
        });
        Replace(vertices, Indices.ConvertAll(index => moved[index]));
    }
}
