/*
 * Fills the player's data and the local store with sample maps, then opens the map screen of the
 * real home scene on them. The order matters: log in, write the maps, draft the home, and let
 * Visit open the screen once the scene starts.
 */
using Game.Garage.Home;
using Game.Garage.Maps;
using Game.Presentation.Views;

namespace Game.DevTools.Gallery;

/// <summary>
/// The workshop of a player who has built for a while, with a map in each state. "Gallery/Maps/Shelf" has them as they are; in "Gallery/Maps/Sending" he has just handed
/// one in.
/// </summary>
[Resource("Gallery/Maps")]
sealed class MapShelfGallery : TemplateTable<bool>
{
    static readonly (string Title, CMapGameMode Mode, int State, int Score, int Likes, int Featured)[] Maps =
    [
        ("Grandma's attic", CMapGameMode.SinglePlay, 0, 0, 1, 0), ("", CMapGameMode.SinglePlay, 0, 0, 0, 0), ("Ferry to the cake", CMapGameMode.SinglePlay, 1, 0, 0, 0),
        ("Too many barrels", CMapGameMode.SinglePlay, 2, 17, 0, 0), ("Olé!", CMapGameMode.SinglePlay, 3, 7, 128, 1), ("Sock drawer", CMapGameMode.SinglePlay, 4, 9, 2041, 0),
        ("Three against all", CMapGameMode.PVE, 0, 0, 0, 0), ("Kitchen sink", CMapGameMode.PVP, 3, 8, 12, 0),
    ];

    protected override IReadOnlyDictionary<string, bool> Rows { get; } = new Dictionary<string, bool> { ["Shelf"] = false, ["Sending"] = true };

    protected override SceneObject Build(string name, bool isSending)
    {
        HomeGallery.LogIn();
        var (player, drawings) = (PlayerData.Singleton, OwnMaps.ByName.Values.ToArray());
        player.ReceiveChangeJdata(new() { ["exp"] = 1200 });
        foreach (var (i, map) in Maps.Index())
        {
            // Ids lie 40 apart, so the third map gets FirstOfPlayers + 80.
            var info = player.FindOrAdd<Cmap_infoDataClass>(OwnMaps.FirstOfPlayers + 40 * i);
            (info.map_title, info.map_mode, info.open_state, info.review_score, info.like_count, info.featured) = (map.Title, (int)map.Mode, map.State, map.Score, map.Likes, map.Featured);
            (info.play_count, info.finish_count) = (3 * map.Likes, map.Likes);
            // Drawings are borrowed from OwnMaps by mode and reused in turn. A mode without any
            // drawing would divide by zero below. The map without a title gets no drawing.
            var fitting = drawings.Where(drawing => drawing.data.mode == map.Mode).ToArray();
            if (map.Title != "")
                LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(info.map_id, local: true), (fitting[i % fitting.Length].data with { mapID = info.map_id }).ToJson());
            // What the player saw last differs from what is true now, which makes news: the
            // featured map with 128 likes was seen with 123, and when sending, the map in state 1
            // was seen in state 0.
            new SeenMap(isSending && map.State == 1 ? 0 : map.State, map.Likes - (map.Featured > 0 ? 5 : 0)).Keep(info);
        }
        var home = Template.Draft("1Home");
        home.Name = name;
        home.Get<HomeSceneController>().SkipNews();
        home.Add(new Visit());
        return home;
    }

    sealed class Visit : Component
    {
        /// <summary>
        /// Waits for the start, as the screen belongs to a home that Build has only drafted.
        /// </summary>
        protected override void OnStart() => HomeScreens.Open<CMapHome_UIController>();
    }
}
