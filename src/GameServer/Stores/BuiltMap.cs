namespace GameServer.Stores;

/// <summary>What is known about a map that can be played, or is being built.</summary>
/// <param name="Maker">A player's number, or 0 if it comes with the game.</param>
sealed record BuiltMap(int Maker, Cmap_infoDataClass Info)
{
    public BuiltMap(int maker, string info) : this(maker, new Cmap_infoDataClass()) => Info.Set(JsonValue.Parse(info));

    public bool IsOwn => Maker == 0;
    public bool IsPublic => Info.open_state >= CMapCommon.MAP_STATE_REVIEW_PASSED_3;
}
