namespace GameServer.Desks;

/// <summary>Opens a door of the month's calendar for who comes on a new day. The supply card brings more coins, and so does an advert.</summary>
sealed class SignInDesk : Desk
{
    public override void Init()
    {
        Answer(Msg.SIGNREWARD_REQUESTTODAY, static player => SignIn(player) == null ? SignRewardErrorCode.AlreadySigned : SignRewardErrorCode.Success);
        Answer<bool>(Msg.SIGNREWARD_REQUESTTODAY_AD, static (player, hasSeenAdvert) => SignIn(player, hasSeenAdvert) is { } reward
            ? new(SignRewardErrorCode.Success, reward)
            : new(SignRewardErrorCode.AlreadySigned, new JsonValue()));
    }

    /// <summary>What he gets, as names and counts; null if he has been here today, or has opened all doors.</summary>
    static JsonValue? SignIn(Player player, bool hasSeenAdvert = false)
    {
        var record = player.MainData!;
        var day = STool.IsNewDate(record.sign_month_date, record.time_zone);
        var signed = day == DateDifState.NewMonth ? 0 : record.sign_month_sign_num;
        if (day == DateDifState.None || !TableReader.SignInRewardTable.TryGetValue(signed, out var gift))
            return null;
        (record.sign_month_sign_num, record.sign_month_date) = (signed + 1, Time.Date.UtcDateTime);
        player.Give(gift.get_type!, gift.content, gift.count);
        var reward = new JsonValue { [gift.content!] = gift.count };
        if (player.EarnsMore(hasSeenAdvert) && TableReader.TryGetIntKV("SupplyCard_SignInCoins", out var coins))
        {
            player.Give(S.currency, S.coin, coins);
            reward[S.coin] = coins + (gift.content == S.coin ? gift.count : 0);
        }
        return reward;
    }
}
