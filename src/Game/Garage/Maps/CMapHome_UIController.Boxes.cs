namespace Game.Garage.Maps;

// What happens to the boxes before his eyes: they get their photos, and one drives off to those who judge it.
sealed partial class CMapHome_UIController
{
    /// <summary>Seconds between two maps that come only to be seen.</summary>
    const float PhotoPause = 0.5f;

    /// <summary>Whether a map that he has handed in drives off before his eyes.</summary>
    public bool IsSending { get; private set; }

    /// <summary>What he has built on another device comes, map after map, so that there is a photo on each box.</summary>
    void FetchPhotos() => Run(FetchOneByOne());

    IEnumerator<Wait> FetchOneByOne()
    {
        foreach (var map in PlayerData.Singleton.GetAllCmap_infoData().Values.ToList())
            if (!MapCopies.IsFetched(map) && !MapCopies.IsChanged(map))
            {
                yield return Wait.RealSeconds(PhotoPause);
                Fetch(map, () => OnDataChanged(new()));
            }
    }

    /// <summary>What he has handed in since he was last here drives off before his eyes.</summary>
    void SendOff(Cmap_infoDataClass[] maps)
    {
        foreach (var map in maps)
        {
            var seen = SeenMap.Of(map);
            if (seen.State == CMapCommon.MAP_STATE_IN_DESIGN_0 && map.open_state is CMapCommon.MAP_STATE_IN_REVIEW_1 or CMapCommon.MAP_STATE_REVIEW_PASSED_3 && !IsSending)
                Run(SendOff(CellOf(map.map_id)!));
            (seen with { State = map.open_state }).Keep(map);
        }
    }

    IEnumerator<Wait> SendOff(CMapHome_UICell cell)
    {
        IsSending = true;
        while (BlackImageController.IsDark)
            yield return Wait.Frame;
        AlertView.HoldBack(Sending.Length);
        Sending.Begin(cell, () => IsSending = false);
    }
}
