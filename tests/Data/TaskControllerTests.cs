/*
 * Tests how TaskController turns the player's tasks and the Task table into dicTaskGroup, and how
 * NetTaskModule asks for new tasks (2800) and claims rewards (2801 to 2803). Begin sets the clock,
 * the table, the player and the scene, but logs nobody in; that is left to Entrance, so a test can
 * act before it. After the login the controller builds its groups and raises onTaskRefresh, which
 * Begin writes into the journal as the numbers of the tasks. Later answers and new tables lead to
 * the same refresh.
 */
using Game.Data.Tasks;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Data;

public class TaskControllerTests
{
    MemoryClient client = null!;
    Entrance entrance = null!;

    MemoryConn Line => client.Line;

    void Begin(bool isNew = false)
    {
        Scene.Active.Name = "0Start";
        Time.Date = new(2030, 1, 2, 12, 0, 0, TimeSpan.Zero);
        // Row 5 is sound with a parameter and row 6 without one. Row 7 names a logic the game does
        // not know, and row 8 has the logic of row 5 but lacks its parameter.
        TableReader.ReloadTable("Task", """
            {"5":{"logic_id":2001,"parameters":"3"},"6":{"logic_id":1001},"7":{"logic_id":9999,"parameters":"1"},"8":{"logic_id":2001}}
            """);
        // The last refresh was at 23:00 on the day before the clock above, so new tasks are due
        // though only 13 hours have passed. For a new player the date is left at its default,
        // which must mean "no tasks yet" and not "long overdue".
        PlayerData.Singleton.playerData = new() { e3_levels = "22221", task_daily_refresh_date = isNew ? default : new(2030, 1, 1, 23, 0, 0) };
        Take(1, 5);
        client = new();
        entrance = new();
        // Listening starts before the controller exists, so its first refresh is in the journal
        // too.
        TaskController.onTaskRefresh += () => Probe.Write($"refreshed:{string.Join(",", TaskController.dicTaskGroup.Keys)}");
        Scene.Active.Add(new("network")
        {
            new VNetworkManager { client = client, loginModule = entrance }, new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(),
            new("modules") { entrance, new NetTaskModule() },
        });
        Scene.Active.Add(new("controller") { new TaskController() });
        client.Connect();
    }

    /// <summary>
    /// The two numbers differ in use: the first is the key in dicTaskGroup, the second the row of
    /// the Task table that explains the task.
    /// </summary>
    static void Take(int task, int row) => PlayerData.Singleton.Add(new TaskDataClass { task_id = task, task_table_id = row });

    /// <summary>
    /// The whole message is compared, so claims such as 2801 are not counted.
    /// </summary>
    int Requests() => Line.Sent.Count(message => message == "2800");

    /// <summary>
    /// Runs frames until the real clock has moved on, which also works while Time.Scale is 0.
    /// </summary>
    static void Pass(double seconds)
    {
        for (var end = Time.RealNow + seconds; Time.RealNow < end;)
            Application.Current.Frame(0.25f);
    }

    [GameTest]
    public void Tasks_are_there_at_once_after_the_login_and_new_ones_are_asked_for_once_a_minute()
    {
        Begin();
        Frames(2);
        Assert.That(Requests(), Is.Zero, "nobody is logged in");
        entrance.LogIn();
        AssertJournal("refreshed:1");
        // With the game's time stopped, only a timer that follows real time can bring the second
        // request.
        Time.Scale = 0;
        Frames();
        Assert.That(Requests(), Is.EqualTo(1));
        Pass(59);
        Assert.That(Requests(), Is.EqualTo(1));
        Pass(2);
        Assert.That(Requests(), Is.EqualTo(2));

        Take(2, 5);
        // The last refresh is now on the same day as the clock, which ends the requests: 61
        // seconds later there are still two. The two answers before that each cause a refresh,
        // even without content.
        PlayerData.Singleton.playerData!.task_daily_refresh_date = new(2030, 1, 2);
        Line.Receive(2800, "");
        Line.Receive(2800, "");
        AssertJournal("refreshed:1,2 refreshed:1,2");
        Pass(61);
        Assert.That(Requests(), Is.EqualTo(2), "there is no new day yet");
    }

    [GameTest]
    public void Who_has_not_come_far_enough_gets_no_tasks()
    {
        Begin(isNew: true);
        entrance.LogIn();
        Frames(2);
        Assert.That(Requests(), Is.Zero);
    }

    [GameTest]
    public void A_task_that_this_game_does_not_know_hinders_no_other()
    {
        Begin();
        // In turn: a row that does not exist, an unknown logic, a missing parameter and a sound
        // task. The sound one comes last, so that an early failure would be seen to hinder it.
        foreach (var (task, row) in ((int, int)[])[(2, 404), (3, 7), (4, 8), (9, 6)])
            Take(task, row);
        entrance.LogIn();
        AssertJournal("refreshed:1,9");
    }

    [GameTest]
    public void A_task_that_only_a_newer_table_explains_is_there_as_soon_as_the_table_is()
    {
        Begin();
        Take(2, 404);
        entrance.LogIn();
        AssertJournal("refreshed:1");
        // No login and no answer follows; the new table alone must bring the refresh. It also
        // raises the goal of task 1 from 3 to 4.
        TableReader.ReloadTable("Task", """{"5":{"logic_id":2001,"parameters":"4"},"404":{"logic_id":1001}}""");
        AssertJournal("refreshed:1,2");
        Assert.That(TaskController.dicTaskGroup[1].taskLogic.TaskNeedCount, Is.EqualTo(4));
        // The table's event is static and outlives the scene, so a destroyed controller must no
        // longer listen to it.
        TaskController.Instance!.Object.DestroyNow();
        TableReader.ReloadTable("Task", "{}");
        AssertJournal("");
    }

    [GameTest]
    public void Old_tasks_hear_of_nothing_and_new_ones_know_their_record()
    {
        Begin();
        entrance.LogIn();
        var (old, now) = (TaskController.dicTaskGroup[1], TaskController.Instance!);
        // A refresh builds new groups. The old one is held on purpose, to show that its logic no
        // longer hears of the player's records.
        now.OnTaskRefreshCallBack();
        var fresh = TaskController.dicTaskGroup[1];
        old.taskLogic.onTaskStateChanged = () => Probe.Write("old");
        fresh.taskLogic.onTaskStateChanged = () => Probe.Write("new");
        // Empties the journal of the refreshes so far, so that "new" can stand there alone.
        Probe.Read();
        // Three victories reach the parameter "3" of row 5, so the task is finished.
        PlayerData.Singleton.ReceiveAddJdata(JsonValue.Parse("""{"task_record":{"0":"{\"win_pvp\":3}"}}"""));
        AssertJournal("new");
        Assert.That((fresh.taskLogic.IfTaskFinished(), fresh.taskLogic.DBTaskData, fresh.taskTableData.parameters), Is.EqualTo((true, fresh.dbData, "3")));
        PlayerData.Singleton.Remove<TaskDataClass>(1);
        // The group looks its data up in the player's rather than keeping it, so a removed task
        // leaves null here.
        Assert.That(fresh.dbData, Is.Null);
    }

    [GameTest]
    public void Claims_are_sent_and_their_outcome_is_shown()
    {
        Begin();
        Localization.language = "English";
        Template.Make("System/Dialogs");
        var module = NetTaskModule.Singleton!;
        // Drops what was sent before, so that the list below holds claims alone.
        Line.Sent.Clear();
        // The second round names another task, which may be claimed beside the first, while both
        // extra rewards still wait for an answer and are not asked for twice.
        foreach (var task in new[] { 5, 6 })
        {
            module.RequestFinishTask(task);
            module.RequestFinishExtraDailyTask();
            module.RequestFinishExtraWeeklyTask();
        }
        Assert.That(Line.Sent, Is.EqualTo(new[] { """2801{"0":5}""", "2802", "2803", """2801{"0":6}""" }), "a second click asks for nothing more");

        var shown = new List<string>();
        foreach (var (id, code) in ((ushort, int)[])[(2801, 0), (2801, 10), (2802, 0), (2802, 10), (2803, 11), (2803, 12)])
        {
            // Both extras are asked for before each answer, so that 2802 and 2803 answer an open
            // request.
            module.RequestFinishExtraDailyTask();
            module.RequestFinishExtraWeeklyTask();
            Line.Receive(id, $$"""{"0":{{code}}}""");
            shown.Add(AlertView.instance!.alertText.Text);
            AlertView.HideView();
            // The alert is hidden and given some frames to settle, so that the next text belongs
            // to the next answer.
            Frames(30);
        }
        var (yes, no) = (Localization.Get("claim_successful"), Localization.Get("claim_failed"));
        string Because(string reason) => Localization.Get("claim_failed_with_error", reason);
        // A refused task is shown without a reason, the extras with one. Code 12 has no name among
        // the reasons, so its number is shown.
        Assert.That(shown, Is.EqualTo(new[] { yes, no, yes, Because("TaskNotFinished"), Because("TaskBonusAlreadyGot"), Because("12") }));
    }

    /// <summary>
    /// Stands in for the login: a request does nothing, and a test reports success when it wants
    /// to.
    /// </summary>
    sealed class Entrance : BaseLoginModule
    {
        public override void RequestLogin() { }
        public void LogIn() => TellLogin(new());
    }
}
