using Game.Data.Tasks;

namespace GameServer.Desks;

/// <summary>Gives players their tasks for the day and for the week, and pays for those that are done.</summary>
sealed class TaskDesk : Desk
{
    /// <summary>The tasks of a week are numbered from here, those of a day from 1.</summary>
    const int WeeklyStart = 100;

    public override void Init()
    {
        Answer(Msg.TASK_REFRESH, Refresh);
        Answer<int>(Msg.TASK_FINISH_TASK, Finish);
        Answer(Msg.TASK_FINISH_EXTRA_DAILY_TASK, static player => FinishExtra(player, TaskType.DailyTask));
        Answer(Msg.TASK_FINISH_EXTRA_WEEKLY_TASK, static player => FinishExtra(player, TaskType.WeeklyTask));
    }

    static Reply Refresh(Player player)
    {
        if (!CommonTool.HasTaskPermission(player, TaskType.DailyTask))
            return Reply.Done;
        var record = player.MainData!;
        if (!record.IsToday(record.task_daily_refresh_date))
        {
            var isFirst = record.task_daily_refresh_date == default;
            (record.task_daily_refresh_date, record.task_daily_bonus_got) = (Time.Date.UtcDateTime, false);
            foreach (var tank in player.GetAllTankData().Values)
                tank.daily_damage = tank.daily_kill = tank.daily_win = 0;
            foreach (var shell in player.GetAllShellData().Values)
                shell.daily_damage = shell.daily_kill = shell.daily_win = 0;
            Draw(player, TaskType.DailyTask, isFirst);
        }
        var hisTime = STool.InZone(Time.Date.UtcDateTime, record.time_zone);
        if (STool.WeeksBetween(record.task_weekly_refresh_date, hisTime, DayOfWeek.Monday) is not (0 or -1)) // it can be Sunday again for who travels
        {
            var isFirst = record.task_weekly_refresh_date == default;
            (record.task_weekly_refresh_date, record.task_weekly_bonus_got) = (hisTime, false);
            foreach (var tank in player.GetAllTankData().Values)
                tank.weekly_damage = tank.weekly_kill = tank.weekly_win = 0;
            foreach (var shell in player.GetAllShellData().Values)
                shell.weekly_damage = shell.weekly_kill = shell.weekly_win = 0;
            Draw(player, TaskType.WeeklyTask, isFirst);
        }
        return Reply.Done;
    }

    /// <summary>Starts the count anew, and draws one task of each category. They keep their numbers: the game may be showing them.</summary>
    /// <param name="keepsEarned">Whether the count goes on, and those stay that are done and only wait to be paid: what a new player has done is of no day.</param>
    static void Draw(Player player, TaskType period, bool keepsEarned)
    {
        if (!keepsEarned)
            player.Add(new Task_recordDataClass { task_record_id = (int)period });
        var categories = TableReader.TaskTable.Values.Where(row => row.activate && row.task_type == (int)period).GroupBy(row => row.category);
        var id = period == TaskType.WeeklyTask ? WeeklyStart : 1;
        foreach (var category in categories.OrderBy(category => category.Key))
        {
            var (number, row) = (id++, Chance.Of(category.ToList()));
            if (!keepsEarned || !player.TryGetOneTaskData(number, out var old) || old.bonus_got || !IsDone(player, old))
                player.Add(new TaskDataClass { task_id = number, task_table_id = row.id, task_param_limit = DrawThing(player, row.parameter_limit) });
        }
    }

    /// <summary>One of the player's own tanks or shells, if the task is about one.</summary>
    static int DrawThing(Player player, string? kind) => kind switch
    {
        S.tank_has => Chance.Of(player.GetAllTankData().Keys.ToList()),
        S.shell_has => Chance.Of(player.GetAllShellData().Keys.Where(shell => CanCount(player, (ExplosionObjectType)shell)).ToList()),
        _ => 0,
    };

    /// <summary>Whether a tank of his has a gun for a shell. A second gun is not enough: battles count for the shell of the first.</summary>
    static bool CanCount(Player player, ExplosionObjectType shell) =>
        player.GetAllTankData().Keys.Any(tank => CommonTool.OwnShell((TankType)tank).ToWeaponType() == shell.ToWeaponType());

    static Reply Finish(Player player, int id)
    {
        if (!player.TryGetOneTaskData(id, out var task) || task.bonus_got || !IsDone(player, task))
            return ErrorCode.Failed;
        var row = TableReader.TaskTable[task.task_table_id];
        task.bonus_got = true;
        player.Give(S.currency, row.bonus1_type, row.bonus1_count);
        player.Give(S.currency, row.bonus2_type, row.bonus2_count);
        return ErrorCode.Success;
    }

    static bool IsDone(Player player, TaskDataClass task)
    {
        if (!TableReader.TaskTable.TryGetValue(task.task_table_id, out var row))
            return false;
        var rule = TaskLogic.GetTaskLogicByLogicID(row.logic_id);
        (rule.playerData, rule.DBTaskData) = (player, task);
        rule.InitTaskTableID(row.id);
        rule.Delete(); // nobody else listens here
        return rule.IfTaskFinished();
    }

    static Reply FinishExtra(Player player, TaskType period)
    {
        var (record, isWeekly) = (player.MainData!, period == TaskType.WeeklyTask);
        var row = TableReader.TaskConfigTable[(int)period];
        if (isWeekly ? record.task_weekly_bonus_got : record.task_daily_bonus_got)
            return TaskErrorCode.TaskBonusAlreadyGot;
        if (player.GetAllTaskData().Values.Count(task => task.bonus_got && task.task_id >= WeeklyStart == isWeekly) < row.finish_need_count)
            return TaskErrorCode.TaskNotFinished;
        if (isWeekly)
            record.task_weekly_bonus_got = true;
        else
            record.task_daily_bonus_got = true;
        player.Give(S.currency, row.bonus1_type, row.bonus1_count);
        player.Give(S.currency, row.bonus2_type, row.bonus2_count);
        player.Give(S.currency, row.bonus3_type, row.bonus3_count);
        player.Give(S.currency, row.bonus4_type, row.bonus4_count);
        return TaskErrorCode.Success;
    }
}
