namespace Game.DevTools.Trials;

/// <summary>Draws lines into the scene, for what one cannot see otherwise: a force, a contact, a curve. It lies at the origin.</summary>
sealed class Lines : Component
{
    /// <summary>Metres from the middle of a line to its edges.</summary>
    const float Radius = 0.02f;

    readonly List<(Vector3 From, Vector3 To, Color Color, double Until)> lines = [];
    readonly Mesh mesh = new();

    [field: ThreadStatic] static Lines? Instance { get => field.Alive(); set; }

    /// <summary>Nothing happens in a scene without such lines.</summary>
    /// <param name="seconds">For how long one sees it; 0 for a single frame.</param>
    public static void Draw(Vector3 from, Vector3 to, Color color, float seconds = 0) => Instance?.lines.Add((from, to, color, Time.Now + seconds));

    protected override void OnCreate()
    {
        Instance = this;
        Object.Add(new SceneObject("lines") { new ModelView { Shape = mesh, CastsShadow = false } });
    }

    protected override void OnLateUpdate()
    {
        var (vertices, indices) = (new List<Vertex>(), new List<int>());
        foreach (var (from, to, color, _) in lines)
            Add(from, to, color, vertices, indices);
        mesh.Set([.. vertices], [.. indices]);
        lines.RemoveAll(static line => line.Until <= Time.Now);
    }

    /// <summary>A beam with three sides: one sees it from everywhere.</summary>
    static void Add(Vector3 from, Vector3 to, Color color, List<Vertex> vertices, List<int> indices)
    {
        var turn = Space.Look(to - from);
        var start = vertices.Count;
        for (var side = 0; side < 3; side++)
        {
            var outwards = Vector3.Transform(Vector3.Transform(Vector3.UnitY, Space.Turn(0, 0, side * 120)), turn);
            foreach (var end in new[] { from, to })
                vertices.Add(new() { Position = end + outwards * Radius, Normal = outwards, Albedo = new(color.R, color.G, color.B, 1), Surface = new(0, 0, 1, 0) });
        }
        for (var side = 0; side < 3; side++)
        {
            var (a, b) = (start + side * 2, start + (side + 1) % 3 * 2);
            indices.AddRange([a, a + 1, b, b, a + 1, b + 1, a, b, a + 1, b, b + 1, a + 1]);
        }
    }
}
