/*
 * Holds the tables of message numbers and document keys to their exact contents, so that a change
 * by accident is noticed. The lists are written out by hand and must be changed together with Msg
 * and S.
 */
using System.Reflection;
using Game.Net;

namespace Tests.GameNet;

public class MsgTests
{
    [Test]
    public void Messages_know_their_names_and_limits()
    {
        // Numbers without a message, here 0 and 5, give an empty name rather than an exception,
        // and -1 stands for no daily limit.
        Assert.That(new ushort[] { 1, 60, 700, 1321, 8070, 0, 5 }.Select(Msg.GetMsgName),
            Is.EqualTo(new[] { "LOGIN", "HEARTBEAT", "EXCHANGECODE", "STORE_PURCHASE_NEW_1_1_34", "CHANNEL_GARDEN233_VERIFY_ID", "", "" }));
        Assert.That(new ushort[] { 700, 1, ushort.MaxValue }.Select(Msg.GetMsgDailyLimit), Is.EqualTo(new[] { 50, -1, -1 }));
    }

    /// <summary>
    /// The order is free, but a number missing or added on either side fails.
    /// </summary>
    [Test]
    public void The_player_waits_for_just_these_answers() => Assert.That(Msg.ControlledByUser, Is.EquivalentTo(new ushort[]
    {
        1, 22, 70, 100, 101, 210, 300, 301, 350, 400, 700, 810, 820, 821, 900, 910, 920, 930, 931, 932, 933, 940, 960, 1300, 1320, 1321, 1330, 1340, 1350,
        1360, 1410, 1450, 1451, 1720, 1830, 1840, 1850, 2010, 2150, 2151, 2152, 2156, 2166, 2167, 2171, 2173, 2176, 2200, 2205, 2206, 2207, 2208, 2220, 2231,
        2232, 2235, 2250, 2252, 2260, 2272, 2280, 2801, 2802, 2803, 3000, 3001, 8031, 8040, 8050, 8070,
    }));

    /// <summary>
    /// Reflection compares each constant's name with its text; a new key that differs from its text
    /// must be listed here.
    /// </summary>
    [Test]
    public void Members_of_documents_are_named_after_their_text_with_few_exceptions() =>
        Assert.That(typeof(S).GetFields(BindingFlags.Public | BindingFlags.Static).Where(key => key.Name != (string)key.GetRawConstantValue()!)
            .Select(key => $"{key.Name}={key.GetRawConstantValue()}"), Is.EquivalentTo(new[]
            {
                "giftbox=gift_box", "activate_excp_collect=active_exccollect", "UpgradePrice=upgrade_price", "np_gift_items=npgift_items",
                "game_play_mode_type=gpmode",
            }));
}
