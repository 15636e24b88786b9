/*
 * Runs tweens based on VBase frame by frame and checks the values they apply, the signals at their
 * ends and how they start, stop and turn round. Track only records: SetTrans notes each value, and
 * its listener writes end or start to the journal. Later tests put concrete tweens on objects and
 * read the changed property back. A frame lasts 0.02 s, and a tween with its default duration is
 * done within 18 frames.
 */
using Tests.Ui;

namespace Tests.Framework;

public class TweenTests
{
    /// <summary>Writes down each value that it applies, in hundredths.</summary>
    sealed class Track : VBase
    {
        public List<int> Values { get; } = [];

        protected override void SetTrans(float value) => Values.Add((int)MathF.Round(value * 100));

        /// <summary>
        /// The listener is attached on creation, so a track has to be placed in a scene before its
        /// signals reach the journal.
        /// </summary>
        protected override void OnCreate() => onTweenFinished += forward => Probe.Write(forward ? "end" : "start");
    }

    static Track Placed(Track track, bool isActive = true)
    {
        Place(new("thing", active: isActive) { track });
        return track;
    }

    [GameTest]
    public void It_eases_from_its_start_to_its_end_in_real_time()
    {
        var track = Placed(new());
        // With game time at a standstill, any progress has to come from real time.
        Time.Scale = 0;
        track.Play(true);
        Frames(15);
        AssertJournal("");
        // Index 0 comes from Play itself and index 8 from the eighth frame. The first frame brings
        // no progress yet, so the value lies just below the middle.
        Assert.That(track.Values[8], Is.InRange(44, 50)); // half way after half the time
        Frames(3);
        AssertJournal("end");
        Assert.That(track.Values, Is.Ordered);
        Assert.That((track.Values[0], track.Values[^1], track.IsPlaying, track.IsEnabled), Is.EqualTo((0, 100, false, false)));
    }

    [GameTest]
    public void It_follows_game_time_if_asked_to()
    {
        var track = Placed(new() { UseNormalScaleTime = true });
        Time.Scale = 0;
        track.Play(true);
        Frames(30);
        // 30 frames would be more than enough for the whole run, yet while Time.Scale is 0 the
        // tween only repeats its start.
        Assert.That(track.Values, Is.All.Zero);
        Time.Scale = 1;
        Frames(18);
        AssertJournal("end");
    }

    /// <summary>What it applies with a duration of four frames, and when it says that it is done.</summary>
    [GameTest]
    public void Styles_decide_what_happens_at_the_ends([Values] VStyle style)
    {
        var track = Placed(new() { duration = 0.08f, playStyle = style, animationCurve = Ease.Linear });
        track.Play(true);
        Frames(12);
        // Each frame adds 0.02 / 0.08, a quarter. The two zeros in front come from Play and from
        // the first frame, which does not advance yet. Loop goes from 100 straight to 0, PingPong
        // applies each turning point twice, and the styles that finish apply their last value
        // twice and then fall silent.
        Assert.That(track.Values, Is.EqualTo(style switch
        {
            VStyle.Once => new[] { 0, 0, 25, 50, 75, 100, 100 },
            VStyle.Loop => [0, 0, 25, 50, 75, 100, 0, 25, 50, 75, 100, 0, 25],
            VStyle.PingPong => [0, 0, 25, 50, 75, 100, 100, 75, 50, 25, 0, 0, 25],
            _ => [0, 0, 25, 50, 75, 100, 100, 75, 50, 25, 0, 0],
        }).Within(1));
        // The endless styles give no signal. PingPongConce finishes where it began and therefore
        // reports start, not end.
        AssertJournal(style switch { VStyle.Once => "end", VStyle.PingPongConce => "start", _ => "" });
    }

    [GameTest]
    public void Standing_at_its_end_it_arrives_at_once()
    {
        var track = Placed(new());
        track.SetPercent(1);
        track.Object.SetActive(false);
        track.Play(true);
        // No frame has passed: Play signals within the call, even though the object is switched
        // off, and does not switch it on.
        AssertJournal("end");
        Assert.That(track.Object.IsActive, Is.False);
    }

    [GameTest]
    public void Standing_at_its_start_it_is_back_at_once_only_if_nobody_sees_it([Values] bool isSeen)
    {
        var track = Placed(new() { delay = 0.02f });
        track.Object.SetActive(isSeen);
        track.Play(false);
        // Unseen, the track signals within Play. Seen, it takes the ordinary way through delay and
        // first advance, and the signal comes only in the third frame.
        AssertJournal(isSeen ? "" : "start");
        Frames(2); // the delay and the first advance
        AssertJournal("");
        Frames();
        AssertJournal(isSeen ? "start" : "");
        Assert.That(track.Object.IsActive, Is.EqualTo(isSeen));
    }

    [GameTest]
    public void It_waits_before_it_sets_out_but_not_when_it_is_turned_round()
    {
        var track = Placed(new() { delay = 0.5f, duration = 1, animationCurve = Ease.Linear });
        track.Play(true);
        Frames(25);
        // 25 frames are 0.5 s, exactly the delay, so nothing has moved yet.
        Assert.That(track.percent, Is.Zero);
        Frames(21);
        // 21 more frames, the first without progress, make 20 * 0.02 = 0.4 s of a duration of 1 s.
        Assert.That(track.percent, Is.EqualTo(0.4f).Within(0.03f));
        var turned = track.percent;
        track.Play(false);
        Frames(3);
        // Three frames back are about 0.06. If the delay of 0.5 s applied again, the percentage
        // would not have moved at all.
        Assert.That(track.percent, Is.LessThan(turned - 0.03f));
    }

    [GameTest]
    public void It_can_start_by_itself_pause_and_go_on()
    {
        var track = Placed(new() { playOnAwake = true });
        Frames(8);
        track.Pause();
        var stood = track.percent;
        Frames(20);
        // A pause keeps the percentage, however many frames go by.
        Assert.That((track.percent, stood > 0.3f), Is.EqualTo((stood, true)));
        track.Play(true);
        // Ten frames suffice only because the tween goes on from where it stood; from the start it
        // needs more than 15.
        Frames(10);
        AssertJournal("end");
    }

    [GameTest]
    public void One_made_for_one_run_goes_after_it_alone_or_with_its_object([Values] bool withObject)
    {
        var thing = Place(new("thing") { new Probe { Only = ["Destroy"] }.As(out var probe) });
        var tween = VBase.AddOneTimeTween<VScale>(probe, withObject);
        // The listener has to run while the tween still exists; late in the journal would mean
        // that it was removed before it gave its signal.
        tween.onTweenFinished += _ => Probe.Write(tween.IsDestroyed ? "late" : "finished");
        tween.Play(true);
        Frames(18);
        AssertJournal(withObject ? "finished thing.Destroy" : "finished");
        // The tween goes in both cases, but the object it sat on goes only if that was asked for.
        Assert.That((thing.IsDestroyed, tween.IsDestroyed), Is.EqualTo((withObject, true)));
    }

    /// <summary>With a curve that reaches 1.1 at its end.</summary>
    [GameTest]
    public void Only_some_properties_go_beyond_their_end()
    {
        Scene.Active.Add(new UiObject("thing") { new Box().As(out var box), new Camera().As(out var camera), new UiGroup().As(out var fade) });
        var rect = box.Rect;
        // Adds the tween to the shared object, sends it to its end and reads the property. The
        // curve gives 1.1 there, so a property that may overshoot lands a tenth beyond its target,
        // while one that may not stops at it.
        float Reach(VBase tween, Func<float> read)
        {
            tween.animationCurve = part => part * 1.1f;
            rect.Add(tween);
            tween.SetPercent(1);
            return MathF.Round(read(), 2);
        }
        Assert.Multiple(() =>
        {
            Assert.That(Reach(new VScale(), () => rect.LocalScale.X), Is.EqualTo(1.1f));
            Assert.That(Reach(new VRotation { to = new(0, 0, 100) }, () => rect.LocalDegrees.Z), Is.EqualTo(110));
            Assert.That(Reach(new VUIPosX { xTo = 10 }, () => rect.At.X), Is.EqualTo(11));
            Assert.That(Reach(new VUIPosY { yTo = 10 }, () => rect.At.Y), Is.EqualTo(11));
            // VUIPosX overshoots on the same property where VUIPosition stops, so the two cannot
            // simply be exchanged under a curve that swings beyond its end.
            Assert.That(Reach(new VUIPosition { to = new(10, 10) }, () => rect.At.X), Is.EqualTo(10));
            Assert.That(Reach(new VPosition { to = new(10, 0, 0) }, () => rect.LocalPosition.X), Is.EqualTo(10));
            Assert.That(Reach(new VSize { to = new(10, 0) }, () => rect.SizeDelta.X), Is.EqualTo(10));
            Assert.That(Reach(new VAnchorMax { to = new(0.5f) }, () => rect.AnchorMax.X), Is.EqualTo(0.5f));
            Assert.That(Reach(new VColor { from = Color.Black, to = new(0.5f, 0, 0) }, () => box.Color.R), Is.EqualTo(0.5f));
            Assert.That(Reach(new VFillAmount { to = 0.5f }, () => box.FillAmount), Is.EqualTo(0.5f));
            Assert.That(Reach(new VCanvasGroup { to = 0.5f }, () => fade.Alpha), Is.EqualTo(0.5f));
            Assert.That(Reach(new VFov(), () => camera.FieldOfView), Is.EqualTo(75));
            Assert.That(Reach(new VBlur { to = 2 }, () => camera.BlurSize), Is.EqualTo(2));
            Assert.That(Reach(new VAdvanceRotation(), () => rect.Degrees.Y), Is.EqualTo(45));
        });
    }

    [GameTest]
    public void Blur_is_on_only_while_there_is_some()
    {
        Place(new("eye") { new Camera().As(out var camera), new VBlur().As(out var blur) });
        blur.Play(true);
        // The blur is switched on by Play itself, before the first frame.
        Assert.That(camera.IsBlurred);
        Frames(18);
        blur.Play(false);
        Frames(10);
        // On the way back the blur must stay on until it has faded out, so it is still there after
        // 10 frames and gone after 20.
        Assert.That(camera.IsBlurred);
        Frames(10);
        Assert.That(camera.IsBlurred, Is.False);
    }

    [GameTest]
    public void A_transform_tween_follows_the_things_between_which_it_moves()
    {
        Place(new("scene")
        {
            new("from", out var from, at: new(1, 0, 0)), new("to", out var to, at: new(3, 0, 0), turn: new(0, 90, 0), scale: new(3)),
            new("thing", out var thing) { new VTransform { from = from, to = to }.As(out var tween) },
        });
        tween.SetPercent(0.5f);
        // Everything is half way between the two things: X is (1 + 3) / 2, the turn 90 / 2 and the
        // scale (1 + 3) / 2.
        Assert.That((thing.LocalPosition.X, MathF.Round(thing.Degrees.Y), thing.LocalScale.X), Is.EqualTo((2, 45, 2)));
        to.LocalPosition = new(5, 0, 0);
        // InitTrans reads the ends again and applies the percentage already set, so the thing
        // moves to (1 + 5) / 2 = 3 without another SetPercent.
        tween.InitTrans();
        Assert.That(thing.LocalPosition.X, Is.EqualTo(3));
    }

    /// <summary>
    /// The end is shifted by a full turn if that shortens the way: from 350 to 10 would be 340°
    /// back, to 370 it is 20° on. A difference of exactly 180 stays as it is.
    /// </summary>
    [TestCase(350, 10, 370)]
    [TestCase(10, 350, -10)]
    [TestCase(0, 180, 180)]
    public void Rotations_can_take_the_short_way(float from, float to, float expected)
    {
        var rotation = new VRotation { from = new(0, from, 0), to = new(0, to, 0) };
        rotation.FixFromTo();
        Assert.That(rotation.to.Y, Is.EqualTo(expected));
    }

    [TestCase(540, 180)]
    [TestCase(-190, 170)]
    [TestCase(-180, -180)]
    public void Angles_are_brought_near_zero(float angle, float expected)
    {
        // The call changes the angle through ref and returns it as well. Tuples are evaluated from
        // left to right, so the second entry shows what the call left behind. 540 loses and -190
        // gains 360, while -180 stays and is not turned into 180.
        Assert.That((VRotation.OptimizeValue(ref angle), angle), Is.EqualTo((expected, expected)));
    }

    [GameTest]
    public void Graphics_fade_to_the_alpha_that_they_had()
    {
        Scene.Active.Add(new UiObject("panel")
        {
            new VAlpha().As(out var fade),
            new("half") { new Box { Color = new(1, 1, 1, 0.5f) }.As(out var half) },
            new("own") { new Box().As(out var own), new VAlpha() },
            new("left out") { new Box().As(out var leftOut), new VAlpha(), new VColor() },
            new("doomed") { new Box().As(out var doomed) },
            new("meter") { new Meter().As(out var meter) },
        });
        fade.SetPercent(0);
        // Destroyed between the two calls, so the second SetPercent has to get past a graphic that
        // no longer exists.
        doomed.Object.DestroyNow();
        // The fade of the panel reaches graphics in its children, even one with a VAlpha of its
        // own; the one that also has a VColor is left alone.
        Assert.That((half.Color.A, own.Color.A, leftOut.Color.A, meter.Alpha), Is.EqualTo((0, 0, 1, 0)));
        fade.SetPercent(1);
        // A graphic returns to the alpha it had, 0.5 for half, but the meter, driven through
        // SetAlpha, ends at 1 and not at the 0.3 it began with.
        Assert.That((half.Color.A, own.Color.A, meter.Alpha), Is.EqualTo((0.5f, 1, 1)));
    }

    [GameTest]
    public void Models_fly_out_of_their_button_into_their_places()
    {
        static ModelView Body() => new() { Shape = new Mesh() };
        Place(new("button", at: new(10, 0, 0))
        {
            new VUIRealObjectsScale().As(out var tween),
            new("tank", out var tank, at: new(4, 0, 0), scale: new(2)) { Body(), new("turret", out var turret, at: new(1, 0, 0)) { Body() } },
        });
        tween.Play(true);
        // Within Play the tank jumps to its button at X = 10 and shrinks to nothing, so no frame
        // shows it at full size beforehand.
        Assert.That((tank.Position.X, tank.LocalScale.X), Is.EqualTo((10, 0)));
        Frames(18);
        // The tank is back at 10 + 4 with its own scale. The turret keeps its local 1: it rides
        // along with the tank and must not be moved a second time.
        Assert.That((tank.Position.X, tank.LocalScale.X, turret.LocalPosition.X), Is.EqualTo((14, 2, 1)));
    }

    [GameTest]
    public void A_panel_slips_out_of_its_key_and_back_as_one_sheet()
    {
        var canvas = UiPlay.Canvas();
        canvas.Add(new UiObject("key", out var key, at: new(300, -200), size: new(50, 50)));
        canvas.Add(new UiObject("panel", at: new(0, 100), size: new(200, 100)) { new Box().As(out var panel), new VMat_AMFX { helpPivotTrans = key }.As(out var tween) });
        panel.Object.Add(new UiObject("icon", Anchor.TopRight, size: new(40, 40), at: new(20, 0)) { new Icon("star").As(out var icon) });
        tween.Play(true);
        var fold = (FoldFinish)panel.Finish!;
        // The panel spans -100 to 100, and its icon sticks out by 20 on the right, so the common
        // sheet ends at 120. Both graphics share one finish, or they would fold apart from each
        // other.
        Assert.That((fold.Sheet, icon.Finish), Is.EqualTo((new Area(new(-100, 50), new(120, 150)), (Finish)fold)));
        // The wide tolerance allows the fold to end anywhere close to the middle of the key, not
        // just on it.
        Assert.That(fold.Points[1], Is.EqualTo(new Vector2(300, -200)).Using<Vector2>((one, other) => Vector2.Distance(one, other) < 20));
        Frames(18);
        Assert.That((panel.Finish, icon.Finish), Is.EqualTo(((Finish?)null, (Finish?)null)), "what lies flat is drawn plainly");
        tween.Play(false);
        Frames(18);
        // Once closed, the finish stays on and makes the middle of the panel invisible; without it
        // the panel would be drawn plainly again.
        Assert.That(icon.Finish?.AlphaAt(new(0, 100)), Is.Zero);
    }

    [GameTest]
    public void Graphics_grow_out_of_a_thing_in_the_scene()
    {
        Place(new("eye") { new Camera() });
        Place(new("tank", out var tank, at: new(1, 0, 5)));
        UiPlay.Canvas().Add(new UiObject("card", size: new(200, 100)) { new Box().As(out var card), new VMatScaleAlpha { helpPivotTrans = tank, aFrom = 0.5f }.As(out var tween) });
        tween.Play(true);
        var seen = Camera.Main!.ToScreen(tank.Position);
        var finish = (ScaleFinish)card.Finish!;
        // At scale 0 every point of the card falls together, so an arbitrary one such as (70, 30)
        // has to land on the tank. Taking off 640 and 360 measures the tank's place on the screen
        // from the middle, as the card does.
        Assert.That((finish.Scale, finish.Alpha, Vector2.Distance(finish.Move(new(70, 30)), new(seen.X - 640, seen.Y - 360)) < 0.01f), Is.EqualTo((0, 0.5f, true)));
        Frames(18);
        Assert.That((finish.Scale, finish.Alpha), Is.EqualTo((1, 1)));
    }

    /// <summary>
    /// Stands for a component that is no graphic but can be faded through IVAlpha.
    /// </summary>
    sealed class Meter : Component, IVAlpha
    {
        public float Alpha { get; private set; } = 0.3f;

        public void SetAlpha(float alpha) => Alpha = alpha;
    }
}
