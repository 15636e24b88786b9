/*
 * Tests the map editor below its screen: building and removing, steps back and forward, the places
 * where things may stand, what is stored when he leaves, and the guided first step. A test takes
 * the map from Return as it was stored, or from Open with all removed, changes it by Build or
 * Remove, and often compares whole maps as text from TextOf. Stored copies and the history outlive
 * a loading of the scene, which several tests rely on. Where the outcome shows when the program
 * ends, the check hangs on Application.Quitting and runs after the test body.
 */
using Game.Data.Workshop;
using Game.Workshop.Blocks;
using Game.Workshop.Design;
using Game.Workshop.Things;
using Tests.Net;
using Tests.Ui;

namespace Tests.Workshop;

public sealed class EditorTests
{
    /// <summary>The practice table, from which all has been taken.</summary>
    static CMapDesignSceneModule Open()
    {
        var map = Return();
        map.Remove(new(default, new(23, 15, 23)));
        return map;
    }

    /// <summary>
    /// Loads the scene and leaves the map as the editor has read it. A test that prepares stored
    /// copies, a game mode or a player has to do so before this call.
    /// </summary>
    static CMapDesignSceneModule Return()
    {
        Scene.Load("ConstructDesignScene");
        Frames(2);
        return CMapDesignSceneModule.Instance!;
    }

    /// <summary>
    /// The arguments are the same for each call, so two texts differ just where the maps do. That
    /// makes equal text the proof that a step back or a loading has lost nothing.
    /// </summary>
    static string TextOf(CMapDesignSceneModule map) => map.GetMapJson(0, CMapGameMode.SinglePlay);

    /// <summary>
    /// Without a second corner it is a single cell, and the corners may come in any order. No
    /// frames run here, so the map's data can be checked at once, but a test that looks at the
    /// picture has to wait by itself.
    /// </summary>
    static void Build(CMapDesignSceneModule map, string type, XYZPos from, XYZPos? to = null)
    {
        map.Current_IDWithRot = type;
        map.Build(CellRange.Between(from, to ?? from));
    }

    [GameTest]
    public void A_box_is_one_step()
    {
        var map = Open();
        var first = TextOf(map);
        // The corners run from high to low on purpose. The box spans x 5 to 12, y 0 to 2 and z 5
        // to 7, that is 8 by 3 by 3, or 72 blocks, and one step back must take them all.
        Build(map, "51", new(12, 2, 7), new(5, 0, 5));
        Assert.That(map.targetRoot.Blocks!.All.Count(), Is.EqualTo(72));
        var full = TextOf(map);
        map.UnDo();
        Assert.That(TextOf(map), Is.EqualTo(first));
        map.ReDo();
        Assert.That(TextOf(map), Is.EqualTo(full));
    }

    /// <summary>It comes in a wave, and goes in one. Then nothing is missing, and no shadow lies where nothing stands.</summary>
    [GameTest]
    public void A_whole_floor_is_seen_a_moment_later_and_so_is_its_undoing()
    {
        var map = Open();
        Build(map, "51", default, new(23, 0, 23));
        // The box above the floor is a step of its own, so the one step back below removes it and
        // leaves the floor. The picture must match the data after both.
        Build(map, "53", new(3, 1, 2), new(20, 3, 19));
        Frames(Second / 5);
        Assert.That(Shown(map).SetEquals(Stamped(map)));
        map.UnDo();
        Frames(Second / 5);
        Assert.That(Shown(map).SetEquals(Stamped(map)));

        // Gathers the corners of the meshes that are really in the scene. As a set, it tells
        // nothing of order or of corners that occur twice, so it can be compared with a fresh
        // stamp whatever wave the squares came in.
        static HashSet<Vertex> Shown(CMapDesignSceneModule map) => [.. from square in map.targetRoot.Views.Object.FindAllBelow<ModelView>() from corner in ((Mesh)square.Shape).Vertices select corner];

        // Makes the expected picture from the block data alone, square by square, without the
        // views. The loops go on while a square begins inside the map, so one that is cut off by
        // the edge counts too: with a side of 10, a width of 24 would need the squares 0, 1 and 2.
        static HashSet<Vertex> Stamped(CMapDesignSceneModule map)
        {
            var (stamp, all) = (new BlockStamp(map.targetRoot.Blocks!, BlockDress.Usual), new HashSet<Vertex>());
            for (var x = 0; x * BlockViews.Side < CMapCommon.MAX_X_COUNT; x++)
                for (var z = 0; z * BlockViews.Side < CMapCommon.MAX_Z_COUNT; z++)
                {
                    var mesh = new Mesh();
                    stamp.Square(x, z, mesh);
                    all.UnionWith(mesh.Vertices);
                }
            return all;
        }
    }

    /// <summary>He need not wait until all of it is to be seen.</summary>
    [GameTest]
    public void What_he_has_just_set_carries_him()
    {
        var map = Open();
        Build(map, "51", default, new(23, 0, 23));
        Build(map, "1", new(0, 0, 4));
        Build(map, "2", new(23, 0, 4));
        new MemoryNet().Join();
        Assert.That(map.EnterTestScene());
        Frames(6 * Second);
        foreach (var cell in new XYZPos[] { new(1, 0, 0), new(12, 0, 12), new(22, 0, 23) })
        {
            // He is set down 0.3 above the block, more than the 0.2 that the check forgives. So he
            // must have come down onto the block within the second, neither hanging in the air nor
            // falling through.
            BuiltBattle.Stand(cell, higher: 0.3f);
            Frames(Second);
            Assert.That(BuiltBattle.Player.Object.Position.Y, Is.EqualTo(BuiltBattle.Map.TopOf(cell).Y).Within(0.2f), $"{cell}");
        }
    }

    /// <summary>Whatever has been built, turned, paired and removed: all of it comes back, and goes again.</summary>
    [GameTest]
    public void Steps_back_and_forward_lose_nothing()
    {
        // The seed is fixed, so each run builds the same things and a failure can be repeated.
        var (map, random, texts) = (Open(), new Random(7), new List<string>());
        string[] types = ["51", "52_1", "53", "55_2", "5", "7", "8", "19", "21", "59", "60_3", "1", "2"];
        XYZPos Any() => new(random.Next(24), random.Next(4), random.Next(24));
        for (var step = 0; step < 1000; step++)
        {
            var (from, size) = (Any(), new XYZPos(random.Next(4), random.Next(2), random.Next(4)));
            // The size is added to the first corner, so a box is 1 to 4 cells wide and deep and 1
            // or 2 high. Clamp keeps it on the map where it would reach over the edge.
            var box = CellRange.Between(from, CellWalk.Clamp(from + size));
            map.Current_IDWithRot = types[random.Next(types.Length)];
            // One try in three removes. Where nothing was changed the result is 0, and no text is
            // kept, since texts and steps must match one to one for the walk back.
            if ((random.Next(3) == 0 ? map.Remove(box) : map.Build(box)) > 0)
                texts.Add(TextOf(map));
        }
        // The history holds a limited number of steps, and n steps lie between n + 1 states. Older
        // texts can no longer be reached and are dropped.
        texts = [.. texts.TakeLast(MapHistory.UNDO_REDO_LIMIT_COUNT + 1)];
        for (var step = texts.Count - 2; step >= 0; step--)
        {
            map.UnDo();
            Assert.That(TextOf(map), Is.EqualTo(texts[step]), $"back to {step}");
        }
        // At the oldest step kept, one more step back must change nothing; otherwise the way
        // forward below would begin at the wrong state.
        map.UnDo();
        Assert.That(TextOf(map), Is.EqualTo(texts[0]), "there is nothing before it");
        foreach (var text in texts.Skip(1))
        {
            map.ReDo();
            Assert.That(TextOf(map), Is.EqualTo(text));
        }
    }

    [GameTest]
    [TestCase("1", 0, 4, null)]
    [TestCase("1", 1, 4, "entrance_at_left_edge")]
    [TestCase("2", 0, 0, "exit_at_other_edges")]
    [TestCase("2", 5, 4, null, Description = "the last column")]
    [TestCase("2", 3, 3, "exit_at_other_edges")]
    [TestCase("2", 3, 0, null)]
    [TestCase("51", 2, 2, "object_occupies_multiple_spaces", Description = "something stands there")]
    [TestCase("60", 3, 0, "tank_needs_block", Description = "it would fall as soon as somebody drives there")]
    [TestCase("17", 3, 0, "tank_needs_block", Description = "nobody could fight for it")]
    public void Things_have_their_places(string type, int x, int z, string? obstacle)
    {
        var map = Open();
        // The floor covers x 1 to 4 and z 1 to 5, and one block more makes x 5 the last column.
        // Column 0 and row 0 stay bare: there a way in or an exit finds its edge, while a thing
        // that needs a block finds none.
        Build(map, "51", new(1, 0, 1), new(4, 0, 5));
        Build(map, "51", new(5, 0, 5));
        Assert.That(map.FindObstacle(new(x, 0, z), type), Is.EqualTo(obstacle));
    }

    [GameTest]
    [TestCase(5, 2, 6, 24, Description = "at its right end: it grows no further to the right")]
    [TestCase(3, 0, 24, 24, Description = "at its front edge")]
    [TestCase(3, 5, 24, 6, Description = "at its back edge")]
    public void The_exit_limits_the_map(int x, int z, int width, int depth)
    {
        var map = Open();
        Build(map, "51", new(0, 0, 0), new(5, 0, 5));
        // The cell is cleared first, so the exit does not take the place of a block, and the step
        // back at the end leaves no exit there.
        map.Remove(new(new(x, 0, z), new(x, 0, z)));
        Build(map, "2", new(x, 0, z));
        Assert.That(map.editableBound, Is.EqualTo(new XZPos(width, depth)));
        // 99 is beyond the limit in each direction, so the result is the limit itself. A cell is 3
        // wide: a width of 6 gives 18, and the full 24 gives 72, to which the limit returns when
        // the exit is taken back.
        map.swipeObject.Object.LocalPosition = new(99, 99, 99);
        map.swipeObject.CheckAndLimitInRange();
        Assert.That(map.swipeObject.Object.LocalPosition, Is.EqualTo(new Vector3(3 * width, 32, 3 * depth)), "the view goes as far as the map may grow");
        map.UnDo();
        Assert.That(map.swipeObject.MoveLimitMax, Is.EqualTo(new Vector3(72, 32, 72)));
    }

    /// <summary>He drives, comes back, and can still take back what he has built before.</summary>
    [GameTest]
    public void Steps_outlive_a_test_drive()
    {
        var map = Open();
        var first = TextOf(map);
        Build(map, "51", new(2, 0, 2), new(4, 0, 4));
        var built = TextOf(map);
        // Saved first, then loaded by Return, not by Open, which would empty the map and put its
        // own change before the step back.
        map.SaveMapByID();
        map = Return();
        Assert.That(TextOf(map), Is.EqualTo(built));
        map.UnDo();
        Assert.That(TextOf(map), Is.EqualTo(first));
    }

    /// <summary>He may have hit the wrong key.</summary>
    [GameTest]
    public void What_has_been_put_back_as_it_was_can_be_fetched_again()
    {
        var map = Return();
        var first = TextOf(map);
        Assert.That(map.IfSceneModified(), Is.False, "he has touched nothing");
        Build(map, "51", new(3, 0, 1));
        map.SaveMapByID();
        var built = TextOf(map);
        // The reset goes back to the map as it was at the start, not to the copy saved just
        // before. It counts as a step and as a change against that copy, so it can be undone, and
        // undoing it leaves nothing unsaved.
        map.ResetMap();
        Assert.That((TextOf(map), CMapDesign_UIController.Instance!.UndoKey.IsUsable, map.IfSceneModified()), Is.EqualTo((first, true, true)));
        map.UnDo();
        Assert.That((TextOf(map), map.IfSceneModified()), Is.EqualTo((built, false)));
        // The step forward brings the reset back, so there is something unsaved and Quit asks. To
        // cancel means to leave without saving, and the stored copy has to stay the built one.
        map.ReDo();
        map.Quit();
        AlertView.instance!.OnCancelButtonClick();
        Assert.That(LocalDBCtrl.GetString(CMapDesignSceneModule.LocalMapKey), Is.EqualTo(built), "who leaves now, and saves nothing, finds what he has saved before");
    }

    [GameTest]
    public void Who_puts_the_window_aside_may_still_throw_away_what_he_has_built()
    {
        var map = Open();
        map.SaveMapByID();
        Build(map, "51", new(2, 0, 2), new(4, 0, 4));
        (Application.Current.IsPaused, Application.Current.IsPaused) = (true, false);
        // The pair above is assigned from left to right, so the program is paused and then goes
        // on. Whatever is written during the pause must not count as his own saving, or the
        // question would no longer come.
        Assert.That(map.IfSceneModified());
    }

    [GameTest]
    [TestCase(null, true, Description = "nobody has asked him")]
    [TestCase(false, false)]
    [TestCase(true, true)]
    public void Who_closes_the_window_keeps_his_map_unless_he_has_said_no(bool? answer, bool isKept)
    {
        var map = Open();
        map.SaveMapByID();
        // Key and text are taken now, because the check below runs when the program ends and the
        // map may be gone by then.
        var (key, saved) = (CMapDesignSceneModule.LocalMapKey, TextOf(map));
        Build(map, "51", new(2, 0, 2), new(4, 0, 4));
        var built = TextOf(map);
        if (answer != null)
            map.Quit();
        if (answer == true)
            AlertView.instance!.OnConfirmButtonClick();
        else if (answer == false)
            AlertView.instance!.OnCancelButtonClick();
        Application.Quitting += () => Assert.That(LocalDBCtrl.GetString(key), Is.EqualTo(isKept ? built : saved)); // that comes when the test is over
    }

    /// <summary>He has not waited for the next scene, or it has not come.</summary>
    [GameTest]
    public void Who_turns_back_in_the_dark_builds_and_drives_as_before()
    {
        var map = Return();
        // This block closes the gap in the practice table, without which he could not drive.
        Build(map, "51", new(3, 0, 1));
        TurnBackFrom(CMapDesign_UIController.Instance!.ButtonAPI_TestMap);
        Assert.That(CMapDesign_UIController.Instance!.TestKey.IsUsable);
        Build(map, "51", new(2, 1, 1));
        var (key, built) = (CMapDesignSceneModule.LocalMapKey, TextOf(map));
        // This time he leaves by the question and answers that nothing is to be kept. Coming back
        // must cancel that answer, so the map is stored after all when the program ends.
        TurnBackFrom(() =>
        {
            map.Quit();
            AlertView.instance!.OnCancelButtonClick();
        });
        Application.Quitting += () => Assert.That(LocalDBCtrl.GetString(key), Is.EqualTo(built), "he wanted to throw it away, but then he came back to it");

        // Leaves, waits frame by frame until there is a way back, but at most a second, and then
        // takes it. The half second afterwards lets the editor come up again before the test goes
        // on.
        static void TurnBackFrom(Action leave)
        {
            leave();
            for (var i = 0; i < Second && BaseSceneController.WayBack == null; i++)
                Frames(1);
            BaseSceneController.TurnBack();
            Frames(Second / 2);
        }
    }

    [GameTest]
    public void Nobody_is_sent_to_an_arena_without_a_floor_but_gets_one_in_hand()
    {
        // The mode is set before the scene loads, so the editor opens with it. On the empty table
        // the test drive is refused and "51" put in hand; nine blocks of floor are then enough,
        // with no way in and no exit.
        CMapCenter.CurrentDesignMapGameMode = CMapGameMode.PVP;
        var map = Open();
        Frames(2);
        CMapDesign_UIController.Instance!.ButtonAPI_TestMap();
        Frames(2 * Second);
        Assert.That((CMapDesignSceneModule.Instance, map.Current_IDWithRot), Is.EqualTo((map, "51")));
        Build(map, "51", new(2, 0, 2), new(4, 0, 4));
        Assert.That(map.EnterTestScene());
    }

    [GameTest]
    public void Who_wants_home_while_his_tank_leaps_comes_home()
    {
        var map = Return();
        Build(map, "51", new(3, 0, 1));
        map.EnterTestScene();
        // A third of a second is long enough for the drive to have begun and too short for the
        // next scene to have come. Quit must win over it.
        Frames(Second / 3);
        map.Quit();
        Frames(2 * Second);
        Assert.That(BaseSceneController.GetCurrentSceneName(), Is.EqualTo("1Home"));
    }

    /// <summary>His friends may have waited for him.</summary>
    [GameTest]
    public void Who_is_called_away_to_a_battle_keeps_what_he_has_built()
    {
        var map = Open();
        // This stores the empty table. What is built afterwards is not saved by hand, so the text
        // found at the end must have been stored when the other scene took over.
        map.SaveMapByID();
        Build(map, "51", new(2, 0, 2), new(4, 0, 4));
        var built = TextOf(map);
        Scene.Load("Tests/Yard");
        Frames(2);
        Assert.That(LocalDBCtrl.GetString(CMapDesignSceneModule.LocalMapKey), Is.EqualTo(built));
    }

    /// <summary>In any frame, also before the map stands there.</summary>
    [GameTest]
    public void Who_closes_the_window_while_the_editor_opens_keeps_his_map([Range(0, 3)] int frames)
    {
        var map = Open();
        Build(map, "51", new(2, 0, 2), new(4, 0, 4));
        map.SaveMapByID();
        var (key, saved) = (CMapDesignSceneModule.LocalMapKey, TextOf(map));
        // The map is saved and loaded again, and then the program ends after 0 to 3 frames. An
        // editor that is not yet ready must not write an empty or half-read map over the copy.
        Scene.Load("ConstructDesignScene");
        Frames(frames);
        Application.Quitting += () => Assert.That(LocalDBCtrl.GetString(key), Is.EqualTo(saved));
    }

    [GameTest]
    public void Of_what_the_table_allows_several_he_can_set_several()
    {
        // Things without a template are passed over. The largest of the three limits decides: with
        // 1, 1 and 5 the thing is not unique, because one kind of map allows several.
        foreach (var (id, row) in TableReader.ConstructItemsTable)
            if (Template.Has($"Construct/{id}"))
                Assert.That(CMapDesignSceneModule.IsUniqueObject($"{id}"), Is.EqualTo(new[] { row.limit_count_sa, row.limit_count_pve, row.limit_count_pvp }.Max() == 1), row.content_key);
    }

    /// <summary>
    /// Each case gives the start, the direction, the full cell that is hit and the last empty cell
    /// before it, where a new block would go. To the ground, x drifts from 30 to 31 on the way
    /// down, which is still column 10. Where the ray meets neither a block nor the map, both are
    /// null.
    /// </summary>
    static IEnumerable<TestCaseData> Rays =>
    [
        new TestCaseData(new Vector3(9, 20, 6), -Vector3.UnitY, new XYZPos(3, 0, 2), new XYZPos(3, 1, 2)) { TestName = "from above" },
        new TestCaseData(new Vector3(-9, 1, 6), Vector3.UnitX, new XYZPos(3, 0, 2), new XYZPos(2, 0, 2)) { TestName = "along a border" },
        new TestCaseData(new Vector3(30, 10, 6), Vector3.Normalize(new(0.1f, -1, 0)), null, new XYZPos(10, 0, 2)) { TestName = "to the ground" },
        new TestCaseData(new Vector3(30, 10, 6), Vector3.UnitY, null, null) { TestName = "into the sky" },
        new TestCaseData(new Vector3(-30, 10, 6), -Vector3.UnitY, null, null) { TestName = "beside the map" },
    ];

    [TestCaseSource(nameof(Rays))]
    public void A_ray_finds_its_cell(Vector3 from, Vector3 way, XYZPos? full, XYZPos? empty) =>
        Assert.That(CellWalk.Walk(new(from, way), static cell => cell == new XYZPos(3, 0, 2)), Is.EqualTo((full, empty)));

    /// <summary>They find each other in the order in which they are set; who loses his partner waits for the next one.</summary>
    [GameTest]
    [TestCase("7")]
    [TestCase("8")]
    public void Things_in_pairs_find_each_other(string type)
    {
        var map = Open();
        string[] Partners() => [.. CMapData.Read(TextOf(map)).Things().Select(thing => thing.Info)];
        // Three in a row: the first two become partners, and the third, whose text is empty, is
        // left over.
        Build(map, type, new(0, 0, 0), new(2, 0, 0));
        var three = Partners();
        Assert.That(three.Select(static partner => partner == ""), Is.EqualTo(new[] { false, false, true }));
        // Without the second, the first is alone again, and it does not take the third by itself.
        // After the step back and forward, a new thing finds one of these two, so one of three
        // stays alone.
        map.Remove(new(new(1, 0, 0), new(1, 0, 0)));
        Assert.That(Partners(), Is.All.Empty);
        map.UnDo();
        Assert.That(Partners(), Is.EqualTo(three));
        map.ReDo();
        Build(map, type, new(5, 0, 5));
        Assert.That(Partners().Count(static partner => partner == ""), Is.EqualTo(1));
    }

    /// <summary>
    /// Points at the picture of a place, not at the cell itself: whatever stands before it in the
    /// camera's view takes the click. The height moves the point up from the cell's own place, so
    /// that a test can aim at something above it.
    /// </summary>
    static void Click(XYZPos cell, float height)
    {
        var place = Camera.Main!.ToScreen(MapBlocks.PlaceOf(cell) + new Vector3(0, height, 0));
        UiPlay.Drag(new Vector2(place.X, place.Y));
    }

    [GameTest]
    [TestCase(1, 1, Description = "at the glass"), TestCase(2, 0, Description = "behind it"), TestCase(1, 4.9f, Description = "at the mouse above it")]
    public void The_first_click_closes_the_gap(int z, float height)
    {
        var map = Return();
        var blocks = map.CountOf("51");
        // None of the three points lies in the gap, yet the block must land there and nowhere
        // else, hence a count of just one more. The second click is far enough on in the lesson to
        // obey the pointer.
        Click(new(3, 0, z), height);
        Assert.That((map.IsFull(FirstStep.Gap), map.CountOf("51")), Is.EqualTo((true, blocks + 1)));
        Click(new(2, 1, 1), 0);
        Assert.That((map.IsFull(new(2, 1, 1)), map.CountOf("51")), Is.EqualTo((true, blocks + 2)), "from now on, each click is where he points");
    }

    /// <summary>Who begins elsewhere, or misses the gap by a little, finds his way all the same.</summary>
    [GameTest]
    public void The_gap_calls_until_it_is_closed_and_at_once_the_way_onto_the_map_does()
    {
        var (map, screen) = (Return(), CMapDesign_UIController.Instance!);
        Click(new(0, 1, 2), 0);
        // Where the map's origin appears on the screen serves as a measure of the camera: if it is
        // at the same point after a second of W, the view has not moved.
        var seen = Camera.Main!.ToScreen(default);
        InputDevices.Press(Key.W); // he thinks that he drives already
        Frames(Second);
        InputDevices.Release(Key.W);
        Assert.That(Camera.Main.ToScreen(default), Is.EqualTo(seen));
        Assert.That((map.IsFull(new(0, 1, 2)), FirstStep.Place != null, screen.Tools.Alpha, screen.Call.IsCalling), Is.EqualTo((true, true, UiGroup.Unseen, false)));
        // This point is near the gap but not in it, and the block goes into the gap all the same.
        // Then the place of the first step is null and the call for the way onto the map begins.
        Click(new(2, 1, 1), 0);
        Frames(2);
        Assert.That((map.IsFull(FirstStep.Gap), FirstStep.Place != null, screen.Call.IsCalling), Is.EqualTo((true, false, true)));
        // The step back opens the gap again, but the lesson must not return with it.
        map.UnDo();
        Assert.That(FirstStep.Place, Is.Null, "he knows how it goes");
    }

    [GameTest]
    public void Either_button_closes_the_gap_for_who_does_not_know_them_yet()
    {
        var map = Return();
        var place = Camera.Main!.ToScreen(FirstStep.Place!.Position);
        // The pointer is 60 pixels beside the gap. The block at x 4 has to remain, since the right
        // button must fill here and not take away.
        InputDevices.PointAt(new(place.X + 60, place.Y));
        UiPlay.Strike(Key.MouseRight);
        Assert.That((map.IsFull(FirstStep.Gap), map.IsFull(new(4, 0, 1))), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void A_click_on_his_own_tank_is_a_way_onto_the_map()
    {
        var map = Return();
        var tank = Camera.Main!.ToScreen(map.Spectator.Object.Position + new Vector3(0, 1, 0));
        UiPlay.Drag(new Vector2(tank.X, tank.Y));
        // The test key is out of use because the drive has begun, and there is no step to take
        // back, so the click has set no block.
        Assert.That((CMapDesign_UIController.Instance!.TestKey.IsUsable, map.CanUnDo), Is.EqualTo((false, false)));
    }

    [GameTest]
    public void An_exit_that_is_set_again_moves_in_one_step_and_leaves_no_hole()
    {
        var map = Return();
        // Lists the cells that hold an exit within the first 10 columns and 3 rows. One entry
        // means that the old exit went when the new one came.
        string Exits() => string.Join(' ', from x in Enumerable.Range(0, 10) from z in Enumerable.Range(0, 3) where map.TypeAt(new(x, 0, z)) == "2" select $"{x},{z}");
        Vector3 Way() => map.targetRoot.Things.OfType<Construct_Exit>().Single().Way.Right;
        Assert.That(Vector3.Distance(Way(), -Vector3.UnitZ), Is.LessThan(0.01f), "it leads over the front edge");
        // The exit moves from the front edge at 5,0 to the right edge at 7,1. A block fills the
        // place it leaves, and its way turns from the front to the right.
        Build(map, "2", new(7, 0, 1));
        Assert.That((Exits(), map.TypeAt(new(5, 0, 0))), Is.EqualTo(("7,1", "51")));
        Assert.That(Vector3.Distance(Way(), Vector3.UnitX), Is.LessThan(0.01f));
        Build(map, "2", new(8, 0, 1));
        Assert.That((Exits(), map.TypeAt(new(7, 0, 1))), Is.EqualTo(("8,1", "51")), "the map grows with it");
        // Two moves, two steps back, and then nothing is left to undo: taking the old exit away
        // and filling its place were no steps of their own.
        map.UnDo();
        map.UnDo();
        Assert.That((Exits(), map.TypeAt(new(7, 0, 1)), map.CanUnDo), Is.EqualTo(("5,0", "51", false)));
    }

    /// <summary>From the meadow of 6 by 3 blocks, in whose middle row it lies from the second on, or from a bare mat.</summary>
    [GameTest]
    [TestCase("55", 1, 1, 1, "51", TestName = "A belt that is taken away leaves no hole")]
    [TestCase("3", 1, 1, 1, "51", TestName = "A checkpoint that is taken away leaves no hole")]
    [TestCase("55", 1, 3, 1, "51", TestName = "Three belts that are taken away leave no hole")]
    [TestCase("55", 0, 3, 1, null, TestName = "Who takes away the ground with the belts in it means both")]
    [TestCase("55", 8, 8, 8, null, TestName = "Nothing is left of a belt that lay on the mat")]
    public void What_is_left(string type, int from, int to, int at, string? left)
    {
        var map = Open();
        Build(map, "51", default, new(5, 0, 2));
        // The things begin at x 1 at the earliest, while the removal begins at "from". With 0 it
        // thus takes in a plain block as well, and then the ground goes with the belts. With 1 it
        // holds nothing but things set into the ground, and the blocks come back.
        Build(map, type, new(Math.Max(1, from), 0, 1), new(to, 0, 1));
        var before = TextOf(map);
        map.Remove(CellRange.Between(new(from, 0, 1), new(to, 0, 1)));
        Assert.That(map.TypeAt(new(at, 0, 1)), Is.EqualTo(left));
        map.UnDo();
        Assert.That(TextOf(map), Is.EqualTo(before));
    }

    /// <summary>A road one block wide: three belts behind the way in, blocks, and a checkpoint before the exit.</summary>
    [GameTest]
    public void A_narrow_road_keeps_its_ground()
    {
        var map = Open();
        Build(map, "51", default, new(7, 0, 0));
        Build(map, "1", default);
        Build(map, "55", new(1, 0, 0), new(3, 0, 0));
        Build(map, "3", new(6, 0, 0));
        Build(map, "2", new(7, 0, 0));
        // Writes the nine cells of the road from left to right, with "-" for an empty one, so that
        // a hole would be seen at once.
        string Road() => string.Join(' ', Enumerable.Range(0, 9).Select(x => map.TypeAt(new(x, 0, 0)) ?? "-"));
        Build(map, "2", new(8, 0, 0));
        Assert.That(Road(), Is.EqualTo("1 55 55 55 51 51 3 51 2"), "the exit has moved on");
        map.Remove(CellRange.Between(new(1, 0, 0), new(3, 0, 0)));
        Assert.That(Road(), Is.EqualTo("1 51 51 51 51 51 3 51 2"), "the belts are gone");
    }

    [GameTest]
    public void An_exit_that_stood_too_far_away_comes_nearer()
    {
        var map = Open();
        Build(map, "51", new(0, 0, 0), new(5, 0, 5));
        Build(map, "2", new(9, 0, 2));
        var far = TextOf(map);
        // The exit at x 9 makes the map ten wide, yet x 6 must count as its right edge. So the old
        // exit is left out when the place for the new one is judged.
        Assert.That(map.FindObstacle(new(6, 0, 2), "2"), Is.Null);
        Build(map, "2", new(6, 0, 2));
        // No ground was under the old exit, so its cell stays empty instead of getting a block,
        // and the map shrinks to 7 by 6.
        Assert.That((map.TypeAt(new(6, 0, 2)), map.IsFull(new(9, 0, 2)), map.targetRoot.boundXZ), Is.EqualTo(("2", false, new XZPos(7, 6))));
        map.UnDo();
        Assert.That(TextOf(map), Is.EqualTo(far));
    }

    /// <summary>Where he builds first, it is at the front.</summary>
    [GameTest]
    public void A_map_at_the_back_of_the_mat_is_seen_when_it_opens([Values(1, 18)] int z)
    {
        (CMapCenter.CurrentDesignMapID, PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(1001).map_id) = (1001, 1001);
        // The copy is stored before the scene loads, for the editor reads it while opening. Its
        // depth is just enough for the two blocks: 2 for row 1, and 19 for row 18.
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(1001, local: true), CMapData.Of([new("51", new(4, 0, z)), new("51", new(5, 0, z))], new(6, z + 1), CMapGameMode.SinglePlay).ToJson());
        Return();
        // Divided by the size of the window, the point runs from 0 to 1 on both axes. Within 0.3
        // of the middle means between 0.2 and 0.8, well inside the picture.
        var block = Camera.Main!.ToScreen(MapBlocks.PlaceOf(new(4, 0, z))) / new Vector3(Screen.Size, 1);
        Assert.That((block.X, block.Y), Is.EqualTo((0.5f, 0.5f)).Within(0.3f));
    }

    [GameTest]
    public void Up_leads_to_the_top_and_down_to_the_ground()
    {
        var map = Return();
        map.MoveUpLevel();
        Assert.That(map.Floor, Is.EqualTo(1));
        Build(map, "51", new(1, 1, 1), new(1, 4, 1));
        // Null stands for all levels at once. From there, up goes straight to the highest block,
        // at 4, and down to 0; from a single level it would go on from that level.
        map.Floor = null;
        map.MoveUpLevel();
        Assert.That(map.Floor, Is.EqualTo(4));
        map.Floor = null;
        map.MoveDownLevel();
        Assert.That(map.Floor, Is.Zero);
    }

    /// <summary>Barrels are small: none comes to hang over another, and neither does a row that begins behind one.</summary>
    [GameTest]
    public void Who_points_past_a_barrel_means_the_ground()
    {
        var map = Return();
        Build(map, "19", new(5, 1, 0));
        // The point is high on the barrel. The new one must go to the ground behind it, at z 1,
        // and not on top, at y 2. It is a barrel too, since Build has left "19" in hand.
        Click(new(5, 1, 0), 1.9f);
        Assert.That((map.IsFull(new(5, 2, 0)), map.TypeAt(new(5, 1, 1))), Is.EqualTo((false, "19")));
    }

    [GameTest]
    public void Billboards_open_on_a_single_floor_too()
    {
        var map = Return();
        Build(map, "4", new(5, 1, 1));
        map.Floor = 1;
        Frames(Second);
        Click(new(5, 1, 1), 0);
        // A view that is missing gives null, which is not true either, so the check fails without
        // an exception.
        Assert.That(Scene.Find<TextModifyView>()?.Object.IsActive, Is.True);
    }

    [GameTest]
    public void What_is_built_before_the_login_is_there_after_it()
    {
        // The copy is stored under the key from before the login, and the player gets his id
        // afterwards. TakePracticeAlong must come last, as it has to carry the text over to the
        // new player. The text need not be a map, for it is compared as it stands.
        LocalDBCtrl.SetString("CMap_-1_0_Local", "mine");
        PlayerData.Singleton.playerData = new() { id = 7 };
        MapCopies.TakePracticeAlong();
        Assert.That(CMapCenter.LoadLocalMap(CMapCenter.PracticeMap, out var map) ? map : "", Is.EqualTo("mine"));
    }

    /// <summary>A newcomer finds a way with a gap: a single block, and it can be driven.</summary>
    [GameTest]
    public void The_practice_table_lacks_one_block()
    {
        var map = Return();
        Assert.That(map.IsFull(new(3, 0, 1)), Is.False);
        Assert.That((map.CountOf("1"), map.CountOf("2")), Is.EqualTo((1, 1)));
        // With this one block the map must have no faults at all, so the gap is the sole thing
        // between the newcomer and his first drive.
        Build(map, "51", new(3, 0, 1));
        Assert.That(CMapCommon.FindFaults(PlayerData.Singleton, CMapData.Read(TextOf(map))), Is.Empty);
    }

    [GameTest]
    public void A_copy_that_is_damaged_does_not_keep_him_from_building()
    {
        var whole = TextOf(Return());
        // Without its last 40 characters the stored text is no longer whole. The editor must then
        // open with the same practice table as before, which had not been touched.
        LocalDBCtrl.SetString(CMapDesignSceneModule.LocalMapKey, whole[..^40]);
        Assert.That(TextOf(Return()), Is.EqualTo(whole));
    }

    [GameTest]
    [TestCase(null, true)]
    [TestCase("SinglePlay/E.#.X", false)]
    public void Only_who_has_never_built_on_the_practice_table_is_shown_how(string? built, bool isShown)
    {
        if (built != null)
            LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(CMapCenter.PracticeMap, local: true), MapDrawing.Read(built.Replace('/', '\n')).data.ToJson());
        Return();
        Assert.That(FirstStep.Place != null, Is.EqualTo(isShown));
    }

    /// <summary>As on the map: it turns when another one leads into its side, also if that comes later.</summary>
    [GameTest]
    public void A_belt_bends_as_its_neighbours_come_and_go()
    {
        var map = Open();
        // Alone, the belt is straight. The neighbour at x 3 leads into its side and bends it;
        // without the neighbour it is straight again, and the step back bends it once more. No
        // frames run in between, so the shape has to change at once.
        Build(map, "55_3", new(4, 0, 3));
        var bends = new List<bool> { IsCorner() };
        Build(map, "55", new(3, 0, 3));
        bends.Add(IsCorner());
        map.Remove(new(new(3, 0, 3), new(3, 0, 3)));
        bends.Add(IsCorner());
        map.UnDo();
        bends.Add(IsCorner());
        Assert.That(bends, Is.EqualTo(new[] { false, true, false, true }));

        // The thing is fetched anew at each call, so the answer holds even if a change has put
        // another object in its place.
        bool IsCorner() => map.ThingAt(new(4, 0, 3))!.Object.FindAllBelow<ModelView>().Any(static part => part.Shape is ModelPiece { Model: Game.Devices.Belts.BeltCornerModel });
    }
}
