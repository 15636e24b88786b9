using Game.Combat.Strips;
using Game.Devices.Detectors;
using Game.Workshop.Design;
using Game.Workshop.Talk;

namespace Game.Workshop.Things;

/// <summary>Shows the player what the map's maker has written, when he comes to it and until he has read it, wherever he drives meanwhile.</summary>
public sealed class Construct_BulletinBoard : ConstructObject
{
    ConstructBulletinBoardText? tctrl;

    /// <summary>What he reads now. The next one takes its place: beside each other, they would hide each other's words.</summary>
    [field: ThreadStatic] static ConstructBulletinBoardText? Open { get => field.Alive(); set; }

    /// <summary>What stands there, in a player's own words.</summary>
    public string content { get; set; } = "";

    public required SimpleTankEnterDetector detector { get; init; }

    public override bool NeedSaveData => true;
    public override string SaveData() => content;
    public override void ReadData(string info) => content = info;

    [TextKey] public override string Question => "billboard_write_here";
    public override string Words => content == "" ? base.Words : content;

    public override bool OpenEdit()
    {
        Ask(content);
        return true;
    }

    public override void OnGetOutScene()
    {
        base.OnGetOutScene();
        tctrl.Alive()?.Object.Destroy();
    }

    protected override void OnCreate() => detector.onTankEnterEvent += Show;

    protected override void OnDestroy() => detector.onTankEnterEvent -= Show;

    /// <summary>Lets the player write, and go on writing if his words can't stand there.</summary>
    /// <param name="draft">What he has written so far.</param>
    void Ask(string draft) => TextModifyView.ShowView(draft, (isSure, text) =>
    {
        if (isSure && text.Length > CMapCommon.BILLBORAD_CONTENT_LENGTH)
            AlertView.ShowAlertView(Localization.Get("text_too_long_billboard_limit", CMapCommon.BILLBORAD_CONTENT_LENGTH), _ => Ask(text));
        else if (isSure && NetCMapModule.Singleton is { } server)
            server.RequestCheckStringIfLegal(text, (isLegal, known) => Write(isLegal ? known : null), () => Write(text), () => Ask(text)); // it looks again before others read it
        else if (isSure)
            Write(text);
    }, "", Localization.Get(Question));

    /// <summary>The game server has taken its time: meanwhile the board may be gone.</summary>
    void Write(string? text)
    {
        if (text == null || IsDestroyed || CMapDesignSceneModule.Instance is not { } editor)
            return;
        content = text.Trim();
        editor.NoteChange();
    }

    void Show(bool enter)
    {
        if (content == "")
            return;
        if (!enter)
        {
            if (tctrl is { IsRead: true })
                tctrl.Play(false);
            return;
        }
        tctrl ??= Template.Make("Workshop/SlateText", parent: GameCanvas3DController.Instance?.Object).Get<ConstructBulletinBoardText>();
        tctrl.Object.Position = Object.Position;
        tctrl.Text = OwnMaps.WordsOf(CMapGameSceneModule.Instance?.Content?.map_id ?? 0, content);
        if (Open != tctrl)
            Open?.Play(false);
        Open = tctrl;
        tctrl.Play(true);
    }
}
