using Game.Battle.Arenas.MoonCheese;
using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Chapters.E7;

/// <summary>A small moon of cheese that curves away on all sides into the night. It is the night of a child's room: the planet beside it is a lamp, and the stars stick to something.</summary>
sealed class MoonModel(BattleMap map) : MoonCheeseModel(map)
{
    /// <summary>Where its night-light hangs, in metres from its middle.</summary>
    public static readonly Vector3 Lamp = new(-33, -15, 3);

    /// <summary>Metres from its middle to where it begins to curve away, and the radius of the curve there.</summary>
    const float Flat = Horizon.Radius, Bend = Horizon.Bend;

    static readonly Color Shade = Color.Hex(0xB87838), Rim = Color.Hex(0xC4D4FF), Night = Color.Hex(0x4A2E7A);
    static readonly Paint Star = new(0xF4FFB4, 0, glow: 1), Far = new(0xE4DCFF, 0, glow: 1);

    /// <summary>The small holes on its upper side and beyond: how far round, how far from the middle, and how large, in metres.</summary>
    static readonly (float Angle, float Way, float Size)[] Pores = [.. from i in Enumerable.Range(1, 74)
                                                                       let way = 2.9f * MathF.Sqrt(i)
                                                                       where way < Flat + 2
                                                                       select (i * 2.4f, way, 0.2f + 0.6f * MathF.Pow(Noise.Pick(i, 3), 2))];

    /// <summary>The moon has round rows of corners. Around what stands on it they are straight, or its shadow would have teeth.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var middle = new Vector3((x + 0.5f) * Cell - Map.Size.X / 2, 0, (z + 0.5f) * Cell - Map.Size.Y / 2);
        var isFlat = middle.Length() + Cell / MathF.Sqrt(2) < Flat;
        if (!isFlat || !(from column in Enumerable.Range(x - 1, 3) from row in Enumerable.Range(z - 1, 3) select Map[column, row]).Any(static cell => cell.Earth > 0 || cell.Walls.Count > 0))
            return;
        pen.At(0, 0.006f, 0).In(new Paint(Cheese, 0.08f)).Shaded((place, _) => ColorAt(place + middle)).Sheet(Cell, Cell, 0.5f);
    }

    protected override void DrawRoom(Pen pen)
    {
        DrawMoon(pen);
        var pores = pen.Piece("pores", baking: Baking with { Darkens = false });
        foreach (var (angle, way, size) in Pores)
            DrawPore(pores, angle, way, size);
        DrawStars(pen);
    }

    /// <summary>Its surface, and what looks up there.</summary>
    /// <param name="way">Metres from the middle, along it.</param>
    static (Vector3 Place, Vector3 Up) On(float angle, float way)
    {
        var (sine, cosine) = MathF.SinCos(angle);
        var (fall, ahead) = MathF.SinCos(MathF.Max(0, way - Flat) / Bend);
        var (far, low) = (MathF.Min(way, Flat) + Bend * fall, Bend * (ahead - 1));
        return (new(far * cosine, low, far * sine), new(fall * cosine, ahead, fall * sine));
    }

    static void DrawMoon(Pen pen)
    {
        const int Spokes = 144, Inner = 40, Outer = 20;
        const float End = Flat + Bend * 2;
        var cheese = pen.In(new Paint(Cheese, 0.08f)).Shaded(static (place, _) => ColorAt(place));
        int[]? last = null;
        for (var ring = 0; ring <= Inner + Outer; ring++)
        {
            var way = ring <= Inner ? Flat * ring / Inner : Flat + (End - Flat) * (ring - Inner) / Outer;
            int[] next = [.. Enumerable.Range(0, Spokes + 1).Select(i => On(-MathF.Tau * i / Spokes, way) is var corner ? cheese.Corner(corner.Place, corner.Up) : 0)];
            for (var i = 0; last != null && i < Spokes; i++)
                cheese.Quad(last[i], last[i + 1], next[i + 1], next[i]);
            last = next;
        }
    }

    /// <summary>Cold light lies on the rim, and below it the night begins.</summary>
    static Color ColorAt(Vector3 place)
    {
        var cheese = Color.Lerp(Cheese, Pale, Between(0.35f, 0.7f, Noise.Rough(place * 0.16f))) * (0.95f + 0.1f * Noise.Smooth(place * 1.4f));
        var far = place.XZ_To_Vector2().Length();
        var ball = Color.Lerp(cheese, Shade, 0.5f * Between(Flat * 0.55f, Flat + 1, far));
        return Color.Lerp(Color.Lerp(ball, Rim, 0.8f * Between(0.5f, 1.7f, -place.Y)), Night, Between(1.5f, 3.6f, -place.Y));
    }

    static void DrawPore(Pen pen, float angle, float way, float size)
    {
        var (place, up) = On(angle, way);
        pen.Along(place, up).In(new Paint(Pale, 0.1f)).Disc(default, Vector3.UnitY, size + 0.07f, 0.01f, segments: 24);
        HoleModel.DrawInside(pen, place, up, size);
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
