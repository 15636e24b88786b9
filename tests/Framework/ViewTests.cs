/*
 * Plays views through opening, closing, callbacks, the way back, tabs, toasts, camera work and
 * blocked clicks, and checks what they report and in which order. Views made by View or Hidden
 * write their name with "open" or "closed" into the journal of Probe when a tween ends, and the
 * callbacks of the tests write between them. Frames lets the game run on, and AssertJournal
 * compares what has been written since the journal was last read. A step therefore depends on
 * those before it: an entry that nobody expected turns up in the next comparison.
 */
using Game.Presentation.Cameras;
using Game.Presentation.Views;
using Tests.Ui;

namespace Tests.Framework;

public class ViewTests
{
    const int Fade = 18; // frames that a view takes to open or to close

    /// <summary>A view on a canvas, which writes down when it opens and closes.</summary>
    static T View<T>(string name, T view, SceneObject? parent = null) where T : BaseView
    {
        (parent ?? Scene.Active).Add(new UiObject(name, size: new(200, 100)) { view, new VScale() });
        // The flag is true at the end of an opening and false at the end of a closing. A tween
        // that is turned round half-way writes nothing for the way it did not finish.
        view.onTweenFinished += forward => Probe.Write($"{name}.{(forward ? "open" : "closed")}");
        return view;
    }

    static BaseView Hidden(string name) => View(name, new BaseView { StartsHidden = true });

    [GameTest]
    public void Callbacks_wait_for_their_own_end_and_come_once()
    {
        var view = Hidden("view");
        view.PresentView(true, () => Probe.Write("presented"), null);
        Frames(5);
        // Only 5 of the 18 frames have gone, so the opening never ends and "presented" is still
        // owed when the view turns back.
        view.PresentView(false, null, () => Probe.Write("closed"));
        Assert.That(view.viewState, Is.EqualTo(ViewState.Closing));
        Frames(Fade);
        AssertJournal("view.closed closed");
        Assert.That((view.viewState, view.Object.IsActive), Is.EqualTo((ViewState.Idle, false)));
        // The first round pays the callback that was left over, and the second shows that neither
        // "presented" nor "closed" comes again.
        for (var i = 0; i < 2; i++)
        {
            view.PresentView(true);
            Frames(Fade);
            view.PresentView(false);
            Frames(Fade);
        }
        AssertJournal("view.open presented view.closed view.open view.closed");
    }

    /// <summary>As when a wrong password brings the same question again.</summary>
    [GameTest]
    public void A_view_that_is_opened_again_as_it_closes_keeps_its_new_callback()
    {
        var view = Hidden("view");
        view.PresentViewImmediatly(true);
        // The callback opens the same view from within its own closing and hands over a new
        // callback. A view that cleared its callbacks only after calling them would lose "right".
        view.PresentView(false, null, () =>
        {
            Probe.Write("wrong");
            view.PresentView(true, null, () => Probe.Write("right"));
        });
        // Twice the time, because the second opening starts only when the closing has ended.
        Frames(Fade * 2);
        view.PresentView(false);
        Frames(Fade);
        AssertJournal("view.open view.closed wrong view.open view.closed right");
    }

    [GameTest]
    public void Companions_go_along_and_others_make_room()
    {
        var (friend, other) = (Hidden("friend"), Hidden("other"));
        // The other view must stand open, or there would be nothing to make room.
        other.PresentViewImmediatly(true);
        var view = View("view", new BaseView { StartsHidden = true, additionalViews = [friend], extraCloseViews = [other] });
        BaseView.onViewPresentedCallBack = (asked, present) => Probe.Write($"{asked.Object.Name}:{present}");
        // Empties the journal of the "other.open" that the preparation has just written.
        Probe.Read();
        view.PresentView(true);
        Frames(Fade);
        AssertJournal("view:True view.open friend.open other.closed");
        // An immediate closing also works backwards on the companions: the friend closes along,
        // and the view that had made room returns, even before the callback is told.
        view.PresentViewImmediatly(false);
        Frames(2);
        AssertJournal("other.open view:False view.closed friend.closed");
    }

    [GameTest]
    public void The_way_back_leads_through_the_views_before()
    {
        var (home, garage, shop) = (Hidden("home"), Hidden("garage"), Hidden("shop"));
        Scene.Active.Add(new SceneObject("centre") { new BaseViewControlCenter { currentView = home }.As(out var centre) });
        Frames(Fade + 1);
        AssertJournal("home.open");
        // Home is already the current view, so this must neither close it nor enter it a second
        // time on the way back. The journal below shows one closing only.
        centre.ShowTargetView(home, closeCurrent: true);
        centre.ShowTargetView(garage, closeCurrent: true);
        Frames(Fade);
        AssertJournal("home.closed garage.open");
        // The garage stays open beneath the shop, which is why its closing is missing from the
        // journal.
        centre.ShowTargetView(shop, closeCurrent: false);
        Frames(Fade);
        AssertJournal("shop.open");
        centre.Back(closeImmediatly: false);
        AssertJournal("garage.open"); // it has never been closed
        // Comes while the shop is still closing and must be ignored. Otherwise the garage would go
        // as well, and the next journal would hold more than "shop.closed".
        centre.Back(closeImmediatly: false);
        Assert.That(centre.currentView, Is.EqualTo(garage), "while the shop is on its way out, nothing else goes");
        Frames(Fade);
        AssertJournal("shop.closed");
        centre.Back(closeImmediatly: false);
        Frames(Fade);
        // Home is the last view on the way, so it closes and nothing opens in its place.
        centre.Back(closeImmediatly: false);
        Frames(Fade);
        AssertJournal("garage.closed home.open home.closed");
        centre.Back(closeImmediatly: false);
        // With nothing left, one more step back does no harm: no view is current, while home
        // remains the default. The cast gives the bare null a type, without which the tuple could
        // not be built.
        Assert.That((centre.currentView, centre.defaultView), Is.EqualTo(((BaseView?)null, home)));
    }

    [GameTest]
    public void Buttons_open_close_and_lead_back()
    {
        var canvas = UiPlay.Canvas();
        canvas.Add(new BaseViewControlCenter().As(out var centre));
        var shop = View("shop", new BaseView { StartsHidden = true }, canvas);
        var home = View("home", new BaseView(), canvas);
        home.Object.Add(new UiObject("to shop", at: new(0, 30), size: new(50, 20)) { new Button().As(out var toShop), new GoToViewButton { targetView = shop } });
        shop.Object.Add(new UiObject("close", at: new(0, -30), size: new(50, 20)) { new Button().As(out var close), new CloseViewButton { view = shop } });
        // Stands 50 beside the close button, and their half widths are 25 and 20, so a click meets
        // only one of them.
        shop.Object.Add(new UiObject("back", at: new(50, -30), size: new(40, 20)) { new Button().As(out var back), new BackButton() });
        GoToViewButton.onGoToViewButtonClick += () => Probe.Write("gone");
        BackButton.onBackButtonClick += () => Probe.Write("back");
        Frames(2);
        UiPlay.Click(toShop);
        Frames(Fade);
        AssertJournal("gone home.closed shop.open");
        UiPlay.Click(close);
        Frames(Fade);
        AssertJournal("shop.closed");
        // The close button has shut the shop, so it is shown again at once, without frames in
        // between, for the back button to have something to leave.
        centre.ShowTargetView(shop, closeCurrent: true, showImmediatly: true);
        UiPlay.Click(back);
        Frames(Fade);
        AssertJournal("shop.open back shop.closed");
    }

    [GameTest]
    public void Tabs_take_turns()
    {
        var canvas = UiPlay.Canvas();
        var (tanks, shells) = (View("tanks", new BaseView { StartsHidden = true }, canvas), View("shells", new BaseView { StartsHidden = true }, canvas));
        canvas.Add(new TabView { currentView = tanks });
        canvas.Add(new UiObject("tanks tab", at: new(0, 300), size: new(50, 20)) { new Button().As(out var toTanks), new TabViewButton { targetView = tanks } });
        canvas.Add(new UiObject("shells tab", at: new(100, 300), size: new(50, 20)) { new Button().As(out var toShells), new TabViewButton { targetView = shells } });
        Frames();
        AssertJournal("tanks.open");
        // A click on the tab that is already shown must not close or reopen it. Anything it set
        // going unseen would spoil the journal after the next click.
        UiPlay.Click(toTanks);
        AssertJournal("");
        UiPlay.Click(toShells);
        Frames(Fade);
        AssertJournal("tanks.closed shells.open");
    }

    [GameTest]
    public void A_word_to_the_player_goes_by_itself_and_comes_again_with_its_text()
    {
        var view = View("toast", new AutoCloseView { StartsHidden = true, delayTime = 0.6f });
        view.Object.Add(new UiObject("text") { new Label().As(out var text) });
        view.contentText = text;
        // Game time stands still, yet the toast must open, wait and close all the same.
        Time.Scale = 0;
        view.PresentViewWithContent("Saved", () => Probe.Write("gone"));
        Frames(25);
        // A second call while the toast is up presents it anew, hence two openings. 29 frames
        // later it has not closed, and 20 more are enough, of which the closing takes 18. The
        // callback of the first call survives and comes once.
        view.PresentViewWithContent("");
        Frames(29);
        AssertJournal("toast.open toast.open");
        Frames(20);
        AssertJournal("toast.closed gone");
        view.PresentViewWithContent(null);
        // Neither the empty text nor null has replaced "Saved" or hidden the label.
        Assert.That((text.Text, text.IsActive), Is.EqualTo(("Saved", true)));
        // The click comes before the opening has ended, so no "toast.open" is written, and "gone"
        // has already been spent.
        view.OnClick();
        Frames(Fade);
        AssertJournal("toast.closed");
    }

    [GameTest]
    public void A_toast_that_is_hidden_with_its_screen_is_over()
    {
        Place(new("home", out var home) { new("toast") { new AutoCloseView { StartsHidden = true }.As(out var toast), new VScale() } });
        toast.PresentViewWithContent("Saved", () => Probe.Write("gone"));
        Frames(25);
        // No frame passes here: hiding the parent ends the toast on the spot and calls its
        // callback. The toast then stays inactive when its parent returns.
        home.SetActive(false);
        AssertJournal("gone");
        home.SetActive(true);
        Assert.That(toast.Object.IsActive, Is.False);
        toast.PresentViewWithContent("Saved again", () => Probe.Write("gone"));
        Frames(10);
        Assert.That(toast.viewState, Is.EqualTo(ViewState.Presenting));
        // Being destroyed in mid-opening is different from being hidden: the callback is not
        // called.
        home.DestroyNow();
        AssertJournal("");
    }

    [GameTest]
    public void Big_views_direct_the_camera()
    {
        Place(new("scene")
        {
            new("shelf", at: new(10, 0, 0)) { new("place", out var place, at: new(5, 0, 0), turn: new(0, 90, 0)) },
            new("rig", out var rig, at: new(1, 0, 0)) { new Camera().As(out var camera), new CameraController(), new VTransform(), new VBlur(), new VFov() },
        });
        var view = View("garage", new AdvanceView { StartsHidden = true, camTransform = place, controlBlur = true, enableBlur = true, controlFOV = true, enableFOV = true });
        view.PresentView(true);
        Frames(9);
        // Half-way from 1 to 15 is 8, and the range leaves 3 on either side for the curve of the
        // movement.
        Assert.That(rig.Position.X, Is.InRange(5, 11));
        Frames(9);
        Assert.That((rig.Position.X, MathF.Round(rig.Degrees.Y), camera.IsBlurred, camera.FieldOfView), Is.EqualTo((15, 90, true, 75)));
        // Closing takes back the blur and the field of view but leaves the camera where it is.
        view.PresentView(false);
        Frames(Fade);
        Assert.That((rig.Position.X, camera.IsBlurred, camera.FieldOfView), Is.EqualTo((15, false, 60)));
        rig.Position = default;
        view.PresentViewImmediatly(true);
        // No frame has passed since the rig was put at zero, so an immediate view moves the camera
        // without a tween.
        Assert.That(rig.Position.X, Is.EqualTo(15));
    }

    [GameTest]
    public void Clicks_can_be_kept_off()
    {
        // The call must do no harm without a controller, nor be remembered by one that comes
        // later: the first click below still gets through.
        AvoidClickController.ActivateAvoid(true); // nobody there yet
        var canvas = UiPlay.Canvas();
        canvas.Add(new UiObject("button", size: new(50, 20)) { new Button { Clicked = () => Probe.Write("click") }.As(out var button) });
        canvas.Add(new UiObject("blocker", Anchor.Fill) { new AvoidClickController() });
        UiPlay.Click(button);
        // Gives the keys a target before the block begins, so that Enter would press the button if
        // only the pointer were kept off.
        Focus.Set(button.Rect);
        AvoidClickController.ActivateAvoid(true);
        UiPlay.Click(button);
        UiPlay.Strike(Key.Tab, Key.Enter);
        AssertJournal("click");
        AvoidClickController.ActivateAvoid(false);
        UiPlay.Click(button);
        AssertJournal("click");
    }
}
