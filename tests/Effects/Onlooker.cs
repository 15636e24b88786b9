namespace Tests.Effects;

/// <summary>Looks at the effects from 20 metres above, as a window would in each frame.</summary>
sealed class Onlooker
{
    static readonly Matrix4x4 AllInView = new() { M44 = 1000 };

    readonly EffectBatch batch = new();

    public Layers Layers { get; set; } = Layers.All;
    public SceneObject? Only { get; set; }
    public Quality Quality { get; set; } = Quality.High;

    /// <summary>Opens its eyes: until then it is as if there were no window.</summary>
    public static void Arrive() => Screen.Size = Screen.UsualSize;

    public EffectBatch Look()
    {
        batch.Gather(new(new(0, 20, 0), Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitY, AllInView, Screen.Size, 0, Quality, Layers, Only));
        return batch;
    }

    /// <summary>Lets the game go on, looking all the time.</summary>
    public EffectBatch Watch(float seconds)
    {
        Arrive();
        for (var frames = (int)MathF.Round(seconds / Time.Step); frames > 0; frames--)
        {
            Frames();
            Look();
        }
        return batch;
    }

    /// <summary>The middles of all quads, in the order in which they are drawn.</summary>
    public Vector3[] Places => [.. batch.Vertices.ToArray().Chunk(4).Select(corners => corners.Aggregate(Vector3.Zero, (sum, corner) => sum + corner.Position) / 4)];
}
