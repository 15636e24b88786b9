using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Battle.Screens;

namespace Game.Battle.Proving;

/// <summary>Lets the player choose any tank, and fight beside a friend on his network.</summary>
static class ProvingGroundMenu
{
    /// <summary>Forty tanks have room on the screen, with all that is below them.</summary>
    const int Columns = 10;
    const float Gap = 8, Width = Columns * TankKey.Width + (Columns - 1) * Gap;

    public static UiObject Build() => BattleScreens.Menu(new GameMenu { StartsHidden = true }, BattleMenu.Toggle, "PG_Choose",
        [new("tanks", size: new(Width, 0))
        {
            new Grid { Cell = TankKey.Size, Gap = new(Gap), Columns = Columns, Hugs = true },
            TankEnumTool.AllTankTypes.Where(static tank => Template.Has(ResourcePath.TankRoot + tank)).Select(static tank => TankKey.Build(tank, () => Choose(tank))),
        },
        .. BattleMenu.Rows(Width)]);

    static void Choose(TankType tank)
    {
        TankNetWorkManager.AskForTank(tank, PlayerData.Singleton.playerData?.nickname);
        BattleMenu.Toggle();
    }
}
