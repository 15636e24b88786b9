namespace Engine.Ui.Controls;

/// <summary>A long list that makes no more rows than one can see: those that leave at one end come back at the other with something else to show.
/// It needs a <see cref="ScrollView"/> on its object, above it.</summary>
public sealed class RecycledList : UiComponent
{
    readonly List<(UiObject Row, int Index)> rows = [];
    UiObject content = null!;
    float rowHeight;

    /// <summary>Makes a row. It keeps its size, in the middle of the list.</summary>
    public required Func<UiObject> Row { get; init; }

    /// <summary>Lets a row show an entry.</summary>
    public required Action<UiObject, int> Show { get; init; }

    /// <summary>Between two rows.</summary>
    public float Gap { get; init; } = 8;

    /// <summary>How many entries there are.</summary>
    public int Count { get; set { field = Math.Max(0, value); Renew(); } }

    /// <summary>Lets all rows show their entries again, because those have changed.</summary>
    public void Renew()
    {
        for (var i = 0; i < rows.Count; i++)
            rows[i] = rows[i] with { Index = -1 };
        if (IsActive)
            Follow();
    }

    /// <summary>Moves the list so that an entry is the first to be seen, if there are enough behind it.</summary>
    public void GoTo(int index)
    {
        Follow();
        content.At = new(0, Math.Clamp(index * (rowHeight + Gap), 0, Math.Max(0, content.Height - Rect.Height)));
        Follow();
    }

    protected override void OnCreate()
    {
        content = Rect.Add(new UiObject("content", Anchor.AlongTop));
        content.SiblingIndex = 0;
        AddRow();
        rowHeight = rows[0].Row.Height;
    }

    protected override void OnEnable() => Follow();

    protected override void OnLateUpdate() => Follow();

    void Follow()
    {
        var step = rowHeight + Gap;
        var height = Math.Max(0, Count * step - Gap);
        if (content.Height != height)
            content.Height = height;
        var needed = Math.Min(Count, (int)MathF.Ceiling(Rect.Height / step) + 1);
        while (rows.Count < needed)
            AddRow();
        var first = Math.Clamp((int)MathF.Floor(content.At.Y / step), 0, Math.Max(0, Count - needed));
        for (var i = 0; i < rows.Count; i++)
            Place(i, i < needed ? first + Modulo(i - first, needed) : -1, step);
    }

    /// <summary>A row keeps its entry while that is in sight, whatever enters and leaves around it.</summary>
    static int Modulo(int value, int by) => (value % by + by) % by;

    void Place(int place, int index, float step)
    {
        var (row, shown) = rows[place];
        if (row.IsSwitchedOn != index >= 0)
            row.SetActive(index >= 0);
        if (index == shown || index < 0)
            return;
        rows[place] = (row, index);
        row.At = new(0, -index * step);
        Show(row, index);
    }

    void AddRow()
    {
        var row = Row();
        row.Anchor = Anchor.Top;
        rows.Add((content.Add(row), -1));
    }
}
