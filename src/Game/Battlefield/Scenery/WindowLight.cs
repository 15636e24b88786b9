namespace Game.Battlefield.Scenery;

/// <summary>What falls through a window onto the floor: four panes, a little askew.</summary>
/// <param name="Middle">Where it falls, on the map.</param>
/// <param name="Half">Metres from there to its sides.</param>
public readonly record struct WindowLight(Vector3 Middle, float Half)
{
    /// <summary>How much of it falls on a place of the map, from 0 to 1.</summary>
    public float At(Vector3 place)
    {
        const float Bar = 0.2f, Soft = 0.7f;
        var (half, way) = (Half, place - Middle);
        return PaneAt(MathF.Abs(way.X + way.Z * 0.25f)) * PaneAt(MathF.Abs(way.Z));

        float PaneAt(float way) => Math.Clamp((way - Bar) / Soft, 0, 1) * Math.Clamp((half - way) / Soft, 0, 1);
    }
}
