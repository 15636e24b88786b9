using Game.Ai.Navigation;
using Game.Combat;
using Game.Data.Scenes;
using Game.Presentation.Cameras;
using Game.Workshop.Blocks;
using Game.Workshop.Bridge;

namespace Game.Workshop;

/// <summary>Builds maps to be played on. Where a bridge leads to them, they roll in bare, and their things stand up when they are there.</summary>
public sealed partial class CMapGameSceneModule : BaseConstructModule
{
    /// <summary>Seconds until things stand up, for each metre from the way in.</summary>
    const float Wave = 0.02f;

    /// <summary>Seconds from the first page of the book that one hears to the second, however many things stand up. The others take ever longer.</summary>
    const float Page = 0.1f;

    readonly List<ConstructObject> lying = [];
    bool isRollingIn;

    [field: ThreadStatic] public static CMapGameSceneModule? Instance { get => field.Alive(); private set; }

    /// <summary>Whether one plays for oneself here.</summary>
    static bool IsAlone => SceneFacts.Here.CanPause && Network.IsServer;

    /// <summary>What one plays on, and what is said about it.</summary>
    public CMapContent? Content { get; private set; }

    public void BuildScene(CMapContent content)
    {
        Content = content;
        var title = OwnMaps.WordsOf(content.map_id, content.mapTitle);
        CMapCenter.CurrentTitle = content.owner_name == "" ? title : $"{title} ({content.owner_name})";
        lying.Clear();
        isRollingIn = false;
        if (content.data.mode == CMapGameMode.SinglePlay && content.data.FindEntrance() is { } entrance && targetRoot.Brige is { } bridge)
        {
            isRollingIn = true;
            targetRoot.Dock(bridge, entrance);
        }
        else if (content.data.mode != CMapGameMode.SinglePlay)
        {
            targetRoot.Object.Position = MapBlocks.MiddleOf(content.data.boundXY); // tanks look there
            CameraLean.instance?.Map = new Vector2(content.data.boundXY.x, content.data.boundXY.z) * CMapCommon.RECT_WIDTH;
        }
        if (content.map_id != 0)
            targetRoot.Views.Dress = BlockDress.Usual; // somebody else's map looks as he has built it
        BuildMapToRoot(content.data);
        if (isRollingIn)
            targetRoot.AnimateIn(() => Run(StandUp()), isThere: SceneFacts.Here.IsTrial);
        if (IsAlone && CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.DesignMode)
            Run(InstructBuilder(content.data));
        else
            ShowInfo();
        if (IsAlone && CMapCenter.CurrentGameSceneMode == CMapGameSceneMode.ReviewMode)
            Run(InstructReviewer(content));
    }

    /// <summary>Any place from which one can drive to the others: not on top of a lonely tower.</summary>
    public Vector3 GetRandomPosition() => NavGround.instance is { } ground ? ground.AnyPlace() : targetRoot.GetRandomPosition();

    protected override void OnCreate()
    {
        Instance = this;
        BaseLifeObject.onDeadGlobal += CountLoss;
    }

    protected override void OnDestroy() => BaseLifeObject.onDeadGlobal -= CountLoss;

    protected override void PutInScene(ConstructObject thing)
    {
        if (isRollingIn)
        {
            thing.Object.SetActive(false);
            lying.Add(thing);
        }
        else
            base.PutInScene(thing);
    }

    /// <summary>The nearest ones first: one sees the map come to life on ahead.</summary>
    IEnumerator<Wait> StandUp()
    {
        isRollingIn = false;
        var (start, time, page) = (targetRoot.Brige?.Object.Position ?? default, 0f, 0f);
        var things = lying.Where(static thing => !thing.IsDestroyed).Select(thing => (Thing: thing, At: Wave * Vector3.Distance(start, thing.Object.Position)))
            .OrderBy(static thing => thing.At).ToArray();
        lying.Clear();
        foreach (var (thing, at) in things)
        {
            while (time < at)
            {
                yield return Wait.Frame;
                time += Time.Delta;
            }
            if (thing.IsDestroyed)
                continue; // another map has come
            thing.Object.SetActive(true);
            base.PutInScene(thing);
            PopUp.Raise(thing);
            thing.OnRootAnimateInFinished();
            if (at >= page)
            {
                BridgeSounds.PopUp.PlayAt(thing.Object.Position, pitch: 0.8f + 0.45f * at); // it rises, as they do
                page = at + Page * (1 + at);
            }
        }
        targetRoot.Object.Get<NavGround>().Renew(); // guards go round the mousetraps that lie there now
    }
}
