namespace Game.Social.Comments;

/// <summary>Lets comments fly across the home screen from right to left, in rows, and none into the one before it.</summary>
public sealed class BarragesController : UiComponent
{
    public const int lineCount = 6;

    /// <summary>Copies of a comment that fills the screen.</summary>
    const int totalAllBarrageCount = 20;

    /// <summary>Seconds between two comments, and between two copies of one.</summary>
    const float Pause = 5, ShortPause = 0.6f;

    readonly List<BarrageInfo> barragesList = [];
    float lastSetBarrageTime;
    bool changed, startAllBarrage;
    int allBarrages = totalAllBarrageCount;

    [ThreadStatic] static bool isClosed, isUnwanted;

    [field: ThreadStatic] public static BarragesController? instance { get => field.Alive(); private set; }

    /// <summary>Whether each row has room for a new text.</summary>
    [field: ThreadStatic] public static List<bool> barrageRows { get => field ??= []; private set; }

    /// <summary>All texts that fly or have flown: the latter can fly again.</summary>
    [field: ThreadStatic] public static List<BarrageText> barrageTextPool => field ??= [];

    /// <summary>Whether comments are to be seen now.</summary>
    public static bool open { get => !isClosed; private set => isClosed = !value; }

    /// <summary>Whether the player wants to see any.</summary>
    public static bool OpenState
    {
        get => !isUnwanted;
        set
        {
            isUnwanted = !value;
            if (value)
                OpenBarrage();
            else
                CloseBarrage();
        }
    }

    /// <summary>The sky over the home screen, with the place behind its right edge where planes begin.</summary>
    public static UiObject Build() => new("comments in the air", Anchor.Fill)
    {
        new UiGroup { IsInteractive = false },
        new("sky", Anchor.Fill, at: new(0, -92)) { new("start", Anchor.Right, at: new(110, 0)) { new BarragesController() } },
    };

    public static void OpenBarrage()
    {
        if (!OpenState)
            return;
        open = true;
        foreach (var text in barrageTextPool)
            if (text.used)
                text.OpenOrClose(true);
    }

    public static void CloseBarrage()
    {
        open = false;
        foreach (var text in barrageTextPool)
            if (text.Object.IsActive)
                text.OpenOrClose(false);
    }

    /// <summary>What was said lately. Who invites everybody to the players' group says nothing new.</summary>
    public void OnGetBarrages(List<BarrageInfo> list)
    {
        barragesList.AddRange(list.Where(static comment => comment.content != Localization.Get("player_group_number")));
        changed |= barragesList.Count > 0;
    }

    /// <summary>It is the next to be seen, unless it fills the screen: then it waits for the one that does so now.</summary>
    public void OnGetABarrage(BarrageInfo comment)
    {
        var waits = barragesList.Count > 0 && comment.barrageType is BarrageType.FullScreen or BarrageType.OfficialFullScrren;
        barragesList.Insert(waits ? 1 : 0, comment);
        changed = true;
    }

    /// <summary>Draws one of the rows that have room.</summary>
    public static bool GetAEmptyRow(out int row)
    {
        int[] free = [.. barrageRows.Index().Where(static row => row.Item).Select(static row => row.Index)];
        row = free.Length > 0 ? Chance.Of(free) : 0;
        return free.Length > 0;
    }

    public void CreateABarrage(BarrageInfo info, int row) => GetABarrage(Object.Parent!).Init(info, "40", row, Object.LocalPosition.X);

    public static BarrageText GetABarrage(SceneObject parent) => barrageTextPool.Find(static text => !text.used)
        ?? VTool_Tank.InstantiateResourceAndSetRoot<BarrageText>(ResourcePath.barrageText, parent)!;

    protected override void OnCreate()
    {
        instance = this;
        barrageRows = [.. Enumerable.Repeat(true, lineCount)];
    }

    protected override void OnStart()
    {
        OnGetBarrages(NetBarragesModule.barrages);
        NetBarragesModule.onGetABarrage += OnGetABarrage;
        NetBarragesModule.onGetBarrages += OnGetBarrages;
    }

    protected override void OnDestroy()
    {
        NetBarragesModule.onGetABarrage -= OnGetABarrage;
        NetBarragesModule.onGetBarrages -= OnGetBarrages;
    }

    protected override void OnUpdate()
    {
        lastSetBarrageTime -= Time.Delta;
        if (lastSetBarrageTime > 0 || !changed || !open || !GetAEmptyRow(out var row))
            return;
        lastSetBarrageTime = Show(barragesList[0], row);
        changed = barragesList.Count > 0;
    }

    /// <returns>Seconds until the next one.</returns>
    float Show(BarrageInfo comment, int row)
    {
        CreateABarrage(comment, row);
        if (comment.barrageType == BarrageType.FullScreen)
        {
            if (!startAllBarrage)
                (startAllBarrage, allBarrages) = (true, totalAllBarrageCount);
            if (--allBarrages > 0)
                return ShortPause;
            startAllBarrage = false;
        }
        barragesList.RemoveAt(0);
        return Pause;
    }
}
