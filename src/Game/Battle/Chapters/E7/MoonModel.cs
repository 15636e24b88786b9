using Game.Battle.Arenas.MoonCheese;
using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Chapters.E7;

/// <summary>A small moon of cheese that curves away on all sides into the night. It is the night of a child's room: the planet beside it is a lamp, and the stars stick to something.</summary>
sealed partial class MoonModel(BattleMap map) : MoonCheeseModel(map)
{
    /// <summary>Metres from its middle to where it begins to curve away, and the radius of the curve there.</summary>
    const float Flat = Horizon.Radius, Bend = Horizon.Bend;

    /// <summary>The breadth of the rim of the pool of light in which he begins, in metres.</summary>
    const float Soft = 1;

    /// <summary>From him to its middle, in metres.</summary>
    static readonly Vector2 Ahead = new(0, 5);

    static readonly Color Rim = Color.Hex(0xC4D4FF), Night = Color.Hex(0x4A2E7A);
    static readonly Paint Star = new(0xF4FFB4, 0, glow: 1), Far = new(0xE4DCFF, 0, glow: 1);

    /// <summary>The radius of the pool of light in which he begins, in metres. Null if there is none: then it is dusk everywhere.</summary>
    public float? Pool { get; init; }

    /// <summary>What the dusk around the pool of light makes of the colours of cheese, as factors.</summary>
    public Color Dusk { get; init; } = new(0.7f, 0.62f, 2.25f);

    /// <summary>What the pool of light makes of them.</summary>
    public Color Lamplight { get; init; } = new(1.28f, 1.14f, 0.82f);

    readonly Vector2 start = map.CellsOf('@').Select(start => map.FloorOf(start.X, start.Z).XZ_To_Vector2()).FirstOrDefault();

    /// <summary>The moon has round rows of corners. Around what stands on it they are straight, or its shadow would have teeth.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var middle = new Vector3((x + 0.5f) * Cell - Map.Size.X / 2, 0, (z + 0.5f) * Cell - Map.Size.Y / 2);
        var isFlat = middle.Length() + Cell / MathF.Sqrt(2) < Flat;
        if (!isFlat || !(from column in Enumerable.Range(x - 1, 3) from row in Enumerable.Range(z - 1, 3) select Map[column, row]).Any(static cell => cell.Earth > 0 || cell.Walls.Count > 0))
            return;
        pen.At(0, 0.006f, 0).In(new Paint(Cheese, 0.08f)).Shaded((place, _) => IsIced ? IcingAt(place + middle) : CheeseAt(place + middle)).Sheet(Cell, Cell, 0.5f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.Stuff != Stuff.Stone) // that is beyond the edge
            DrawLoaf(pen, thing.Size);
    }

    protected override void DrawRoom(Pen pen)
    {
        DrawMoon(pen);
        DrawStars(pen);
        if (IsIced)
            DrawSprinkles(pen.Piece("sprinkles", baking: Baking with { Darkens = false }));
        if (HasRuns)
            DrawRuns(pen.Piece("runs", baking: Baking with { Darkens = false }));
    }

    void DrawMoon(Pen pen)
    {
        const int Inner = 32, Outer = 14;
        const float End = Flat + Bend * 2;
        if (IsIced)
        {
            DrawRings(Inner, static _ => 0, BrimAt, IcingAt);
            DrawRings(1, BrimAt, static angle => BrimAt(angle) + 0.6f, BiscuitAt);
            DrawRings(Outer, static angle => BrimAt(angle) + 0.6f, static _ => End, BiscuitAt);
        }
        else
        {
            DrawRings(Inner, static _ => 0, static _ => Flat, CheeseAt);
            DrawRings(Outer, static _ => Flat, static _ => End, CheeseAt);
        }

        void DrawRings(int count, Func<float, float> start, Func<float, float> end, Func<Vector3, Color> colorAt)
        {
            const int Spokes = 104;
            var ground = pen.In(new Paint(Cheese, 0.08f)).Shaded((place, _) => Moonlit(colorAt(place), place));
            int[]? last = null;
            for (var ring = 0; ring <= count; ring++)
            {
                int[] next = [.. from i in Enumerable.Range(0, Spokes + 1)
                    let angle = -MathF.Tau * i / Spokes
                    let corner = Horizon.On(angle, float.Lerp(start(angle), end(angle), (float)ring / count))
                    select ground.Corner(corner.Place, corner.Up)];
                for (var i = 0; last != null && i < Spokes; i++)
                    ground.Quad(last[i], last[i + 1], next[i + 1], next[i]);
                last = next;
            }
        }
    }

    /// <summary>Cold light lies on the rim, and below it the night begins.</summary>
    static Color Moonlit(Color color, Vector3 place) => Color.Lerp(Color.Lerp(color, Rim, 0.8f * Between(0.5f, 1.7f, -place.Y)), Night, Between(1.5f, 3.6f, -place.Y));

    Color CheeseAt(Vector3 place) => Cast(Cheese, place);

    /// <summary>Outside the pool of light it is dusk.</summary>
    Color Cast(Color cheese, Vector3 place)
    {
        var light = Pool is { } pool ? Color.Lerp(Lamplight, Dusk, Between(pool - Soft, pool + Soft, Vector2.Distance(place.XZ_To_Vector2(), start + Ahead))) : Dusk;
        return new(cheese.R * light.R, cheese.G * light.G, cheese.B * light.B);
    }

    /// <summary>Some are made of paper, and glow because somebody has held them to a lamp.</summary>
    static void DrawStars(Pen pen)
    {
        for (var i = 0; i < 110; i++)
        {
            var (way, distance, depth) = (MathF.SinCos(i * 2.4f), 27 + 30 * Noise.Pick(i, 1), -6 - 22 * Noise.Pick(i, 2));
            var place = new Vector3(way.Cos * distance, depth, way.Sin * distance);
            if (i % 4 == 0)
                pen.At(place, turn: new(-25 + 30 * Noise.Pick(i, 3), 72 * Noise.Pick(i, 4), 0)).In(Star).Star(0.5f + 0.8f * Noise.Pick(i, 5), square: 2);
            else
                pen.In(Far).Ball(place, 0.06f + 0.1f * Noise.Pick(i, 6), segments: 6);
        }
    }
}
