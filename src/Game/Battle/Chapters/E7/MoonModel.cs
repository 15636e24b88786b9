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

    static readonly Color Bowl = Color.Hex(0xC89A48), Rim = Color.Hex(0xC4D4FF), Night = Color.Hex(0x4A2E7A);
    static readonly Paint Star = new(0xF4FFB4, 0, glow: 1), Far = new(0xE4DCFF, 0, glow: 1), Grape = new(0x8CB84A, 0.5f), Toothpick = new(0xF2DCAA, 0.1f, glow: 0.3f);

    /// <summary>Whether no snacks lie about, and no craters that one could take for holes: then one sees at once who looks out of those.</summary>
    public bool IsCleared { get; init; }

    /// <summary>The radius of the pool of light in which he begins, in metres.</summary>
    public float Pool { get; init; } = 11.5f;

    /// <summary>From him to its middle, in metres.</summary>
    public Vector2 Ahead { get; init; } = new(0, 5);

    /// <summary>What the dusk around the pool of light makes of the colours of cheese, as factors.</summary>
    public Color Dusk { get; init; } = new(0.7f, 0.62f, 2.25f);

    /// <summary>What the pool of light makes of them.</summary>
    public Color Lamplight { get; init; } = new(1.28f, 1.14f, 0.82f);

    /// <summary>Whether the pieces of cheese are in green wax.</summary>
    public bool HasWax { get; init; }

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

    /// <summary>What lies here is left over from a party: some small pieces have a grape on a toothpick.</summary>
    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (IsFresh && thing.Stuff != Stuff.Stone)
        {
            DrawLoaf(pen, thing.Size);
            return;
        }
        base.DrawThing(pen, thing);
        if (IsCleared || thing.Stuff == Stuff.Stone || thing.Size.X > Cell || thing.Seed % 5 != 2)
            return;
        var snack = pen.At(new(0.2f, thing.Size.Y, 0.1f), turn: new(8, 0, -10));
        snack.In(Grape).Lathe(40, (0.4f, 0.05f), (0.75f, 0.3f), (0.92f, 0.75f), (0.9f, 1.15f), (0.68f, 1.55f), (0.35f, 1.74f), (0, 1.8f));
        snack.In(Toothpick).Rod(new(0, 1.7f, 0), new(0, 3, 0), 0.1f, 0.06f, segments: 6);
    }

    private protected override bool IsAsleep(Thing thing) => false;
    private protected override bool IsWaxed => HasWax;

    private protected override bool IsCheddar(Thing thing) => !HasWax && base.IsCheddar(thing) && Noise.Pick(thing.Seed, 2) > 0.4f;

    protected override void DrawRoom(Pen pen)
    {
        DrawMoon(pen);
        DrawStars(pen);
        if (IsIced)
        {
            DrawSprinkles(pen.Piece("sprinkles", baking: Baking with { Darkens = false }));
            return;
        }
        if (!IsCleared)
            DrawCraters(pen.Piece("craters", baking: Baking with { Darkens = false }));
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
        var light = Color.Lerp(Lamplight, Dusk, Between(Pool - Soft, Pool + Soft, Vector2.Distance(place.XZ_To_Vector2(), start + Ahead)));
        return new(cheese.R * light.R, cheese.G * light.G, cheese.B * light.B);
    }

    /// <summary>Flat craters wherever there is room, each as large as its place allows: none lies below what stands or gapes there.</summary>
    List<(Vector3 Place, float Radius)> FindCraters()
    {
        const float Thing = 2.1f, Least = 1.5f, Apart = 1.5f;
        const int Tries = 46;
        const string Devices = "?^h"; // all signs of such levels but those of tanks
        var things = (from x in Enumerable.Range(0, Map.Width)
                      from z in Enumerable.Range(0, Map.Depth)
                      where Map[x, z].Earth > 0 || Map[x, z].Walls.Count > 0
                      select Map.FloorOf(x, z) with { Y = 0 }).Concat(from sign in Devices from cell in Map.CellsOf(sign) select Map.FloorOf(cell.X, cell.Z)).ToArray();
        var craters = new List<(Vector3 Place, float Radius)>();
        for (var i = 0; i < Tries; i++)
        {
            var (way, far) = (MathF.SinCos(i * 2.4f + 1), 3 * MathF.Sqrt(i + 0.5f));
            var place = new Vector3(way.Cos * far, 0, way.Sin * far);
            var radius = Math.Min(4 - 2.6f * Noise.Pick(i, 8), Flat - 0.5f - far);
            foreach (var thing in things)
                radius = Math.Min(radius, Vector3.Distance(thing, place) - Thing);
            foreach (var other in craters)
                radius = Math.Min(radius, Vector3.Distance(other.Place, place) - other.Radius - Apart);
            var edge = Vector2.Distance(start + Ahead, place.XZ_To_Vector2()) - Pool;
            radius = Math.Min(radius, MathF.Abs(edge) - Soft);
            if (radius > Least)
                craters.Add((place, radius));
        }
        return craters;
    }

    void DrawCraters(Pen pen)
    {
        foreach (var (place, radius) in FindCraters())
            DrawCrater(pen, place, radius);
    }

    /// <summary>Somebody has pressed his thumb into the cheese. One drives across it: only its colours are deep.</summary>
    void DrawCrater(Pen pen, Vector3 place, float radius)
    {
        const float Lip = 1.06f, Wall = 0.7f;
        pen.At(place).In(new Paint(Cheese, 0.08f)).Shaded((at, _) => Cast(ColorOf(at / radius), at + place))
            .Lathe(36, [.. from share in new[] { Lip + 0.1f, Lip, 0.98f, Wall, 0 } select (share * radius, 0.012f)]);

        // Light comes from the left: it falls on the lip there, and on the wall opposite.
        Color ColorOf(Vector3 at)
        {
            var (far, lit) = (at.Length(), 0.5f + 0.5f * Vector3.Dot(at.Normalised(), new(-0.8f, 0, 0.6f)));
            return far > Lip + 0.05f ? Cheese : far > 1 ? Color.Lerp(Cheese, Pale, 0.3f + 0.9f * lit) : far > Wall + 0.05f ? Color.Lerp(Pale, Deep, lit) : far > 0.1f ? Color.Lerp(Cheese, Bowl * 0.92f, lit) : Bowl;
        }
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
