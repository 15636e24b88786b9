using Game.Ai.Navigation;
using Game.Showcase;
using Game.Workshop.Design;

namespace Game.Workshop;

/// <summary>
/// A thing on a built map that is more than a block: an exit, a tank, a wormhole. Its template is "Construct/" and its number in the table of things.
/// </summary>
public class ConstructObject : VComponent, IStandIn
{
    /// <summary>Whether a map can have only one.</summary>
    public bool isUnique { get; init; }
    public bool canRotate { get; init; }

    /// <summary>Whether there is a block below it in the same cell, over which one drives.</summary>
    public bool HasBlock { get; init; }

    /// <summary>The room in its middle that nobody drives through, in metres. Null if it is in nobody's way.</summary>
    public Vector3? Obstacle { get; init; }

    /// <summary>What it is, and how it is turned, such as "55_3".</summary>
    public string TypeID { get; set; } = "";
    public XYZPos pos { get; set; }

    /// <summary>All cells that it fills.</summary>
    public IReadOnlyList<XYZPos> Poses { get; set; } = [];

    /// <summary>The map on which it stands.</summary>
    public CMapRoot MyRoot { get => field.Alive()!; set; } = null!;

    /// <summary>
    /// The template of what everybody in a battle has to see alike, such as "Devices/Wormhole". The server puts it into the scene itself, not below the map: places
    /// are sent as they are there.
    /// </summary>
    public virtual string? NetPath { get; init; }

    /// <summary>That part, on the server.</summary>
    public SceneObject? SubNetObject { get => field.Alive(); private set; }

    public int IntPos => CMapCommon.XYZPos_To_IntPos(pos, MyRoot.boundXZ);

    /// <summary>What it takes from the ways through the map, in the map's space.</summary>
    public virtual IEnumerable<NavSolid> Solids => Obstacle is { } size ? [NavSolid.Box(Object.LocalPosition, size, isDrivable: false)] : [];

    /// <summary>Whether it knows more than its place. Then <see cref="SaveData"/> says it, and <see cref="ReadData"/> hears it again.</summary>
    public virtual bool NeedSaveData => false;

    /// <summary>What it asks or tells who builds: the key of a text. Null if there is nothing to say about it.</summary>
    [TextKey] public virtual string? Question { get => field ?? (HasBlock && CMapDesignSceneModule.Instance?.IsAbove(pos) == true ? "only_by_jump" : null); init; }

    /// <summary>That in the player's language, or what he has written on it himself.</summary>
    public virtual string Words => Question == null ? "" : Localization.Get(Question);

    /// <summary>Opens what the player can say about it in the editor.</summary>
    /// <returns>False if there is nothing.</returns>
    public virtual bool OpenEdit() => false;

    public virtual string SaveData() => "";
    public virtual void ReadData(string info) { }

    /// <summary>The whole map stands, and one plays on it.</summary>
    public virtual void OnPutInScene()
    {
        if (NetPath == null || !Network.IsServer)
            return;
        SubNetObject = Template.Draft(NetPath);
        (SubNetObject.LocalPosition, SubNetObject.LocalRotation) = (Object.Position, Object.Rotation * SubNetObject.LocalRotation);
        SetUp(SubNetObject);
        Scene.Active.Add(SubNetObject);
        Network.Spawn(SubNetObject);
    }

    /// <summary>Fits the part that all see to this thing, before it is there.</summary>
    protected virtual void SetUp(SceneObject part) { }

    /// <summary>The player has just set it in the editor. What comes back by a step back knows already what it belongs to.</summary>
    public virtual void OnSet() { }

    /// <summary>It stands in the editor now, or there again. Only its looks are there, and this component.</summary>
    public virtual void OnPutInDesign() { }

    /// <summary>In the editor, the map around it has changed, or it has just come.</summary>
    public virtual void OnMapChanged() { }

    /// <summary>It leaves the map, or the map leaves.</summary>
    public virtual void OnGetOutScene() => SubNetObject?.Destroy();

    /// <summary>The map has come to its place.</summary>
    public virtual void OnRootAnimateInFinished() { }
}
