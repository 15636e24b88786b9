using Game.Workshop.Talk;

namespace Game.Garage.Maps;

// What is said about a map: how it is called, of which kind it is, and with which tank one plays it.
sealed partial class CMapHome_UIController
{
    /// <inheritdoc cref="OpenSettings"/>
    void AskForName(CMapHome_UICell cell, Cmap_infoDataClass map, Action? goOn)
    {
        Toast.Show(Localization.Get("map_name_empty"));
        OpenSettings(cell, map, goOn);
    }

    /// <param name="goOn">What he was about to do when he was asked. Without a name for the map, it asks him again.</param>
    void OpenSettings(CMapHome_UICell cell, Cmap_infoDataClass map, Action? goOn = null)
    {
        var entries = new OrderedDictionary<string, PropertyEditInfo>
        {
            [Localization.Get("map_name")] = new("map_title", map.map_title, PropertyEditType.String, maxLength: Config_Common.MaxMapTitleLength),
        };
        if (cell.gameMode == CMapGameMode.SinglePlay)
        {
            TankType[] tanks = [0, .. PlayerData.Singleton.GetAllTankData().Keys.Select(static tank => (TankType)tank)];
            var limit = Math.Max(0, Array.IndexOf(tanks, (TankType)map.limit_type));
            entries[Localization.Get("mode")] = new("map_submode", $"{map.map_submode}", PropertyEditType.DropDown, CMapCommon.SubModesString, dropDownIndex: map.map_submode);
            entries[Localization.Get("limited_tank")] = new("limit_type", $"{limit}", PropertyEditType.DropDown,
                [.. tanks.Select(static tank => Localization.Get(tank == 0 ? "not_limited" : $"{tank}"))], (index, changes) => changes["limit_type"] = (int)tanks[index], limit);
        }
        var editor = PropertyEditView.Singleton.Alive() ?? Template.Make("System/PropertyEditor").FindBelow<PropertyEditView>(inactive: true)!;
        editor.PresentViewAndSetPropery(Localization.Get("set_map"), entries, changes => OnEditCellCallBack(changes, goOn));
    }

    /// <param name="changes">By the names of <see cref="Cmap_infoDataClass"/>.</param>
    /// <inheritdoc cref="OpenSettings"/>
    void OnEditCellCallBack(JsonValue changes, Action? goOn)
    {
        if (CurrentSelectedCell is not { myDataClass: { } map } cell)
            return;
        if (changes["map_title"] is { } title && string.IsNullOrWhiteSpace(title.ToString()))
            AskForName(cell, map, goOn);
        else if (changes.Members.Any())
            NetCMapModule.Singleton?.RequestUpdateMapBaseInfo(cell.mapId, changes, goOn, refused: () => PropertyEditView.Singleton.Alive()?.PresentAgain(changes => OnEditCellCallBack(changes, goOn)));
        else
        {
            DLogDetail.L(static () => "地图信息没有修改");
            goOn?.Invoke();
        }
    }
}
