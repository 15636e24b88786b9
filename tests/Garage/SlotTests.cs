/*
 * Checks on the loaded home screens that floating views hide no button and no text, that the guide
 * note leaves the title free, and that Escape and Back lead to the right place. For the overlaps,
 * OnScreen turns labels and objects into world areas and Touch compares two of them. Keys and
 * Words list what must stay free, and Floating lists the views that might cover it. Keys asks what
 * a click would hit at that moment, so it must be read before the floating views are shown, or a
 * covered button would drop out of the list unnoticed.
 */
using Engine.Desktop.Ui.Fonts;
using Game.Garage.Guides;
using Game.Garage.Home;
using Game.Net.Waiting;
using Game.Presentation.Views;
using Game.Social.Comments;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>What floats over the screens at home is in nobody's way.</summary>
public sealed class SlotTests
{
    /// <summary>The first one, and all that are found by their marks.</summary>
    static IEnumerable<string> Screens => typeof(HomeView).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(ScreenAttribute), inherit: false))
        .Select(static type => type.Name).Prepend("HomeTank");

    /// <summary>
    /// Floating leaves out whatever lies below this object, and Words looks nowhere else.
    /// </summary>
    static SceneObject Screen => Scene.Active.FindNamed("screens")!;

    /// <summary>Those that a click would reach.</summary>
    static IEnumerable<(string, Area)> Keys =>
        from key in Scene.FindAll<Button>()
        where key.IsUsable && UiHit.At(UiPlay.CentreOf(key)) is { } hit && hit.IsIn(key.Object)
        select (key.Object.Name, OnScreen(key.Rect));

    /// <summary>What there is to read on the screen, but for its title.</summary>
    static IEnumerable<(string, Area)> Words =>
        from label in Screen.FindAllBelow<Label>()
        where label.Text.Length > 0 && label.Object.Name != "title"
        select (label.Text, OnScreen(label));

    /// <summary>All that floats over the screens and lets the player go on there. What keeps him to itself may cover them, and a toast is gone at once.</summary>
    static List<BaseView> Floating => Scene.Active.FindAllBelow<BaseView>(inactive: true)
        .FindAll(static view => !view.Object.IsIn(Screen) && view is not AutoCloseView && view.Object.Find<Modal>() == null && view.Object.Find<NetRequestWaitingView>() == null);

    /// <summary>Where its words are.</summary>
    internal static Area OnScreen(Label label) => OnScreen(label.Rect, Vector2.Min(label.PreferredSize, label.Rect.Area.Size), label.Align?.Pivot ?? label.Rect.Pivot);

    /// <summary>
    /// The whole object counts here, so no room is left over and the pivot has no effect.
    /// </summary>
    static Area OnScreen(UiObject rect) => OnScreen(rect, rect.Area.Size, default);

    /// <param name="size">Of the part of it that counts.</param>
    /// <param name="pivot">Where that part lies in it, from 0 to 1.</param>
    static Area OnScreen(UiObject rect, Vector2 size, Vector2 pivot)
    {
        // The pivot shares out the room that is left over. Words 80 wide in a box 200 wide begin
        // 60 from its left edge with a pivot of 0.5, and at the edge itself with 0.
        var corner = rect.Area.Min + (rect.Area.Size - size) * pivot;
        var (from, to) = (rect.PointToWorld(new(corner, 0)), rect.PointToWorld(new(corner + size, 0)));
        return new(new(from.X, from.Y), new(to.X, to.Y));
    }

    /// <summary>
    /// Areas that only share an edge do not touch: for 0 to 10 and 10 to 20, the test 10 &lt; 10 is
    /// false.
    /// </summary>
    internal static bool Touch(Area one, Area other) => one.Min.X < other.Max.X && other.Min.X < one.Max.X && one.Min.Y < other.Max.Y && other.Min.Y < one.Max.Y;

    [GameTest]
    public void All_of_it_at_once_covers_no_key_and_no_word([ValueSource(nameof(Screens))] string screen)
    {
        // The areas of words rest on measured text, so the ruler is set before the scene and its
        // labels are loaded.
        TextRuler.Current = FontRuler.Make();
        Scene.Load($"Gallery/Home/{screen}");
        Frames(60);
        Scene.Active.Add(Template.Draft("System/NetworkViews"));
        (string, Area)[] covered = [.. Keys, .. Words];
        // An empty list would let the checks below pass without comparing anything. It is an
        // array, so views shown later cannot change it.
        Assert.That(covered, Is.Not.Empty);
        // The tank's home screen goes without the guide note and the others without the comment
        // desk, which leaves three views on either.
        var floating = Floating.FindAll(view => screen == "HomeTank" ? view is not GuiderPushView : view is not CommentDesk);
        foreach (var view in floating)
            if (view is CommentDesk desk)
                desk.Turn();
            else
                view.PresentView(true);
        Frames(150);
        UiObject[] places = [.. floating.Select(static view => (UiObject)(view.tTarget ?? view.Object))];
        // Name and state are compared together: a place must be called like a slot and also be
        // active.
        Assert.That(places.Select(static place => (place.Name, place.IsActive)), Is.SubsetOf(Slot.All.Select(static slot => (slot.Name, true))), "it needs a slot");
        Assert.That(places, Has.Length.EqualTo(3));
        foreach (var place in places)
        {
            Assert.That(covered.Where(thing => Touch(OnScreen(place), thing.Item2)).Select(static thing => thing.Item1), Is.Empty, place.Name);
            // A place would touch itself, so it is left out of its own comparison.
            Assert.That(places.Where(other => other != place && Touch(OnScreen(place), OnScreen(other))), Is.Empty, place.Name);
        }
    }

    /// <summary>In the order of the notes.</summary>
    [GameTest]
    public void The_note_what_a_screen_is_for_leaves_its_title_to_be_read_in_all_languages()
    {
        TextRuler.Current = FontRuler.Make();
        // The position in this list picks the text: StoreView is the fourth and gets Guide3. A
        // screen added in the middle would shift the notes of those after it.
        foreach (var (screen, i) in new[] { "SelectGameView", "TaskScreen", "GarageView", "StoreView", "FriendsScreen", "WorkshopView" }.Select(static (screen, i) => (screen, i)))
        {
            Scene.Load($"Gallery/Home/{screen}");
            Frames(60);
            var (title, note) = (((ScreenView)HomeSceneController.instance!.canvas3D.currentView!).Heading, GuiderPushView.instance!);
            foreach (var language in Localization.knownLanguages)
            {
                Localization.language = language;
                GuiderPushView.PushContent(Localization.Get($"Guide{i}"));
                Frames(60);
                // Both areas are taken anew for each language, since title and note change their
                // width. The title is measured from its left edge, whatever its own alignment
                // says.
                var (words, paper) = (OnScreen(title.Rect, Vector2.Min(title.PreferredSize, title.Rect.Area.Size), Anchor.Left.Pivot), OnScreen((UiObject)note.Note.Find("paper")!));
                Assert.That(paper.Min.X, Is.GreaterThan(words.Max.X), $"{title.Text}: {note.text.Text}");
            }
        }
    }

    [GameTest]
    public void Escape_closes_the_comments_and_leaves_the_game_only_after_that()
    {
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        CommentDesk.instance!.Turn();
        Frames(40);
        // This press must be used up by the comments and raise no alert; the next one finds them
        // closed and does raise it.
        UiPlay.Strike(Key.Escape);
        Frames(40);
        Assert.That((CommentDesk.instance.Object.IsActive, AlertView.IsShown), Is.EqualTo((false, false)));
        UiPlay.Strike(Key.Escape);
        Assert.That(AlertView.IsShown);
    }

    /// <summary>The player's name is at home where the key was that leads there.</summary>
    [GameTest]
    public void Who_presses_Back_twice_is_at_home()
    {
        Scene.Load("Gallery/Home/SelectGameView");
        Frames(60);
        // The spot is kept and not the button, so later presses hit whatever lies there by then.
        var back = UiPlay.CentreOf(Scene.FindAll<Button>().Find(static key => key.Icon == "back")!);
        // Three presses come 12 frames apart. The further ones must not open the player's screen,
        // though his name now lies at that spot; after 60 quiet frames the same press does open
        // it.
        for (var i = 0; i < 3; i++)
        {
            UiPlay.Drag(back);
            Frames(12);
        }
        Frames(60);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf<HomeView>());
        UiPlay.Drag(back);
        Frames(60);
        Assert.That(HomeSceneController.instance.canvas3D.currentView, Is.TypeOf<PlayerScreen>());
    }
}
