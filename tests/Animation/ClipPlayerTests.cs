/*
 * Plays short clips on a lid in a box, frame by frame, and compares the player's clock and the
 * lid's pose with values worked out by hand. Make places the box and sets the lid field, so it
 * comes before anything that reads Moved or calls AssertAt. A frame lasts 0.02 s: ten of them
 * bring a clip to 0.2 s. The lid rests at a height of 2 with a scale of 2, so that the tests
 * notice if a clip replaces the resting pose instead of building on it.
 */
namespace Tests.Animation;

/// <summary>A clip of half a second: 25 frames.</summary>
public sealed class ClipPlayerTests
{
    static readonly Clip Open = new Clip("open").Move("lid", [(0, default), (0.5f, new(0, 1, 0))], Ease.Linear);
    static readonly Clip Wave = new Clip("wave").Move("lid", [(0, new(1, 0, 0)), (0.5f, new(2, 0, 0))], Ease.Linear);
    static readonly Clip Spin = new Clip("spin") { IsEndless = true }.Turn("lid", [(0, default), (0.5f, new(0, 360, 0))], Ease.Linear);

    /// <summary>
    /// With this easing the size is three quarters of the way at half time: 1 - 0.75 * 0.5 = 0.625
    /// at 0.25 s. The lid is still shown then, for it vanishes only at 0.3 s.
    /// </summary>
    static readonly Clip Vanish = new Clip("vanish")
        .Scale("lid", [(0, Vector3.One), (0.5f, new(0.5f))], Ease.Out)
        .Show("lid", (0, true), (0.3f, false));

    SceneObject lid = null!;

    /// <summary>
    /// How far the clip has moved the lid from its resting place.
    /// </summary>
    Vector3 Moved => lid.LocalPosition - new Vector3(0, 2, 0);

    [GameTest]
    public void It_stops_at_the_end_with_time_0_and_the_last_pose()
    {
        var player = Make();
        var ends = new List<Clip>();
        player.Ended += ends.Add;
        player.PlayForward();
        Play.Frames(10);
        AssertAt(player, time: 0.2f, height: 0.4f, isPlaying: true);
        Play.Frames(20);
        AssertAt(player, time: 0, height: 1, isPlaying: false);
        // The tolerance in AssertAt would let a small remainder pass, but the clock must be back
        // at zero itself.
        Assert.That(player.State.Time, Is.EqualTo(0f), "exactly");
        Assert.That(ends, Is.EqualTo(new[] { Open }));
    }

    [GameTest]
    public void It_plays_back_from_the_end_or_from_where_it_is()
    {
        var player = Make();
        player.PlayForward();
        Play.Frames(30);
        // The clip has ended and its clock shows 0, yet playing back starts from the end: 0.5 -
        // 0.2 = 0.3 s. Later, five frames forward and five back lead to the same 0.3 s.
        player.PlayBack();
        Play.Frames(10);
        AssertAt(player, time: 0.3f, height: 0.6f, isPlaying: true);
        player.PlayForward();
        Play.Frames(5);
        player.PlayBack();
        Play.Frames(5);
        AssertAt(player, time: 0.3f, height: 0.6f, isPlaying: true);
        Play.Frames(20);
        AssertAt(player, time: 0, height: 0, isPlaying: false);
    }

    [GameTest]
    public void Who_turns_back_before_it_has_moved_stays_at_the_start()
    {
        var player = Make();
        player.PlayForward();
        player.PlayBack();
        Play.Frames(2);
        AssertAt(player, time: 0, height: 0, isPlaying: false);
    }

    [GameTest]
    public void Jumps_show_a_moment_and_leave_it_to_the_next_call_to_play()
    {
        var player = Make();
        player.SetToEnd();
        AssertAt(player, time: 0.5f, height: 1, isPlaying: false);
        player.PlayBack();
        Play.Frames(5);
        AssertAt(player, time: 0.4f, height: 0.8f, isPlaying: true);
        player.Pause();
        // Sample changes only the pose: the height is that of 0.1 s, while the clock stays at 0.4
        // s. ResetToStart leaves the clock alone here too.
        player.Sample(0.1f);
        AssertAt(player, time: 0.4f, height: 0.2f, isPlaying: false);
        player.ResetToStart();
        AssertAt(player, time: 0.4f, height: 0, isPlaying: false);
        player.Stop();
        player.PlayForwardIfNotPlayed();
        Play.Frames(30);
        // This second call must do nothing, for the clip has been played since Stop; otherwise the
        // player would be playing again in the next line.
        player.PlayForwardIfNotPlayed();
        AssertAt(player, time: 0, height: 1, isPlaying: false);
    }

    [GameTest]
    public void Parts_glide_from_where_they_are_into_another_clip()
    {
        var player = Make();
        player.SetToEnd();
        player.FadeTo("wave", 0.2f);
        Play.Frames(5);
        // After 0.1 of 0.2 s the lid is halfway between its old pose and the place that "wave" has
        // reached by then, 1 + 0.1 / 0.5 = 1.2. Ten frames later only "wave" counts: 1 + 0.3 / 0.5
        // = 1.6.
        Assert.That(Vector3.Distance(Moved, Vector3.Lerp(new(0, 1, 0), new(1.2f, 0, 0), 0.5f)), Is.LessThan(1e-4));
        Play.Frames(10);
        Assert.That(Vector3.Distance(Moved, new(1.6f, 0, 0)), Is.LessThan(1e-4));
    }

    [GameTest]
    public void Endless_clips_begin_again_and_turn_all_the_way_round()
    {
        var player = Make();
        player.Choose("spin");
        player.State.Speed = 2;
        player.PlayForward();
        Play.Frames(25 + 5);
        Assert.That(player.IsPlaying);
        // A fifth of a turn, 72 degrees. Directions are compared and not angles, so whole turns do
        // not matter.
        Assert.That(Vector3.Distance(lid.Forward, Vector3.Transform(Vector3.UnitZ, Space.Turn(0, 72))), Is.LessThan(1e-3));
    }

    [GameTest]
    public void Parts_change_size_and_whether_they_are_there()
    {
        var player = Make();
        player.Choose("vanish");
        player.Sample(0.25f);
        Assert.That((lid.LocalScale.X, lid.IsActive), Is.EqualTo((2 * 0.625f, true)));
        player.SetToEnd();
        Assert.That((lid.LocalScale.X, lid.IsActive), Is.EqualTo((1f, false)));
    }

    [TestCase(false, 0)]
    [TestCase(true, 0.4f)]
    [GameTest]
    public void Only_real_time_goes_on_in_a_pause(bool usesRealTime, float height)
    {
        var player = Make(usesRealTime);
        Time.Scale = 0;
        player.PlayForward();
        Play.Frames(10);
        // The clip rises 2 m in a second, so half the height is the time: 0.2 s for 0.4 m, and 0
        // for who stands still. In both cases the player counts as playing.
        AssertAt(player, height / 2, height, isPlaying: true);
    }

    [GameTest]
    public void A_clip_that_is_not_there_is_named()
    {
        Assert.That(() => Make().Choose("shut"), Throws.TypeOf<KeyNotFoundException>().With.Message.Contains("shut").And.Message.Contains("wave"));
        // This box has no lid, though its clip moves one. That is reported as an error which names
        // both, and not thrown.
        Play.Place(new("box") { new ClipPlayer { Clips = [Open] } });
        Play.AssertError("box", "lid");
    }

    ClipPlayer Make(bool usesRealTime = false)
    {
        Play.Place(new("box")
        {
            new ClipPlayer { Clips = [Open, Wave, Spin, Vanish], UsesRealTime = usesRealTime }.As(out var player),
            new("lid", out lid, at: new(0, 2, 0), scale: new(2)),
        });
        return player;
    }

    void AssertAt(ClipPlayer player, float time, float height, bool isPlaying) => Assert.Multiple(() =>
    {
        Assert.That(player.State.Time, Is.EqualTo(time).Within(1e-4));
        Assert.That(Moved.Y, Is.EqualTo(height).Within(1e-4));
        Assert.That(player.IsPlaying, Is.EqualTo(isPlaying));
    });
}
