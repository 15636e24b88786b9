using Game.Data.Shells;

namespace Game.Garage.Shells;

/// <summary>Sells fragments that a shell of the highest level no longer needs.</summary>
sealed class SellShellButton : VButton
{
    ExplosionObjectType shellType;

    public required Label sellCountText { get; init; }
    public required Icon currencyIcon { get; init; }

    /// <summary>Shows what a fragment of a shell is sold for.</summary>
    public void OpenSell(ExplosionObjectType shell)
    {
        shellType = shell;
        var price = ShellInfo.GetShellInfo(shell).rarityCostTable;
        (sellCountText.Text, currencyIcon.Name) = ($"n×{price.sell_count}", price.sell_type!);
    }

    public override void OnClick()
    {
        var shell = shellType; // the one that the questions are about, whatever is in the middle by then
        ChooseAmountView.ShowView(count => Ask(shell, count), null, PlayerData.Singleton.GetShellData(shell).shell_frag_count, Localization.Get("sell_quantity"));
    }

    static void Ask(ExplosionObjectType shell, int count)
    {
        var price = ShellInfo.GetShellInfo(shell).rarityCostTable;
        var (currency, has, gets) = (Localization.Get(price.sell_type!), PlayerData.Singleton.GetInt(price.sell_type!), count * price.sell_count);
        AlertView.ShowQueryView(Localization.Get("confirm_sell_surplus_shells", count, gets, currency, currency, has, has + gets),
            AlertView.IfYes(() => NetShellsInfoModule.Singleton?.RequestSellShellWithAmount(shell, count)));
    }
}
