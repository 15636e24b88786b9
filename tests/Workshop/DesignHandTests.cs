/*
 * Plays mouse, touch and keys on the map designer and checks what then stands in the map, what the
 * pointer's box looks like and which obstacle or question it reports. Open starts a designer with
 * something in hand, and On turns a cell into the pixel to aim at. Input works only once frames
 * have run, so steps are parted by Frames. On asks the camera at the moment of the call, and the
 * view can move after a change; that is why many tests wait a second before they aim. Build and
 * Remove change the map directly, to lay out what a gesture is to meet.
 */
using Game.Data.Workshop;
using Game.Net;
using Game.Net.Despatch;
using Game.Presentation.Cameras;
using Game.Workshop;
using Game.Workshop.Blocks;
using Game.Workshop.Design;
using Game.Workshop.Talk;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Workshop;

/// <summary>What a mouse and fingers do to a map.</summary>
public sealed class DesignHandTests
{
    static DesignPointer Pointer => Scene.Find<DesignPointer>()!;

    /// <summary>The pixel that shows the middle of the floor of a cell.</summary>
    static Vector2 On(int x, int y, int z) => Camera.Main!.ToScreen(MapBlocks.PlaceOf(new(x, y, z))) is var at ? new(at.X, at.Y) : default;

    /// <summary>
    /// Asks for the pixel again when the finger lifts, so that both ends aim at the same cell even
    /// if the view has moved meanwhile. The half second afterwards lets the tap take effect before
    /// the test looks.
    /// </summary>
    static void Tap(int x, int y, int z)
    {
        const int Finger = 1; // 0 is the mouse
        InputDevices.TouchDown(Finger, On(x, y, z));
        Frames(2);
        InputDevices.TouchUp(Finger, On(x, y, z));
        Frames(Second / 2);
    }

    /// <summary>
    /// What goes in hand is a type, with its turn after an underscore where it has one, as in
    /// "52_1".
    /// </summary>
    static CMapDesignSceneModule Open(string inHand)
    {
        var map = DesignScreenTests.Open();
        map.Current_IDWithRot = inHand;
        return map;
    }

    [GameTest]
    public void Two_taps_span_a_box_but_what_a_map_has_once_stands_where_he_taps()
    {
        var map = Open("51");
        map.ChangeBatchMode();
        Tap(1, 0, 1);
        Assert.That(map.CountOf("51"), Is.EqualTo(1), "the first corner is there at once");
        Tap(2, 0, 2);
        Assert.That(map.CountOf("51"), Is.EqualTo(4));
        // Begins another box with a fifth block. The next tap has "2" in hand, which stands where
        // he taps instead of spanning a box from here.
        Tap(3, 0, 1);
        map.Current_IDWithRot = "2";
        Tap(5, 0, 2);
        Assert.That(map.TypeAt(new(5, 0, 2)), Is.EqualTo("2"));
        // From here on taps clear instead of build, still two to a box. They aim at floor 1, which
        // is the top of the first four blocks; those go, and the one at 3,0,1 is left.
        map.ChangeMode();
        Tap(1, 1, 1);
        Tap(2, 1, 2);
        Assert.That(map.CountOf("51"), Is.EqualTo(1));
    }

    [GameTest]
    public void One_tap_sets_and_on_his_floor_another_one_takes_the_same_thing_away()
    {
        var map = Open("51");
        Tap(2, 0, 1);
        Tap(2, 1, 1);
        Assert.That(map.CountOf("51"), Is.EqualTo(2), "one on the other");
        // With no floor chosen, the second tap went on top of the first. With floor 0 chosen, a
        // tap means the cell down there, although another block stands on it, and that upper one
        // stays.
        map.Floor = 0;
        Frames(Second);
        Tap(2, 0, 1);
        Assert.That((map.IsFull(new(2, 0, 1)), map.IsFull(new(2, 1, 1))), Is.EqualTo((false, true)));
    }

    [GameTest]
    [TestCase("19", false, "object_occupies_multiple_spaces")]
    [TestCase("1", false, "entrance_at_left_edge")]
    [TestCase("19", true, "object_occupies_multiple_spaces", Description = "neither corner has room, nor all between them")]
    public void Whose_tap_sets_nothing_is_told_why(string type, bool isBatch, string obstacle)
    {
        var map = Open(type);
        // Fills both cells that are tapped below. For "1" there is thus no room either, yet he is
        // told about the edge: that reason goes first.
        map.Build(new(new(2, 0, 1), new(4, 0, 1)), "51");
        // Without a chosen floor, the tap would go on top of the blocks, where there is room.
        map.Floor = 0;
        Frames(Second);
        if (isBatch)
        {
            map.ChangeBatchMode();
            Tap(2, 0, 1);
            Assert.That(Toast.instance!.Object.IsActive, Is.False, "one corner is no box yet");
        }
        Tap(4, 0, 1);
        Assert.That((Toast.instance!.Object.IsActive, Toast.instance.contentText!.Text), Is.EqualTo((true, Localization.Get(obstacle))));
    }

    [GameTest]
    [TestCase("51 at 4,0,3", 3, 0, 3, "52", Description = "a wall on the right")]
    [TestCase("51 at 2,0,3", 3, 0, 3, "52_2", Description = "on the left")]
    [TestCase("51 at 3,0,4", 3, 0, 3, "52_3", Description = "behind")]
    [TestCase("51 at 3,0,4; 52_3 at 3,0,3", 2, 0, 3, "52_3", Description = "a second one beside the first")]
    [TestCase("52_3 at 3,0,3; 51 at 3,0,4", 3, 1, 4, "52_3", Description = "on from the first")]
    [TestCase("52_3 at 3,0,3", 3, 1, 3, "52_3", Description = "on top of the first")]
    [TestCase("52_2 at 3,1,3; 51 at 5,0,3", 4, 0, 3, "52_2", Description = "on from the first, downwards")]
    [TestCase("52 at 3,0,3", 4, 0, 3, "52_2", Description = "down again behind it")]
    [TestCase("", 3, 0, 3, "52_1", Description = "as in his hand")]
    public void A_slope_leads_up_onto_something(string things, int x, int y, int z, string turned)
    {
        // In hand is "52_1", which only the last case expects back, so a pointer that never turned
        // the slope would fail all the others.
        var map = Open("52_1");
        foreach (var words in things.Split("; ", StringSplitOptions.RemoveEmptyEntries).Select(static thing => thing.Split(" at ")))
        {
            // Reads "51 at 4,0,3" as type 51 in the cell x 4, y 0, z 3.
            var place = words[1].Split(',').Select(int.Parse).ToArray();
            XYZPos cell = new(place[0], place[1], place[2]);
            map.Build(new(cell, cell), words[0]);
        }
        Frames(Second);
        // Only points and never clicks: the turn has to show in the pointer before anything is
        // set.
        InputDevices.PointAt(On(x, y, z));
        Frames(2);
        Assert.That((Pointer.Box!.Value.Least, Pointer.TypeID), Is.EqualTo((new XYZPos(x, y, z), turned)));
    }

    [GameTest]
    public void Who_has_water_in_his_hand_sees_the_whole_map_flooded()
    {
        var map = Open(CMapCommon.WATER_ID);
        map.Build(new(new(0, 0, 0), new(2, 0, 4)), "51");
        Frames(Second);
        InputDevices.PointAt(On(6, 0, 1));
        Frames(2);
        // The widest model below the pointer is the water. The map reaches from x 0 to 2 and z 0
        // to 4, and he points at x 6, z 1; a flood over both is 7 cells by 5.
        var ghost = Pointer.Object.FindAllBelow<ModelView>().MaxBy(static view => view.Object.LocalScale.X)!.Object.LocalScale / CMapCommon.RECT_WIDTH;
        Assert.That((ghost.X, ghost.Z), Is.EqualTo((7, 5)).Within(0.1f));
    }

    [GameTest]
    public void A_click_while_the_view_turns_sets_one_thing_and_Delete_takes_it_away([Values(Key.Delete, Key.Backspace)] Key key)
    {
        var map = Open("51");
        CameraController.instance!.ViewTurnLeft90();
        // Few enough frames that the view is still turning. The pixel is taken once, and press and
        // release both use it while the map moves on below; it must still be a click and not a
        // drag over several cells.
        Frames(5);
        var at = On(2, 0, 1);
        UiPlay.Press(at, at);
        Frames(10);
        UiPlay.Release(at);
        Assert.That(map.CountOf("51"), Is.EqualTo(1));
        // Lets the turn end before the next pixel is worked out. That one shows the top of the
        // block, and the key takes the block below it.
        Frames(Second);
        InputDevices.PointAt(On(2, 1, 1));
        InputDevices.Press(key);
        Frames(2);
        InputDevices.Release(key);
        Assert.That(map.CountOf("51"), Is.Zero);
    }

    [GameTest]
    public void A_drag_sets_a_box_and_the_wheel_makes_it_higher()
    {
        var map = Open("51");
        UiPlay.Press(On(1, 0, 1), On(3, 0, 2));
        // Four half steps of the wheel add two layers to the one that is there: 3 by 3 by 2, thus
        // 18 blocks on release.
        for (var i = 0; i < 4; i++)
        {
            InputDevices.Scroll(0.5f);
            Frames();
        }
        Assert.That(Pointer.Box!.Value.Size, Is.EqualTo(new XYZPos(3, 3, 2)));
        UiPlay.Release(On(3, 0, 2));
        Assert.That(map.CountOf("51"), Is.EqualTo(18));
    }

    /// <summary>On top of the ground, a belt or a way in would be a step. Who wants one all the same chooses the floor.</summary>
    [GameTest]
    [TestCase("55", null, "#xxx ....")]
    [TestCase("55", 0, "#xxx ....")]
    [TestCase("55", 1, "#### .xxx")]
    [TestCase("56", null, "#### .xxx", Description = "it rises from the ground")]
    [TestCase("19", null, "#### .xxx")]
    public void What_is_ground_itself_goes_into_the_ground(string type, int? floor, string levels)
    {
        var map = Open("51");
        // Without a type, Build takes what is in hand, so the ground has to be laid while that is
        // still "51".
        map.Build(new(new(1, 0, 1), new(4, 0, 4)));
        (map.Current_IDWithRot, map.Floor) = (type, floor);
        Frames(Second);
        // Both pixels show the top of the ground, so the same drag serves all cases; only type and
        // floor decide whether it replaces the ground or goes onto it.
        var (from, to) = (On(2, 1, 2), On(4, 1, 2));
        UiPlay.Press(from, to);
        UiPlay.Release(to);
        Assert.That($"{Level(0)} {Level(1)}", Is.EqualTo(levels));
        // One step back undoes the whole drag, and brings back the ground that it had replaced.
        map.UnDo();
        Assert.That($"{Level(0)} {Level(1)}", Is.EqualTo("#### ...."));

        // Draws one floor along x 1 to 4 at z 2: a dot for nothing, # for the ground, x for
        // anything else.
        string Level(int y) => string.Concat(Enumerable.Range(1, 4).Select(x => map.TypeAt(new(x, y, 2)) switch { null => '.', "51" => '#', _ => 'x' }));
    }

    /// <summary>On a slow machine, the hand is far ahead in the very frame in which the button went down or up.</summary>
    [GameTest]
    public void A_hasty_drag_begins_where_the_button_went_down_and_ends_where_it_went_up()
    {
        var map = Open("51");
        InputDevices.TouchDown(0, On(1, 0, 1));
        // Moved in the same frame as the button went down, and below once more in the frame in
        // which it goes up. Right is x 1 to 5, five blocks. Begun at 4 it would be two, and ended
        // at 8,0,3 it would be 24.
        InputDevices.TouchMove(0, On(4, 0, 1));
        Frames();
        InputDevices.TouchUp(0, On(5, 0, 1));
        InputDevices.TouchMove(0, On(8, 0, 3));
        Frames(2);
        Assert.That(map.CountOf("51"), Is.EqualTo(5));
    }

    /// <summary>Far away, one looks over a low wall from the side: the floor behind the pointer is not where he points.</summary>
    [GameTest]
    public void A_click_on_a_wall_sets_one_thing_before_it_and_takes_one_of_it()
    {
        var map = Open("51");
        map.Build(new(new(1, 0, 8), new(5, 0, 8)));
        // Halfway between the pixels of the wall's foot and its top, shifted by four pixels: a
        // point on the side of the wall.
        var wall = (On(3, 0, 8) + On(3, 1, 8)) / 2 - new Vector2(0, 4);
        InputDevices.PointAt(wall);
        UiPlay.Drag(wall);
        Assert.That((map.CountOf("51"), map.IsFull(new(3, 0, 7))), Is.EqualTo((6, true)));
        // Back to the five of the wall, so that the right click at the same pixel leaves four. The
        // click had built at z 7, before the wall, while the right click takes from the wall
        // itself at z 8.
        map.UnDo();
        UiPlay.Strike(Key.MouseRight);
        Assert.That((map.CountOf("51"), map.IsFull(new(3, 0, 8))), Is.EqualTo((4, false)));
    }

    /// <summary>The floor behind a wall is not where he points, but the free floor before it is.</summary>
    [GameTest]
    public void A_drag_that_begins_on_a_wall_ends_where_he_points()
    {
        var map = Open("51");
        map.Build(new(new(1, 0, 8), new(5, 0, 8)));
        var wall = (On(3, 0, 8) + On(3, 1, 8)) / 2 - new Vector2(0, 4);
        UiPlay.Press(wall, On(3, 0, 4));
        UiPlay.Release(On(3, 0, 4));
        // The drag starts in the free cell before the wall, z 7, and goes to z 4. Looking from z 3
        // on shows that it goes no farther.
        Assert.That(Enumerable.Range(3, 5).Where(z => map.IsFull(new(3, 0, z))), Is.EqualTo(new[] { 4, 5, 6, 7 }));
        // The end is the same spot of the wall two cells further left, so the box must stay one
        // cell deep.
        UiPlay.Press(wall - new Vector2(0, 4), On(1, 0, 8) + wall - On(3, 0, 8));
        Assert.That(Pointer.Box!.Value.Size.z, Is.EqualTo(1), "along the wall");
        UiPlay.Release(wall);
    }

    /// <summary>He sees that it stands there. Only when he comes back, he may want to know.</summary>
    [GameTest]
    [TestCase("51", "object_occupies_multiple_spaces")]
    [TestCase("1", "only_one_object_allowed")]
    public void Nobody_hears_that_there_is_no_room_where_he_has_just_built(string type, string obstacle)
    {
        var map = Open(type);
        map.Floor = 0;
        Frames(Second);
        // At x 0, as "1" may stand only at the left edge. The pointer stays where he has clicked,
        // on a cell that is now full, and must keep quiet about it until it has been elsewhere.
        UiPlay.Drag(On(0, 0, 2));
        Frames(2);
        Assert.That((map.CountOf(type), Pointer.Obstacle), Is.EqualTo((1, (string?)null)));
        InputDevices.PointAt(On(5, 0, 2));
        Frames(2);
        InputDevices.PointAt(On(0, 0, 2));
        Frames(2);
        Assert.That(Pointer.Obstacle, Is.EqualTo(obstacle));
    }

    [GameTest]
    public void On_one_floor_too_a_click_takes_what_one_sees_there()
    {
        var map = Open("51");
        map.Build(new(new(3, 0, 4), new(3, 2, 4)));
        // The block above the chosen floor is neither hit nor taken: of three in a column, only
        // the middle one goes.
        map.Floor = 1;
        Frames(Second);
        InputDevices.PointAt(On(3, 2, 4)); // the top of the middle one
        UiPlay.Strike(Key.MouseRight);
        Assert.That(Enumerable.Range(0, 3).Select(y => map.IsFull(new(3, y, 4))), Is.EqualTo(new[] { true, false, true }));
    }

    [GameTest]
    public void On_one_floor_what_one_clears_may_begin_where_nothing_stands()
    {
        var map = Open("51");
        map.Build(new(new(2, 0, 2), new(4, 0, 3)));
        map.Floor = 0;
        Frames(Second);
        // Begins and ends on free cells around the six blocks. The frames between the steps let
        // the pointer see the start before the end.
        InputDevices.PointAt(On(1, 0, 1));
        InputDevices.Press(Key.MouseRight);
        Frames(2);
        InputDevices.PointAt(On(5, 0, 5));
        Frames(2);
        InputDevices.Release(Key.MouseRight);
        Frames(2);
        Assert.That(map.CountOf("51"), Is.Zero);
    }

    [GameTest]
    public void A_drag_ends_where_the_map_does()
    {
        var map = Open("51");
        map.Build(new(new(0, 0, 0), new(3, 0, 1)));
        // The exit at x 4 closes the map there. Its own column still belongs to the map, so a drag
        // from 3 to 6 is cut to 3 and 4.
        map.Build(new(new(4, 0, 1), new(4, 0, 1)), "2");
        UiPlay.Press(On(3, 0, 3), On(6, 0, 3));
        Assert.That(Pointer.Box!.Value.Size.x, Is.EqualTo(2), "beside the exit there is nothing");
        UiPlay.Release(On(6, 0, 3));
        InputDevices.PointAt(On(7, 0, 3));
        Frames();
        Assert.That(Pointer.Obstacle, Is.EqualTo("map_ends_at_exit"));
    }

    [GameTest]
    public void What_a_map_has_once_stands_where_the_drag_has_begun()
    {
        var map = Open("1");
        // The other end of the drag, z 1, would be a good place for it too, so only the start can
        // explain where it stands.
        UiPlay.Drag(On(0, 0, 2), On(0, 0, 1));
        Assert.That(map.TypeAt(new(0, 0, 2)), Is.EqualTo("1"));
    }

    /// <summary>Without a line, too, he can write: the game server looks at it again when he hands the map in.</summary>
    [GameTest]
    public void A_click_on_a_billboard_asks_what_it_shall_say([Values] bool hasLine)
    {
        var (map, client) = (Open("4"), new MemoryClient());
        // The client stands in for the line to the server: the test hands it the answer itself, or
        // cuts it off beforehand.
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        map.Build(new(new(2, 0, 1), new(2, 0, 1)));
        map.Build(new(new(2, 0, 0), new(2, 0, 0)), "19"); // he looks past a barrel
        if (!hasLine)
            client.Disconnect();
        InputDevices.PointAt(On(2, 0, 1));
        Frames();
        // The cell is full and a billboard is in hand, but over a billboard he gets a question and
        // no obstacle.
        Assert.That((Pointer.Asking?.Question, Pointer.Obstacle), Is.EqualTo(("billboard_write_here", (string?)null)));
        UiPlay.Drag(On(2, 0, 1));
        Frames(Second / 2);
        var dialog = TextModifyView.Instance!;
        dialog.textInput.Text = "Mind the gap!";
        dialog.OnConfirmButtonClick();
        // With a line, the words need the server's answer. Without one no answer comes, and they
        // must be on the board all the same.
        if (hasLine)
            client.Line.Receive(Msg.CMAP_BUILD_CHECK_STRING_LEGAL, """{"0":0,"1":true,"2":"Mind the gap!"}""");
        Assert.That(map.ThingAt(new(2, 0, 1)) is { } board ? (board.SaveData(), board.Words) : default, Is.EqualTo(("Mind the gap!", "Mind the gap!")));
        // Writing is a step of its own: undoing it empties the board but leaves it standing.
        map.UnDo();
        Assert.That(map.ThingAt(new(2, 0, 1))!.SaveData(), Is.Empty);
    }

    /// <summary>A barrel stands before a gift, in whose cell one sees the gift's foot.</summary>
    [GameTest]
    [TestCase(2, 0, "19", TestName = "A right click on a gift takes it, and not the barrel before it")]
    [TestCase(1, 0, "6", TestName = "A right click on a barrel takes that")]
    [TestCase(1, 1.2f, "6", TestName = "A right click on the floor beside a barrel takes the barrel, and not the floor")]
    public void A_right_click_takes_what_is_seen(int z, float aside, string left)
    {
        var map = Open("51");
        map.Build(new(new(2, 0, 0), new(4, 0, 4)));
        map.Build(new(new(3, 1, 1), new(3, 1, 1)), "19");
        map.Build(new(new(3, 1, 2), new(3, 1, 2)), "6");
        var blocks = map.CountOf("51");
        // Aims a little above the floor of the cell, and in the last case beside its middle, where
        // one sees the floor past the barrel.
        var place = Camera.Main!.ToScreen(MapBlocks.PlaceOf(new(3, 1, z)) + new Vector3(aside, 0.1f, 0));
        InputDevices.PointAt(new(place.X, place.Y));
        UiPlay.Strike(Key.MouseRight);
        // Exactly one of the two things is left, the one that was not meant, and the ground below
        // has lost nothing.
        Assert.That((map.TypeAt(new(3, 1, 1)) ?? map.TypeAt(new(3, 1, 2)), map.CountOf("19") + map.CountOf("6"), map.CountOf("51")), Is.EqualTo((left, 1, blocks)));
    }

    /// <summary>Or his next click would meet another cell. But nobody looks into a tower from within.</summary>
    [GameTest]
    [TestCase(0, true)]
    [TestCase(4, false)]
    public void The_view_rests_while_a_floor_grows_below_it_and_rises_with_a_tower(int level, bool rests)
    {
        var map = Open("51");
        // Clears the map, so that the view has come to rest over nothing before the pixel is
        // noted. Level 0 then builds a plain floor, level 4 a block five high.
        map.Remove(new(default, new(23, 15, 23)));
        Frames(2 * Second);
        var before = On(5, 0, 5);
        map.Build(new(default, new(8, level, 8)));
        Frames(2 * Second);
        // Up to two pixels of drift still count as rest.
        Assert.That(Vector2.Distance(On(5, 0, 5), before) < 2, Is.EqualTo(rests));
    }

    [GameTest]
    [TestCase("7", "wormhole_wants_end")]
    [TestCase("8", "platform_wants_end")]
    public void What_does_nothing_alone_asks_for_another_one(string type, string question)
    {
        var map = Open(type);
        UiPlay.Drag(On(2, 0, 1));
        // With no second one in the map, the first asks at once. The other one silences it, and
        // taking the first away makes the one that is left ask again.
        Assert.That((map.TypeAt(new(2, 0, 1)), Pointer.Asking?.Question), Is.EqualTo((type, question)), "at once, where he has set it");
        UiPlay.Drag(On(5, 0, 1));
        Assert.That((map.CountOf(type), Pointer.Asking), Is.EqualTo((2, (ConstructObject?)null)));
        map.Remove(new(new(2, 0, 1), new(2, 0, 1)));
        Frames();
        Assert.That(Pointer.Asking?.Question, Is.EqualTo(question));
    }

    /// <summary>As a checkpoint is a block by itself.</summary>
    [GameTest]
    public void A_checkpoint_that_stands_on_the_floor_says_that_one_has_to_jump_and_so_does_a_platform()
    {
        var map = Open("3");
        map.Build(new(new(6, 1, 1), new(6, 1, 1)), "8");
        map.Build(new(new(8, 1, 1), new(8, 1, 1)), "8");
        // Both ends of this pair are on floor 1 with nothing leading to them, so neither helps to
        // reach the other.
        Assert.That(map.ThingAt(new(6, 1, 1))?.Question, Is.EqualTo("only_by_jump"));
        // This pair has its lower end on the ground, so its upper end can be reached, and so can
        // the checkpoint beside that.
        map.Build(new(new(6, 0, 4), new(6, 0, 4)), "8");
        map.Build(new(new(6, 3, 4), new(6, 3, 4)), "8");
        map.Build(new(new(7, 3, 4), new(7, 3, 4)), "3");
        Assert.That((map.ThingAt(new(6, 3, 4))?.Question, map.ThingAt(new(7, 3, 4))?.Question), Is.EqualTo(((string?)null, (string?)null)), "it lifts one up there");
        map.Build(new(new(0, 2, 6), new(0, 2, 6)), "1");
        Assert.That(map.ThingAt(new(0, 2, 6))?.Question, Is.Null, "a bridge leads there");
        map.Build(new(new(2, 1, 1), new(2, 1, 1)), "3");
        map.Build(new(new(4, 0, 1), new(4, 0, 1)), "3");
        Assert.That((map.ThingAt(new(2, 1, 1))?.Question, map.ThingAt(new(4, 0, 1))?.Question), Is.EqualTo(("only_by_jump", (string?)null)));
        // The same checkpoint asked a moment ago. What a thing asks depends on what stands around
        // it now, not on when it was set.
        map.Build(new(new(3, 1, 1), new(3, 1, 1)), "51");
        Assert.That(map.ThingAt(new(2, 1, 1))!.Question, Is.Null, "a floor leads there");
        // Ground below does not help: the exit is one floor above it, and nothing leads up.
        map.Build(new(new(0, 0, 0), new(9, 0, 9)), "51");
        map.Build(new(new(9, 1, 5), new(9, 1, 5)), "2");
        Assert.That(map.ThingAt(new(9, 1, 5))!.Question, Is.EqualTo("only_by_jump"));
    }
}
