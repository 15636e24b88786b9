/*
 * Plays one window of a new day in the home scene. Build first fills the shared PlayerData with a
 * logged-in player, counters and tasks, then drafts the home and hangs a Guide on it with the
 * row's opener and answers. Once the scene starts, the Guide refreshes the tasks, opens the window
 * and hands the answers to PlayerData one after another. Window and answers meet nowhere but in
 * PlayerData, so the state set in Build and the answers of a row have to fit together.
 */
using Game.Data.Tasks;
using Game.Garage.Days.Calendar;
using Game.Garage.Days.CubeCard;
using Game.Garage.Days.Promotions;
using Game.Garage.Days.Tasks;
using Game.Garage.Days.Train;
using Game.Garage.Home;
using Game.Garage.Store.Daily;
using Game.Presentation.Views;

namespace Game.DevTools.Gallery;

/// <summary>
/// What a new day brings, such as "Gallery/Days/Calendar". After a second and a half the game server says yes, as if the player had pressed the key: a film
/// shows whether the door is worth opening.
/// </summary>
[Resource("Gallery/Days")]
sealed class DaysGallery : TemplateTable<(Action Open, string[] Answers)>
{
    /// <summary>
    /// Worked out anew at each read, so an answer carries the UTC time at which it is sent, not
    /// that at which the table was made.
    /// </summary>
    static string Now => $"{Time.Date.UtcDateTime:yyyy-MM-dd HH:mm:ss}";

    protected override IReadOnlyDictionary<string, (Action, string[])> Rows { get; } = new Dictionary<string, (Action, string[])>
    {
        // The answers go one step on from the counters in Build: here 4 signed days become 5, the
        // train's gifts go from 2 to 3, and the cube card's count goes down from 12 to 11. Change
        // both places together.
        ["Calendar"] = (PopUpView.Open<CalendarView>, ["""{"sign_month_sign_num":5,"sign_month_date":"NOW","coin":2850}"""]),
        ["Train"] = (PopUpView.Open<TrainView>, ["""{"np_gift_num":3,"np_gift_date":"NOW","diamond":80}"""]),
        ["CubeCard"] = (PopUpView.Open<CubeCardView>, ["""{"month_card_count":11,"month_card_date":"NOW","cube":4}"""]),
        ["Tasks"] = (HomeScreens.Open<TaskScreen>, ["""{"task":{"3":{"bonus_got":true}},"coin":2950}""", """{"task":{"4":{"bonus_got":true}},"coin":3450}"""]),
        ["Offers"] = (HomeScreens.Open<DailyItemView>, ["""{"daily_limit2_got":1}""", """{"daily_limit3_got":1}""", """{"daily_task_got":1}"""]),
        ["Promotion"] = (PopUpView.Open<PromotionView>, []),
    };

    protected override SceneObject Build(string name, (Action Open, string[] Answers) row)
    {
        HomeGallery.LogIn(isNewDay: true);
        // Must follow LogIn, because it changes the player data that the login has prepared.
        PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse("""
            {"e3_levels":"22222","sign_month_sign_num":4,"np_gift_num":2,"month_card_count":12,"daily_limit1_got":1,
             "task_record":{"0":{"normal_gift_box":3,"battle_gift_box":1,"upgrade_tank_property":1,"win_pvp":9}}}
            """));
        // The pairs are task id and table id, which differ from the second task on: (2, 4) gives
        // task 2 the table entry 4. The limit is 1 for the whole list.
        foreach (var (id, table) in new[] { (1, 1), (2, 4), (3, 3), (4, 5), (5, 8), (100, 101), (101, 104), (102, 105), (103, 106), (104, 108) })
            (PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_id, PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_table_id,
                PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_param_limit) = (id, table, 1);
        var home = Template.Draft("1Home");
        home.Name = name;
        home.Get<HomeSceneController>().SkipNews();
        home.Add(new Guide { Open = row.Open, Answers = row.Answers });
        return home;
    }

    sealed class Guide : Component
    {
        public required Action Open { get; init; }
        public required string[] Answers { get; init; }

        protected override void OnStart() => Run(Lead());

        IEnumerator<Wait> Lead()
        {
            // Build has added the tasks by now, so the refresh finds them. Without a live
            // controller the step is skipped.
            TaskController.Instance.Alive()?.OnTaskRefreshCallBack();
            yield return Wait.RealSeconds(0.4f);
            Open();
            foreach (var answer in Answers)
            {
                // The wait comes before each answer: with the window opened at 0.4 seconds, the
                // three of "Offers" arrive at about 1.9, 3.4 and 4.9. "Promotion" has none and
                // just stays open.
                yield return Wait.RealSeconds(1.5f);
                PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse(answer.Replace("NOW", Now)));
            }
        }
    }
}
