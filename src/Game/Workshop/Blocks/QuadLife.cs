namespace Game.Workshop.Blocks;

/// <summary>How worn the four quarters of a brick are: 0 whole, 1 and 2 worn, 3 gone. They stand round its middle, the first one at +x and +z, then clockwise.</summary>
public record struct QuadLife
{
    public const int Length = 4, Gone = 3;

    public int l0, l1, l2, l3;

    public int this[int quarter]
    {
        readonly get => quarter switch { 0 => l0, 1 => l1, 2 => l2, 3 => l3, _ => 0 };
        set => _ = quarter switch { 0 => l0 = value, 1 => l1 = value, 2 => l2 = value, 3 => l3 = value, _ => 0 };
    }

    public readonly bool IsWhole => (l0 | l1 | l2 | l3) == 0;
    public readonly bool IsGone => (l0, l1, l2, l3) == (Gone, Gone, Gone, Gone);
}
