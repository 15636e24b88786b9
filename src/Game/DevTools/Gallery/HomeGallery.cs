using Game.Presentation.Views;

namespace Game.DevTools.Gallery;

/// <summary>
/// The home of a player who has come some way, "Gallery/Home/HomeTank", and there each screen and each tab by the name of its class, such as
/// "Gallery/Home/LevelScreen".
/// </summary>
[Resource("Gallery/Home")]
sealed class HomeGallery : TemplateTable<Type?>
{
    protected override IReadOnlyDictionary<string, Type?> Rows =>
        ScreenAttribute.Find<ScreenAttribute>().Select(static found => found.Screen.GetType()).Prepend(null).ToDictionary(static type => type?.Name ?? "HomeTank");

    protected override SceneObject Build(string name, Type? screen)
    {
        var player = Resources.Read("1Data/PLAYER_DATA", JsonValue.Parse);
        (player["nickname"], player["coin"], player["cube"], player["exp"], player["e1_levels"]) = ("Captain Rhea", 2450, 3, 130, "32100");
        var login = new JsonValue { ["player"] = player.ToJson() };
        foreach (var (table, rows) in player.Members)
            if (rows.ToJson().StartsWith('{'))
                login[table] = rows.ToJson();
        PlayerData.Singleton.InitByJsonString(login);
        var home = Template.Draft("1Home");
        home.Name = name;
        if (screen != null)
            home.Add(new Visit { Screen = screen });
        return home;
    }

    sealed class Visit : Component
    {
        public required Type Screen { get; init; }

        protected override void OnStart() => Object.FindAllBelow<ScreenView>(inactive: true).Single(view => view.GetType() == Screen).Open();
    }
}
