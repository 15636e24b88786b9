namespace GameServer.Desks;

/// <summary>Has a parcel for each of the first seven days on which a new player comes.</summary>
sealed class NewcomerDesk : Desk
{
    public override void Init() => Answer(Msg.NPGIFT_GET_GIFT, static player =>
    {
        var record = player.MainData!;
        if (record.IsToday(record.np_gift_date) || !TableReader.SignInNewPlayerRewardTable.TryGetValue(record.np_gift_num, out var gift))
            return NewPlayerGiftErrorCode.AlreadySigned;
        (record.np_gift_num, record.np_gift_date) = (record.np_gift_num + 1, Time.Date.UtcDateTime);
        player.Give(gift.get_type!, gift.content, gift.count);
        return NewPlayerGiftErrorCode.Success;
    });
}
