namespace Engine.Effects;

/// <summary>The light of a lamp on level ground: a sector with a bright edge. Behind what stands in its way it is dark.</summary>
public sealed class LightCone : Visual<LightCone>
{
    const int Rays = 28;

    /// <summary>Metres: where it begins, and how broad its edge is.</summary>
    const float Root = 0.9f, Edge = 0.22f;

    /// <summary>How much of its strength is left far away, and how much more there is at the edge.</summary>
    const float Far = 0.45f, Bright = 1.5f;

    readonly (Vector3 Way, float Length)[] rays = new (Vector3, float)[Rays + 1];

    public Color Color { get; set; } = Color.White;

    /// <summary>Metres.</summary>
    public float Radius { get; set; } = 5;

    /// <summary>How far aside it shines, in degrees.</summary>
    public float Breadth { get; set; } = 30;

    internal void Draw(EffectBatch batch)
    {
        var eye = Object.Position;
        var floor = eye with { Y = Ground.HeightBelow(eye) };
        var ahead = (Object.Forward with { Y = 0 }).Normalised();
        for (var i = 0; i <= Rays; i++)
        {
            var way = Vector3.Transform(ahead, Space.Turn(0, Breadth * (2f * i / Rays - 1)));
            rays[i] = (way, World.Ray(eye, way, out var hit, Layer.Default, Radius, triggers: false) ? hit.Distance : Radius);
        }
        for (var i = 0; i < Rays; i++)
        {
            var (left, right) = (rays[i], rays[i + 1]);
            Patch(left.Way, right.Way, Root, Root, left.Length - Edge, right.Length - Edge, 1, Far);
            if (left.Length == Radius && right.Length == Radius)
                Patch(left.Way, right.Way, Radius - Edge, Radius - Edge, Radius, Radius, Bright, Bright);
        }

        void Patch(Vector3 left, Vector3 right, float leftFrom, float rightFrom, float leftTo, float rightTo, float from, float to) => batch.Stain(
            Corner(left, leftFrom, from), Corner(right, rightFrom, from), Corner(right, MathF.Max(Root, rightTo), to), Corner(left, MathF.Max(Root, leftTo), to), softness: 0.5f, rough: 0, square: 0);

        (Vector3, Vector2, Color) Corner(Vector3 way, float far, float strength) => (floor + way * far, default, Color.Fade(strength));
    }
}
