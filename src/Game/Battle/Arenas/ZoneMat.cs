using Game.Combat;
using Game.Devices;
using Game.Presentation.Audio;

namespace Game.Battle.Arenas;

/// <summary>
/// The play mat of a zone, put together from soft tiles. Whoever takes the zone sees his colour run over them from the middle on: they hop, and come down
/// as his.
/// </summary>
sealed class ZoneMat : VComponent
{
    /// <summary>From side to side, in metres.</summary>
    public const float Size = 8;

    /// <summary>How many tiles lie side by side, and how thick they are, in metres.</summary>
    const int Tiles = 8;
    const float Thickness = 0.07f;

    /// <summary>How fast the colour runs, in metres per second; how long a tile hops, in seconds, and how high, in metres.</summary>
    const float Pace = 7, HopTime = 0.32f, HopHeight = 0.22f;

    static readonly Color Nobodys = Color.Hex(0xF5C64A), Pale = Color.Hex(0xE9DFCB);

    /// <summary>The share of its holder's colour: tanks must stand out from it.</summary>
    const float Tint = 0.62f;

    Mesh mesh = null!;
    Vector3[] resting = [];

    /// <summary>By corners: how light it is, and how far its tile lies from the middle.</summary>
    (float Light, float Way)[] looks = [];

    ZoneDye? dye;
    Color before, now;
    int? holder;
    float age = float.MaxValue;

    /// <summary>Says which team holds the zone; 0 if none does.</summary>
    public required Func<int> Holder { get; init; }

    /// <summary>Shows it.</summary>
    public required ModelView View { get; init; }

    protected override void OnCreate()
    {
        if (!Config.activateFX)
        {
            IsEnabled = false;
            return;
        }
        dye = Scene.Find<ZoneDye>();
        mesh = (Mesh)View.Shape;
        resting = [.. mesh.Vertices.Select(static vertex => vertex.Position)];
        looks = [.. mesh.Vertices.Select(static vertex => (vertex.Albedo.X / 255f, TileOf(vertex.Position).Length()))];
    }

    /// <summary>Who comes late finds it in the right colour, and hears nothing of how it came to that.</summary>
    protected override void OnUpdate()
    {
        var taker = Holder();
        var color = taker == 0 ? dye.Alive()?.Color ?? Nobodys : Color.Lerp(Pale, SideColor.Of(taker), Tint);
        if (color != now)
        {
            (before, now, age) = (now, color, holder == null ? float.MaxValue / 2 : 0);
            if (holder != null && holder != taker)
                Tell(holder.Value, taker);
            holder = taker;
        }
        else if (age > Size / Pace + HopTime)
            return;
        age += Time.Delta;
        Paint();
    }

    void Tell(int old, int taker)
    {
        if (taker > 0 && taker == BaseCampObject.localTeamID)
            BattlefieldSounds.ZoneTaken.PlayAt(Object.Position);
        else if (taker > 0 || old == BaseCampObject.localTeamID)
            BattlefieldSounds.ZoneLost.PlayAt(Object.Position);
    }

    void Paint()
    {
        for (var i = 0; i < resting.Length; i++)
        {
            var (light, way) = looks[i];
            var hop = Math.Clamp((age - way / Pace) / HopTime, 0, 1);
            var color = (hop < 0.5f ? before : now) * light;
            ref var corner = ref mesh.Vertices[i];
            corner.Position = resting[i] + new Vector3(0, HopHeight * MathF.Sin(hop * MathF.PI), 0);
            corner.Albedo = new(color.R, color.G, color.B, 1);
        }
        mesh.Set(mesh.Vertices, mesh.Indices);
    }

    /// <summary>The middle of the tile on which something is.</summary>
    static Vector2 TileOf(Vector3 place)
    {
        const float Side = Size / Tiles;
        return new((MathF.Floor(place.X / Side) + 0.5f) * Side, (MathF.Floor(place.Z / Side) + 0.5f) * Side);
    }

    /// <summary>In greys: the colour comes with whoever holds it.</summary>
    public static Mesh Draw()
    {
        const float Side = Size / Tiles, Gap = 0.03f;
        var pen = new Pen(detail: 1);
        for (var x = 0; x < Tiles; x++)
            for (var z = 0; z < Tiles; z++)
            {
                var tile = pen.At((x + 0.5f) * Side - Size / 2, 0, (z + 0.5f) * Side - Size / 2);
                var (ground, print) = (x + z) % 2 == 0 ? (0.84f, 1f) : (1f, 0.84f);
                tile.In(new Paint(Color.White * ground, 0.04f)).Box(0, Thickness / 2, 0, Side - Gap, Thickness, Side - Gap, 0); // 64 of them: each triangle counts
                tile.In(new Paint(Color.White * print, 0.04f)).Lathe(16, (Side * 0.3f, Thickness + 0.012f), (0, Thickness + 0.012f));
            }
        return pen.ToMesh();
    }
}
