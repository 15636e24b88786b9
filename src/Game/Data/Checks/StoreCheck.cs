/*
 * Checks that the store sells what the game counts on, and that no chain of purchases ends in a
 * profit. Find looks at the rows one by one first, then at the templates that draw them, and last
 * at prices that depend on each other. For those, everything is turned into coins: CoinsForDiamond
 * gives the store's best rate, CoinsFor values a prize with it, CoinsIn averages a box, and
 * PriceInCoins values an offer.
 */
namespace Game.Data.Checks;

/// <summary>The store's offers: that they exist, and that nobody gets rich by buying.</summary>
sealed class StoreCheck : TableCheck
{
    const string Table = "StoreItems";

    public override IEnumerable<string> Find()
    {
        var offers = TableReader.StoreItemsTable.Values;
        // A product's number is the id of its row, and its name is the item_id, so renumbering or
        // renaming one side alone is reported here.
        foreach (var product in Enum.GetValues<PointProductID>())
            if (!TableReader.StoreItemsTable.TryGetValue((int)product, out var offer) || (offer.item_id, offer.cost_type) != (product.ToString(), "point"))
                yield return Fault(Table, (int)product, "item_id", $"{product} must be sold here, for points.");
        // Names must be unique because the searches below take the first offer that has a name.
        // Three rows with the same name give one fault, which points at the last.
        foreach (var twice in offers.GroupBy(offer => offer.item_id).Where(group => group.Count() > 1))
            yield return Fault(Table, twice.Last().id, "item_id", $"another row is called \"{twice.Key}\" too.");
        foreach (var offer in offers)
        {
            if (!IsName<CurrencyType>(offer.cost_type) || offer.cost_count <= 0)
                yield return Fault(Table, offer.id, "cost_type", $"{offer.cost_count} \"{offer.cost_type}\" is no price.");
            if (offer.get_count <= 0)
                yield return Fault(Table, offer.id, "get_count", "it must be above 0.");
            // Two truths are compared: being of type "shell" and having contents. A fault arises
            // if only one holds. Null contents make the last comparison false, so an offer that
            // isn't shells passes without them.
            if (offer.get_type == "shell" != offer.contents is { Length: > 0 } || offer.contents?.All(IsName<ExplosionObjectType>) == false)
                yield return Fault(Table, offer.id, "contents", "a pack of shells needs their names, and nothing else does.");
        }
        foreach (var offer in offers.Where(static offer => offer.get_type != "tank" && offer.class_type != "gift_box" && CommonTool.IsForSale(offer)))
            if (!Template.Has(ResourcePath.storeItemRoot + offer.item_id))
                yield return Fault(Table, offer.id, "item_id", $"nobody has drawn it: there is no template {ResourcePath.storeItemRoot}{offer.item_id}.");
        foreach (var prize in TableReader.GiftBoxRateTable.Values.Where(static prize => prize.content_name == "diamond"))
            if (!Template.Has($"{ResourcePath.storeItemRoot}gift_diamond{prize.count}"))
                yield return Fault("GiftBoxRate", prize.id, "count", $"there is no template {ResourcePath.storeItemRoot}gift_diamond{prize.count}.");
        // The tank's name is the item_id of its offer. No offer, one without limit_once and one at
        // another price all give the same fault.
        foreach (var tank in TableReader.TankPropertiesTable.Values.Where(tank => tank.unlock_type == "store"))
            if (offers.FirstOrDefault(offer => offer.item_id == tank.tank_name) is not { limit_once: true } offer || offer.cost_count != tank.unlock_amount)
                yield return $"Tables/{Table}.json: {tank.tank_name} must be sold here once, for {tank.unlock_amount} diamonds.";
        // If 10 diamonds buy 100 coins at best, 5 diamonds are worth 50, so selling them for 50
        // coins is already a fault. Offers of the day are left out.
        foreach (var offer in offers.Where(static offer => (offer.get_type, offer.cost_type) == ("diamond", "coin") && !CommonTool.IsOfTheDay(offer)))
            if (offer.get_count * CoinsForDiamond >= offer.cost_count)
                yield return Fault(Table, offer.id, "cost_count", "whoever turns these diamonds into coins again gets rich.");
        foreach (var box in Enum.GetValues<GiftBoxType>())
            if (offers.FirstOrDefault(offer => offer.item_id == box.ToString()) is not { } offer)
                yield return $"Tables/{Table}.json: nobody can buy a {box}.";
            else if (CoinsIn(box) is var coins && coins >= PriceInCoins(offer))
                yield return Fault(Table, offer.id, "cost_count", $"what is in a {box} can be sold for {coins:0} coins on average, and so for a profit.");
    }

    /// <summary>What the contents of a box bring if all is turned into coins.</summary>
    static float CoinsIn(GiftBoxType box) => TableReader.GiftBoxRateTable.Values.Where(prize => prize.gift_box_type == (int)box)
        .Sum(prize => prize.rate / 100 * prize.count * CoinsFor(prize.content_name ?? ""));

    /// <summary>
    /// What a single piece is worth in coins. A prize that fits no rarity, such as a tank, sums an
    /// empty sequence and counts as 0.
    /// </summary>
    static float CoinsFor(string prize) => prize switch
    {
        "diamond" => CoinsForDiamond,
        "tank_component" => TableReader.DefaultConfig.sell_component_coin_2,
        _ => TableReader.ShellRarityCostTable.Values
            .Where(rarity => prize == $"shell_pieces_{rarity.rarity_name}".ToLowerInvariant()).Sum(rarity => rarity.sell_count),
    };

    /// <summary>
    /// The best rate counts: 100 coins for 10 diamonds and 660 for 60 give 11. The cast keeps
    /// fractions. At least one such offer must exist, because Max throws on an empty sequence.
    /// </summary>
    static float CoinsForDiamond => TableReader.StoreItemsTable.Values.Where(offer => (offer.get_type, offer.cost_type) == ("coin", "diamond"))
        .Max(offer => offer.get_count / (float)offer.cost_count);

    static float PriceInCoins(StoreItemsTableData offer) => offer.cost_count * (offer.cost_type == "coin" ? 1 : CoinsForDiamond);
}
