/*
 * Picks the point lights with the greatest weight around a focus and keeps them in three parallel
 * arrays, strongest first. Choose fills these anew, and Reach and the readers of Places and Light
 * rely on its last result.
 */
namespace Engine.Desktop.Drawing;

/// <summary>The point lights that matter most around a place: a shader has room for a few.</summary>
sealed class LampChoice(int most)
{
    readonly Vector4[] places = new Vector4[most];
    readonly Vector3[] light = new Vector3[most];
    readonly float[] weights = new float[most];

    public int Count { get; private set; }

    /// <summary>Place and radius.</summary>
    public ReadOnlySpan<Vector4> Places => places;
    /// <summary>
    /// Like Places, this spans all slots; those from Count on may hold lamps of an earlier choice.
    /// </summary>
    public ReadOnlySpan<Vector3> Light => light;

    /// <summary>Whether one of them lights something of a box.</summary>
    public bool Reach(in Bounds box)
    {
        foreach (var lamp in places.AsSpan(..Count))
        {
            var place = new Vector3(lamp.X, lamp.Y, lamp.Z);
            // Clamping gives the point of the box nearest to the lamp, which is the lamp itself if
            // it is inside.
            if (Vector3.DistanceSquared(place, Vector3.Clamp(place, box.Min, box.Max)) < lamp.W * lamp.W)
                return true;
        }
        return false;
    }

    public void Choose(Vector3 focus)
    {
        Count = 0;
        foreach (var lamp in PointLight.All)
        {
            var place = lamp.Object.Position;
            // Strength 2 and radius 10 at a distance of 4 give 20 / 5 = 4; the 1 avoids a division
            // by zero at the focus.
            var weight = lamp.Strength * lamp.Radius / (1 + Vector3.Distance(place, focus));
            if (weight <= 0 || Count == most && weight <= weights[most - 1])
                continue;
            // When full, the weakest gives way: 5 coming to 9, 6, 4, 2 leaves 9, 6, 5, 4.
            var slot = Count < most ? Count++ : most - 1;
            for (; slot > 0 && weights[slot - 1] < weight; slot--)
                (places[slot], light[slot], weights[slot]) = (places[slot - 1], light[slot - 1], weights[slot - 1]);
            (places[slot], light[slot], weights[slot]) = (new(place, lamp.Radius), lamp.Color.ToLight(lamp.Strength), weight);
        }
    }
}
