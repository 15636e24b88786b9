namespace Game.Framework.Widgets;

/// <summary>A list of any length on a handful of cells: a cell that leaves at one end comes back at the other with another entry.
/// It stands below the <see cref="ScrollView"/> of its object.</summary>
public sealed class VCircularScroll : UiComponent
{
    readonly List<VCircularCell> cells = [];
    RecycledList? rows;

    /// <summary>Makes a cell, an object with a <see cref="VCircularCell"/>.</summary>
    public required Func<UiObject> Cell { get; init; }

    /// <summary>Between two cells.</summary>
    public int space { get; init; }

    /// <summary>The cells made so far; those that are not needed now are inactive.</summary>
    public IReadOnlyList<VCircularCell> list => cells;

    public int totalDataCount { get; private set; }

    /// <summary>Call it whenever there are more or fewer entries.</summary>
    public void InitItemsCount(int c)
    {
        totalDataCount = Math.Max(0, c);
        rows?.Count = totalDataCount;
    }

    /// <summary>Lets all cells show their entries again. Call it when only the entries themselves have changed.</summary>
    public void RequestUpdate() => rows?.Renew();

    /// <summary>Scrolls until an entry is the first to be seen, if there are enough behind it.</summary>
    public void GoTo(int index) => rows?.GoTo(index);

    protected override void OnCreate() =>
        rows = Object.Add(new RecycledList { Row = MakeCell, Show = static (row, index) => row.Get<VCircularCell>().DataIndex = index, Gap = space, Count = totalDataCount });

    UiObject MakeCell()
    {
        var made = Cell();
        var cell = made.Get<VCircularCell>();
        cell.ListIndex = cells.Count;
        cells.Add(cell);
        return made;
    }
}
