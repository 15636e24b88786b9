/*
 * Builds a ranking whose rows are made up from their index, so no list of players is kept. Build
 * sets up the window and tells the circular list how many rows there are; Row makes an empty cell,
 * and RankCell fills it whenever it is given another index.
 */
using static Game.Framework.Dialogs.DialogFrame;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A dialog with ten thousand rows on a handful of cells.</summary>
static class RankingExhibit
{
    const int Players = 10000;

    static readonly string[] Names = ["Nova", "小虎队长", "Otto_88", "민준", "さくら", "Đại úy Rhea", "Brick", "Ваня", "鐵甲小寶", "Captain Philippa Featherstonehaugh"];

    public static UiObject Build()
    {
        // Begins hidden, so whoever builds it has to present the view.
        var view = new BaseView { StartsHidden = true };
        var banner = Banner(out var title);
        title.Text = "Ranking";
        var window = new UiObject("ranks", size: new(TextWidth, 400))
        {
            new ScrollView().As(out var scroll),
            new VCircularScroll { Cell = Row, space = 8 }.As(out var list),
            new("mark", Anchor.AlongRight, size: new(5, 0)) { new ScrollMark { View = scroll } },
        };
        // Comes once the list has its Cell and lies in the window beside its ScrollView.
        list.InitItemsCount(Players);
        return Frame("all players", view, new() { Dismissed = () => view.PresentView(false) }, banner, window);
    }

    /// <summary>
    /// Leaves the texts empty, since a cell has no fixed place in the ranking; it just hands its
    /// parts to RankCell.
    /// </summary>
    static UiObject Row() => new("rank", size: new(TextWidth - 24, 52))
    {
        new Box(Looks.Header, 12).As(out var ground),
        new("medal", Anchor.Left, at: new(10, 0), size: new(40, 40)) { new Icon().As(out var medal) },
        new("place", Anchor.Left, at: new(6, 0), size: new(48, 30)) { new Label { Align = Anchor.Centre, Shrinks = true }.As(out var place) },
        new("name", Anchor.Left, at: new(66, 0), size: new(250, 30)) { new Label { IsPlain = true, Shrinks = true }.As(out var name) },
        new("points", Anchor.Right, at: new(-16, 0), size: new(90, 30)) { new Label("", TextStyles.Detail).As(out var points) },
        new RankCell { Ground = ground, Medal = medal, Place = place, Name = name, Points = points },
    };

    sealed class RankCell : VCircularCell
    {
        /// <summary>
        /// An index from 0, so the player's own row is the sixth place.
        /// </summary>
        const int Own = 5;

        public required Box Ground { get; init; }
        public required Icon Medal { get; init; }
        public required Label Place { get; init; }
        public required Label Name { get; init; }
        public required Label Points { get; init; }

        /// <summary>
        /// A cell is used again for other rows, so each part is set in both cases, also to an empty
        /// text. Otherwise a crown or the blue ground would travel on to a later row.
        /// </summary>
        protected override void OnChangeIndex()
        {
            Ground.Look = DataIndex == Own ? Tone.Blue.Chip : Looks.Header;
            Medal.Name = DataIndex switch { 0 => "crown", 1 => "trophy", 2 => "medal", _ => "" };
            // The first three have a medal in this spot instead of a number; index 3 shows "4".
            Place.Text = DataIndex > 2 ? $"{DataIndex + 1}" : "";
            // Ten names go round, so index 10 is "Nova" again.
            Name.Text = Names[DataIndex % Names.Length];
            // Falls by 9 a row and stays above zero to the end: the last index, 9999, gets 8009.
            // Many more players would bring it below.
            Points.Text = $"{98000 - DataIndex * 9}";
        }
    }
}
