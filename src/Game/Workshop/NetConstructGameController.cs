namespace Game.Workshop;

/// <summary>Runs a battle on a map that players have built: chooses the map, gets it to everybody, and has it built there.</summary>
public sealed partial class NetConstructGameController : BaseNetComponent
{
    /// <summary>What one plays on here. Null if nobody has brought a map.</summary>
    public CMapContent? currentMapData { get; private set; }

    protected override void OnCreate() =>
        currentMapData = CMapCenter.CurrentSAMapDic?.Values.FirstOrDefault() ?? Resources.Read("ConstructMap/Plain", MapDrawing.Read);

    protected override void OnServerStart() => Build();

    protected override void OnClientStart()
    {
        if (!Network.IsServer)
            Build();
    }

    protected override void WriteInitial(PacketWriter writer) => writer.WriteText(currentMapData == null ? "" : JsonValue.From(currentMapData).ToJson());

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.ReadText(out var text);
        currentMapData = text == "" ? null : JsonValue.Parse(text).To<CMapContent>();
    }

    void Build()
    {
        if (currentMapData != null)
            CMapGameSceneModule.Instance!.BuildScene(currentMapData);
    }
}
