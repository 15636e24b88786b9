using Game.Workshop.Bridge;

namespace Game.Workshop;

/// <summary>Below the result of a run: one of its maps, with the same thumb and heart as on the bridge. Nobody drives past these.</summary>
static class MapOpinion
{
    const float Height = 50, KeyWidth = 66, Gap = 10;

    /// <param name="report">Holds what the player has said about it until now.</param>
    /// <param name="tell">Tells the game server all reports once more. Calls back with whether it has heard them.</param>
    public static UiObject Build(CMapContent map, CMapBattleMapReport report, Action<Action<bool>> tell)
    {
        var title = OwnMaps.WordsOf(map.map_id, map.mapTitle);
        var isKept = report.favo || PlayerData.Singleton.GetAllCmap_favosData().ContainsKey(map.map_id);
        return new("map", size: new(DialogFrame.TextWidth, Height))
        {
            new("title", Anchor.Left, size: new(DialogFrame.TextWidth - 2 * (KeyWidth + Gap), Height))
            {
                new Label(title == "" ? CMapCommon.MapCode_IntToCode(map.map_id) : title, TextStyles.Name) { Align = Anchor.Left, Shrinks = true, IsPlain = true },
            },
            Key("thumb", KeyWidth + Gap, "map_liked", report.like, static () => false, isSaid => report.like = isSaid, tell),
            Key("heart", 0, "map_kept", isKept, static () => BridgeTemplate.RoomForFavourites() <= 0, isSaid => report.favo = isSaid, tell),
        };
    }

    static UiObject Key(string icon, float fromRight, [TextKey] string thanks, bool isSaid, Func<bool> isFull, Action<bool> say, Action<Action<bool>> tell)
    {
        var key = new Button { Icon = icon };
        Show();
        key.Clicked = () =>
        {
            if (isSaid || isFull())
            {
                Toast.Show(Localization.Get(isSaid ? thanks : "favourites_full"));
                return;
            }
            say(true);
            tell(isHeard =>
            {
                say(isSaid = isHeard);
                Show();
                Toast.Show(Localization.Get(isHeard ? thanks : "unknown_error"));
            });
        };
        return new(icon, Anchor.Right, at: new(-fromRight, 0), size: new(KeyWidth, Height - 6)) { key };

        void Show() => key.Tone = isSaid ? Tone.Yellow : Tone.Slate;
    }
}
