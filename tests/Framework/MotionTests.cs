/*
 * Checks things that move over time: pressed buttons, gliding and turning objects, typed text,
 * marks over targets and clips. Each test builds a small scene, runs it forward with Frames and
 * compares positions at chosen moments. A frame lasts 0.02 seconds, so 25 of them are half a
 * second, and the expected numbers follow from that. Gliding and turning are eased by t²(3 − 2t),
 * where t is the share of the time that has passed.
 */
using Tests.Ui;

namespace Tests.Framework;

public class MotionTests
{
    static T Placed<T>(T component) where T : Component
    {
        Place(new("thing") { component });
        return component;
    }

    [GameTest]
    public void A_button_gives_way_even_to_the_shortest_tap()
    {
        UiPlay.Canvas().Add(new UiObject("button", size: new(100, 50)) { new Button().As(out var button), new UIPressScaler() });
        var (rect, place) = (button.Rect, UiPlay.CentreOf(button));
        // Gives the smallest scale seen on the way, since a short tap may have sprung back by the
        // last frame. Min pulls the sequence, and that is what runs the frames.
        float Least(int frames) => Enumerable.Range(0, frames).Select(_ =>
        {
            Frames();
            return rect.LocalScale.X;
        }).Min();
        // With a single place, this presses and lets go at once, yet the button still has to
        // shrink all the way to 0.9.
        UiPlay.Drag(place);
        Assert.That(Least(8), Is.EqualTo(0.9f).Within(1e-4f));
        Frames(8);
        Assert.That(rect.LocalScale.X, Is.EqualTo(1));
        UiPlay.Press(place);
        Frames(20);
        Assert.That(rect.LocalScale.X, Is.EqualTo(0.9f).Within(1e-4f), "while it is held");
        rect.SetActive(false);
        // The release comes while the button is hidden, so the scaler has to recover without it.
        UiPlay.Release(place);
        rect.SetActive(true);
        Frames(2);
        Assert.That(rect.LocalScale.X, Is.EqualTo(1), "hidden under the finger");
    }

    [GameTest]
    public void Things_glide_to_a_place_in_game_time()
    {
        var glide = Placed(new GoToPosition());
        glide.GoTo(new Vector3(10, 0, 0), 2, () => Probe.Write("there"));
        Time.Scale = 0;
        Frames(10);
        Assert.That(glide.Object.Position.X, Is.Zero);
        Time.Scale = 1;
        Frames(25);
        // 0.5 of 2 seconds is t = 0.25, which eases to 0.15625, so 1.56 of 10 and not 2.5.
        Assert.That(glide.Object.Position.X, Is.EqualTo(1.56f).Within(0.01f)); // a quarter of the time
        AssertJournal("");
        Frames(80);
        AssertJournal("there");
        Assert.That(glide.Object.Position, Is.EqualTo(new Vector3(10, 0, 0)));
        // The type is spelled out because GoTo also takes an object as its goal.
        glide.GoTo(default(Vector3), duration: 0);
        Frames();
        Assert.That(glide.Object.Position, Is.EqualTo(default(Vector3)), "without a way there");
    }

    [GameTest]
    public void They_follow_a_target_and_change_it_without_a_jump()
    {
        Place(new("scene") { new("one", out var one, at: new(10, 0, 0)), new("other", out var other, at: new(0, 20, 0)), new("thing") { new GoToPosition().As(out var glide) } });
        glide.GoTo(one, 1, () => Probe.Write("there"));
        Frames(10);
        one.LocalPosition = new(8, 0, 0);
        Frames(5);
        var before = glide.Object.Position;
        // 15 frames of a 1-second glide are t = 0.3, eased to 0.216. It counts towards where the
        // target is now, at 8, not towards the 10 where it began.
        Assert.That(before.X, Is.EqualTo(8 * 0.216f).Within(0.01f));
        glide.SetTarget(other);
        Frames();
        Assert.That(Vector3.Distance(glide.Object.Position, before), Is.LessThan(0.7f)); // a frame's share of what is left
        other.DestroyNow();
        // Together 52 frames since GoTo, just over its second: a new target does not restart the
        // clock. The destroyed one leaves its last place as the goal.
        Frames(36);
        AssertJournal("there");
        Assert.That(glide.Object.Position, Is.EqualTo(new Vector3(0, 20, 0)));
        // The time is already used up, so a new target is reached at once, without a frame, and
        // the callback comes again.
        glide.SetTarget(one);
        AssertJournal("there");
        Assert.That(glide.Object.Position.X, Is.EqualTo(8));
    }

    [GameTest]
    public void Things_turn_to_a_heading_and_can_stay_level([Values] bool staysLevel)
    {
        Place(new("scene") { new("goal", out var goal, turn: new(30, 90, 20)), new("thing", turn: new(0, 10, 0)) { new GoToRotationHorizontal().As(out var turn) } });
        turn.SetHorizontalMode(staysLevel);
        turn.RotateTo(goal, 1);
        Frames(25);
        // Half the time is half the way, from 10 to 90 degrees. When pitch and roll turn along,
        // the yaw strays from the straight middle, hence the wider margin.
        Assert.That(turn.Object.Degrees.Y, Is.EqualTo(50).Within(staysLevel ? 0.1 : 5));
        Frames(27);
        var (pitch, yaw, roll) = staysLevel ? (0, 90, 0) : (30, 90, 20);
        Assert.That(Vector3.Distance(turn.Object.Degrees, new(pitch, yaw, roll)), Is.LessThan(0.01f));
    }

    [GameTest]
    public void A_text_is_typed_when_its_panel_has_opened_and_stands_there_after_that()
    {
        Scene.Active.Add(new UiObject("panel") { new VController { StartsHidden = true }.As(out var panel), new TypeWriterEffect(), new("text") { new Label("Go!").As(out var text) } });
        // Reads the glyphs that are laid out, so it tells what can be seen and not what the Text
        // property holds.
        string Typed() => string.Concat(text.Layout(1).Glyphs.ToArray().Select(glyph => (char)glyph.Character));
        panel.Play(true);
        var typed = new List<string> { Typed() };
        for (var i = 0; i < 3; i++)
        {
            Frames();
            typed.Add(Typed());
        }
        // The first letter is there as soon as the panel opens, before any frame; each frame adds
        // one more.
        Assert.That(typed, Is.EqualTo(new[] { "G", "Go", "Go!", "Go!" }));
        panel.Play(true);
        panel.Object.Parent!.SetActive(false);
        panel.Object.Parent.SetActive(true);
        Frames(3);
        Assert.That(Typed(), Is.EqualTo("Go!"), "it was hidden in the middle of a word");
        panel.Play(true);
        Frames();
        panel.Play(false); // in the middle of a word
        panel.Play(true);
        // Reopened after being closed in mid-word, the panel shows the whole text at once and does
        // not type it again.
        Assert.That(Typed(), Is.EqualTo("Go!"));
    }

    [GameTest]
    public void A_mark_stays_over_its_target_unless_that_is_behind()
    {
        Place(new("eye") { new Camera() });
        Place(new("tank", out var tank, at: new(0, 0, 10)));
        var canvas = UiPlay.Canvas();
        canvas.Add(new UiObject("key", out var key, at: new(100, 0)));
        canvas.Add(new UiObject("mark", out var rect) { new UILockTarget { lockTarget = tank }.As(out var mark) });
        Vector3 Seen()
        {
            Frames();
            return rect.Position;
        }
        Assert.That(Seen(), Is.EqualTo(new Vector3(640, 360, 0)));
        tank.Position = new(0, 0, -10);
        // Behind the camera, the mark is moved off the left edge.
        Assert.That(Seen().X, Is.Negative);
        mark.lockTarget = key;
        // A target on the canvas is followed where it lies: 100 to the right of the middle at 640.
        Assert.That(Seen().X, Is.EqualTo(740));
    }

    [GameTest]
    public void A_component_plays_its_clip_there_and_back()
    {
        var clip = new Clip("open").Move("lid", [(0, default), (0.2f, new(0, 1, 0))], Ease.Linear);
        Place(new("chest") { new("lid", out var lid), new ClipPlayer { Clips = [clip] }.As(out var player) });
        var opening = new AnimationCtrl(player);
        opening.SetToEnd();
        Assert.That((lid.LocalPosition.Y, opening.AniTime, opening.IsPlaying), Is.EqualTo((1, opening.Length, false)));
        opening.PlayBack();
        // 5 frames are 0.1 seconds, half of the clip, so the lid is halfway back down.
        Frames(5);
        opening.Pause();
        var paused = lid.LocalPosition.Y;
        Assert.That(paused, Is.EqualTo(0.5f).Within(0.01f));
        // Goes on from the paused place, not from the start of the clip.
        opening.PlayForwardIfNotPlayed();
        Frames(2);
        Assert.That(lid.LocalPosition.Y, Is.GreaterThan(paused));
        Frames(10);
        // The clip has reached its end by now and counts as played, so this call starts nothing.
        opening.PlayForwardIfNotPlayed();
        Assert.That(opening.IsPlaying, Is.False);
    }
}
