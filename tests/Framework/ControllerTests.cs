/*
 * Checks how a VController runs the tweens that belong to its target, shows the target when it
 * plays forward, hides it after a backward run, and reports the end through onTweenFinished. The
 * helper Controller gives each tween an object of its own below the panel and journals each report
 * with the panel's state at that moment. The tests then play, let frames pass and read the
 * journal, which empties it. Tests about nesting or hidden starts build their trees themselves.
 */
namespace Tests.Framework;

public class ControllerTests
{
    static VController Controller(VController controller, params VBase[] tweens)
    {
        var thing = new SceneObject("panel") { controller };
        foreach (var tween in tweens)
            thing.Add(new SceneObject("part")).Add(tween);
        Place(thing);
        // IsActive is read inside the callback, so "hidden False" proves that the panel was
        // already off when the report came.
        controller.onTweenFinished += forward => Probe.Write($"{(forward ? "shown" : "hidden")} {controller.Object.IsActive}");
        return controller;
    }

    [GameTest]
    public void The_tween_that_arrives_last_ends_the_run()
    {
        // 0.4 s of delay and 0.3 s of running make 0.7 s, which outlasts the scale's 0.6 s. The
        // colour's 5 s do not count, because it is in another group.
        var late = new VPosition { duration = 0.3f, delay = 0.4f };
        var controller = Controller(new(), new VScale { duration = 0.6f }, late, new VColor { duration = 5, group = 10000 });
        Assert.That(controller.Duration, Is.EqualTo(0.7f).Within(1e-4f));
        controller.Play(true);
        Frames(34);
        AssertJournal("");
        Frames(5);
        AssertJournal("shown True");
        Assert.That(late.percent, Is.EqualTo(1));
        controller.Play(false);
        Frames(39);
        AssertJournal("hidden False");
    }

    [GameTest]
    public void Of_two_that_arrive_together_the_later_one_ends_the_run()
    {
        var (first, second) = (new VScale { duration = 0.5f }, new VPosition { duration = 0.5f });
        var controller = Controller(new(), first, second);
        controller.Play(true);
        // Of equal durations the one added last decides. While it is held, the arrival of the
        // first reports nothing; the report waits until second arrives too.
        second.Pause();
        Frames(30);
        AssertJournal("");
        second.Play(true);
        Frames(30);
        AssertJournal("shown True");
    }

    [GameTest]
    public void A_tween_that_goes_on_for_ever_takes_part_and_if_it_is_the_longest_the_run_never_ends([Values] bool isLongest)
    {
        // With 0.5 s the endless tween outlasts the scale's 0.3 s and no end is reported; with 0.1
        // s the scale decides, and the endless one keeps playing.
        var endless = new VPosition { duration = isLongest ? 0.5f : 0.1f, playStyle = VStyle.PingPong };
        Controller(new(), new VScale { duration = 0.3f }, endless).Play(true);
        Frames(120);
        AssertJournal(isLongest ? "" : "shown True");
        Assert.That(endless.isPlaying);
    }

    [GameTest]
    public void Without_tweens_it_shows_and_hides_at_once()
    {
        var controller = Controller(new());
        controller.Play(false);
        AssertJournal("hidden False");
        controller.Play(true);
        AssertJournal("shown True");
    }

    [GameTest]
    public void It_can_jump_to_the_end()
    {
        var scale = new VScale();
        var controller = Controller(new(), scale);
        controller.PlayImmediately(true);
        AssertJournal("shown True");
        Assert.That(scale.Object.LocalScale, Is.EqualTo(Vector3.One));
        controller.PlayImmediately(false);
        Assert.That(scale.Object.LocalScale, Is.EqualTo(Vector3.Zero));
        Frames(2);
        AssertJournal("hidden False");
    }

    [GameTest]
    public void Only_tweens_that_are_there_when_it_looks_take_part()
    {
        var (first, second) = (new VScale(), new VScale());
        var controller = Controller(new(), first, second);
        // Switched off before the first run, second is left out of it; Refresh makes the
        // controller look for its tweens again.
        second.Object.SetActive(false);
        controller.PlayImmediately(true);
        Assert.That(second.percent, Is.Zero);
        second.Object.SetActive(true);
        controller.Refresh();
        controller.PlayImmediately(true);
        Assert.That(second.percent, Is.EqualTo(1));
    }

    /// <summary>Written inactive, it is not animated the first time: nothing has looked for its tweens.</summary>
    [GameTest]
    public void What_starts_hidden_is_animated_from_the_first_time_on([Values] bool startsHidden)
    {
        Place(new("scene")
        {
            new("panel", out var panel, active: startsHidden) { new VScale().As(out var scale) },
            new("controller") { new VController { tTarget = panel, StartsHidden = startsHidden }.As(out var controller) },
        });
        Assert.That(panel.IsActive, Is.False);
        controller.Play(true);
        // Both variants leave the panel inactive at first and show it on Play. The difference is
        // that the tween runs with StartsHidden, while a panel written inactive just appears.
        Assert.That((panel.IsActive, scale.IsPlaying), Is.EqualTo((true, startsHidden)));
    }

    [GameTest]
    public void What_starts_hidden_within_another_stays_so_when_that_is_shown()
    {
        Place(new("screen")
        {
            new VController { StartsHidden = true }.As(out var screen), new VScale { duration = 0.1f },
            new("dialog", out var thing) { new VController { StartsHidden = true }.As(out var dialog), new VScale { duration = 0.5f } },
        });
        screen.Play(true);
        // screen counts its own 0.1 s and not the dialog's 0.5 s, since a tween beside another
        // controller belongs to that one.
        Assert.That((thing.IsActive, screen.Duration, dialog.Duration), Is.EqualTo((false, 0.1f, 0.5f)));
        dialog.Play(true);
        Assert.That(thing.IsActive);
    }

    /// <summary>As the countdown over a battle: it may begin before the battle's own view.</summary>
    [GameTest]
    public void What_opens_and_closes_within_another_does_not_take_it_along()
    {
        Place(new("screen", out var screen)
        {
            new VController().As(out var view), new VScale { duration = 0.1f },
            new("word", out var thing) { new VController { StartsHidden = true }.As(out var word), new VScale { duration = 0.2f } },
        });
        word.Play(true);
        view.Play(true);
        Frames(20);
        // The word's tween of 0.2 s is longer than the view's 0.1 s. It must not pass for the
        // view's last tween, or its way back could hide the whole screen.
        word.Play(false);
        Frames(20);
        Assert.That((screen.IsActive, thing.IsActive), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void It_can_begin_each_run_anew()
    {
        var scale = new VScale();
        var controller = Controller(new() { resetOnPlay = true }, scale);
        controller.PlayImmediately(true);
        // Throws away the report of the jump, so that the check below sees that of the second run.
        Probe.Read();
        controller.Play(true);
        Assert.That(scale.percent, Is.Zero);
        Frames(18);
        AssertJournal("shown True");
    }

    [GameTest]
    public void Whoever_hears_that_it_is_shown_can_hide_it_at_once()
    {
        var (first, second) = (new VScale { duration = 1 }, new VScale());
        var controller = Controller(new(), first, second);
        // This handler was added after the one that writes, so "shown True" is in the journal
        // before the way back starts. Both tweens must return to 0, including second, which comes
        // after the longest.
        controller.onTweenFinished += forward =>
        {
            if (forward)
                controller.Play(false);
        };
        controller.PlayImmediately(true);
        Frames(53);
        AssertJournal("shown True hidden False");
        Assert.That((first.percent, second.percent), Is.EqualTo((0, 0)));
    }

    [GameTest]
    public void It_looks_again_when_its_last_tween_is_gone()
    {
        var (first, second) = (new VScale(), new VScale { duration = 1 });
        var controller = Controller(new(), first, second);
        controller.Play(true);
        second.Object.DestroyNow();
        // With the tween of 1 s gone, the default 0.3 s of the other is the longest left.
        Assert.That(controller.Duration, Is.EqualTo(0.3f));
        Frames(18);
        AssertJournal("shown True");
    }

    /// <summary>As when a list is emptied, or a part of a panel hidden, before the panel closes or meanwhile.</summary>
    [GameTest]
    public void It_hides_its_target_although_what_should_arrive_last_is_gone([Values] bool isDestroyed, [Values] bool isBefore)
    {
        // The cell's 0.2 s of delay make its tween the last to arrive. The two flags give four
        // cases: destroyed or switched off, before the closing or three frames into it.
        Place(new("panel") { new VController().As(out var controller), new VScale(), new("list", out var list) { new("cell") { new VScale { delay = 0.2f } } } });
        controller.Play(true);
        Frames(30);
        if (isBefore)
            Lose();
        controller.Play(false);
        Frames(3);
        if (!isBefore)
            Lose();
        Frames(3);
        Assert.That(controller.Object.IsActive, "the others are still on their way");
        Frames(20);
        Assert.That(controller.Object.IsActive, Is.False);

        void Lose()
        {
            if (isDestroyed)
                list.DestroyNow();
            else
                list.SetActive(false);
        }
    }
}
