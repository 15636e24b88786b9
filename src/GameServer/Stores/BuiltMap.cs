namespace GameServer.Stores;

/// <summary>What is known about a map that can be played, or is being built.</summary>
/// <param name="Maker">A player's number, or 0 if it comes with the game.</param>
sealed record BuiltMap(int Maker, Cmap_infoDataClass Info)
{
    public BuiltMap(int maker, string info) : this(maker, new Cmap_infoDataClass()) => Info.Set(JsonValue.Parse(info));

    /// <summary>So many plays tell more about a map than what people think of it.</summary>
    const int Enough = 10;

    public bool IsOwn => Maker == 0;
    public bool IsPublic => Info.open_state >= CMapCommon.MAP_STATE_REVIEW_PASSED_3;

    /// <summary>In fifths, how many fail; what has been said of it as long as few have played. The maps of the game itself are as hard as they are meant to be.</summary>
    public int Difficulty => IsOwn || Info.play_count < Enough ? Info.difficulty : Math.Min(4, 5 * (Info.play_count - Info.finish_count) / Info.play_count);
}
