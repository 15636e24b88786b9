namespace Game.Workshop.Blocks;

/// <summary>How worn the four quarters of a brick are: 0 whole, 1 and 2 worn, 3 gone. They stand round its middle, the first one at +x and +z, then clockwise.</summary>
[Wire]
public partial record struct QuadLife
{
    public const int Length = 4, Gone = 3;

    /// <summary>Metres from the middle of a brick to that of a quarter, along x and z.</summary>
    const float Offset = CMapCommon.RECT_WIDTH / 4f;

    public static readonly QuadLife AllGone = new() { l0 = Gone, l1 = Gone, l2 = Gone, l3 = Gone };

    public int l0, l1, l2, l3;

    public int this[int quarter]
    {
        readonly get => quarter switch { 0 => l0, 1 => l1, 2 => l2, 3 => l3, _ => 0 };
        set => _ = quarter switch { 0 => l0 = value, 1 => l1 = value, 2 => l2 = value, 3 => l3 = value, _ => 0 };
    }

    /// <summary>The same where it makes sense. From a server may come anything.</summary>
    public readonly QuadLife Possible =>
        new() { l0 = Math.Clamp(l0, 0, Gone), l1 = Math.Clamp(l1, 0, Gone), l2 = Math.Clamp(l2, 0, Gone), l3 = Math.Clamp(l3, 0, Gone) };

    public readonly bool IsWhole => (l0 | l1 | l2 | l3) == 0;
    public readonly bool IsGone => this == AllGone;

    /// <summary>Whether any quarter is gone.</summary>
    public readonly bool HasHole => l0 >= Gone || l1 >= Gone || l2 >= Gone || l3 >= Gone;

    /// <summary>Whether the half towards one of the <see cref="BlockSide.Walls"/> is gone, and the other one not: slim tanks slip through.</summary>
    public readonly bool IsOpen(int side) => !IsGone && this[side] >= Gone && this[(side + 1) % Length] >= Gone;

    /// <summary>Four digits, such as "0220". Anything else is a whole brick.</summary>
    public static QuadLife Read(string digits) => digits is [>= '0' and <= '3' and var a, >= '0' and <= '3' and var b, >= '0' and <= '3' and var c, >= '0' and <= '3' and var d]
        ? new() { l0 = a - '0', l1 = b - '0', l2 = c - '0', l3 = d - '0' } : default;

    /// <summary>The quarter at a place, seen from the middle of the brick.</summary>
    public static int At(float x, float z) => x > 0 ? z > 0 ? 0 : 1 : z > 0 ? 3 : 2;

    /// <summary>The middle of a quarter, x and z, seen from that of the brick.</summary>
    public static Vector2 MiddleOf(int quarter) => new(quarter < 2 ? Offset : -Offset, quarter is 0 or 3 ? Offset : -Offset);

    /// <summary>The quarter that a hit strikes: the nearest one that stands. -1 if none does.</summary>
    /// <param name="place">x and z, seen from the middle of the brick.</param>
    public readonly int StruckAt(Vector2 place)
    {
        var (struck, nearest) = (-1, float.MaxValue);
        for (var i = 0; i < Length; i++)
            if (this[i] < Gone && place - MiddleOf(i) is var way && MathF.Abs(way.X) + MathF.Abs(way.Y) is var far && far < nearest)
                (struck, nearest) = (i, far);
        return struck;
    }

    /// <summary>Where a shot has to go to open one half of it for whoever comes that way: the half that is more worn. x and z, seen from the middle.</summary>
    /// <param name="struck">Where it would strike.</param>
    public readonly Vector2 WeakSpot(Vector2 struck, Vector2 way)
    {
        const float Aside = 1.1f; // a shot from nearby goes in at an angle, and must not graze the other half
        var (ahead, across) = Math.Abs(way.X) > Math.Abs(way.Y) ? (new Vector2(Math.Sign(way.X), 0), Vector2.UnitY) : (new Vector2(0, Math.Sign(way.Y)), Vector2.UnitX);
        var (one, other) = (WearOf(across, ahead), WearOf(-across, ahead));
        if (Math.Max(one, other) >= 2 * Gone)
            return struck; // there is a way already
        var side = across * (one != other ? one.CompareTo(other) : Vector2.Dot(struck, across) < 0 ? -1 : 1);
        return side * Aside + ahead * (this[At(side - ahead)] < Gone ? -Offset : Offset);
    }

    readonly int WearOf(Vector2 side, Vector2 ahead) => this[At(side - ahead)] + this[At(side + ahead)];

    static int At(Vector2 place) => At(place.X, place.Y);

    /// <summary>What stands of it, as one or two upright boxes: their lowest and highest x and z, seen from the middle. Boxes may share a quarter.</summary>
    public readonly IEnumerable<(Vector2 Min, Vector2 Max)> Boxes()
    {
        if (!HasHole)
        {
            yield return (new(-2 * Offset), new(2 * Offset));
            yield break;
        }
        for (var i = 0; i < Length; i++)
        {
            var (next, last) = ((i + 1) % Length, (i + 3) % Length);
            if (this[i] >= Gone)
                continue;
            if (this[next] < Gone)
                yield return Around(i, next);
            else if (this[last] >= Gone)
                yield return Around(i, i);
        }

        static (Vector2, Vector2) Around(int one, int other) =>
            (Vector2.Min(MiddleOf(one), MiddleOf(other)) - new Vector2(Offset), Vector2.Max(MiddleOf(one), MiddleOf(other)) + new Vector2(Offset));
    }
}
