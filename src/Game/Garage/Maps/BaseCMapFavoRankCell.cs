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
        var id = mapID;
        AlertView.ShowQueryView(Localization.Get("challenge_map_prompt", mapTitle.Text),
            AlertView.IfYes(() => NetCMapModule.Singleton?.RequestPlayByMapCode(CMapCommon.MapCode_IntToCode(id))), isPlain: true);
    }

    /// <summary>A map without a title goes by its code.</summary>
    /// <param name="map">Null if nothing is known about it but its number: it may not be public any more.</param>
    protected void Show(int id, CmapRankAndFavoData? map)
    {
        var (code, title) = (CMapCommon.MapCode_IntToCode(id), OwnMaps.WordsOf(id, map?.map_title ?? ""));
        (mapTitle.Text, mapCode.Text) = (title == "" ? code : title, code);
        (mapID, mapAuthor.Text, mapSubMode.Text) = (id, map?.owner_name ?? "", map == null ? "" : CMapCommon.GetSubModeString_SA(map.map_subMode));
    }
}
