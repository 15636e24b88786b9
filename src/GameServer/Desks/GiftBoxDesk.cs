/*
 * Three messages share Open and differ only in the box type they pass. Open takes the box, counts
 * it, and lets GiftBoxDraw choose a prize. The draw itself hands out nothing, so Open gives the
 * prize and answers with it.
 */
namespace GameServer.Desks;

/// <summary>Opens loot boxes. What is in them is only found out now.</summary>
sealed class GiftBoxDesk : Desk
{
    public override void Init()
    {
        Answer(Msg.STORE_OPEN_NOR_GIFTBOX, static player => Open(player, GiftBoxType.normal_gift_box));
        Answer(Msg.STORE_OPEN_BATTLE_GIFTBOX, static player => Open(player, GiftBoxType.battle_gift_box));
        Answer(Msg.STORE_OPEN_ROYAL_GIFTBOX, static player => Open(player, GiftBoxType.royal_gift_box));
    }

    static JsonValue Open(Player player, GiftBoxType box)
    {
        var (record, name) = (player.MainData!, $"{box}");
        // The limit is tested first, so a player who has reached it keeps his box.
        if (record.open_box_total_times >= TableReader.DefaultConfig.gift_box_daily_limit || !player.Take(S.gift_box, name))
            return new() { [S.state] = S.failed };
        record.open_box_total_times++;
        foreach (var period in Enum.GetValues<TaskType>())
        {
            var tasks = player.FindOrAdd<Task_recordDataClass>((int)period);
            tasks.Set(name, tasks.GetInt(name) + 1);
        }
        var isRoyal = box == GiftBoxType.royal_gift_box;
        var blanks = isRoyal ? record.royal_box_open_times : (int)player.Notes[name];
        var prize = new GiftBoxDraw(player, box).Draw(blanks);
        // Draw adds this box itself: with a protect_count of 10, a stored 9 brings the promised
        // prize. Only a tank resets the count.
        blanks = prize.Kind == S.tank ? 0 : blanks + 1;
        if (isRoyal)
            record.royal_box_open_times = blanks; // players see that one
        else
            player.Notes[name] = blanks;
        player.Give(prize.Kind, prize.Content, prize.Count);
        return prize.ToJson();
    }
}
