using Game.Data.Scenes;
using Game.Garage.Home;

namespace Game.DevTools.Gallery;

/// <summary>The home of a player who has come some way: "Gallery/Home/HomeLevels" with the levels open.</summary>
[Resource("Gallery/Home")]
sealed class HomeGallery : TemplateTable<HomeSceneWaitMode>
{
    const string PlayerScreen = "HomePlayer";

    protected override IReadOnlyDictionary<string, HomeSceneWaitMode> Rows { get; } = new Dictionary<string, HomeSceneWaitMode>
    {
        ["HomeTank"] = HomeSceneWaitMode.None,
        ["HomeBattles"] = HomeSceneWaitMode.SelectGameMode,
        ["HomeLevels"] = HomeSceneWaitMode.StandAloneLevelMode,
        [PlayerScreen] = HomeSceneWaitMode.None,
    };

    protected override SceneObject Build(string name, HomeSceneWaitMode open)
    {
        var player = Resources.Read("1Data/PLAYER_DATA", JsonValue.Parse);
        (player["nickname"], player["coin"], player["cube"], player["exp"], player["e1_levels"]) = ("Captain Rhea", 2450, 3, 130, "32100");
        var login = new JsonValue { ["player"] = player.ToJson() };
        foreach (var (table, rows) in player.Members)
            if (rows.ToJson().StartsWith('{'))
                login[table] = rows.ToJson();
        PlayerData.Singleton.InitByJsonString(login);
        TankBaseSceneController.waitMode = open;
        var home = Template.Draft("1Home");
        home.Name = name;
        if (name == PlayerScreen)
            home.Add(new Visit());
        return home;
    }

    sealed class Visit : Component
    {
        protected override void OnStart() => HomeSceneController.instance!.GoToPlayerInfoView();
    }
}
