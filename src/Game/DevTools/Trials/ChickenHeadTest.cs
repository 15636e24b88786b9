namespace Game.DevTools.Trials;

/// <summary>Keeps its place in the world while a body moves below it, as a hen does with her head, until it is too far behind.</summary>
sealed class ChickenHeadTest : Component
{
    /// <summary>How large a place is drawn, in metres, and of how many lines a circle is made.</summary>
    const float Radius = 0.15f;
    const int Segments = 32;

    Vector3 stableWorldPos, localOffset;
    Quaternion stableWorldRot;
    float currentDistance;
    bool justSnapped;

    public required SceneObject bodyTransform { get; init; }

    /// <summary>Metres, over the ground.</summary>
    public float snapDistance { get; init; } = 1;

    /// <summary>Shows how far it is behind, and whether it has just caught up.</summary>
    public required Label Distance { get; init; }

    /// <inheritdoc cref="Distance"/>
    public required Label State { get; init; }

    protected override void OnStart() => (stableWorldPos, stableWorldRot, localOffset) = (Object.Position, Object.Rotation, Object.LocalPosition);

    protected override void OnLateUpdate()
    {
        var anchor = bodyTransform.PointToWorld(localOffset);
        currentDistance = ((stableWorldPos - anchor) with { Y = 0 }).Length();
        justSnapped = currentDistance >= snapDistance;
        if (justSnapped)
            stableWorldPos = anchor;
        (Object.Position, Object.Rotation) = (stableWorldPos, stableWorldRot);
        Distance.Text = $"偏移距离: {currentDistance:F2}  /  SNAP 阈值: {snapDistance:F1}";
        (State.Text, State.Color) = justSnapped ? (">>> SNAP 触发! <<<", TrialColors.Yellow) : ("HOLD 状态稳定", TrialColors.Green);
        Circle(stableWorldPos, Radius, TrialColors.Green);
        Circle(anchor, Radius, TrialColors.Red);
        Circle(anchor, snapDistance, TrialColors.Yellow);
        Lines.Draw(stableWorldPos, anchor, TrialColors.Yellow);
    }

    static void Circle(Vector3 middle, float radius, Color color)
    {
        for (var i = 0; i < Segments; i++)
            Lines.Draw(At(i), At(i + 1), color);

        Vector3 At(int i) => middle + Vector3.Transform(Vector3.UnitZ, Space.Turn(0, i * 360f / Segments)) * radius;
    }
}
