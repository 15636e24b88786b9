/*
 * Checks VCircularScroll, which shows a long list with a few cells and gives a cell another row
 * when its old one leaves the window. MakeList builds a list, Shown writes the active cells as
 * "row@distance from the top", and NumberCell notes its row in the journal whenever it is told to
 * change. Moving the content takes effect with the next frame; a new count of items does so at
 * once.
 */
using static Tests.Ui.UiPlay;

namespace Tests.Framework;

public class ScrollListTests
{
    /// <summary>A window of 250 units onto rows of 90 with gaps of 10.</summary>
    static VCircularScroll MakeList(out UiObject content)
    {
        Canvas().Add(new UiObject("list", out var window, size: new(200, 250))
        {
            new ScrollView(),
            new VCircularScroll { Cell = () => new("cell", size: new(200, 90)) { new NumberCell() }, space = 10 }.As(out var scroll),
        });
        // No child is added to the window here, so this one was made by its components.
        content = (UiObject)window.Children[0];
        return scroll;
    }

    /// <summary>
    /// Y is negative further down, hence the change of sign. Subtracting from 0 keeps the first row
    /// from being written as "-0".
    /// </summary>
    static string Shown(VCircularScroll scroll) =>
        string.Join(" ", scroll.list.Where(cell => cell.IsActive).OrderBy(cell => cell.DataIndex).Select(cell => $"{cell.DataIndex}@{0 - cell.Y}"));

    [GameTest]
    public void A_list_makes_as_many_cells_as_it_needs()
    {
        var scroll = MakeList(out var content);
        scroll.RequestUpdate();
        AssertJournal("");
        scroll.InitItemsCount(3);
        // Three rows of 90 and two gaps of 10 make 290.
        Assert.That((Shown(scroll), content.Height), Is.EqualTo(("0@0 1@100 2@200", 290f)));
        scroll.InitItemsCount(50);
        // 50 rows and 49 gaps make 4500 + 490 = 4990. Four cells are enough, as the window of 250
        // can touch four rows at most.
        Assert.That((Shown(scroll), content.Height), Is.EqualTo(("0@0 1@100 2@200 3@300", 4990f)));
        scroll.InitItemsCount(1);
        // Cells that are no longer needed stay in the list and are switched off.
        Assert.That((Shown(scroll), scroll.list.Count), Is.EqualTo(("0@0", 4)));
        scroll.InitItemsCount(0);
        Assert.That(Shown(scroll), Is.Empty);
    }

    [GameTest]
    public void Only_the_cell_that_left_shows_something_else()
    {
        var scroll = MakeList(out var content);
        scroll.InitItemsCount(50);
        Probe.Read();
        content.At = new(0, 150);
        Frames();
        // The window now reaches from 150 to 400. Row 0 ended at 90, so its cell takes row 4 at
        // 400, while the others keep their rows and write nothing.
        AssertJournal("4");
        Assert.That(scroll.list[0].Y, Is.EqualTo(-400));
        content.At = default;
        Frames();
        AssertJournal("0");
        Assert.That(scroll.list[0].Y, Is.EqualTo(0));
        scroll.RequestUpdate();
        AssertJournal("0 1 2 3");
    }

    [GameTest]
    public void No_row_is_blank_wherever_the_list_is_moved_at_once()
    {
        // The fixed seed gives the same 300 moves in every run.
        var chance = new Random(7);
        var scroll = MakeList(out var content);
        for (var i = 0; i < 300; i++)
        {
            var count = chance.Next(1, 60);
            scroll.InitItemsCount(count);
            var at = chance.NextSingle() * Math.Max(0, content.Height - 250);
            content.At = new(0, at);
            Frames();
            var shown = scroll.list.Where(cell => cell.IsActive).ToDictionary(cell => cell.DataIndex);
            // A row fills row * 100 to row * 100 + 90 and must have a cell if any of that is in
            // the window. At 150 these are rows 1 to 3; row 4 begins just at the lower edge, 400.
            for (var row = 0; row < count; row++)
                if (row * 100 < at + 250 && row * 100 + 90 > at)
                    Assert.That(shown.GetValueOrDefault(row)?.Y == -row * 100, $"row {row} of {count} at {at}");
            Assert.That(shown.Keys, Has.All.InRange(0, count - 1));
            // With four cells, cell 1 shows rows 1, 5, 9 and so on.
            Assert.That(shown.Values.All(cell => cell.DataIndex % shown.Count == cell.ListIndex), "each cell keeps to its own entries");
        }
    }

    [GameTest]
    public void A_list_on_a_closed_view_is_ready_when_that_opens()
    {
        Canvas().Add(new UiObject("view", out var view, active: false)
        {
            new("list", size: new(200, 250))
            {
                new ScrollView(),
                new VCircularScroll { Cell = () => new("cell", size: new(200, 90)) { new NumberCell() } }.As(out var scroll),
            },
        });
        scroll.InitItemsCount(2);
        view.SetActive(true);
        // No frame has passed since the view opened. Without a gap the second row stands at 90.
        Assert.That(Shown(scroll), Is.EqualTo("0@0 1@90"));
    }

    sealed class NumberCell : VCircularCell
    {
        protected override void OnChangeIndex() => Probe.Write($"{DataIndex}");
    }
}
