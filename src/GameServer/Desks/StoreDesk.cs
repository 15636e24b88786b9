/*
 * Two requests come in here: SellTank sells a tank by its name, at the price in the tank table,
 * and Sell handles the offers of the store table. Sell checks the offer and the count, takes the
 * price, lets Deliver hand over the goods, then books the purchase and adds the extras. Deliver
 * passes lasting rights on to Permit. Payment comes before delivery on both paths, so a refused
 * Take leaves the player without goods.
 */
namespace GameServer.Desks;

/// <summary>Sells tanks for coins and cubes, and whatever the store offers.</summary>
sealed class StoreDesk : Desk
{
    /// <summary>How many times an offer can be bought at one go.</summary>
    const int Most = 100;

    public override void Init()
    {
        Answer(Msg.STORE_PURCHASE_TANK, static (player, wish) => SellTank(player, $"{wish[S.tank_type]}"));
        Answer<string, int>(Msg.STORE_PURCHASE_NEW_1_1_34, static (player, item, count) => Sell(player, item, count) ? ErrorCode.Success : ErrorCode.Failed);
    }

    /// <summary>The game has words for who is short of coins or cubes, and for no other refusal.</summary>
    static JsonValue SellTank(Player player, string name)
    {
        // TryParse accepts numerals as well as names, so the result need not be a named tank;
        // IsInGame is therefore asked before the table is indexed. A tank whose unlock_type is
        // neither coin nor cube can't be bought here.
        if (!Enum.TryParse<TankType>(name, out var tank) || !CommonTool.IsInGame(tank) || player.IfHasTank(tank)
            || TableReader.TankPropertiesTable[(int)tank] is not { unlock_type: S.coin or S.cube } row)
            return new() { [S.state] = S.failed };
        if (!player.Take(S.currency, row.unlock_type, row.unlock_amount))
            return new() { [S.state] = S.failed, [S.error_code] = row.unlock_type == S.coin ? "NoEnoughCoin" : "NoEnoughCube" };
        player.Give(S.tank, $"{tank}");
        return new() { [S.state] = S.success };
    }

    static bool Sell(Player player, string item, int count)
    {
        var offer = TableReader.StoreItemsTable.Values.FirstOrDefault(offer => offer.item_id == item);
        // Take stands last, so an earlier refusal costs nothing. The product is checked as a long:
        // 100 times 30,000,000 is 3,000,000,000, more than an int holds, and would wrap round in
        // the int multiplication that follows.
        if (offer == null || !CommonTool.IsForSale(offer) || CommonTool.IsSoldOut(player, offer) || count < 1 || count > (offer.limit_once || CommonTool.IsOfTheDay(offer) ? 1 : Most)
            || (long)count * offer.cost_count > int.MaxValue || !player.Take(S.currency, offer.cost_type, count * offer.cost_count))
            return false;
        var purchases = player.FindOrAdd<StoreDataClass>(offer.id);
        // The first purchase brings one unit more, not twice the count: who pays for 3 gets 4. The
        // old count has to be read before it is raised below.
        Deliver(player, offer, offer.first_time_double && purchases.count == 0 ? count + 1 : count);
        purchases.count += count;
        if (CommonTool.IsOfTheDay(offer))
            player.Set(offer.item_id!, 1);
        // The extras follow the count that was paid for, without the additional unit of a first
        // purchase.
        player.Give(S.currency, S.coin, count * offer.extra_coin);
        player.Give(S.currency, S.diamond, count * offer.extra_diamond);
        player.Give(S.currency, S.cube, count * offer.extra_cube);
        player.Give(S.currency, S.common_components, count * offer.extra_com_component);
        return true;
    }

    static void Deliver(Player player, StoreItemsTableData offer, int count)
    {
        // The guarded permission cases must stay above the plain one, which would otherwise catch
        // them. A get_type without a case of its own is taken for the name of a currency.
        switch (offer.get_type)
        {
            case S.tank:
                player.Give(S.tank, offer.item_id);
                break;
            case S.shell:
                foreach (var shell in offer.contents!)
                    player.Give(S.shell, shell);
                break;
            case "package": // it has nothing but its extras
                break;
            case "permission" when offer.id == (int)PointProductID.p_no_ads_nc:
                player.MainData!.remove_ad = true;
                break;
            case "permission" when offer.id == (int)PointProductID.p_custom_team_mode:
                var (record, now) = (player.MainData!, Time.Date.UtcDateTime);
                // Time is added to whichever is later, the present end or now. With 5 days left,
                // 30 more make 35; after a lapse the 30 count from now.
                record.custom_team_mode_date = (record.custom_team_mode_date > now ? record.custom_team_mode_date : now).AddDays(count * offer.get_count);
                break;
            case "permission":
                Permit(player.FindOrAdd<Player_extraDataClass>(0), (PointProductID)offer.id, count * offer.get_count);
                break;
            default:
                player.Give(S.currency, offer.get_type, count * offer.get_count);
                break;
        }
    }

    /// <summary>What he may do from now on.</summary>
    static void Permit(Player_extraDataClass extra, PointProductID item, int count)
    {
        // Rights are switched on and ignore the count, while the cmap_extra numbers add up over
        // purchases. A new permission offer needs a case here or in Deliver, or buying it ends in
        // the exception below.
        switch (item)
        {
            case PointProductID.p_custom_team_mode_permanent:
                extra.custom_team_mode_permanent = true;
                break;
            case PointProductID.p_cmap_extra_sa:
                extra.cmap_extra_sa += count;
                break;
            case PointProductID.p_cmap_extra_pve:
                extra.cmap_extra_pve += count;
                break;
            case PointProductID.p_cmap_extra_pvp:
                extra.cmap_extra_pvp += count;
                break;
            case PointProductID.p_cmap_build_pve_permission:
                extra.cmap_build_pve_permission = true;
                break;
            case PointProductID.p_cmap_build_pvp_permission:
                extra.cmap_build_pvp_permission = true;
                break;
            case PointProductID.p_cmap_pack1:
                break; // the purchase itself is what the workshop asks for
            default:
                throw new ArgumentException($"Nobody knows what {item} allows.");
        }
    }
}
