using Game.Battle.Peers;
using Game.Data.Scenes;

namespace Game.Workshop;

/// <summary>Runs a battle on a map that players have built: chooses the map, gets it to everybody, and has it built there.</summary>
public sealed partial class NetConstructGameController : BaseNetComponent
{
    /// <summary>What one plays on here. Null if nobody has brought a map.</summary>
    public CMapContent? currentMapData { get; private set; }

    /// <summary>Whether one plays for oneself here.</summary>
    bool IsAlone => Object.Parent?.FindBelow<ConstructSAMode>() != null;

    protected override void OnCreate()
    {
        if (IsAlone)
            BeginRun();
    }

    protected override void OnDestroy() => EndRun();

    protected override void OnServerStart()
    {
        if (IsAlone)
        {
            EnterRun();
            return;
        }
        currentMapData = ChooseMap();
        Build();
        PublishStarts();
        TellWhose();
    }

    protected override void OnClientStart()
    {
        if (Network.IsServer)
            return;
        if (currentMapData == null)
        {
            TankBaseSceneController.ReturnFromOnline("failed_to_get_map");
            return;
        }
        Build();
        TellWhose();
    }

    protected override void WriteInitial(PacketWriter writer) => writer.WriteText(currentMapData == null ? "" : JsonValue.From(currentMapData).ToJson());

    protected override void ReadInitial(ref PacketReader reader)
    {
        reader.ReadText(out var text);
        currentMapData = JsonValue.ReadOrNull(() => CMapContent.Read(JsonValue.Parse(text)));
    }

    void Build()
    {
        if (currentMapData != null)
            CMapGameSceneModule.Instance!.BuildScene(currentMapData);
    }
}
