using Game.Account.Friends;
using Game.Garage.Home;
using Game.Net;
using Game.Presentation.Views;
using Game.Social.Boards;
using Game.Workshop.Talk;

namespace Game.DevTools.Gallery;

/// <summary>
/// The home of a player who has come some way, "Gallery/Home/HomeTank", and there each screen and each tab by the name of its class, such as
/// "Gallery/Home/LevelScreen". With "-Newcomer" behind it, "-Veteran" or "-Champion", it is the home of one who has just begun, has come half the way, or has won
/// all there is.
/// </summary>
[Resource("Gallery/Home")]
sealed class HomeGallery : TemplateTable<(Type? Screen, string[]? Levels)>
{
    /// <summary>By name: the signs of the levels of each chapter. Not even a veteran has found all cubes.</summary>
    static readonly (string Name, string[]? Levels)[] Players =
        [("", null), ("-Newcomer", ["10000"]), ("-Veteran", ["33333", "33232", "23322", "32223", "10000"]), ("-Champion", [.. Enumerable.Repeat("33333", 8)])];

    protected override IReadOnlyDictionary<string, (Type? Screen, string[]? Levels)> Rows =>
        (from type in ScreenAttribute.Find<ScreenAttribute>().Select(static found => found.Screen.GetType()).Prepend(null)
         from player in Players
         select (type, player)).ToDictionary(static row => (row.type?.Name ?? "HomeTank") + row.player.Name, static (Type?, string[]?) (row) => (row.type, row.player.Levels));

    /// <summary>Lets him be the player, without a game server.</summary>
    /// <param name="isNewDay">Whether he comes back after a night, and finds what the new day brings. Else he has seen it.</param>
    public static void LogIn(bool isNewDay = false)
    {
        var player = Resources.Read("1Data/PLAYER_DATA", JsonValue.Parse);
        (player["nickname"], player["coin"], player["cube"], player["exp"], player[S.honor], player["e1_levels"]) = ("Captain Rhea", 2450, 3, 130, 85, "32100");
        (player["feedback"], player["feed_back_reply"]) = (1, "Dear Captain, you are right: a tank needs a horn. The Backpacker is trying one on. Yours, the toymakers");
        foreach (var date in new[] { "sign_month_date", "np_gift_date", "month_card_date" })
            player[date] = $"{Time.Date.UtcDateTime.AddDays(isNewDay ? -1 : 0):yyyy-MM-dd HH:mm:ss}";
        var login = new JsonValue { ["player"] = player.ToJson() };
        foreach (var (table, rows) in player.Members)
            if (rows.ToJson().StartsWith('{'))
                login[table] = rows.ToJson();
        PlayerData.Singleton.InitByJsonString(login);
    }

    protected override SceneObject Build(string name, (Type? Screen, string[]? Levels) row)
    {
        LogIn();
        for (var i = 0; i < row.Levels?.Length; i++)
            PlayerData.Singleton.ReceiveChangeJdata(new() { [LevelSign.ColumnOf(TankType.E1 + i)] = row.Levels[i] });
        if (row.Levels?.Length > 5)
            PlayerData.Singleton.ReceiveChangeJdata(new() { [S.exp] = 1000 });
        var home = Template.Draft("1Home");
        home.Name = name;
        home.Add(new Company());
        home.Get<HomeSceneController>().SkipNews();
        if (row.Screen is { } screen)
            home.Add(new Visit { Screen = screen });
        return home;
    }

    /// <summary>Others whom he knows, and makers who read what he writes.</summary>
    sealed class Company : Component
    {
        static readonly string[] Names = ["Otto", "Jürgen D.", "坦克大王", "Ann_88", "Mai", "Bob the Great", "さくら", "철수", "Cleo", "Tom"];

        static readonly string[] Titles = ["Grandma's Kitchen", "跳跳屋", "The Long Way Round", "<color=red>{0}", "くつしたの山", "Kitchen Sink"];

        protected override void OnStart()
        {
            BuildSettings.Current.server_name = "the makers";
            NetFriendsModule.friendsEachDataPool.Clear();
            NetFriendsModule.friendsEachDataPool.AddRange(Names.Select(static (name, i) => new FriendEachDataClass { fid = i + 1, friendName = name, clientState = i / 4 }));
            foreach (var type in Enum.GetValues<RankType>())
                NetRankModule.dicRanks[(int)type] = [.. Names.Select((name, i) => new DBData_Rank { id = i + 1, nickname = name, score = 9000 / (i + 2 + (int)type) })];
            CmapRankAndFavoData[] maps = [.. Names.Select(static (name, i) => new CmapRankAndFavoData
            {
                map_id = 12345 + 678 * i, owner_name = name, map_title = Titles[i % Titles.Length], map_subMode = i % 4, play_count = 90 - 7 * i, finish_count = 30 - 2 * i, like_count = 3 * i,
            })];
            NetCMapModule.dicRankInfo = Enum.GetValues<CMapRankType>().ToDictionary(static type => type, type => maps.Skip((int)type).ToList());
            foreach (var map in maps[..4])
                NetCMapModule.dicFavosMapInfo[map.map_id] = map;
            PlayerData.Singleton.FindOrAdd<Player_extraDataClass>(0).cmap_review_weight = 1;
            foreach (var id in new[] { maps[1].map_id, maps[3].map_id, 99999, maps[0].map_id }) // one of them is not public any more
                PlayerData.Singleton.ReceiveAddJdata(new() { [S.cmap_favos] = new() { [$"{id}"] = $"{{\"map_id\":{id}}}" } });
        }
    }

    sealed class Visit : Component
    {
        public required Type Screen { get; init; }

        protected override void OnStart() => Object.FindAllBelow<ScreenView>(inactive: true).Single(view => view.GetType() == Screen).Open();
    }
}
