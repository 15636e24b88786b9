/*
 * Plays the map design scene by key strikes, pointer clicks and direct calls, then checks what the
 * map, the drawer, the flags and the labels have made of it. Open loads the scene and empties the
 * table; Build puts a thing in hand and sets it on one cell. Map and screen are reached through
 * static instances, so a test that loads the scene again has to fetch the map anew. Where the
 * screen answers over time, frames must run between the act and the check.
 */
using Game.Data.Workshop;
using Game.Presentation.Cameras;
using Game.Workshop.Design;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Workshop;

public sealed class DesignScreenTests
{
    static CMapDesign_UIController Screen => CMapDesign_UIController.Instance!;

    /// <summary>The practice table, from which all has been taken.</summary>
    internal static CMapDesignSceneModule Open()
    {
        Scene.Load("ConstructDesignScene");
        Frames(Second); // the curtain is up
        var map = CMapDesignSceneModule.Instance!;
        map.Remove(new(default, new(23, 15, 23)));
        Frames(2); // now the drawer comes, too
        return map;
    }

    /// <summary>
    /// The type stays in hand after the building, so a later check of the hand sees it unless
    /// something has replaced it. The half second lets faults, flags and counts catch up with the
    /// new thing.
    /// </summary>
    static void Build(CMapDesignSceneModule map, string type, XYZPos cell)
    {
        map.Current_IDWithRot = type;
        map.Build(new(cell, cell));
        Frames(Second / 2);
    }

    /// <summary>
    /// A fault with a cell reads "2,1,2"; one without a cell, such as a missing way in, reads "no
    /// 1" after the thing that is lacking.
    /// </summary>
    static IEnumerable<string> Faults => Screen.Faults.All.Select(static place => place.Cell is { } cell ? $"{cell.x},{cell.y},{cell.z}" : $"no {place.Fault.Thing}");

    [GameTest]
    public void A_barrel_in_the_air_has_a_flag_until_there_is_a_block_below_it()
    {
        var map = Open();
        Build(map, "19", new(2, 1, 2));
        Build(map, "19", new(4, 1, 2));
        Assert.That(Faults, Is.EqualTo(new[] { "no 1", "2,1,2", "4,1,2" }));
        Assert.That(Screen.FaultCount.Text, Is.EqualTo("3"));
        // The block at height 0 carries the barrel at height 1, so that fault goes and two remain.
        // Of these, "no 1" has no cell where a flag could stand, hence the single flag.
        Build(map, "51", new(2, 0, 2));
        Assert.That(Faults, Is.EqualTo(new[] { "no 1", "4,1,2" }));
        Assert.That(Scene.Find<FaultFlags>()!.Object.Children.Count, Is.EqualTo(1));
    }

    /// <summary>They rise a few at a time; but to whichever he goes, that one stands.</summary>
    [GameTest]
    public void A_row_of_faults_gets_a_row_of_flags()
    {
        var map = Open();
        map.Build(new(new(0, 1, 2), new(23, 1, 2)), "19");
        Frames(Second / 3);
        var flags = Scene.Find<FaultFlags>()!;
        // One call of GoToNext for each fault, in the order of the list: a tip has to come back
        // exactly where the fault has a cell. The 24 flags counted afterwards are those of the
        // barrels at x 0 to 23.
        for (var i = 0; i < Screen.Faults.All.Count; i++)
            Assert.That(flags.GoToNext() is var (_, tip) && tip != null, Is.EqualTo(flags.All[i].Cell != null));
        Frames(Second / 5);
        Assert.That(flags.Object.Children.Count, Is.EqualTo(24));
    }

    /// <summary>However near he likes to be to his tank in battles.</summary>
    [GameTest]
    public void No_corner_of_the_practice_table_lies_below_a_key([Values(CameraZoom.Nearest, CameraZoom.Farthest)] float liked)
    {
        LocalDBCtrl.SetFloat("CameraDistance", liked);
        Scene.Load("ConstructDesignScene");
        Frames(Second);
        var map = CMapDesignSceneModule.Instance!;
        // The tools stay out of sight while the gap is open. Were it not closed first, they could
        // cover no corner, and the test would prove nothing about them.
        map.Build(new(FirstStep.Gap, FirstStep.Gap));
        Frames(2 * Second); // now the keys are there
        var size = map.targetRoot.boundXZ;
        foreach (var (x, z) in new[] { (0, 0), (size.x, 0), (0, size.z), (size.x, size.z) })
        {
            // Half a cell is taken off because cells are centred on whole multiples of the width:
            // with a size of 6, the outer edges lie at -0.5 and 5.5 cells. The added height lifts
            // the point to the top of the lowest layer.
            var corner = Camera.Main!.ToScreen(new Vector3(x - 0.5f, 0, z - 0.5f) * CMapCommon.RECT_WIDTH + new Vector3(0, CMapCommon.RECT_HEIGHT, 0));
            Vector2 at = new(corner.X, corner.Y);
            // Clamp moves a point that is outside the window, so equality means that the corner is
            // in sight. Without this half, a corner far off the screen would pass, as no key lies
            // there either.
            Assert.That((Vector2.Clamp(at, default, Engine.Drawing.Screen.Size) == at, UiHit.At(at, Layer.Ui)), Is.EqualTo((true, (UiObject?)null)), $"{x}, {z}");
        }
    }

    [GameTest]
    public void All_that_is_in_the_drawer_has_a_key()
    {
        var map = Open();
        // Digit2 picks "52", and struck again it turns the thing just as R does: "52_2" becomes
        // "52_3", and the next turn comes round to "52". R leaves "51" as it is, F brings the
        // first thing of the next group, and Digit9 leaves the hand unchanged.
        Key[] keys = [Key.Digit2, Key.R, Key.R, Key.Digit2, Key.R, Key.Digit1, Key.R, Key.F, Key.Digit2, Key.Digit9];
        string[] hands = ["52", "52_1", "52_2", "52_3", "52", "51", "51", "1", "2", "2"];
        foreach (var (key, hand) in keys.Zip(hands))
        {
            UiPlay.Strike(key);
            Assert.That(map.Current_IDWithRot, Is.EqualTo(hand), $"after {key}");
        }
    }

    /// <summary>Belts that lead other ways are other things to the rules, but not to him.</summary>
    [GameTest]
    public void The_drawer_counts_things_whichever_way_they_look()
    {
        var map = Open();
        Screen.SelectGroup(3);
        var belts = Scene.FindAll<CMapDesign_Obj2DButton>().Single(static key => key.rawTypeID == 55);
        Build(map, "55", default);
        Build(map, "55_1", new(1, 0, 0));
        Assert.That(belts.text.Text, Is.EqualTo($"2/{4 * belts.limitCount}"));
        // Adds 21 by 11, that is 231 belts that look the way of "55_1", to the one already there.
        // The label now gives the 232 of that way against the limit of one way, where before it
        // gave all ways together against four times the limit.
        map.Build(new(new(2, 0, 0), new(22, 0, 10)), "55_1");
        Assert.That((belts.text.Text, belts.CheckIfAboveCount()), Is.EqualTo(($"232/{belts.limitCount}", true)));
    }

    [GameTest]
    public void The_next_drawer_is_one_that_he_may_open()
    {
        Open();
        var groups = new List<int>();
        // The group is noted in the step part of the loop, thus after each strike. From 4 it goes
        // on to 0, so group 5 is passed over; Shift turns the direction round.
        for (var i = 0; i < 6; i++, groups.Add(Screen.groupID))
            UiPlay.Strike(Key.F);
        UiPlay.Strike(Key.Shift, Key.F);
        Assert.That(groups.Append(Screen.groupID), Is.EqualTo(new[] { 1, 2, 3, 4, 0, 1, 0 }));
    }

    [GameTest]
    public void What_has_not_been_bought_stays_in_the_drawer()
    {
        var map = Open();
        Screen.SelectGroup(3);
        Assert.That(map.Current_IDWithRot, Is.EqualTo("9"), "the first thing that he has");
        Screen.SelectGroup(5);
        UiPlay.Strike(Key.Digit1);
        Assert.That(map.Current_IDWithRot, Is.EqualTo("9"));
    }

    [GameTest]
    public void Who_lacks_a_way_out_does_not_drive()
    {
        var map = Open();
        // Build leaves "1" in hand, so the "2" found at the end must have been put there by the
        // refusal to drive.
        Build(map, "1", new(0, 0, 0));
        UiPlay.Strike(Key.F5);
        Frames(Second);
        Assert.That(CMapDesignSceneModule.Instance, Is.SameAs(map));
        Assert.That((Screen.groupID, map.Current_IDWithRot), Is.EqualTo((1, "2")), "what he lacks is in his hand");
    }

    /// <summary>The tank leaps already.</summary>
    [GameTest]
    public void Who_takes_the_way_in_away_in_the_last_moment_does_not_drive()
    {
        var map = Open();
        // The exit goes first and the way in last, so that a single step back takes away the way
        // in.
        Build(map, "2", new(3, 0, 0));
        Build(map, "1", new(0, 0, 0));
        UiPlay.Strike(Key.F5);
        UiPlay.Strike(Key.Control, Key.Z);
        Frames(Second);
        Assert.That((CMapDesignSceneModule.Instance, map.Spectator.HasLeapt, map.Current_IDWithRot), Is.EqualTo((map, false, "1")));
    }

    /// <summary>A click there would build behind it, far away.</summary>
    [GameTest]
    public void Nobody_builds_behind_a_label([Values("code", "level", "up", "left")] string label)
    {
        var map = Open();
        map.MoveDownLevel();
        Frames(2);
        var place = Screen.Object.Parent!.FindNamed(label)!;
        // Some labels hold a "mark", which is then the better target; the others are hit at their
        // own centre. The table is empty, so one block found afterwards would come from this
        // click.
        UiPlay.Drag(UiPlay.CentreOf((UiObject)(place.Find("mark") ?? place)));
        Assert.That(map.CountOf("51"), Is.Zero);
    }

    [GameTest]
    public void Who_has_looked_at_one_level_sees_all_again_by_a_click_on_its_number()
    {
        var map = Open();
        map.MoveDownLevel();
        Frames(2);
        UiPlay.Click(Screen.levelText);
        Assert.That((map.Floor, Screen.levelText.Text), Is.EqualTo(((int?)null, Localization.Get("all_levels"))));
    }

    [GameTest]
    public void Who_builds_while_the_disk_is_full_hears_of_it_once_and_is_asked_before_he_ends_the_game()
    {
        var map = Open();
        Preferences.Save();
        var disk = Application.Current.Folder;
        // A plain file takes the place of the folder, so nothing can be written below that path
        // until the file is deleted.
        Directory.Delete(disk, recursive: true);
        File.WriteAllText(disk, "full");
        Build(map, "51", default);
        Screen.ButtonAPI_SaveCurrentMap();
        Visitor.Until(static () => AlertView.IsShown, "a word");
        Assert.That((AlertView.instance!.alertText.Text, Screen.SaveKey.IsUsable), Is.EqualTo((Localization.Get("map_not_on_disk"), true)));
        AlertView.instance.OnConfirmButtonClick();
        // The second failure has to stay silent, and the save key has to stay usable, since the
        // map is still not on the disk.
        Screen.ButtonAPI_SaveCurrentMap();
        Frames(5 * Second);
        Assert.That((AlertView.IsShown, Screen.SaveKey.IsUsable), Is.EqualTo((false, true)));
        Application.Current.Close();
        Assert.That((AlertView.instance.alertText.Text, Application.Current.IsQuitting), Is.EqualTo((Localization.Get("quit_unsaved"), false)));
        AlertView.instance.OnCancelButtonClick();

        File.Delete(disk);
        // Nobody saves by hand here: the key goes out of use once the waiting map has been written
        // without being asked, and then closing needs no question.
        Visitor.Until(() => !Screen.SaveKey.IsUsable, "room on the disk");
        Application.Current.Close();
        Assert.That(Application.Current.IsQuitting);
        AssertError("cannot be saved");
    }

    [GameTest]
    public void After_a_test_drive_all_is_as_he_left_it()
    {
        var map = Open();
        Build(map, "58", default);
        UiPlay.Strike(Key.F);
        UiPlay.Strike(Key.Digit4);
        (map.Floor, var groups) = (2, Screen.groupID);
        Frames(2);
        // The scene is loaded a second time in place of a drive. Hand, floor and group must
        // survive that, although the table is emptied again.
        map = Open();
        Assert.That((map.Current_IDWithRot, map.Floor, Screen.groupID), Is.EqualTo(("4", 2, groups)));
    }

    [GameTest]
    [TestCase("51", CMapBuildMode.BuildMode, "wwwwww")]
    [TestCase("51", CMapBuildMode.DeleteMode_Batch, "------")]
    [TestCase("1", CMapBuildMode.BuildMode, "g-----")]
    [TestCase("2", CMapBuildMode.BuildMode, "--rrrr", Description = "at the right edge of what stands there, and beyond")]
    public void The_grid_tells_where_the_thing_in_hand_may_stand(string type, CMapBuildMode mode, string colors)
    {
        var map = Open();
        // This block makes the map three cells wide, so x 2 is its right edge. The row that is
        // looked at lies at another depth and one level higher, where nothing stands.
        Build(map, "51", new(2, 0, 4));
        (map.Current_IDWithRot, map.CurrentMode) = (type, mode);
        var grid = Scene.Find<FloorGrid>()!;
        Assert.That(string.Concat(Enumerable.Range(0, 6).Select(x => Letter(grid.ColorOf(new(x, 1, 2))))), Is.EqualTo(colors));

        // White is asked for first, because its green and red are high as well and it would
        // otherwise read as 'g'.
        static char Letter(Color color) => color == Color.White ? 'w' : color.G > 0.8f ? 'g' : color.R > 0.8f ? 'r' : '-';
    }

    [GameTest]
    public void Commands_wait_until_a_question_is_answered()
    {
        var map = Open();
        Build(map, "51", default);
        Screen.ButtonAPI_ResetMap();
        Frames(Second / 2);
        UiPlay.Strike(Key.Control, Key.Z);
        Assert.That(map.CountOf("51"), Is.EqualTo(1));
        // Escape must close the question without a reset. A reset is a step too, so the next step
        // back would only bring the block back, and the count would be 1 instead of 0.
        UiPlay.Strike(Key.Escape);
        Frames(Second / 2);
        UiPlay.Strike(Key.Control, Key.Z);
        Assert.That(map.CountOf("51"), Is.Zero);
    }
}
