using Game.Combat.Strips;
using Game.Devices.Detectors;

namespace Game.Workshop.Things;

/// <summary>Shows the player what the map's maker has written, while he stands before it.</summary>
public sealed class Construct_BulletinBoard : ConstructObject
{
    ConstructBulletinBoardText? tctrl;

    /// <summary>What stands there, in a player's own words.</summary>
    public string content { get; set; } = "";

    public required SimpleTankEnterDetector detector { get; init; }

    public override bool NeedSaveData => true;
    public override string SaveData() => content;
    public override void ReadData(string info) => content = info;

    public override void OnGetOutScene()
    {
        base.OnGetOutScene();
        tctrl.Alive()?.Object.Destroy();
    }

    protected override void OnCreate() => detector.onTankEnterEvent += Show;

    protected override void OnDestroy() => detector.onTankEnterEvent -= Show;

    void Show(bool enter)
    {
        if (content == "" || tctrl == null && !enter)
            return;
        tctrl ??= Template.Make("Workshop/SlateText", parent: GameCanvas3DController.Instance?.Object).Get<ConstructBulletinBoardText>();
        tctrl.Object.Position = Object.Position;
        tctrl.Text = OwnMaps.WordsOf(CMapGameSceneModule.Instance?.Content?.map_id ?? 0, content);
        tctrl.Play(enter);
    }
}
