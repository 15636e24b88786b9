using Game.Account;
using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Screens;

/// <summary>A level is won: what the player has done there, and what it brings him.</summary>
public sealed class LevelResultViewController : AdvanceView
{
    const int PointsOfTank = 10;

    /// <summary>Stands for nothing.</summary>
    const string Nothing = "-";

    public static LevelResultViewController? instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static LevelResultViewController? Current { get; set; }

    public required Label playerNameText { get; init; }
    public required Label passLevelText { get; init; }
    public required Label killTankCountText { get; init; }
    public required Label healthPercentText { get; init; }
    public required Label gotCubeText { get; init; }
    public required Label totalScoreText { get; init; }
    public required Label coinBunus { get; init; }

    public void InitByCallBack(FinishLevelCallBack cb)
    {
        playerNameText.Text = PlayerData.Singleton.playerData?.nickname ?? "";
        passLevelText.Text = Localization.Get("LRV_LevelPassed");
        killTankCountText.Text = GameOverDetector.enemyTanksCount.ToString();
        totalScoreText.Text = (GameOverDetector.enemyTanksCount * PointsOfTank).ToString();
        var tank = BaseCampObject.localCampObject as BaseLifeObject;
        healthPercentText.Text = $"{(tank == null ? 0 : (int)(100f * tank.hp / tank.maxHp))}%";
        Show(gotCubeText, cb.levelCubeBonus, Localization.Get("LRV_GotCube"));
        Show(coinBunus, cb.coinBonus, cb.coinBonus.ToString());
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }

    static void Show(Label label, int count, string text)
    {
        label.Text = count >= 1 ? text : Nothing;
        if (count < 1)
            label.Style = label.Style with { Color = Palette.Soft };
    }
}
