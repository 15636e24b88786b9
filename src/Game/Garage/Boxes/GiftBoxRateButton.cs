/*
 * Turns the chance table of one kind of box into the text of an alert, built anew on each click.
 * Prize lines come first; a kind other than normal adds the shells from CommonTool, and only the
 * royal kind goes on to its promise.
 */
using System.Globalization;

namespace Game.Garage.Boxes;

/// <summary>Says what may be in a kind of box, with the chances, and what is promised.</summary>
public sealed class GiftBoxRateButton : ViewButton
{
    public required GiftBoxType giftBoxType { get; init; }

    public override void OnClick() => AlertView.ShowAlertView(TextOf(giftBoxType), null, icon: "question");

    static string TextOf(GiftBoxType box)
    {
        var chances = CommonTool.ChancesIn(box).ToArray();
        var text = string.Join("\r\n", from chance in chances where chance.Percent > 0 select LineOf(chance.Prize, chance.Percent));
        if (box == GiftBoxType.normal_gift_box)
            return text;
        text += $"\n{Localization.Get("shells_require_purchase_for_loot_boxes")}\n"
            + string.Join(", ", CommonTool.GetShellWhichGiftBoxNeedUnlock().Select(static shell => Localization.Get($"{shell}")));
        if (box != GiftBoxType.royal_gift_box)
            return text;
        // A royal table needs a default prize, or First throws. Max looks at rows of zero percent
        // too, though the list above leaves them out.
        var instead = chances.First(static chance => chance.Prize.is_default).Prize;
        return text + $"\n{Localization.Get("Store_RateDes", chances.Max(static chance => chance.Prize.protect_count), NameOf(instead))}\n";
    }

    /// <summary>
    /// A prize that stands for tanks is named by them, another by its amount. G7 rounds to seven
    /// digits, so 33.300003 reads 33.3.
    /// </summary>
    static string LineOf(GiftBoxRateTableData prize, float percent) =>
        $"{(CommonTool.TanksOf(prize).ToArray() is { Length: > 0 } tanks ? string.Join(", ", tanks.Select(static tank => Localization.Get($"{tank}"))) : NameOf(prize))}: "
        + $"{percent.ToString("G7", CultureInfo.InvariantCulture)}%";

    static string NameOf(GiftBoxRateTableData prize) => Localization.Amount(prize.count, prize.content_name!);
}
