using Game.Workshop.Talk;

namespace Game.Garage.Maps;

/// <summary>A public map in a list. A click offers to play it.</summary>
abstract class BaseCMapFavoRankCell : VCircularCell
{
    public required Label mapTitle { get; init; }
    public required Label mapAuthor { get; init; }
    public required Label mapCode { get; init; }
    public required Label mapSubMode { get; init; }

    public int mapID { get; private set; }

    public void OnPointerClick()
    {
        var code = mapCode.Text;
        AlertView.ShowQueryView(Localization.Get("challenge_map_prompt", mapTitle.Text == "" ? code : mapTitle.Text), isSure =>
        {
            if (isSure)
                NetCMapModule.Singleton?.RequestPlayByMapCode(code);
        }, isPlain: true);
    }

    /// <param name="map">Null if nothing is known about it but its number: it may not be public any more.</param>
    protected void Show(int id, CmapRankAndFavoData? map)
    {
        (mapID, mapCode.Text, mapAuthor.Text) = (id, CMapCommon.MapCode_IntToCode(id), map?.owner_name ?? "");
        (mapTitle.Text, mapSubMode.Text) = map == null ? ("", "") : (OwnMaps.WordsOf(id, map.map_title), CMapCommon.GetSubModeString_SA(map.map_subMode));
    }
}
