/*
 * Stages a small battle on the proving ground, the player's tank against three enemies, and plays
 * one named event over it. Rows pairs each name with an action; Build makes the scene and hands
 * that action to Opener. On start Opener sees to it that a server runs, makes the player's tank
 * the local one and half a second later calls the action. The actions find tanks through the scene
 * and views through static instances, so they count on a scene that has started.
 */
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Proving;
using Game.Battle.Reports;
using Game.Battle.Results;
using Game.Battle.Screens;
using Game.Combat;
using Game.Data.Scenes;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>What interrupts and ends a battle, each over the same one: "Gallery/Battle/Victory".</summary>
[Resource("Gallery/Battle")]
sealed class BattleViewGallery : TemplateTable<Action>
{
    /// <summary>
    /// The first line bears the name of the player's tank, and Opener takes the local nickname from
    /// it. It is also the one with mvp, coin, exp and honor set, which the bonus view is given.
    /// </summary>
    static readonly UnetSimplePVPReport[] Lines =
    [
        Line(0, "Otto_88", TankType.E5, team: 1, score: 7, kills: 6, deaths: 2) with { mvp = true, coin = 240, exp = 35, honor = 12 },
        Line(2, "小虎队长", TankType.E10, team: 2, score: 6, kills: 5, deaths: 3),
        Line(3, "Nova", TankType.E2, team: 1, score: 4, kills: 4, deaths: 4),
        Line(4, "민준", TankType.T1, team: 2, score: 3, kills: 2, deaths: 5),
        Line(5, "Rex the Unbeatable", TankType.E7, team: 1, score: 1, kills: 1, deaths: 3),
        Line(6, "Brick", TankType.E101, team: 2, score: 0, kills: 0, deaths: 6),
    ];

    protected override IReadOnlyDictionary<string, Action> Rows { get; } = new Dictionary<string, Action>
    {
        ["Fight"] = static () =>
        {
            // The number is a place in the order FindAll gives, so it needs three tanks at least;
            // Build makes four. Other rows pick tanks the same way, so a change to the tanks in
            // Build can change who is hit.
            Hit(Scene.FindAll<BaseLifeObject>()[2]);
            GameInfoText.Instance!.SetInfoText(Localization.Get("GMIT_In_MissionMode"));
            GameTipsPool.ShowGameTip(Localization.Get("restore_hp"), positive: true);
            GameTipsPool.ShowGameTip(Localization.Get("slow_down"), positive: false);
        },
        ["Skills"] = static () =>
        {
            // Opener has made the player's tank the local object by now, and this actor takes its
            // place. The cooldown is started on Skills[1], so a single skill would not do.
            Scene.Active.Add(new SceneObject("skilled", at: new(60, 0, 0)) { new NetObject(), new StripActor { hp = 100 }.As(out var skilled), new IdleSkill(), new IdleSkill() });
            BaseCampObject.localCampObject = skilled;
            skilled.Skills[1].Cooldown.SetTotalCDTime(20);
            skilled.Skills[1].Cooldown.StartCoolDown();
        },
        ["Countdown"] = static () => GameInfoText.Instance!.SetPopUpTextLastTime("GMIT_WillStart", 3),
        ["News"] = static () =>
        {
            var tanks = Scene.FindAll<BaseLifeObject>();
            GameTipsPool.ShowDestroyTip(default, tanks[0], tanks[1]);
            GameTipsPool.ShowDestroyTip(default, tanks[2], tanks[0]);
            // The null tries a tip in which one of the two tanks is missing.
            GameTipsPool.ShowDestroyTip(default, null, tanks[1]);
        },
        ["Pause"] = static () => Open(PauseView.instance!),
        ["Death"] = static () =>
        {
            Hit(Scene.FindAll<BaseLifeObject>()[0]);
            Open(ReviveView.Instance!);
        },
        ["Victory"] = static () => ShowVictory(cubes: 1),
        ["VictoryWithoutCube"] = static () =>
        {
            Template.Make("Props/BonusCube", at: new(-9, 0, 9));
            ShowVictory(cubes: 0);
        },
        ["OnlineTeams"] = static () => ShowResult(GamePlayModeType.TeamFight),
        ["OnlineBrawl"] = static () => ShowResult(GamePlayModeType.ChaosFight),
        ["OnlineBonus"] = static () =>
        {
            GameBonusViewController.instance!.Init(Lines[0]);
            Open(GameBonusViewController.instance);
            GameBonusViewController.instance.AddCard(100);
        },
        ["OnlineReport"] = static () => GameReportViewController.instance!.PresentViewWithPlayerID(Lines[4].ShownName, 4, null),
    };

    /// <summary>
    /// The name of the row also picks the facts for the HUD: "OnlineBrawl" and "News" get those of
    /// Game_OL_0, "Victory" those of Game_SA_E1_0. A new row for online play needs the "Online"
    /// prefix. The player's tank must stay above Opener, which uses the variable it sets.
    /// </summary>
    protected override SceneObject Build(string name, Action open) => new(name)
    {
        new BaseSceneController(),
        ProvingGround.Map.Build(),
        Template.Draft("System/CameraRig"),
        Template.Draft("System/HealthStrips"),
        Tank(TankType.E5, "Otto_88", 0, 2, 40, out var player),
        new("enemies")
        {
            new GameOverDetector(),
            Tank(TankType.E2, "Bolt", -3, 6, 150, out _), Tank(TankType.E10, "Old Grumble", 3, 6, 200, out _), Tank(TankType.E7, "Tinny", 0, 8, 180, out _),
        },
        BattleHud.Build(SceneFacts.Of(name.StartsWith("Online", StringComparison.Ordinal) || name == "News" ? "Game_OL_0" : "Game_SA_E1_0"), menu: null),
        new Opener { Open = open, Player = player },
    };

    static SceneObject Tank(TankType type, string name, float x, float z, float yaw, out BaseLifeObject body)
    {
        var tank = Template.Draft(ResourcePath.TankRoot + type);
        (tank.LocalPosition, tank.LocalRotation) = (new(x, 0.1f, z), Space.Turn(0, yaw));
        body = tank.Get<BaseLifeObject>();
        body.nickName = name;
        // Enemies get a record in the shared player data too. The level is the number of the type,
        // cut off at MaxTankLevel.
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)type, tank_level = Math.Min((int)type, Config.MaxTankLevel) });
        return tank;
    }

    /// <summary>
    /// With above set, the view that is open stays open beneath the new one.
    /// </summary>
    static void Open(BaseView view, bool above = false) => Scene.Find<BaseViewControlCenter>()!.ShowTargetView(view, closeCurrent: !above);

    /// <summary>A last hit, by another one.</summary>
    static void Hit(BaseLifeObject life)
    {
        // With four tanks this is the last one found, or the one before it if the last is the
        // victim. Last throws if there is no other tank.
        var attacker = Scene.FindAll<BaseLifeObject>().Last(other => other != life);
        // The damage equals the health that is left, so the hit takes all of it.
        life.SerSendFinalDamage(new() { isFatalDamage = true, reduceHp = life.hp }, attacker);
    }

    static void ShowVictory(int cubes)
    {
        // The result is filled in before it is shown, and the end view then opens above it without
        // closing it.
        LevelResultViewController.instance!.InitByCallBack(new(coinBonus: 400, levelCubeBonus: cubes, diamondBonus: 5, partBonus: 3, pointBonus: 10));
        Open(LevelResultViewController.instance);
        Open(EndGameViewController.instance!, above: true);
    }

    static void ShowResult(GamePlayModeType mode)
    {
        // 12 and 9 are the sums of the scores in Lines: 7 + 4 + 1 for team 1 and 6 + 3 + 0 for
        // team 2. Change them together.
        PVPResultViewController.instance!.Init(mode, 12, 9, Lines);
        Open(PVPResultViewController.instance);
    }

    /// <summary>
    /// Team 1 becomes 1 and any other team -1.
    /// </summary>
    static UnetSimplePVPReport Line(int id, string name, TankType tank, int team, int score, int kills, int deaths) =>
        new(id, name, team == 1 ? 1 : -1, (int)tank, 0, team, score, false, kills, deaths, 0, 0, 0);

    sealed class Opener : Component
    {
        public required Action Open { get; init; }
        public required BaseLifeObject Player { get; init; }

        protected override void OnStart()
        {
            if (!Network.IsServer)
                Network.StartServer(); // nobody else decides hits
            (BaseCampObject.localCampObject, BaseCampObject.localNickName) = (Player, Lines[0].nickname ?? "");
            Player.SetTargetForCameraFollow();
            // The local player is set before this runs, so an action may replace it, as "Skills"
            // does.
            After(0.5f, Open);
        }
    }
}
