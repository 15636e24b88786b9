namespace Game.Tanks.T1501;

/// <summary>Six beads between the tank and its head, wherever that hangs. Far apart they grow long and thin, and tremble.</summary>
public sealed class Neck : Component, IStaysOnModel
{
    /// <summary>How far the neck rises from the tank, and how far the head hangs from its end, in metres.</summary>
    const float Rise = 0.62f, Bend = 0.34f;

    /// <summary>Metres from which on it trembles, how far at most, and how often in a second.</summary>
    const float Slack = 2.4f, Shiver = 0.05f, Shivers = 17;

    /// <summary>The thinnest that a bead gets, as a share of its width.</summary>
    const float Thinnest = 0.6f;

    /// <summary>What it looks like when it is about to tear.</summary>
    static readonly Color Hot = new(1.5f, 0.42f, 0.2f);

    ModelView[] views = [];

    /// <summary>How hard it pulls, from 0 to 1: all see what is coming.</summary>
    public float Tension { get; set; }

    public required SceneObject Root { get; init; }
    public required SceneObject Nape { get; init; }
    public required SceneObject[] Beads { get; init; }

    protected override void OnCreate() => views = [.. Beads.Select(static bead => bead.Get<ModelView>())];

    protected override void OnLateUpdate()
    {
        var (from, to) = (Root.Position, Nape.Position);
        var strain = Math.Clamp((Vector3.Distance(from, to) - Slack) / 8, 0, 1);
        var sway = Vector3.Cross(to - from, Vector3.UnitY).Normalised() * (strain * Shiver);
        for (var i = 0; i < Beads.Length; i++)
        {
            var share = (i + 0.5f) / Beads.Length;
            var (place, way) = At(from, Root.Up, to, Nape.Up - Nape.Forward, share);
            var length = way.Length() / Beads.Length / T1501Model.BeadLength;
            var width = Math.Max(Thinnest, 1 / MathF.Sqrt(Math.Max(1, length)));
            var bead = Beads[i];
            bead.Position = place + sway * MathF.Sin(((float)Time.Now * Shivers + i * 0.31f) * MathF.Tau);
            bead.Rotation = Space.Look(way);
            bead.LocalScale = new(width, width, Math.Max(1, length));
            views[i].Color = Color.Lerp(Color.White, Hot, Tension * Tension);
        }
    }

    /// <summary>A place on the neck, and how that goes on there.</summary>
    /// <param name="up">In which direction it leaves the tank.</param>
    /// <param name="back">In which direction it leaves the head.</param>
    /// <param name="share">Of the way, from the tank to the head.</param>
    public static (Vector3 Place, Vector3 Way) At(Vector3 root, Vector3 up, Vector3 nape, Vector3 back, float share)
    {
        var (t, s, b, c) = (share, 1 - share, root + up * Rise, nape + back * Bend);
        return (root * (s * s * s) + b * (3 * s * s * t) + c * (3 * s * t * t) + nape * (t * t * t),
            ((b - root) * (s * s) + (c - b) * (2 * s * t) + (nape - c) * (t * t)) * 3);
    }
}
